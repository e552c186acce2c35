namespace Dragonship.Model;

// The limited activities: time on board and fishing. Their data last for a round, parts of them for a day.
// A clock that is set back takes nothing away: only the end of the saved round does.
public sealed partial class UserModel
{
    /// <summary>Starts the clock of the activities.</summary>
    public void InitActiveInfo()
    {
        mActiveIsStart = true;
        mActiveStartTimestampNow = Now;
        mDataIsChanged = true;
    }

    /// <summary>
    /// A clock that once ran far ahead has left a round in the save that may be years away. When the corrected clock runs into a
    /// round of its own, that one is new. <paramref name="passed"/> is the time since the last look at the clock.
    /// </summary>
    static long GetRoundToGoOnFrom(string activeID, long saved, long passed) =>
        RunningManager.Instance.GetActivityTime(activeID) is (_, > 0 and var round, var position) && round < saved && position < passed ? round - 1 : saved;

    /// <summary>Counts a second on board.</summary>
    public void UpdateActiveOnLineTime()
    {
        var round = RunningManager.Instance.IsDuringLimitActive(Constant.Active_Online);
        if (round != mActiveOnLineRound && !RunningManager.Instance.IsBeforeLimitActive(Constant.Active_Online, mActiveOnLineRound))
        {
            mActiveOnLineRound = Math.Max(round, mActiveOnLineRound);
            ClearActiveOnLineData();
        }
        if (round < 0) return;
        if (mActiveDayOnLineTime <= 0) AddDayData(Constant.KEY_LIMIT_ACTIVE_ONLINE, true);
        mActiveDayOnLineTime++;
        mDataIsChanged = true;
    }

    public void ClearActiveOnLineData()
    {
        ClearActiveDayOnLineTime();
        mReceiveActiveDayOnLinePointReward.Clear();
        LoseAll(Constant.OnlineTimePoint);
    }

    void LoseAll(string propsID)
    {
        if (mProps.ContainsKey(propsID)) mProps[propsID] = 0;
    }

    /// <summary>Keeps the fishing activity in step with its clock.</summary>
    public void InitActiveGoFishingTask()
    {
        if (RunningManager.Instance.IsBeforeLimitActive(Constant.Active_GoFishing, mActiveGoFishingRound)) return;
        var round = RunningManager.Instance.IsDuringLimitActive(Constant.Active_GoFishing);
        if (round < 0)
        {
            // This comes every second; the tasks stay as new as they are.
            if (mIsActiveDuringTime || mGoFishingTaskInfos.Count == 0) ClearActiveGoFishingData();
            else ClearGoFishingGains();
            return;
        }
        if (round == mActiveGoFishingRound && mIsActiveDuringTime) return;
        ClearActiveGoFishingData();
        mActiveGoFishingRound = round;
        mIsActiveDuringTime = true;
    }

    public void ClearActiveGoFishingData()
    {
        mIsActiveDuringTime = false;
        InitGoFishingDayTask();
        ClearGoFishingGains();
    }

    void ClearGoFishingGains()
    {
        mReceiveActiveGoFishingPointReward.Clear();
        LoseAll(Constant.GoFishingTaskPoint);
        LoseAll(Constant.FishingRod);
    }

    /// <summary>Sets up today's fishing tasks. To have come counts at once.</summary>
    public void InitGoFishingDayTask()
    {
        mGoFishingTaskInfos.Clear();
        AddDayData(Constant.KEY_LIMIT_ACTIVE_GOFISHING, true);
        foreach (var row in StaticDataInterface.Task.GetTasksByKind((int)TaskKind.GoFishing)) mGoFishingTaskInfos.Add(row.ID, NewTask(row));
        UpdateActioveGoFishingTask(TaskType.LoginDayCount);
    }

    /// <summary>Each event counts one, however much it brought.</summary>
    public void UpdateActioveGoFishingTask(TaskType taskType)
    {
        if (mGoFishingTaskInfos.Count == 0 || RunningManager.Instance.IsDuringLimitActive(Constant.Active_GoFishing) < 0) return;
        foreach (var task in mGoFishingTaskInfos.Values)
        {
            if (task.taskStatus != TaskStatus.Pending || StaticDataInterface.Task.GetTask(task.taskID) is not { } row || row.TaskType != (int)taskType) continue;
            task.times++;
            if (task.times >= row.CompleteNumber) task.taskStatus = TaskStatus.Completed;
            AddDayData(Constant.KEY_LIMIT_ACTIVE_GOFISHING, true);
        }
        mDataIsChanged = true;
    }

    public void ReceiveActioveGoFishingTaskReward(string taskID)
    {
        if (!mGoFishingTaskInfos.TryGetValue(taskID, out var task)) return;
        task.taskStatus = TaskStatus.Received;
        mDataIsChanged = true;
    }

    public void ReceiveActiveGoFishPointReward(string pointRewardID) => AddOnce(mReceiveActiveGoFishingPointReward, pointRewardID);
    public void ReceiveActioveDayOnLineTaskReward(string taskID) => AddOnce(mReceiveActiveDayOnLineTaskReward, taskID);
    public void ReceiveActioveDayOnLinePointReward(string pointRewardID) => AddOnce(mReceiveActiveDayOnLinePointReward, pointRewardID);

    public void UpdateActiveOnLineTimeByGM(int seconds)
    {
        if (GameSettings.Instance.GM_TOOL_ENBALE) mActiveDayOnLineTime += seconds;
    }
}
