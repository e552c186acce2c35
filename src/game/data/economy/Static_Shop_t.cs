namespace Dragonship.Data;

/// <summary>The boxes for the chapters up to LevelID.</summary>
public sealed class Static_Shop_t
{
    public int LevelID;

    /// <summary>Diamonds for a box of wood, coins or food.</summary>
    public long UseGoldCount;

    /// <summary>What each box holds; "sliver" means coins.</summary>
    public long WoodCount, SliverCount, FoodCount;

    /// <summary>Boxes of each kind a day.</summary>
    public int MaxTimes;

    /// <summary>The treasure-map box; one entry is drawn.</summary>
    public string Slot1RewardTypes, Slot1RewardIDs, Slot1RewardCounts;
}
