namespace Zu.Combat;

/// <summary>What an entry of a unit's behaviour list does.</summary>
public enum AIBehaviorType { None = 0, Move = 1, NormalAttack = 4, AutoReleaseSkill = 8, ReleaseSkill = 16, Custom = 1024 }
