namespace Dragonship.UI.Voyage;

/// <summary>How dangerous the next fight is for the ship as it is.</summary>
public enum LevelDifficulty { None, Hard, VeryHard }
