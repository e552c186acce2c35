namespace Dragonship.Data;

/// <summary>Something that the gold miner's hook can catch.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts), OrNone = true)]
public sealed class Static_HuangJinKuangGongSundries_t
{
    [Needed] public string ID;
    [FileNamed("Dialog/HuangJinKuangGong/Res/Prefab/{}.prefab")] public string Prefab;

    /// <summary>How deep it lies.</summary>
    [AtLeast(0)] public int ParentRootLevel;

    /// <summary>Above 0 = lies at a random angle.</summary>
    public int Angle;

    /// <summary>How far it wanders.</summary>
    [AtLeast(0)] public int MoveRange;
    [List<int>, OrNone] public string RewardTypes;
    [List<string>, OrNone] public string RewardIDs;
    [List<long>, OrNone] public string RewardCounts;

    // Columns that the game does not read.
    public string Name;
    public float Scale;
    public float EventProbability;
}
