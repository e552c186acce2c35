namespace Dragonship.UI.Activities;

/// <summary>A task of the seven days.</summary>
public sealed class SevenDayTaskItem : TaskItem
{
    TaskInfo? Record => UserModel.Instance.mAllChallengeTaskInfos.GetValueOrDefault(Row.ID);

    protected override long Times => Record?.times ?? 0;
    protected override TaskStatus Status => Record?.taskStatus ?? TaskStatus.None;

    protected override void Receive(Action<int, List<GoodsInfo>> answer) => ApiHelper.ReceiveChallengeTaskReward(Row.ID, (code, granted) =>
    {
        if (code == ApiHelper.Done) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TABREDOBJ_SEVENTASK);
        answer(code, granted);
    });
}
