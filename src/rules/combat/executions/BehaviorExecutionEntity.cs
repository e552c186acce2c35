/*
 * Gives behaviour executions typed access to InitData, which must be an ExecutionIncomingData
 * holding a BehaviorBase, or the casts throw.
 */
namespace Zu.Combat;

/// <summary>Carries out a behaviour.</summary>
public abstract class BehaviorExecutionEntity : ExecutionEntity
{
    public ExecutionIncomingData mExecutionIncomingData => (ExecutionIncomingData)InitData!;
    public BehaviorBase mBehaviorBase => (BehaviorBase)mExecutionIncomingData.mIncomingData;
    public ExecData mExecData => mExecutionIncomingData.mExecData;
}
