/*
 * Lists a unit's states; HIT_FLY exempts it from CheckPosBoundary's clamping.
 */
namespace Dragonship.Battle;

public enum BattleUnitState { IDLE = 1, LINE_ATTACK, ONHURT, DEAD, HIT_FLY }
