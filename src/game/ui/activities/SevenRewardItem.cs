/*
 * Binds a present on the stamps track to its row in the seven-day table; the id kept by Bind
 * serves both the claim check and the request.
 */
namespace Dragonship.UI.Activities;

/// <summary>A present for the stamps of the seven days.</summary>
public sealed class SevenRewardItem : PointRewardItem
{
    Text mRewardCountTxt;
    string mSevendRewardId = "";
    Static_SevenDayTaskReward_t? mSevenRewardData;

    protected override Text AmountTxt => mRewardCountTxt;
    protected override string PointID => Constant.ChallengeTaskRewardPoint;
    /// <summary>
    /// The record maps each present's id to whether it was taken; an id that is not in it counts as
    /// not taken.
    /// </summary>
    protected override bool mIsGetReward => UserModel.Instance.mChallengeTaskRoundRewards.GetValueOrDefault(mSevendRewardId);

    protected override Present? Bind(string id)
    {
        (mSevendRewardId, mSevenRewardData) = (id, StaticDataInterface.SevenDayTaskReward.GetSevenTaskReward(id));
        return mSevenRewardData is { } row ? new(row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) : null;
    }

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveChallengeTaskRoundReward(mSevendRewardId, answer);
}
