namespace Dragonship.Battle;

/// <summary>Gives the helm a turn.</summary>
public sealed class BattleControllHelmExecution() : BattleControllExecution("Helm");
