namespace Zu.Combat;

/// <summary>Flies straight to its place and hits what it meets on the way.</summary>
public sealed class BulletCollider : BulletBase
{
    protected override void OnStart() => ListenToCollisions();

    protected override void UpdateBullet()
    {
        var way = Way;
        if (Step > way.Length()) Land();
        else MoveAlong(way);
    }
}
