/*
 * Names four directions, numbered from 1, so 0 names none.
 */
namespace Dragonship.Battle;

public enum BattleObjectDirectionType { UP = 1, DOWN, LEFT, RIGHT }
