/*
 * Lets the entity and its components reach the view without holding it themselves. Nearly all
 * calls are passed on unchanged; PlayAnimation adds a check of the unit's state, and OnDestroy
 * ties the life of the view's object to that of the entity.
 */
using System.Numerics;

namespace Zu.Combat;

/// <summary>The unit's way to its view.</summary>
public sealed class UnitViewComponent : Component
{
    /// <summary>
    /// The component must be added with a view as its init data, as InitUnit does; otherwise the
    /// cast fails or gives null.
    /// </summary>
    public UnitViewBase mUnitView => (UnitViewBase)InitData!;
    public UnitEntity mOwnerUnit => (UnitEntity)Entity;

    public void SetPosition(Vector3 position) => mUnitView.SetPosition(position);
    public Vector3 GetPosition() => mUnitView.GetPosition();
    public void MovePosition(Vector3 position) => mUnitView.MovePosition(position);
    public void SetRotation(float heading) => mUnitView.SetRotation(heading);
    public float GetRotation() => mUnitView.GetRotation();
    public float GetRaduis() => mUnitView.GetRaduis();
    public SceneObject GetPointGameObject(ViewPointType point) => mUnitView.GetPointGameObject(point);
    public NavAgent? GetNavMeshAgent() => mUnitView.GetNavMeshAgent();
    public RigidBody? GetRigidbody() => mUnitView.GetRigidbody();
    public void UpdateMode(string template, float scale) => mUnitView.UpdateMode(template, scale);

    /// <summary>The dead play only their death, and locked units go on with what they do.</summary>
    public void PlayAnimation(AnimationType type, float speed)
    {
        // A locked animation blocks even Dead on this path; the death shown by OnDead goes to the
        // view directly and is not held up here.
        if ((type == AnimationType.Dead || !mOwnerUnit.mIsDead) && !mOwnerUnit.mIsLockAnimation) mUnitView.PlayAnimation(type, speed);
    }

    public void SetAnimationSpeed(float speed) => mUnitView.SetAnimationSpeed(speed);
    public float GetAnimTotalTime(AnimationType type) => mUnitView.GetAnimTotalTime(type);
    public float GetAnimKeyPointTime(AnimationType type) => mUnitView.GetAnimKeyPointTime(type);
    public float GetAnimKeyPointLeftTime(AnimationType type) => mUnitView.GetAnimKeyPointLeftTime(type);

    public void OnHited() => mUnitView.OnHited();
    public void OnDead() => mUnitView.OnDead();
    public void OnDelete() => mUnitView.OnDelete();
    public void SetVisiable(bool isShown) => mUnitView.SetVisiable(isShown);

    public override void OnDestroy()
    {
        // The view may have gone before its entity, for example with its scene, so it is checked
        // first. The whole object is destroyed, model included, not just the view.
        if (mUnitView.IsAlive()) mUnitView.Object.Destroy();
    }
}
