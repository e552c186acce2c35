namespace Dragonship.Data;

/// <summary>One milestone of a challenge round.</summary>
public sealed class Static_SevenDayTaskReward_t
{
    public string Id;
    public int Round;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
