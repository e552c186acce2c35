/*
 * Lists kinds of unit from 1; BattleUnitObjectData starts as COMMON.
 */
namespace Dragonship.Battle;

public enum BattleUnitType { NONE = 1, COMMON, INTRUDER, TURRET, BUILD, CREW }
