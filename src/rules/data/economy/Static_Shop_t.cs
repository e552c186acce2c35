namespace Dragonship.Data;

/// <summary>The boxes for the chapters up to LevelID.</summary>
[Goods(nameof(Slot1RewardTypes), nameof(Slot1RewardIDs), nameof(Slot1RewardCounts))]
public sealed class Static_Shop_t
{
    [Rising] public int LevelID;

    /// <summary>Diamonds for a box of wood, coins or food.</summary>
    [AtLeast(1)] public long UseGoldCount;

    /// <summary>What each box holds; "sliver" means coins.</summary>
    [AtLeast(1), Rising] public long WoodCount, SliverCount, FoodCount;

    /// <summary>Boxes of each kind a day.</summary>
    [AtLeast(1)] public int MaxTimes;

    /// <summary>The treasure-map box; one entry is drawn.</summary>
    [List<int>] public string Slot1RewardTypes;
    [List<string>] public string Slot1RewardIDs;
    [List<long>] public string Slot1RewardCounts;
}
