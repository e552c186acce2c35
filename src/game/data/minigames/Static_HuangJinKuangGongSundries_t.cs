namespace Dragonship.Data;

/// <summary>Something that the gold miner's hook can catch.</summary>
public sealed class Static_HuangJinKuangGongSundries_t
{
    public string ID;
    public string Name;
    public string Prefab;

    /// <summary>How deep it lies.</summary>
    public int ParentRootLevel;
    public float Scale;

    /// <summary>Above 0 = lies at a random angle.</summary>
    public int Angle;

    /// <summary>How far it wanders.</summary>
    public int MoveRange;
    public float EventProbability;
    public string RewardTypes, RewardIDs, RewardCounts;
}
