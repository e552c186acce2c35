namespace Dragonship.Data;

/// <summary>One milestone of the fishing activity.</summary>
[Goods(nameof(RewardType), nameof(RewardId), nameof(RewardNum))]
public sealed class Static_FishTaskPointReward_t
{
    [Needed] public string Id;

    /// <summary>The period of the activity, from 1.</summary>
    [AtLeast(1)] public int Round;
    [AtLeast(1)] public int RequirePoint;
    [Needed] public string RewardType, RewardId, RewardNum;

    // A column that the game does not read.
    public string Des;
}
