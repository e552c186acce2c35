namespace Dragonship.Data;

/// <summary>Rewards for watched videos, by their number.</summary>
public sealed class StaticAdsAssistance() : StaticMap<int, Static_AdsAssistance_t>("AdsAssistance", row => row.AdsID)
{
    public Static_AdsAssistance_t? GetAdsData(int count) => Find(count);
    public Static_AdsAssistance_t? GetNextTimesReward(int curTimes) => Rows.FirstOrDefault(row => row.AdsID > curTimes);
    public List<Static_AdsAssistance_t> GetAllTimesRewardList() => [.. Rows];

    /// <summary>All rewards to come that the track shows, however many are asked for.</summary>
    public List<Static_AdsAssistance_t> GetNextTimesShowReward(int curTimes, int showCount) =>
        [.. Rows.Where(row => row.AdsID > curTimes && row.IsShow >= 1)];

    /// <summary>How many more videos lead to an item.</summary>
    public int GetDisNextTimesByPropsID(int curTimes, string propID) =>
        Rows.FirstOrDefault(row => row.AdsID >= curTimes && Utils.ParseStrings(row.RewardIDs).Contains(propID)) is { } next ? next.AdsID - curTimes : 0;

    /// <summary>The number of videos that opens a privilege, which stands alone in its row.</summary>
    public int GetAdsTimesByUnlokProp(string rewardID) => Rows.FirstOrDefault(row => row.RewardIDs == rewardID)?.AdsID ?? 0;
}
