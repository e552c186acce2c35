namespace Zu.Combat;

/// <summary>A behaviour that consists of a list of actions.</summary>
[Behavior("普通行为", typeof(BehaviorNormalExecution))]
public sealed class BehaviorNormal() : BehaviorBase(ActionExcutionReason.Behavior)
{
    public EventData mEventData = new(ActionExcutionReason.Behavior);
}
