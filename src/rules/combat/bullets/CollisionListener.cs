using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Tells a bullet or an area which units and walls its object meets.</summary>
public abstract class CollisionListener : CustomBehaviour
{
    /// <summary>A solid body bumps into things at its own place; others are entered and left.</summary>
    public bool mIsSolid;

    public event Action<UnitEntity, Vector3>? OnCollisionUnitEnter;
    public event Action<UnitEntity>? OnCollisionUnitExit;
    public event Action<string, Vector3>? OnCollisionWall;

    public void OnCollisionUnitEnterInvoke(UnitEntity unit, Vector3 position) => OnCollisionUnitEnter?.Invoke(unit, position);
    public void OnCollisionUnitExitInvoke(UnitEntity unit) => OnCollisionUnitExit?.Invoke(unit);
    public void OnCollisionWallInvoke(string tag, Vector3 position) => OnCollisionWall?.Invoke(tag, position);

    /// <summary>An object is met; <paramref name="nearest"/> is its point that lies nearest to the listener.</summary>
    protected void Meet(SceneObject other, Vector3 nearest)
    {
        // Bullets and areas are no walls for each other.
        if (other.GetComponent<CollisionListener>() != null) return;
        var place = mIsSolid ? Object.Position : nearest;
        if (other.GetComponent<UnitViewBase>() is not { } view) OnCollisionWallInvoke(other.Tag, place);
        else if (view.mUnitEntity != null) OnCollisionUnitEnterInvoke(view.mUnitEntity, place);
    }

    protected void Part(SceneObject other)
    {
        if (!mIsSolid && other.GetComponent<UnitViewBase>() is { mUnitEntity: { } unit }) OnCollisionUnitExitInvoke(unit);
    }
}
