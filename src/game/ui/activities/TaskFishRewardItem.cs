/*
 * Binds a present on the fishing track to its row; PointRewardItem supplies the drawing and the
 * tap, this class the points, the record and the request.
 */
namespace Dragonship.UI.Activities;

/// <summary>A present for days spent fishing.</summary>
public sealed class TaskFishRewardItem : PointRewardItem
{
    Text mRewardCountTxt;
    string mFishTaskRewardID = "";
    Static_FishTaskPointReward_t? mFishTaskPointRewardData;

    protected override Text AmountTxt => mRewardCountTxt;
    protected override string PointID => Constant.GoFishingTaskPoint;
    /// <summary>
    /// The record holds only the ids already claimed, so an id that is absent means not taken.
    /// </summary>
    protected override bool mIsGetReward => UserModel.Instance.mReceiveActiveGoFishingPointReward.Contains(mFishTaskRewardID);

    /// <summary>
    /// Null for an unknown id makes Init log it and stop.
    /// </summary>
    protected override Present? Bind(string id)
    {
        (mFishTaskRewardID, mFishTaskPointRewardData) = (id, StaticDataInterface.FishTaskPointReward.GetGoFishingPointReward(id));
        return mFishTaskPointRewardData is { } row ? new(row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) : null;
    }

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveGoFishingPointReward(mFishTaskRewardID, answer);
}
