namespace Dragonship.Data;

/// <summary>One treasure map.</summary>
[Goods(nameof(RewardGoodsTypes), nameof(RewardGoodsIDs), nameof(RewardGoodsCounts))]
public sealed class Static_SeaMap_t
{
    [Needed] public string DropID;
    [Between(0, 0)] public int UnlockScore;
    [AtLeast(1)] public int UnlockChapter;
    public int AddScore;

    /// <summary>The weight of the draw until the map is found, then PropWeight.</summary>
    [AtLeast(1)] public int SeaMapWeight;
    [AtLeast(1)] public int PropWeight;
    [List<int>] public string RewardGoodsTypes;
    [List<string>, OneOf("Treasure.ID")] public string RewardGoodsIDs;
    [List<long>] public string RewardGoodsCounts;

    // A column that the game does not read.
    public string Remark;
}
