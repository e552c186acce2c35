namespace Dragonship.Sea;

/// <summary>What a row of the statistics adds up. Fights count the damage dealt only.</summary>
public enum BattleStatisticsDataType { NONE, DPS, TANK, HEAL }
