namespace Zu.Combat;

/// <summary>Whom a buff means: its bearer or who put it there.</summary>
public enum BuffSelectUnitType { BindUnit, TriggerUnit }
