/*
 * Shows the current main task with its reward slots, and swaps the go button for the receive
 * button once the task is completed. Init does all the drawing: it runs at the start, at the
 * refresh message and after a reward is received, and reads the task and its status from UserModel
 * each time. When no task is left, Init closes the dialog.
 */
namespace Dragonship.UI.Main;

/// <summary>The main task with its rewards, the way to it, and the button that collects them.</summary>
public sealed class MainTaskDialog : BaseDialog, IMessageHandler
{
    Text mMainTaskDes, mMainTaskTimes;
    Image mProgress;
    SceneObject mGoObj, mReceiveObj;
    GoodsItem[] mGoodsItems;
    Static_Task_t? mTaskData;

    protected override void OnStart()
    {
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/MainTask/DebugButtons.prefab", Object);
        Init();
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>The crew may finish the task while the player reads it.</summary>
    public void MessageCallbackHandler(string route, object? msg) => Init();

    public void Init()
    {
        mTaskData = StaticDataInterface.Task.GetTask(UserModel.Instance.mMainTaskID);
        if (mTaskData == null)
        {
            DialogManager.Instance.DestroyDialog(this);
            return;
        }
        MainTaskProgress.Show(mTaskData, mMainTaskDes, mMainTaskTimes, mProgress);
        var isDone = UserModel.Instance.mMainTaskStatus == TaskStatus.Completed;
        mReceiveObj.SetActive(isDone);
        mGoObj.SetActive(!isDone);

        var rewards = GameFunction.GetGoodsInfo(mTaskData.RewardTypes, mTaskData.RewardIDs, mTaskData.RewardCounts);
        // The loop runs over the slots, not the rewards, so unused slots are switched off: with 3
        // slots and 2 rewards, i = 2 is hidden. A reward that IsShown turns down leaves its slot
        // empty, and later ones do not move up.
        for (var i = 0; i < mGoodsItems.Length; i++)
        {
            var isShown = i < rewards.Count && IsShown(rewards[i]);
            mGoodsItems[i].Object.SetActive(isShown);
            if (isShown) mGoodsItems[i].Init(rewards[i], true);
        }
    }

    // Points that only count are granted silently.
    static bool IsShown(GoodsInfo goods) => goods.type != GoodsType.Props || StaticDataInterface.Props.GetProps(goods.ID) is { IsShowReward: <= 0 };

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (name)
        {
            case "close": DialogManager.Instance.DestroyDialog(this); break;
            case "Go" when mTaskData != null: GameFunction.TaskJump(mTaskData.ID, _ => DialogManager.Instance.DestroyDialog(this)); break;
            case "Receive": ApiHelper.ReceiveGuideTaskReward(OnReceived); break;
        }
    }

    /// <summary>
    /// Any code but Done leaves the dialog as it was. After a success Init draws whatever task
    /// UserModel now holds, or closes the dialog if there is none.
    /// </summary>
    void OnReceived(int code, List<GoodsInfo>? goods)
    {
        if (code != ApiHelper.Done) return;
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_FINISH_MAINTASK);
        GameFunction.OpenRewardDialog(goods);
        Init();
    }

    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || mTaskData == null) return;
        GameFunction.ExecTaskEvent((TaskType)mTaskData.TaskType, mTaskData.CompleteNumber, mTaskData.CompleteCondition);
        DialogManager.Instance.AddTipDialog("完成一次任务，仅GM版本有");
        Init();
    }
}
