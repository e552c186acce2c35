namespace Zu.Combat;

/// <summary>A piece of combat work that may take some time: an action, the steps of an event, a cast, a behaviour.</summary>
public abstract class ExecutionEntity : Entity
{
    Completion? mCompletionTask;

    /// <summary>Who does the work.</summary>
    public UnitEntity? mExecutor { get; set; }
    public bool mIsEnded { get; private set; } = true;

    /// <summary>Whether it has begun and not ended.</summary>
    public bool mIsInited { get; private set; }

    /// <summary>An error has ended it.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Begins with the next update. The answer comes at the end: true if the work reports success before.</summary>
    public virtual Completion BeginExecute()
    {
        mIsInited = true;
        var completion = mCompletionTask = new();
        StartSchedulerOnce(() =>
        {
            if (!mIsInited) return;
            mIsEnded = false;
            try
            {
                Executing();
            }
            catch (Exception e)
            {
                Log.Error($"{GetType().Name}: the work failed", e);
                HasFailed = true;
                EndExecute();
            }
        }, 0);
        return completion;
    }

    /// <summary>The work itself; it calls <see cref="EndExecute"/> when it is done.</summary>
    public virtual void Executing() { }

    public void EndExecute()
    {
        if (!mIsInited) return;
        mIsEnded = true;
        mIsInited = false;
        Destroy(this);
    }

    public override void OnDestroy()
    {
        if (IsDisposed)
        {
            Log.Warning("重复销毁执行器");
            return;
        }
        mIsEnded = true;
        mIsInited = false;
        Report(false);
    }

    /// <summary>Answers whoever waits for the end.</summary>
    protected void Report(bool isSuccess)
    {
        var completion = mCompletionTask;
        mCompletionTask = null;
        completion?.Complete(isSuccess);
    }
}
