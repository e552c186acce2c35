namespace Dragonship.Data;

/// <summary>The reward for so many watched videos.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardsCount))]
public sealed class Static_AdsAssistance_t
{
    [AtLeast(1), Rising] public int AdsID;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardsCount;

    /// <summary>1 = shown on the track.</summary>
    public int IsShow;

    // A column that the game does not read.
    public string Remark;
}
