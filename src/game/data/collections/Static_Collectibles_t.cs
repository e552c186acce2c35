namespace Dragonship.Data;

/// <summary>One animal, plant or curio.</summary>
public sealed class Static_Collectibles_t
{
    public string CollectionID;
    public string Name;

    /// <summary>A CollectType.</summary>
    public int CollectType;

    /// <summary>The level of the boxes that hold it.</summary>
    public int BoxType;
    public int UnlockChapter;
    public int Weight;
    public int Quality;

    /// <summary>Seconds of one harvest.</summary>
    public long BasicProductionTime;

    /// <summary>The harvest at level 1.</summary>
    public string RewardTypes, RewardIDs, RewardCounts;

    /// <summary>What a level adds to the harvest.</summary>
    public string LvAddRewardCounts;

    /// <summary>Its price in harvests.</summary>
    public float SellFactor;
    public string SearchIcon;
    public string Icon, Res;
    public string Des;
}
