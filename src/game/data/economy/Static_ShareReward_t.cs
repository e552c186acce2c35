namespace Dragonship.Data;

/// <summary>ShareReward</summary>
public sealed class Static_ShareReward_t
{
    public int ShareID;
    public string RewardTypes, RewardIDs;
    public string RewardsCount;
    public string Remark;
}
