namespace Dragonship.Framework;

/// <summary>
/// Base of managers, dialogs and scene scripts: a component with timers of its own. They run in <see cref="OnFrame"/>, so an override
/// that does not call its base leaves them standing still.
/// </summary>
public abstract class CustomBehaviour : Component
{
    // Frame lengths do not add up exactly; without this a timer would come one frame late now and then.
    const double Tolerance = 1e-5;

    static long UniqueID = 1;

    readonly List<SchedulerItem> mSchedulerList = [];
    readonly List<SchedulerItem> due = [];

    static CustomBehaviour() => World.OnReset(() => UniqueID = 1);

    /// <summary>
    /// Calls back every <paramref name="intervalTime"/> seconds, at most once a frame: for ever below 0 loops, else so many times, at least
    /// once. Answers an id above 1 that stops the timer.
    /// </summary>
    public long StartScheduler(Action? callback, float intervalTime, int loopTimes)
    {
        mSchedulerList.Add(new() { Id = ++UniqueID, mIntervalTime = intervalTime, mLoopTimes = loopTimes, mAction = callback });
        return UniqueID;
    }

    public long StartSchedulerOnce(Action? callback, float delay) => StartScheduler(callback, delay, 0);

    /// <summary>Stops a timer of this object; any other id changes nothing.</summary>
    public void RemoveScheduler(long schedulerId)
    {
        for (var i = 0; i < mSchedulerList.Count; i++)
        {
            if (mSchedulerList[i].Id != schedulerId) continue;
            mSchedulerList.RemoveAt(i);
            return;
        }
    }

    public void RemoveAllScheduler() => mSchedulerList.Clear();

    /// <summary>Lets an async routine go on after so many seconds of this object's frames.</summary>
    public Task<bool> WaitAsync(float seconds)
    {
        var source = new TaskCompletionSource<bool>();
        StartSchedulerOnce(() => source.SetResult(true), seconds);
        return source.Task;
    }

    public void InvokeDelay<T>(Action<T>? callback, float delay, T data) => StartSchedulerOnce(() => callback?.Invoke(data), delay);

    public void InvokeDelay<T1, T2>(Action<T1, T2>? callback, float delay, T1 data, T2 data2) =>
        StartSchedulerOnce(() => callback?.Invoke(data, data2), delay);

    protected override void OnFrame(float time)
    {
        for (var i = 0; i < mSchedulerList.Count; i++)
        {
            mSchedulerList[i].mTime += time;
            if (mSchedulerList[i].mTime >= mSchedulerList[i].mIntervalTime - Tolerance) due.Add(mSchedulerList[i]);
        }
        if (due.Count == 0) return;

        // Callbacks start and stop timers: what starts now waits for the next frame, what stops now may still fire in this one.
        foreach (var timer in due)
        {
            if (timer.mLoopTimes is 0 or 1) RemoveScheduler(timer.Id);
            else if (timer.mLoopTimes > 1) timer.mLoopTimes--;
            timer.mTime = 0;
            try
            {
                timer.mAction?.Invoke();
            }
            catch (Exception e)
            {
                Log.Error("Update Exception");
                Log.Error(ToString(), e);
            }
        }
        due.Clear();
    }

    sealed class SchedulerItem
    {
        public long Id;
        public float mIntervalTime;
        public double mTime;
        public int mLoopTimes;
        public Action? mAction;
    }
}
