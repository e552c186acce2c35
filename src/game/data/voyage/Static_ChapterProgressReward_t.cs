namespace Dragonship.Data;

/// <summary>The reward for reaching one chapter.</summary>
public sealed class Static_ChapterProgressReward_t
{
    public int Id;
    public int ChapterID;
    public string RewardTypes, RewardIDs, RewardCounts;
}
