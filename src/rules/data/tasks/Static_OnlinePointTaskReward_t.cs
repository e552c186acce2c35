namespace Dragonship.Data;

/// <summary>One milestone for time on board.</summary>
[Goods(nameof(RewardType), nameof(RewardId), nameof(RewardNum))]
public sealed class Static_OnlinePointTaskReward_t
{
    [Needed] public string Id;
    [Between(1, 1)] public int Round;
    [AtLeast(1)] public int RequirePoint;
    [Needed] public string RewardType, RewardId, RewardNum;

    // A column that the game does not read.
    public string Des;
}
