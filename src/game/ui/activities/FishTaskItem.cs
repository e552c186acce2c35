/*
 * Feeds the common task card from the player's fishing records, looked up on each read, so a task
 * without a record counts as done zero times with status None.
 */
namespace Dragonship.UI.Activities;

/// <summary>A task of the fishing days; it pays rods.</summary>
public sealed class FishTaskItem : TaskItem
{
    TaskInfo? mTaskInfo => UserModel.Instance.mGoFishingTaskInfos.GetValueOrDefault(static_Task_T.ID);

    protected override bool IsOnRecord => mTaskInfo != null;
    protected override long Times => mTaskInfo?.times ?? 0;
    protected override TaskStatus Status => mTaskInfo?.taskStatus ?? TaskStatus.None;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveGoFishingTaskReward(static_Task_T.ID, answer);
}
