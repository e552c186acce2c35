/*
 * Runs the behaviour's event as an execution of its own and ends with it, whatever its result.
 */
namespace Zu.Combat;

/// <summary>Carries out a behaviour by its list of actions.</summary>
public sealed class BehaviorNormalExecution : BehaviorExecutionEntity
{
    ExecutionEntity? mCurExecutionEntity;

    public BehaviorNormal mBehaviorData => (BehaviorNormal)mBehaviorBase;

    public override void Executing()
    {
        mCurExecutionEntity = mBehaviorData.mEventData.CreateExecution(mExecutor!, mExecData);
        // Without an event nothing would ever call back, so it ends here.
        if (mCurExecutionEntity == null) EndExecute();
        else mCurExecutionEntity.BeginExecute().OnCompleted(EndExecute);
    }

    public override void OnDestroy()
    {
        // This calls EndExecute back through OnCompleted; mIsInited or isEnding stops the second
        // round.
        mCurExecutionEntity?.EndExecute();
        mCurExecutionEntity = null;
        base.OnDestroy();
    }
}
