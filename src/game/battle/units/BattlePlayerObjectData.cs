namespace Dragonship.Battle;

/// <summary>The player as a fighter of his own. Kept for fights to come.</summary>
public sealed class BattlePlayerObjectData : BattleUnitObjectData;
