namespace Zu.Combat;

/// <summary>When an event runs its actions.</summary>
public enum EventExecType { Now, Interval, Event, HpP, DelayTime }
