namespace Dragonship.Battle;

/// <summary>What a fight will save of the player. Nothing yet.</summary>
public sealed class BattlePlayerSaveData;
