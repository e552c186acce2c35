namespace Dragonship.UI.Activities;

/// <summary>A present for time on board.</summary>
public sealed class OnlineRewardItem : PointRewardItem
{
    protected override string PointID => Constant.OnlineTimePoint;
    protected override bool IsTaken => UserModel.Instance.mReceiveActiveDayOnLinePointReward.Contains(Id);

    protected override Present? Find(string id) =>
        StaticDataInterface.OnlinePointTaskReward.GetOnLinePointReward(id) is { } row ? new(row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) : null;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveDayOnLinePointReward(Id, answer);
}
