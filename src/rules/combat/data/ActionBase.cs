using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>One step of an event's action list.</summary>
public abstract class ActionBase : ExcutionReason
{
    /// <summary>Whether the next step waits until this one has ended.</summary>
    public bool mWaitEnd = true;

    /// <summary>Who does it.</summary>
    public UnitFinder? mExcutorUnit;

    // A file may set these; the game does not read them.
    public long UniqueId = IdGenerater.GenerateId();
    public bool Enable = true;

    protected ActionBase() { }
    protected ActionBase(ActionExcutionReason reason) : base(reason) => mExcutorUnit = new(reason);

    public virtual string Label => Registration.Of<ActionAttribute>(this).Type;
    public ActionType ActionType => (ActionType)Registration.Of<ActionAttribute>(this).Order;

    /// <summary>Prepares the execution of this step; the caller begins it.</summary>
    public ActionExecutionEntity CreateExecution(ExecData execData)
    {
        var data = new ExecutionIncomingData { mIncomingData = this, mExecData = execData };
        var execution = (ActionExecutionEntity)Entity.Create(Registration.Of<ActionAttribute>(this).ExcutionType, data);
        execution.mExecutor = execData.GetUnit(mExcutorUnit);
        return execution;
    }
}
