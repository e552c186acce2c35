/*
 * Joins a bullet's visible object to the battle's entities. InitBullet creates the object, aims
 * its BulletBase and listens to it; Emit then lets it fly. Arrivals and hits are passed on to this
 * entity's own callbacks, and the entity destroys itself after an arrival or the last permitted
 * hit, taking the object along in OnDestroy.
 */
using System.Numerics;

namespace Zu.Combat;

/// <summary>A bullet in a battle: owns its object and ends when it is there or has hit often enough.</summary>
public sealed class BulletEntity : Entity
{
    BulletBase? mBulletObj;
    int mCurDamageCount, mMaxDamageCount;

    public Action<UnitEntity?, Vector3>? OnCompleted;
    public Action<UnitEntity, Vector3>? OnCollisionUnit;

    /// <summary>Places the bullet; below 1 it may hit any number of units.</summary>
    public void InitBullet(BulletConfig config, Vector3 startPosition, UnitEntity creator, UnitEntity? target, Vector3 targetPosition, GroupType affected, int maxDamageCount)
    {
        mMaxDamageCount = maxDamageCount < 1 ? int.MaxValue : maxDamageCount;
        var shown = Templates.Create(config.mBulletRes ?? "", BattleContext.Instance.mBattleRoot, creator.mUnitDataObject.Id);
        mBulletObj = shown?.GetComponent<BulletBase>();
        if (shown == null || mBulletObj == null)
        {
            // A resource without a BulletBase ends the entity at once; mBulletObj is null then, so
            // a later Emit does nothing.
            Log.Error($"{creator.mUnitDataObject.Id}: \"{config.mBulletRes}\" is no bullet");
            shown?.Destroy();
            Destroy(this);
            return;
        }
        shown.LocalScale = new(config.mScale > 0 ? config.mScale : 1);
        // The position is set before the aiming below, because BulletBase works out its direction
        // from where the object stands.
        shown.Position = startPosition;
        mBulletObj.InitBullet(config, startPosition, creator, target, targetPosition, affected);
        // The callback is looked up on arrival, so it may be assigned after InitBullet. It runs
        // before Destroy, while the bullet still exists.
        mBulletObj.OnCompleted = (unit, position) =>
        {
            OnCompleted?.Invoke(unit, position);
            Destroy(this);
        };
        mBulletObj.OnCollisionUnit = (unit, position) =>
        {
            OnCollisionUnit?.Invoke(unit, position);
            // With a limit of 3 the third hit is still reported, and then the bullet ends.
            if (++mCurDamageCount >= mMaxDamageCount) Destroy(this);
        };
    }

    public void Emit() => mBulletObj?.Emit();

    public override void OnDestroy()
    {
        // The object may already be gone when the entity ends, so it is checked first.
        if (mBulletObj.IsAlive()) mBulletObj.Object.Destroy();
    }
}
