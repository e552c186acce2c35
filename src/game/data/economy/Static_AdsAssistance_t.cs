namespace Dragonship.Data;

/// <summary>AdsAssistance</summary>
public sealed class Static_AdsAssistance_t
{
    public int AdsID;
    public string RewardTypes, RewardIDs;
    public string RewardsCount;
    public int IsShow;
    public string Remark;
}
