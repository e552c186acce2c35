/*
 * Ties a chapter to at most four rewards, held in three parallel lists where equal positions
 * describe one reward.
 */
namespace Dragonship.Data;

/// <summary>The reward for reaching one chapter.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts), Most = 4)]
public sealed class Static_ChapterProgressReward_t
{
    [Needed] public int Id;
    [OneOf("Chapter.Id"), Rising] public int ChapterID;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;
}
