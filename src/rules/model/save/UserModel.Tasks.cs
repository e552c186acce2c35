/*
 * Follows three separate sets of tasks: the single main task, the tasks of the seven-day round and
 * those for the ship's promotion. Game events arrive with a task type and mostly a condition, are
 * matched against the table rows, and move progress or status of tasks still open. Completing and
 * claiming are separate steps: claiming the main task replaces it with its successor, while a
 * challenge task stays in its map as Received. Sign-in, tutorial and rating are plain marks kept
 * beside them.
 */
namespace Dragonship.Model;

// Tasks, sign-in, tutorial and rating.
public sealed partial class UserModel
{
    // ---- the chain of the voyage

    public void InitMainTaskInfo() => SetMainTask("MainTask1");

    /// <summary>
    /// Id, progress and status change together, so no progress passes to the next task. With an id
    /// that has no row the chain rests: GetOpenMainTask finds nothing and updates have no effect.
    /// </summary>
    void SetMainTask(string? id)
    {
        mMainTaskID = id;
        mMainTaskTimes = 0;
        mMainTaskStatus = TaskStatus.Pending;
        mDataIsChanged = true;
    }

    /// <summary>
    /// Adds to the progress, where UpdateMainTaskByCount replaces it: from 3, a 2 gives 5 here and
    /// 2 there.
    /// </summary>
    public void UpdateMainTaskByTimes(TaskType taskType, string condition, long times) => UpdateMainTask(taskType, condition, mMainTaskTimes + times);

    public void UpdateMainTaskByCount(TaskType taskType, string condition, long count) => UpdateMainTask(taskType, condition, count);

