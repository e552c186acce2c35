namespace Dragonship.Data;

/// <summary>What a stop on the route can give, from StartChapter to EndChapter.</summary>
public sealed class Static_Gift_t
{
    public string ID;
    public string Icon;

    /// <summary>A GiftType.</summary>
    public int Type;
    public int StartChapter, EndChapter;
    public int Weight;
    public string RewardTypes, RewardIDs, RewardCounts;
    public string Remark;
}
