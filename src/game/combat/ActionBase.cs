namespace Zu.Combat;

/// <summary>One step of an event's action list.</summary>
public abstract class ActionBase : ExcutionReason
{
    public bool Enable = true;

    /// <summary>Whether the next step waits until this one has ended.</summary>
    public bool mWaitEnd = true;

    protected ActionBase() { }
    protected ActionBase(ActionExcutionReason reason) : base(reason) { }
}
