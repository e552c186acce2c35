namespace Dragonship.UI.Activities;

/// <summary>A task of the fishing days; it pays rods.</summary>
public sealed class FishTaskItem : TaskItem
{
    TaskInfo? Record => UserModel.Instance.mGoFishingTaskInfos.GetValueOrDefault(Row.ID);

    protected override long Times => Record?.times ?? 0;
    protected override TaskStatus Status => Record?.taskStatus ?? TaskStatus.None;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveGoFishingTaskReward(Row.ID, answer);
}
