namespace Dragonship.Data;

/// <summary>One milestone of the fishing activity.</summary>
public sealed class Static_FishTaskPointReward_t
{
    public string Id;

    /// <summary>The period of the activity, from 1.</summary>
    public int Round;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
