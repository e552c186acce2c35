namespace Dragonship.Data;

/// <summary>One animal, plant or curio.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts))]
public sealed class Static_Collectibles_t
{
    [Needed] public string CollectionID;
    [Shown(5)] public string Name;

    /// <summary>A CollectType.</summary>
    [Between(1, 3)] public int CollectType;

    /// <summary>The level of the boxes that hold it.</summary>
    [AtLeast(1)] public int BoxType;
    [AtLeast(1)] public int UnlockChapter;
    [AtLeast(1)] public int Weight;
    [Between(100, 107)] public int Quality;

    /// <summary>Seconds of one harvest.</summary>
    [AtLeast(60)] public long BasicProductionTime;

    /// <summary>The harvest at level 1.</summary>
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;

    /// <summary>What a level adds to the harvest: in the goods themselves, also where the harvest counts portions.</summary>
    [List<float>, SameLength(nameof(RewardTypes))] public string LvAddRewardCounts;

    /// <summary>Its price in harvests.</summary>
    [AtLeast(0.1)] public float SellFactor;
    [Picture("Common/ImageRes/Collections/{}.png")] public string Icon, Res;
    [Shown] public string Des;

    // A column that the game does not read.
    public string SearchIcon;
}
