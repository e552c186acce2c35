namespace Dragonship.Model;

/// <summary>One entry of a reward or a cost.</summary>
public sealed class GoodsInfo
{
    public GoodsType type;

    /// <summary>The item, hero type, treasure, drift or collectible; null for a hero who has just joined the roster.</summary>
    public string ID;

    /// <summary>Below 0 for a cost; the level of a collectible.</summary>
    public long count;

    /// <summary>Only "heroInfo" is in use: the <see cref="HeroBaseInfo"/> that the goods stand for.</summary>
    public Dictionary<string, object>? parameters;

    public GoodsInfo() { }

    public GoodsInfo(GoodsType type, string id, long count)
    {
        this.type = type;
        ID = id;
        this.count = count;
    }
}
