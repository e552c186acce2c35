namespace Dragonship.Model;

// Rewards that come once: for chapters, functions, videos and friends.
public static partial class ApiHelper
{
    /// <summary>A reward on the way through a chapter. How far the player is, the screen knows.</summary>
    public static void ReceiveChapterReward(int chapterRewardID, Action<int, List<GoodsInfo>>? callback)
    {
        if (UserModel.Instance.mChapterProcessRewardIDs.Contains(chapterRewardID) || StaticDataInterface.ChapterProgressReward.GetChapterReward(chapterRewardID) is not { } row)
        {
            callback?.Invoke(Refused, []);
            return;
        }
        var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, PropChannelType.ReceiveChapterReward);
        UserModel.Instance.ReceiveChapterReward(chapterRewardID);
        callback?.Invoke(Done, granted);
    }

    /// <summary>The gift for a function that was shown before it opened.</summary>
    public static void ReceivePreFunctionReward(int preFunctionID, Action<int, List<GoodsInfo>>? callback)
    {
        if (UserModel.Instance.mPreFunctionRewardIDs.Contains(preFunctionID)) Refuse("该奖励已领取", callback);
        else if (StaticDataInterface.PreFunctionReward.GetFunctionData(preFunctionID) is not { } row) Refuse($"不存在的功能奖励id：{preFunctionID}", callback);
        else if (!GameFunction.IsUnlockFunction(row.UnlockKey, false)) RefuseThenTip("请先解锁该功能", callback);
        else
        {
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardCounts, PropChannelType.ReceivePreFunctionReward);
            UserModel.Instance.ReceivePreFunctionReward(preFunctionID);
            Emit(Constant.MSG_UPDATE_PROPS);
            callback?.Invoke(Done, granted);
        }
    }

    // ---- the ladder of videos

    /// <summary>Counts a video that was watched.</summary>
    public static void AddAdsAssistanceTimes()
    {
        UserModel.Instance.AddAdsAssistanceTimes();
        Emit(Constant.MSG_NOTIFY_CHECK_ADS_ASSISTANCE_RED);
    }

    /// <summary>Takes the next step of the ladder.</summary>
    public static void ReceiveAdsAssistanceTimes(Action<int, List<GoodsInfo>>? callback)
    {
        var player = UserModel.Instance;
        var taken = player.mReceiveAdsAsstanceTimes;
        if (StaticDataInterface.AdsAssistance.GetNextTimesReward(taken) is not { } row) RefuseThenTip($"不存在的奖励id:{taken}", callback);
        else if (player.mAdsAsstanceTimes < row.AdsID) RefuseThenTip($"继续观看{row.AdsID - player.mAdsAsstanceTimes}次广告可领取奖励", callback);
        else
        {
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardsCount, PropChannelType.ReceiveAdsAssistanceTimes);
            player.ReceiveAdsAssistanceReward(row.AdsID);
            callback?.Invoke(Done, granted);
            Emit(Constant.MSG_NOTIFY_CHECK_ADS_ASSISTANCE_RED);
        }
    }

    // ---- friends

    /// <summary>A reward for invited players; its id is how many it takes. The platform counts them, so the answer comes later.</summary>
    public static void ReceiveShareInviteReward(int rewardID, Action<int, List<GoodsInfo>>? callback)
    {
        if (IsShareInviteRewardTaken(rewardID, callback)) return;
        if (StaticDataInterface.ShareReward.GetShareReward(rewardID) is not { } row)
        {
            RefuseThenTip($"不存在的奖励id:{rewardID}", callback);
            return;
        }
        DialogManager.Instance.AddLoadingCricle(2);
        (Outside.GetInviteInfo ?? (answer => answer(0)))(invited =>
        {
            DialogManager.Instance.RemoveLoadingCricle();

            // The player may have asked twice meanwhile.
            if (IsShareInviteRewardTaken(rewardID, callback)) return;
            if (invited < rewardID)
            {
                RefuseThenTip("请邀请新用户即可达成奖励条件", callback);
                return;
            }
            UserModel.Instance.ReceiveShareInviteReward(rewardID);
            var granted = UpdateGoods(row.RewardTypes, row.RewardIDs, row.RewardsCount, PropChannelType.None);
            callback?.Invoke(Done, granted);
        });
    }

    static bool IsShareInviteRewardTaken(int rewardID, Action<int, List<GoodsInfo>>? callback)
    {
        if (!UserModel.Instance.mShareInviteRewardIDs.Contains(rewardID)) return false;
        RefuseThenTip("奖励已领取", callback);
        return true;
    }
}
