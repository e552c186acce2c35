namespace Dragonship.Data;

/// <summary>What a fish of some strength pays in an older plan of the fishing game.</summary>
public sealed class Static_FishReward_t
{
    public int ID;
    public float StarFishPower, EndFishPower;

    // Columns that the game does not read.
    public int weight;
    public string RewardTypes, RewardIds, RewardCounts;
    public string Remark;
}
