namespace Zu.Combat;

/// <summary>Where a super skill aims when nobody aims it.</summary>
public enum AutoUseSkillTargetType { None, NoNeed, NearestEnemy, AroundShip }
