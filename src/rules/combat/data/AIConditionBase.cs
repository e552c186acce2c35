namespace Zu.Combat;

/// <summary>A condition under which a unit uses a skill or a behaviour.</summary>
public abstract class AIConditionBase
{
    public AIConditionType AIConditionType => (AIConditionType)Registration.Of<AIConditionAttribute>(this).Order;
}
