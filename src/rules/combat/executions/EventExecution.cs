using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Carries out the steps of an event one after another.</summary>
public sealed class EventExecution : ExecutionEntity
{
    // More jumps than that without any wait are a circle, which would hang the game.
    const int MostJumpsAtOnce = 1000;

    List<ActionBase> mActionList = [], mActionListBak = [];
    ActionExecutionEntity? mCurActionExecution;
    int jumps;

    public ExecutionIncomingData mExecutionIncomingData => (ExecutionIncomingData)InitData!;
    public EventData mEventData => (EventData)mExecutionIncomingData.mIncomingData;
    public ExecData mExecData => mExecutionIncomingData.mExecData;

    /// <summary>Prepares the steps of an event; they end with the parent at the latest.</summary>
    public static EventExecution Create(EventData eventData, ExecData execData, Entity parent) =>
        CreateWithParent<EventExecution>(parent, new ExecutionIncomingData { mIncomingData = eventData, mExecData = execData });

    public override void Executing()
    {
        mActionList = [.. mEventData.ActionList];
        mActionListBak = [.. mEventData.ActionList];
        _ = RunSteps();
    }

    /// <summary>Goes on behind the first tag of this name; false when there is none.</summary>
    public bool GotoTag(string tagId)
    {
        var at = mActionListBak.FindIndex(action => action is ActionTag { ActionType: ActionType.Tag } tag && tag.Tag == tagId);
        if (at < 0) return false;
        mActionList = mActionListBak[(at + 1)..];
        return true;
    }

    public override void OnDestroy()
    {
        mActionList = [];
        mCurActionExecution?.EndExecute();
        mCurActionExecution = null;
        base.OnDestroy();
    }

    async Task RunSteps()
    {
        try
        {
            while (mActionList.Count > 0 && !mIsEnded)
            {
                var action = mActionList[0];
                if (Run(action) is { IsCompleted: false } wait)
                {
                    await wait;
                    jumps = 0;
                }
                if (mCurActionExecution is { HasFailed: true }) break;
                if (mActionList.Count > 0 && mActionList[0] == action) mActionList.RemoveAt(0);
                mCurActionExecution = null;
            }
        }
        catch (Exception e)
        {
            Log.Error($"{nameof(EventExecution)}: an action failed", e);
        }
        EndExecute();
    }

    /// <summary>Starts a step and answers what the next one has to wait for, if anything.</summary>
    Completion? Run(ActionBase action)
    {
        switch (action)
        {
            case ActionGotoTag jump:
                if (++jumps > MostJumpsAtOnce) throw new InvalidOperationException($"The jumps to {jump.Tag} never wait.");
                if (GotoTag(jump.Tag)) mActionList.Insert(0, jump);
                else Log.Warning("跳转标签失败:" + jump.Tag);
                return null;
            case ActionTag:
                return null;
            case ActionDelayTime delay:
                return WaitAsync(delay.IsRandomTime ? RandomHelper.RandomRange(delay.DelayTimeMin, delay.DelayTimeMax) : delay.DelayTime);
            default:
                var execution = action.CreateExecution(mExecData);
                if (action.mWaitEnd) mCurActionExecution = execution;
                var end = execution.BeginExecute();
                return action.mWaitEnd ? end : null;
        }
    }
}
