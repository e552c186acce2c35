/*
 * Takes progress and state from the player's challenge record, looked up by task id at each use,
 * so a replaced record is seen too.
 */
namespace Dragonship.UI.Activities;

/// <summary>A task of the seven days.</summary>
public sealed class SevenDayTaskItem : TaskItem
{
    TaskInfo? mTaskInfo => UserModel.Instance.mAllChallengeTaskInfos.GetValueOrDefault(static_Task_T.ID);

    protected override bool IsOnRecord => mTaskInfo != null;
    protected override long Times => mTaskInfo?.times ?? 0;
    protected override TaskStatus Status => mTaskInfo?.taskStatus ?? TaskStatus.None;

    /// <summary>
    /// The tabs' message goes out only on success, before the caller's callback. The answer is
    /// passed on for every code, as TaskItem checks it itself.
    /// </summary>
    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveChallengeTaskReward(static_Task_T.ID, (code, granted) =>
    {
        if (code == ApiHelper.Done) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TABREDOBJ_SEVENTASK);
        answer(code, granted);
    });
}
