/*
 * Tells the sides apart, numbered from 1, so 0 names none.
 */
namespace Dragonship.Battle;

public enum BattleObjectCampType { PLAYER = 1, ENEMY, NONE }
