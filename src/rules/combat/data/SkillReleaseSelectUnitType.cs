namespace Zu.Combat;

/// <summary>Whom a cast skill means.</summary>
public enum SkillReleaseSelectUnitType { ReleaseUnit, AttackedUnit }
