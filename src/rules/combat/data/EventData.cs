namespace Zu.Combat;

/// <summary>When something happens, and the steps that it consists of.</summary>
public sealed class EventData : ExcutionReason
{
    const string NoChoice = "(添加动作)";

    public bool IsEventTrigger;
    public EventExecType EventExecType;
    public float ExecInterval = 1;
    public EventTriggerType EventTriggerType;
    public List<ActionBase> ActionList = [];
    public string ActionTypeName = NoChoice;

    public EventData() { }
    public EventData(ActionExcutionReason reason) : base(reason) { }

    public bool IsShow_ExecInterval => IsEventTrigger && EventExecType == EventExecType.Interval;
    public bool IsShow_EventTriggerType => IsEventTrigger && EventExecType == EventExecType.Event;

    /// <summary>The labels of all kinds of action.</summary>
    public static List<string> ActionTypeSelect() => Registration.Labels<ActionBase>();

    /// <summary>Adds an action of the chosen label.</summary>
    public void AddAction()
    {
        if (Registration.Find<ActionBase>(ActionTypeName) is not { } chosen) return;
        ActionList.Add((ActionBase)Activator.CreateInstance(chosen, mReason)!);
        ActionTypeName = NoChoice;
    }

    /// <summary>What runs the steps below a unit: the step's own execution if there is only one, nothing (and a warning) without any.</summary>
    internal ExecutionEntity? CreateExecution(UnitEntity executor, ExecData execData)
    {
        if (ActionList.Count == 1) return ActionList[0].CreateExecution(execData);
        if (ActionList.Count > 1) return EventExecution.Create(this, execData, executor);
        Log.Warning("执行行为：未设置动作");
        return null;
    }
}
