namespace Dragonship.Data;

/// <summary>SevenDayTaskReward</summary>
public sealed class Static_SevenDayTaskReward_t
{
    public string Id;
    public int Round;
    public int RequirePoint;
    public string RewardType, RewardId, RewardNum;
    public string Des;
}
