namespace Dragonship.Data;

/// <summary>An older form of the milestones for time on board.</summary>
public sealed class Static_OnlineTaskReward_t
{
    public string Id;
    public int Round;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
