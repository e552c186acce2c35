namespace Zu.Combat;

/// <summary>The same on the flat ground, with a line in the log for each meeting.</summary>
public sealed class CollisionListener3D : CollisionListener
{
    public override void OnOverlapEnter(Shape own, Shape other)
    {
        Log.Info("碰撞");
        base.OnOverlapEnter(own, other);
    }
}
