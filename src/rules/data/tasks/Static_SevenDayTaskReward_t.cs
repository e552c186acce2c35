namespace Dragonship.Data;

/// <summary>One milestone of a challenge round.</summary>
[Goods(nameof(RewardType), nameof(RewardId), nameof(RewardNum))]
public sealed class Static_SevenDayTaskReward_t
{
    [Needed] public string Id;
    [AtLeast(1)] public int Round;
    [AtLeast(1)] public int RequirePoint;
    [Needed] public string RewardType, RewardId, RewardNum;

    // A column that the game does not read.
    public string Des;
}
