namespace Zu.Combat;

/// <summary>When something happens, and the steps that it consists of.</summary>
public sealed class EventData : ExcutionReason
{
    public bool IsEventTrigger;
    public EventExecType EventExecType;
    public float ExecInterval = 1;
    public EventTriggerType EventTriggerType;
    public List<ActionBase> ActionList = [];
    public string ActionTypeName = "(添加动作)";

    public EventData() { }
    public EventData(ActionExcutionReason reason) : base(reason) { }
}
