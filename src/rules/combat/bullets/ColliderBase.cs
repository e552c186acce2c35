/*
 * Passes on the touches that its object's collision listeners report, filtered by team.
 * InitCollider sets the teams and connects the listeners; after that the handlers raise the public
 * callbacks, and derived classes can override them to react first.
 */
using System.Numerics;

namespace Zu.Combat;

/// <summary>An effect that feels which units of some teams enter and leave it.</summary>
public abstract class ColliderBase : EffectBase
{
    public Action<string, Vector3>? OnCollisionWallEnter;
    public Action<UnitEntity>? OnCollisionUnitExit;
    public Action<UnitEntity, Vector3>? OnCollisionUnitEnter;

    public GroupType mAffectGroupType { get; private set; }

    /// <summary>
    /// Call this once for each collider: the handlers are added, so a second call would report each
    /// touch twice.
    /// </summary>
    public void InitCollider(GroupType affected)
    {
        mAffectGroupType = affected;
        foreach (var listener in Object.GetComponentsInChildren<CollisionListener>())
        {
            listener.OnCollisionUnitEnter += CollisionUnitEnter;
            listener.OnCollisionUnitExit += CollisionUnitExit;
            listener.OnCollisionWall += CollisionWall;
        }
    }

    protected virtual void CollisionUnitEnter(UnitEntity unit, Vector3 position)
    {
        // Groups are flags, so one shared bit is enough for the unit to count.
        if ((unit.mGroupType & mAffectGroupType) != 0) OnCollisionUnitEnter?.Invoke(unit, position);
    }

    protected virtual void CollisionUnitExit(UnitEntity unit)
    {
        if ((unit.mGroupType & mAffectGroupType) != 0) OnCollisionUnitExit?.Invoke(unit);
    }

    /// <summary>
    /// Walls are not filtered by team, and the callback gets the collider's own position instead of
    /// the point of contact.
    /// </summary>
    protected virtual void CollisionWall(string tag, Vector3 position) => OnCollisionWallEnter?.Invoke(tag, Object.Position);
}
