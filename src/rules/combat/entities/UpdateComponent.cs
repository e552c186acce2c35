namespace Zu.Combat;

/// <summary>Moves its entity on; switched off, the entity's update and timers rest while its other components go on.</summary>
public sealed class UpdateComponent : Component
{
    public override void Update(float dt) => Entity.Update(dt);
}
