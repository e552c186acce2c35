namespace Dragonship.Data;

/// <summary>One rescue.</summary>
public sealed class Static_Logistics_t
{
    public int ID;

    /// <summary>Kinds of boats.</summary>
    public string BoatIDs;
    public string BoatWeights;

    /// <summary>What a boat of each kind pays: coins, diamonds, wood, food.</summary>
    public string RewardTypes, RewardIDs, RewardCounts;
    public float ObstaclesSpeed;

    /// <summary>Seconds that a boat takes.</summary>
    public float BoatSpeed;

    /// <summary>Seconds of play.</summary>
    public int GameTime;
}
