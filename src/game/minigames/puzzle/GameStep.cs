namespace Dragonship.MiniGames;

/// <summary>What the player of the puzzle is about.</summary>
public enum GameStep { None, Select, Change, End }
