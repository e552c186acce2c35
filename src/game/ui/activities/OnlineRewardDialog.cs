/*
 * Shows two things side by side: today's tasks, judged by the time spent on board, and a track of
 * presents reached by points. OnStart loads both tables before anything is drawn, then a scheduler
 * keeps calling ShowTimes for the clock. Collecting a task calls ShowTrack through the cell's
 * callback, so the bar follows the points while the list keeps its order.
 */
namespace Dragonship.UI.Activities;

/// <summary>Presents for staying on board: tasks count the minutes of today, points last as long as the activity.</summary>
public sealed class OnlineRewardDialog : BaseDialog
{
    Text mActiveDownTime, mOnlineTime, mScoreTxt;
    Image mFillImg;
    OnlineRewardItem[] mOnlineRewardItems;
    OnlineTaskItem mOnlineTaskObj;
    SceneObject mContentTran;

    CellList<OnlineTaskItem> cells;
    LimitActivity activity;
    List<Static_OnlinePointTaskReward_t> mOnlinePointTaskRewardDatas = [];
    List<Static_Task_t> mOnlineTaskDatas = [];

    protected override void OnStart()
    {
        mOnlinePointTaskRewardDatas = StaticDataInterface.OnlinePointTaskReward.GetAllDatas();
        mOnlineTaskDatas = StaticDataInterface.Task.GetTasksByKind((int)TaskKind.OnLine);
        activity = new(Constant.Active_Online, this, mActiveDownTime);
        // Runs once directly so that the texts are filled before the scheduler first calls it. The
        // activity must exist by now, because ShowTimes uses it.
        ShowTimes();
        StartScheduler(ShowTimes, 1, -1);
        cells = new(mOnlineTaskObj, mContentTran);
        ShowTrack();
        ShowTasks();
    }

    // While time passes the order stays as the player found it.
    protected override void LookAgain(bool isNewDay)
    {
        ShowTrack();
        // On the same day the cells need no new Init: each one compares its progress in
        // TaskItem.OnFrame and redraws itself.
        if (isNewDay) ShowTasks();
    }

    void ShowTasks()
    {
        // What can be collected, what is open, what is done.
        var tasks = mOnlineTaskDatas.OrderBy(task => OnlineTaskItem.StatusOf(task) switch { TaskStatus.Completed => 0, TaskStatus.Pending => 1, _ => 2 }).ToList();
        // Zip pairs the cells with the sorted tasks by position, so the sort above decides which
        // cell shows which task.
        foreach (var (cell, task) in cells.Show(tasks.Count).Zip(tasks))
            cell.Init(task.ID, () => DialogManager.Instance.DestroyDialog(this), ShowTrack);
    }

    void ShowTimes()
    {
        mOnlineTime.Value = Utils.GetTimeHMS(UserModel.Instance.mActiveDayOnLineTime);
        activity.ShowTime();
    }

    void ShowTrack()
    {
        var points = UserModel.Instance.mProps.GetValueOrDefault(Constant.OnlineTimePoint);
        mScoreTxt.Value = $"{points}";
        PointTrack.Show(mFillImg, mOnlineRewardItems, points, StaticDataInterface.OnlinePointTaskReward.GetMaxPoint(), mOnlinePointTaskRewardDatas.ConvertAll(row => row.Id));
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
