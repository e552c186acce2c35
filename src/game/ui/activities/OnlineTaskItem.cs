/*
 * Works out a task's state from today's seconds and the list of claimed ids, with no progress
 * record of its own.
 */
namespace Dragonship.UI.Activities;

/// <summary>So many minutes on board today.</summary>
public sealed class OnlineTaskItem : TaskItem
{
    /// <summary>Whole minutes on board today.</summary>
    public static long Minutes => UserModel.Instance.mActiveDayOnLineTime / 60;

    protected override long Times => Minutes;
    protected override TaskStatus Status => StatusOf(static_Task_T);

    /// <summary>
    /// The claim is asked first, because the minutes still meet the goal afterwards. With a goal of
    /// 10, 599 seconds make 9 minutes, Pending; 600 make 10, Completed.
    /// </summary>
    public static TaskStatus StatusOf(Static_Task_t task) =>
        UserModel.Instance.mReceiveActiveDayOnLineTaskReward.Contains(task.ID) ? TaskStatus.Received
        : Minutes >= task.CompleteNumber ? TaskStatus.Completed
        : TaskStatus.Pending;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveActiveDayOnLineTaskReward(static_Task_T.ID, answer);
}
