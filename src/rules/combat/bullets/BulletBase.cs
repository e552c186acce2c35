using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Stands on the object of a bullet and flies it to its target; derived classes say how.</summary>
public abstract class BulletBase : CustomBehaviour
{
    const float Nothing = 1e-5f;

    /// <summary>The bullet is there, or a wall stopped it (without a unit then).</summary>
    public Action<UnitEntity?, Vector3>? OnCompleted;

    /// <summary>It touched one of those whom it is meant for.</summary>
    public Action<UnitEntity, Vector3>? OnCollisionUnit;

    /// <summary>Whether it turns towards its target.</summary>
    public bool mIsDirection = true;

    public UnitEntity? mCreatorUnit { get; private set; }
    public UnitEntity? mTargetUnit { get; private set; }
    public Vector3 mTargetPosition { get; protected set; }
    public BulletConfig mBulletConfig { get; private set; } = new();
    public GroupType mAffectGroupType { get; private set; }
    public bool mIsEmited { get; private set; }

    /// <summary>Aims the bullet, whose object stands at the start already.</summary>
    public void InitBullet(BulletConfig bulletConfig, Vector3 startPosition, UnitEntity creatorUnit, UnitEntity? targetUnit, Vector3 targetPosition, GroupType affectGroupType)
    {
        (mBulletConfig, mCreatorUnit, mTargetUnit, mTargetPosition) = (bulletConfig, creatorUnit, targetUnit, targetPosition);
        mAffectGroupType = GameFunction.ConverGroup(creatorUnit.mGroupType, affectGroupType);
        if (mIsDirection) UpdateDirection();
    }

    public void Emit() => mIsEmited = true;

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        if (mIsEmited && BattleContext.Instance.mGameStatus != BattleStatus.Pasue) UpdateBullet();
    }

    /// <summary>How far it flies in this frame.</summary>
    protected float Step => mBulletConfig.mBulletSpeed * BattleContext.Instance.mTimeDelta;

    /// <summary>The way to the target along the ground.</summary>
    protected Vector3 Way => MathHelper.ConvertFlatVectorXZ(mTargetPosition - Object.Position);

    protected void MoveAlong(Vector3 way)
    {
        if (way.Length() > Nothing) Object.Position += Vector3.Normalize(way) * Step;
    }

    protected void Land()
    {
        Object.Position = mTargetPosition;
        Arrived();
    }

    protected virtual void UpdateBullet() { }
    protected virtual void Arrived() => OnCompleted?.Invoke(mTargetUnit, mTargetPosition);

    protected virtual void OnCollisionUnitEnter(UnitEntity unit, Vector3 position)
    {
        if ((unit.mGroupType & mAffectGroupType) == 0) return;
        Log.Info("弹丸撞到单位");
        OnCollisionUnit?.Invoke(unit, position);
    }

    protected virtual void OnCollisionWall(string tag, Vector3 position)
    {
        Log.Info("弹丸撞到墙");
        OnCompleted?.Invoke(null, Object.Position);
    }

    protected virtual void UpdateDirection() => MathHelper.SetRotation(Object, MathHelper.GetRotationByDirection(mTargetPosition - Object.Position));

    /// <summary>Lets the bullet feel what its object and the objects below it touch.</summary>
    protected void ListenToCollisions()
    {
        foreach (var listener in Object.GetComponentsInChildren<CollisionListener>())
        {
            listener.OnCollisionUnitEnter += OnCollisionUnitEnter;
            listener.OnCollisionWall += OnCollisionWall;
        }
    }
}
