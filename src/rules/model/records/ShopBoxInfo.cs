namespace Dragonship.Model;

/// <summary>A shop box as it stands today.</summary>
public sealed class ShopBoxInfo
{
    /// <summary>Openings today.</summary>
    public int times;

    /// <summary>Seconds until the box can be opened again.</summary>
    public long downTime;

    // What lies in the treasure-map box; the other boxes have a fixed price and content.
    public GoodsType rewardType;
    public string rewardID;
    public long rewardCount;

    // Kept in saves; the game does not read it.
    public ShopBoxType boxType;
}
