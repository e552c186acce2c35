using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Tells a bullet or an area which units and walls the shape of its object meets.</summary>
public abstract class CollisionListener : CustomBehaviour, IOverlapHandler
{
    /// <summary>A solid body bumps into things at its own place; others are entered and left.</summary>
    public bool mIsSolid;

    public event Action<UnitEntity, Vector3>? OnCollisionUnitEnter;
    public event Action<UnitEntity>? OnCollisionUnitExit;
    public event Action<string, Vector3>? OnCollisionWall;

    public virtual void OnOverlapEnter(Shape own, Shape other)
    {
        // Bullets and areas are no walls for each other.
        if (other.GetComponent<CollisionListener>() != null) return;
        var here = Object.Position;
        var place = mIsSolid ? here : new(other.NearestPoint(new(here.X, here.Y)), here.Z);
        if (other.GetComponent<UnitViewBase>() is not { } view) OnCollisionWall?.Invoke(other.Tag, place);
        else if (view.mUnitEntity != null) OnCollisionUnitEnter?.Invoke(view.mUnitEntity, place);
    }

    public void OnOverlapExit(Shape own, Shape other)
    {
        if (!mIsSolid && other.GetComponent<UnitViewBase>() is { mUnitEntity: { } unit }) OnCollisionUnitExit?.Invoke(unit);
    }
}
