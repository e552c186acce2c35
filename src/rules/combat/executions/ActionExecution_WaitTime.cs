/*
 * Waits mWaitTime on its own timer, then ends; destroyed sooner, it drops the timer.
 */
namespace Zu.Combat;

public sealed class ActionExecution_WaitTime : ActionExecutionEntity
{
    public Action_WaitTime mActionData => (Action_WaitTime)mData.mIncomingData;

    public override void Executing() => StartSchedulerOnce(EndExecute, mActionData.mWaitTime);
}
