namespace Zu.Combat;

/// <summary>Feels with the flat <see cref="Shape"/> of its object, whatever the depth.</summary>
public sealed class CollisionListener2D : CollisionListener, IOverlapHandler
{
    public void OnOverlapEnter(Shape own, Shape other)
    {
        var here = Object.Position;
        Meet(other.Object, new(other.NearestPoint(new(here.X, here.Y)), here.Z));
    }

    public void OnOverlapExit(Shape own, Shape other) => Part(other.Object);
}
