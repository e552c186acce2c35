/*
 * Holds a behaviour's type and the type it forbids, which a subclass can replace by overriding
 * GetForbidBehaviorType.
 */
namespace Zu.Combat;

/// <summary>Something that a unit can do.</summary>
public class BehaviorBase : ExcutionReason
{
    public BehaviorType BehaviorType;
    public BehaviorType ForbidBehaviorType;

    public BehaviorBase() { }
    public BehaviorBase(ActionExcutionReason reason) : base(reason) { }
    public virtual BehaviorType GetForbidBehaviorType() => ForbidBehaviorType;
}
