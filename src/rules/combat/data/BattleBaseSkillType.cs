/*
 * Counts from 1, so an unset 0 matches neither member; SkillDataObject starts out with ACTIVE.
 */
namespace Zu.Combat;

public enum BattleBaseSkillType { ACTIVE = 1, PASSIVE }
