namespace Dragonship.Data;

/// <summary>Gift</summary>
public sealed class Static_Gift_t
{
    public string ID;
    public string Icon;
    public int Type;
    public int StartChapter, EndChapter;
    public int Weight;
    public string RewardTypes, RewardIDs, RewardCounts;
    public string Remark;
}
