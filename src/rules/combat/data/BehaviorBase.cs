namespace Zu.Combat;

/// <summary>Something that a unit can do.</summary>
public abstract class BehaviorBase : ExcutionReason
{
    public BehaviorType ForbidBehaviorType;

    // A file may set it; the game does not read it.
    public BehaviorType BehaviorType;

    protected BehaviorBase(ActionExcutionReason reason) : base(reason) { }
    public virtual BehaviorType GetForbidBehaviorType() => ForbidBehaviorType;

    /// <summary>Prepares the behaviour for <see cref="ExecData.mBehaviorExcutorUnit"/>; the caller begins it.</summary>
    public BehaviorExecutionEntity CreateExecution(ExecData execData)
    {
        var data = new ExecutionIncomingData { mIncomingData = this, mExecData = execData };
        var executor = execData.mBehaviorExcutorUnit!;
        var execution = (BehaviorExecutionEntity)Entity.CreateWithParent(Registration.Of<BehaviorAttribute>(this).ExcutionType, executor, data);
        execution.mExecutor = executor;
        return execution;
    }
}
