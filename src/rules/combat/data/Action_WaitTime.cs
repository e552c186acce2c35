namespace Zu.Combat;

/// <summary>Lets its unit wait for some seconds. It shares its number with the jump; its class tells them apart.</summary>
[Action("等待时间", (int)ActionType.GotoTag, typeof(ActionExecution_WaitTime))]
public sealed class Action_WaitTime : ActionBase
{
    public float mWaitTime;

    public Action_WaitTime() : this(ActionExcutionReason.Behavior) { }
    public Action_WaitTime(ActionExcutionReason reason) : base(reason) { }
}
