namespace Dragonship.Sea;

/// <summary>How far a fight is. BATTLE_WIN and BATTLE_LOSE both only mean that it is finished.</summary>
public enum BattleState { COMMON = 1, DRAW, LINE_ATTACK, BOSS_APPEAR, BOSS_DEAD, BATTLE_START, BATTLE_OVER, BATTLE_WIN, BATTLE_LOSE, SAIL }
