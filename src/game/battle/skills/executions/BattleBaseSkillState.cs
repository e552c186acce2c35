namespace Dragonship.Battle;

/// <summary>The phases of a skill: wind-up, act, recovery.</summary>
public enum BattleBaseSkillState { BEHIND_SHAKE = 1, EXECUTE, AFTER_SHAKE }
