namespace Dragonship.Battle;

/// <summary>"Boss_UFO".</summary>
public sealed class BattleBossUfoEnemyAI : BattleNotMoveEnemyAI;
