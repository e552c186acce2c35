namespace Dragonship.Data;

/// <summary>The reward for so many invited players.</summary>
public sealed class Static_ShareReward_t
{
    public int ShareID;
    public string RewardTypes, RewardIDs;
    public string RewardsCount;
    public string Remark;
}
