/*
 * Counts from 1, which makes TURRET 2 and SPIRIT 3; an unset 0 has no name.
 */
namespace Zu.Combat;

public enum BattleSkillLabel { COMMON = 1, TURRET, SPIRIT }
