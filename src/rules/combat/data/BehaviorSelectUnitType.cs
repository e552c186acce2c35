namespace Zu.Combat;

/// <summary>Whom a behaviour means.</summary>
public enum BehaviorSelectUnitType { ExcutorUnit, TargetUnit }
