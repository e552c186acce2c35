/*
 * Binds a present on the track to its row in the online table. PointRewardItem.Init calls Bind,
 * and the id kept there then serves both the check for a claim and the claim itself.
 */
namespace Dragonship.UI.Activities;

/// <summary>A present for time on board.</summary>
public sealed class OnlineRewardItem : PointRewardItem
{
    Text mRewarCountTxt;
    string mOnlinePointRewardID = "";
    Static_OnlinePointTaskReward_t? mOnlinePointTaskRewardData;

    protected override Text AmountTxt => mRewarCountTxt;
    protected override string PointID => Constant.OnlineTimePoint;
    /// <summary>
    /// Looked up at each call, so a claim counts as soon as the player's record holds it.
    /// </summary>
    protected override bool mIsGetReward => UserModel.Instance.mReceiveActiveDayOnLinePointReward.Contains(mOnlinePointRewardID);

    protected override Present? Bind(string id)
    {
        (mOnlinePointRewardID, mOnlinePointTaskRewardData) = (id, StaticDataInterface.OnlinePointTaskReward.GetOnLinePointReward(id));
        return mOnlinePointTaskRewardData is { } row ? new(row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) : null;
    }

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveDayOnLinePointReward(mOnlinePointRewardID, answer);
}
