namespace Dragonship.Data;

/// <summary>What a stop on the route can give, from StartChapter to EndChapter.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts))]
public sealed class Static_Gift_t
{
    [Needed] public string ID;

    /// <summary>A GiftType.</summary>
    [Between(1, 6)] public int Type;
    [AtLeast(1)] public int StartChapter, EndChapter;
    [AtLeast(1)] public int Weight;
    [List<int>] public string RewardTypes;
    [List<string>] public string RewardIDs;
    [List<long>] public string RewardCounts;

    // Columns that the game does not read.
    public string Icon;
    public string Remark;
}
