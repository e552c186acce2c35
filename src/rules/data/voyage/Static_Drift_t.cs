namespace Dragonship.Data;

/// <summary>Something that floats by or bites.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts))]
public sealed class Static_Drift_t
{
    [Needed] public string ID;
    [Shown(7)] public string Name;
    [Picture("Common/ImageRes/Salvage/{}.png")] public string Icon;
    [Between(100, 107)] public int Quality;
    [Shown] public string Des;

    /// <summary>1 goes into the hold, 2 is paid at once, 3 is taken apart on deck first.</summary>
    [Between(1, 3)] public int AddType;

    /// <summary>Its template at sea.</summary>
    [FileNamed("Common/Battle/Prefab/{}.prefab")] public string Res;

    /// <summary>Its picture in the hands of the crew and on the boxes on deck.</summary>
    [Needed] public string DeckRes;
    [AtLeast(1)] public int Weight;

    /// <summary>One of these is drawn.</summary>
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;
    [List<int>, SameLength(nameof(RewardTypes))] public string RewardWeight;

    // A column that the game does not read.
    public string Remark;
}
