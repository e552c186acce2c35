namespace Dragonship.Data;

/// <summary>The reward for so many watched videos.</summary>
public sealed class Static_AdsAssistance_t
{
    public int AdsID;
    public string RewardTypes, RewardIDs;
    public string RewardsCount;

    /// <summary>1 = shown on the track.</summary>
    public int IsShow;
    public string Remark;
}
