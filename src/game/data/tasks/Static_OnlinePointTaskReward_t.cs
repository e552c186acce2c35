namespace Dragonship.Data;

/// <summary>One milestone for time on board.</summary>
public sealed class Static_OnlinePointTaskReward_t
{
    public string Id;
    public int Round;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
