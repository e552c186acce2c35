namespace Dragonship.UI.Activities;

/// <summary>A present for days spent fishing.</summary>
public sealed class TaskFishRewardItem : PointRewardItem
{
    protected override string PointID => Constant.GoFishingTaskPoint;
    protected override bool IsTaken => UserModel.Instance.mReceiveActiveGoFishingPointReward.Contains(Id);

    protected override Present? Find(string id) =>
        StaticDataInterface.FishTaskPointReward.GetGoFishingPointReward(id) is { } row ? new(row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) : null;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveGoFishingPointReward(Id, answer);
}
