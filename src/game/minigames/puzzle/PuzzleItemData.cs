namespace Dragonship.MiniGames;

/// <summary>Which piece of the picture a tile shows, from 1, and where it stands now.</summary>
public sealed record PuzzleItemData(int ID, int Row, int Column);
