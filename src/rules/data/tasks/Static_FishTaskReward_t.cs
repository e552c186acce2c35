namespace Dragonship.Data;

/// <summary>An older form of the fishing milestones.</summary>
public sealed class Static_FishTaskReward_t
{
    public string Id;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
