/*
 * Tells whether a battlefield effect raises units' attributes or runs a skill.
 */
namespace Dragonship.Sea;

public enum BattlefieldEffectType { UnitEffect = 1, BattlefieldExecution }
