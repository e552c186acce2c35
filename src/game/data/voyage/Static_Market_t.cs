namespace Dragonship.Data;

/// <summary>One offer.</summary>
public sealed class Static_Market_t
{
    public string ID;
    public string Icon;
    public int UnlockChapter;
    public int Weight;
    public int RewardType;
    public string RewardID;
    public long RewardCount;
    public string CostID;
    public long CostCount;
    public string Remark;
}
