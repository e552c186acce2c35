namespace Dragonship.Battle;

/// <summary>Stirs the pot.</summary>
public sealed class BattleControllCookExecution() : BattleControllExecution("Cook");
