namespace Zu.Combat;

/// <summary>Kinds of behaviour, which may forbid one another.</summary>
[Flags]
public enum BehaviorType { None = 0, Move = 1, FroceMove = 2, NormalAttack = 4, ReleaseSkill = 8, Blink = 16, Lock = 1024 }
