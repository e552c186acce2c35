namespace Dragonship.Data;

/// <summary>One treasure map.</summary>
public sealed class Static_SeaMap_t
{
    public string DropID;
    public int UnlockScore;
    public int UnlockChapter;
    public int AddScore;

    /// <summary>The weight of the draw until the map is found, then PropWeight.</summary>
    public int SeaMapWeight;
    public int PropWeight;
    public string RewardGoodsTypes, RewardGoodsIDs, RewardGoodsCounts;
    public string Remark;
}
