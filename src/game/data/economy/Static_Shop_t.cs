namespace Dragonship.Data;

/// <summary>Shop</summary>
public sealed class Static_Shop_t
{
    public int LevelID;
    public long UseGoldCount;
    public long WoodCount, SliverCount, FoodCount;
    public int MaxTimes;
    public string Slot1RewardTypes, Slot1RewardIDs, Slot1RewardCounts;
}
