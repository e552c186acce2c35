namespace Dragonship.Model;

/// <summary>An assembled treasure. Before that there are only its shards among the items.</summary>
public sealed class TreasureInfo
{
    public string ID;
    public int level;
    public long exp;
}
