namespace Dragonship.Data;

/// <summary>FishTaskPointReward</summary>
public sealed class Static_FishTaskPointReward_t
{
    public string Id;
    public int Round;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