    void UpdateMainTask(TaskType taskType, string condition, long progress)
    {
        if (GetOpenMainTask(taskType) is not { } row || !IsMet(row, condition)) return;
        mMainTaskTimes = progress;
        // Completion sets the progress to exactly the number asked for: 12 of 10 is kept as 10.
        // The message follows, so listeners read the final state.
        if (progress >= row.CompleteNumber) CompleteMainTask(row);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK);
        mDataIsChanged = true;
    }

    public void UpdateMainTaskByGamelevel(TaskType taskType, int level)
    {
        // The level must be greater than the condition: with condition 3, level 3 leaves the task
        // open and 4 completes it.
        if (GetOpenMainTask(taskType) is not { } row || Utils.IntParseByString(row.CompleteCondition) >= level) return;
        CompleteMainTask(row);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK);
    }

    /// <summary>
    /// Null when the task is already completed, has no row or is of another type, so callers need
    /// no checks of their own.
    /// </summary>
    Static_Task_t? GetOpenMainTask(TaskType taskType) =>
        mMainTaskStatus != TaskStatus.Completed && StaticDataInterface.Task.GetTask(mMainTaskID) is { } row && row.TaskType == (int)taskType ? row : null;

    /// <summary>
    /// A row with -1 takes any condition. Otherwise the texts must be equal, so "01" does not meet
    /// "1".
    /// </summary>
    static bool IsMet(Static_Task_t row, string condition) => row.CompleteCondition == "-1" || row.CompleteCondition == condition;

    void CompleteMainTask(Static_Task_t row)
    {
        ShowMainTaskCompleteEffect();
        mMainTaskTimes = row.CompleteNumber;
    }

    /// <summary>
    /// More than an effect: this is where the status becomes Completed. It must run while
    /// mMainTaskID still names the finished task, as the description is looked up by it.
    /// </summary>
    public void ShowMainTaskCompleteEffect()
    {
        mMainTaskStatus = TaskStatus.Completed;
        mDataIsChanged = true;
        var description = StaticDataInterface.Task.GetDiscription(mMainTaskID);
        Outside.ShowFinished?.Invoke("完成主线：" + description);
        DataAnalyticsManager.TaskMainThread(mMainTaskID ?? "", description);
    }

    /// <summary>Goes on to the next task; what the player has already done for it counts at once.</summary>
    public void ReceiveMainTaskReward()
    {
        // A task without a row has no successor, so the chain stays put. The status is not read
        // here; call this once the task is Completed.
        if (StaticDataInterface.Task.GetTask(mMainTaskID) is not { } row) return;
        SetMainTask(row.TaskNext);
        // Looks at the new id, which SetMainTask has just stored. That may complete the new task
        // at once, so the message is sent last.
        LookAtTask(mMainTaskID);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK);
    }

    // A task about what the player has must not wait for one more deed: a finished ship has none left to do.
    static void LookAtTask(string? id)
    {
        if (StaticDataInterface.Task.GetTask(id) is { } row) GameFunction.ExecTaskEvent((TaskType)row.TaskType, 0, row.CompleteCondition);
    }

    void LookAtChallengeTasks()
    {
        // Runs over the live keys, so nothing set off by LookAtTask may add a challenge task.
        // Changing the progress or status of one is fine.
        foreach (var id in mAllChallengeTaskInfos.Keys) LookAtTask(id);
    }

    // ---- the seven days

    /// <summary>Sets up the tasks and milestones of the current round. Points of the last one are lost.</summary>
    public void InitChallengeTaskData()
    {
        if (mProps.ContainsKey(Constant.ChallengeTaskRewardPoint)) mProps[Constant.ChallengeTaskRewardPoint] = 0;
        // Set mChallengeTaskRoundIndex before calling. Rows overwrite by id, so a second call for
        // the same round wipes its progress and claims; ids from other rounds are not removed
        // here.
        foreach (var row in StaticDataInterface.Task.GetChallengeTaskByRound(mChallengeTaskRoundIndex, -1)) mAllChallengeTaskInfos[row.ID] = NewTask(row);
        foreach (var row in StaticDataInterface.SevenDayTaskReward.GetTaskRewardByRound(mChallengeTaskRoundIndex)) mChallengeTaskRoundRewards[row.Id] = false;
        AddDayData(Constant.KEY_7_DAY_CHALLENGE_TASK, true);
    }

    static TaskInfo NewTask(Static_Task_t row) => new() { taskID = row.ID, taskStatus = TaskStatus.Pending };

    public void UpdateChallengeTaskInfoByTimes(TaskType taskType, string condition, long times)
    {
        foreach (var (task, row) in GetOpenChallengeTasks(taskType, condition))
        {
            // Capped at the goal: 4 of 5 plus 3 gives 5 and completes. The equality test below
            // depends on this cap.
            task.times = Math.Min(task.times + times, row.CompleteNumber);
            if (task.times == row.CompleteNumber) task.taskStatus = TaskStatus.Completed;
        }
        mDataIsChanged = true;
    }

    public void UpdateChallengeTaskInfoByCount(TaskType taskType, string condition, long count)
    {
        foreach (var (task, row) in GetOpenChallengeTasks(taskType, condition))
        {
            // Stored as it comes, without a cap, and may fall while the task is open: 7 of 5 stays
            // 7.
            task.times = count;
            if (count >= row.CompleteNumber) task.taskStatus = TaskStatus.Completed;
        }
        mDataIsChanged = true;
    }

    IEnumerable<(TaskInfo Task, Static_Task_t Row)> GetOpenChallengeTasks(TaskType taskType, string condition)
    {
        // Tasks are tested one by one as the caller loops, so the caller may change a task's
        // fields but not the map. With UnlockType 1, "Challenge_1_305" gains nothing on day 2 and
        // counts from day 3.
        foreach (var task in mAllChallengeTaskInfos.Values)
            if (task.taskStatus == TaskStatus.Pending && StaticDataInterface.Task.GetTask(task.taskID) is { } row
                && row.TaskType == (int)taskType && IsMet(row, condition) && (row.UnlockType != 1 || GetChallengeDay(row.ID) <= mChallengeTaskDayIndex))
                yield return (task, row);
    }

    // "Challenge_1_305" is the fifth task of day 3.
    static int GetChallengeDay(string taskID) => Utils.IntParseByString(taskID.Split('_').ElementAtOrDefault(2)) / 100;

    public void ReceiveChallengeTaskReward(string taskID)
    {
        if (!mAllChallengeTaskInfos.TryGetValue(taskID, out var task)) return;
        // Received is no longer Pending, so later events pass the task by.
        task.taskStatus = TaskStatus.Received;
        mDataIsChanged = true;
    }

    public void ReceiveChallengeTaskRoundReward(string taskRewardID)
    {
        // Writing through the indexer would add an unknown id as claimed; this check prevents it.
        if (!mChallengeTaskRoundRewards.ContainsKey(taskRewardID)) return;
        mChallengeTaskRoundRewards[taskRewardID] = true;
        mDataIsChanged = true;
    }

    // ---- the promotion of the ship

    public void InitShipStageTaskInfo()
    {
        mShipUpStageTaskInfo.Clear();
        mDataIsChanged = true;
    }

    /// <summary>
    /// Reaching the chapter is enough here: condition 3 is met as soon as chapter 3 is open.
    /// </summary>
    public void UpdateShipStageTaskByGamelevel(TaskType taskType) =>
        CompleteShipStageTasks(taskType, row => mUnlockChapterID >= Utils.IntParseByString(row.CompleteCondition));

    /// <summary>
    /// The condition is the facility's number and CompleteNumber the level it needs: "2" with 5
    /// asks for facility 2 at level 5. A facility not there yet counts as not done.
    /// </summary>
    public void UpdateShipStageTaskByShipBuild(TaskType taskType) =>
        CompleteShipStageTasks(taskType, row => mShipBuildInfos.TryGetValue((ShipBuildType)Utils.IntParseByString(row.CompleteCondition), out var facility)
            && facility.buildLevel >= row.CompleteNumber);

    /// <summary>
    /// Judges by the present state and keeps no progress, so calling it again does no harm.
    /// </summary>
    void CompleteShipStageTasks(TaskType taskType, Func<Static_Task_t, bool> isDone)
    {
        foreach (var task in mShipUpStageTaskInfo.Values)
            if (task.taskStatus == TaskStatus.Pending && StaticDataInterface.Task.GetTask(task.taskID) is { } row && row.TaskType == (int)taskType && isDone(row))
                task.taskStatus = TaskStatus.Completed;
        mDataIsChanged = true;
    }

    // ---- sign-in, tutorial, rating

    public void SignIn()
    {
        mIsSignIn = true;
        // Rises with each call, so call it once for a day.
        mSignInDayIndex++;
        AddDayData(Constant.KEY_SIGN_IN, true);
    }

    public void UpdateGuide(int groupID, int guideIndx)
    {
        mGuideGroupID = groupID;
        mGuideIndexID = guideIndx;
        mDataIsChanged = true;
    }

    /// <summary>
    /// SaveData depends on this list: while the tutorial is on and has groups, nothing is stored
    /// until the first group is in it. The position kept by UpdateGuide does not count.
    /// </summary>
    public void AddFinishedGuideGroupID(int groupID) => AddOnce(mFinishedGuideGroupList, groupID);

    /// <summary>
    /// Keeps a list free of duplicates and in the order of arrival. An id already there leaves the
    /// record unmarked.
    /// </summary>
    void AddOnce<T>(List<T> list, T id)
    {
        if (list.Contains(id)) return;
        list.Add(id);
        mDataIsChanged = true;
    }

    public void OpenFiveStar()
    {
        mIsCompleteFiveStar = true;
        mDataIsChanged = true;
    }

    public void ShowFiveStar()
    {
        mIsShowFiveStar = true;
        AddDayData(Constant.KEY_SHOW_FIVE_STAR, true);
    }

    public void CreateShortcutByTiktok()
    {
        mIsCreateShortcut = true;
        mDataIsChanged = true;
    }

    public void ReceiveSideBarReward()
    {
        mIsReciveSideBarReward = true;
        AddDayData(Constant.KEY_SIDE_BAR_REWARD, true);
    }
}
