namespace Dragonship.Data;

/// <summary>SeaMap</summary>
public sealed class Static_SeaMap_t
{
    public string DropID;
    public int UnlockScore;
    public int UnlockChapter;
    public int AddScore;
    public int SeaMapWeight;
    public int PropWeight;
    public string RewardGoodsTypes, RewardGoodsIDs, RewardGoodsCounts;
    public string Remark;
}
