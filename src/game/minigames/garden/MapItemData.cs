namespace Dragonship.MiniGames;

/// <summary>A cell of the garden and what is left in it, by its place.</summary>
public sealed class MapItemData((int X, int Y) pp)
{
    public (int X, int Y) pp { get; } = pp;
    public SpiritMapItem mapItemCtrl { get; set; } = null!;
    public Dictionary<int, GrassData> grassDatas { get; } = [];
}
