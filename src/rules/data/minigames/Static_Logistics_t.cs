namespace Dragonship.Data;

/// <summary>One rescue.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts))]
public sealed class Static_Logistics_t
{
    [Needed] public int ID;

    /// <summary>Kinds of boats.</summary>
    [List<string>] public string BoatIDs;
    [List<int>, SameLength(nameof(BoatIDs))] public string BoatWeights;

    /// <summary>What a boat of each kind pays: coins, diamonds, wood, food.</summary>
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;
    [AtLeast(0.1)] public float ObstaclesSpeed;

    /// <summary>Seconds that a boat takes.</summary>
    [AtLeast(0.1)] public float BoatSpeed;

    /// <summary>Seconds of play.</summary>
    [AtLeast(5)] public int GameTime;
}
