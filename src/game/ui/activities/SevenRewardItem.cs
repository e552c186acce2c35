namespace Dragonship.UI.Activities;

/// <summary>A present for the stamps of the seven days.</summary>
public sealed class SevenRewardItem : PointRewardItem
{
    protected override string PointID => Constant.ChallengeTaskRewardPoint;
    protected override bool IsTaken => UserModel.Instance.mChallengeTaskRoundRewards.GetValueOrDefault(Id);

    protected override Present? Find(string id) =>
        StaticDataInterface.SevenDayTaskReward.GetSevenTaskReward(id) is { } row ? new(row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) : null;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveChallengeTaskRoundReward(Id, answer);
}
