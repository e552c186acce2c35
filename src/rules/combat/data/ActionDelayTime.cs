/*
 * Settings for a pause within an action list, run by the plain ActionExecutionEntity instead of an
 * execution class of its own.
 */
namespace Zu.Combat;

/// <summary>Holds the action list up for some seconds.</summary>
[Action("延迟时间", (int)ActionType.DelayTime, typeof(ActionExecutionEntity))]
public sealed class ActionDelayTime : ActionBase
{
    public bool IsRandomTime;
    public float DelayTime, DelayTimeMin, DelayTimeMax;

    public ActionDelayTime() { }
    /// <summary>
    /// EventData.AddAction creates actions through this constructor by reflection, passing its own
    /// reason; without it, adding the step would throw.
    /// </summary>
    public ActionDelayTime(ActionExcutionReason reason) : base(reason) { }

    public override string Label => $"延迟时间：[{DelayTime}]秒";
}
