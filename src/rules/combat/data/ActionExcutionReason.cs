namespace Zu.Combat;

/// <summary>Why a piece of combat work runs; it decides whose roles a finder reads.</summary>
public enum ActionExcutionReason { None, Behavior, SkillRelease, Buff }
