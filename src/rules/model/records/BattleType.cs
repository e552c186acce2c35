namespace Dragonship.Model;

/// <summary>The kind of a fight: a chapter level, a replay, a dungeon.</summary>
public enum BattleType { None, LevelId, Challenge, Dungeon }
