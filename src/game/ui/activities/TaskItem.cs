namespace Dragonship.UI.Activities;

/// <summary>A task with its rewards: how far it is, the way to it, and the button that collects. Each activity keeps its own records.</summary>
public abstract class TaskItem : Component
{
    Text mDesTxt, mCountTxt;
    Image mFillImg;
    GoodsItem[] mGoodItems;
    SceneObject mToFinishObj, mGetRewardObj, mFinishedObj, mDebugObj;

    Action mToFinishCallBack, mGetRewardCallBack;
    (long Times, TaskStatus Status)? shown;

    protected Static_Task_t static_Task_T { get; private set; }
    protected virtual bool IsOnRecord => true;
    protected abstract long Times { get; }
    protected abstract TaskStatus Status { get; }

    /// <summary>Takes the rewards; the answer is the usual one of the rules.</summary>
    protected abstract void Receive(Action<int, List<GoodsInfo>> answer);

    /// <param name="toFinish">Runs when the player goes to where the task is done.</param>
    /// <param name="getReward">Runs when the rewards are taken.</param>
    public void Init(string taskID, Action toFinish, Action getReward)
    {
        (mToFinishCallBack, mGetRewardCallBack) = (toFinish, getReward);
        if (StaticDataInterface.Task.GetTask(taskID) is not { } row)
        {
            DialogManager.Instance.AddTipDialog("不存在的" + taskID);
            return;
        }
        static_Task_T = row;
        mDebugObj.SetActive(GameSettings.Instance.GM_TOOL_ENBALE);
        mDesTxt.Value = StaticDataInterface.Task.GetDiscription(taskID);
        if (IsOnRecord) RefreshUI();
        else Log.Error("UserModel挑战不存在" + taskID);
    }

    /// <summary>Lists tasks: what can be collected, what is open, what is done.</summary>
    public static void ShowAll<T>(CellList<T> cells, IEnumerable<TaskInfo> records, Action toFinish, Action getReward) where T : TaskItem
    {
        var sorted = records.Where(task => task.taskStatus != TaskStatus.None)
            .OrderBy(task => task.taskStatus switch { TaskStatus.Completed => 0, TaskStatus.Pending => 1, _ => 2 }).ToList();
        foreach (var (cell, record) in cells.Show(sorted.Count).Zip(sorted)) cell.Init(record.taskID, toFinish, getReward);
    }

    // The voyage and the clock go on under the list.
    protected override void OnFrame(float time)
    {
        if (shown != null && shown != (Times, Status)) RefreshUI();
    }

    void RefreshUI()
    {
        shown = (Times, Status);
        var times = Math.Min(Times, static_Task_T.CompleteNumber);
        mCountTxt.Value = $"{times}/{static_Task_T.CompleteNumber}";
        mFillImg.FillAmount = times / (float)static_Task_T.CompleteNumber;

        var (types, ids, counts) = (CellLists.Numbers(static_Task_T.RewardTypes), CellLists.Texts(static_Task_T.RewardIDs), CellLists.Counts(static_Task_T.RewardCounts));
        if (ids.Count != counts.Count)
        {
            Log.Error("奖励ID个数与数量不匹配");
            return;
        }
        ShownGoods.Show(mGoodItems, [.. ids.Select((id, i) => ShownGoods.Of((GoodsType)types[i], id, counts[i]))]);
        mToFinishObj.SetActive(Status == TaskStatus.Pending);
        mGetRewardObj.SetActive(Status == TaskStatus.Completed);
        mFinishedObj.SetActive(Status == TaskStatus.Received);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "ToFinished") GameFunction.TaskJump(static_Task_T.ID, code =>
        {
            if (code == ApiHelper.Done) mToFinishCallBack();
        });
        else if (name == "GetReward") Receive((code, granted) =>
        {
            if (code != ApiHelper.Done) return;
            GameFunction.OpenRewardDialog(granted);
            RefreshUI();
            mGetRewardCallBack();
        });
    }

    /// <summary>Helps those who test the game; without the debug tool it does nothing.</summary>
    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        DialogManager.Instance.AddTipDialog("GM完成一次任务");
        GameFunction.ExecTaskEvent((TaskType)static_Task_T.TaskType, static_Task_T.CompleteNumber, static_Task_T.CompleteCondition);
        RefreshUI();
    }
}
