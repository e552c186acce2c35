namespace Dragonship.Data;

/// <summary>The reward for so many invited players.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardsCount), Most = 2)]
public sealed class Static_ShareReward_t
{
    [AtLeast(1), Rising] public int ShareID;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardsCount;

    // A column that the game does not read.
    public string Remark;
}
