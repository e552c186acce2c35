using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// A gun on the rail: turns to the nearest enemy on its side and fires as long as it has shells. Only the crew can fill it again.
/// </summary>
public sealed partial class BattleTurretObjectData : BattleUnitObjectData
{
    const float TurnSpeed = 100, AimTolerance = 3, UpAngle = 90, DownAngle = 270;

    static readonly (AttributeType Type, float Value)[] bulletDefaults =
    [
        (AttributeType.BulletThroughNumAddition, 0), (AttributeType.BulletCreateNumAddition, 0), (AttributeType.BulletShapeAddition, 1),
        (AttributeType.BulletContagionNumAddition, 0), (AttributeType.BulletDamageIntervalAddition, 1), (AttributeType.BulletDurationAddition, 1),
        (AttributeType.BulletSecondCreateNumAddition, 1), (AttributeType.BulletSpecialNumAddition, 0), (AttributeType.BulletBuffEffectAddition, 1),
        (AttributeType.BulletBuffDurationAddition, 1), (AttributeType.BulletBuffProbabilityAddition, 0), (AttributeType.CritDamageAddition, 0.5f),
    ];

    public ShipTurretComponent mShipTurretComponent = null!;

    /// <summary>The barrel's direction in degrees, and the one that it turns to.</summary>
    public float mCurTurretGunDir, mTarTurretGunDir;

    /// <summary>The number of its slot, from 1.</summary>
    public int mSlot;
    public BattleUnitObjectData? curTargetEnemy;

    /// <summary>The side of the ship that it guards.</summary>
    public BattleObjectDirectionType mTurretDir = BattleObjectDirectionType.UP;

    /// <summary>Where somebody stands to fill it.</summary>
    public SceneObject mWaitPosObject = null!;

    /// <summary>Who is filling it.</summary>
    public BattleCrewObjectData? mCurControllCrewData;

    /// <summary>"Common" turns and aims, "NotAim" fires straight ahead when there is an enemy, "Auto" fires always.</summary>
    public string mAiType = "";

    /// <summary>Whether there is a gun: an empty slot neither shows nor takes shells.</summary>
    public bool IsMounted => UserModel.Instance.mGunSlotInfos.TryGetValue(mSlot, out var slot) && slot.gunLevel > 0;

    public float RestAngle => mTurretDir == BattleObjectDirectionType.UP ? UpAngle : DownAngle;

    public override float GetMoveSpeed() => 5;

    public override void InitAttribute()
    {
        base.InitAttribute();
        AttributeComponent.SetAbilityByType(AttributeType.CurRage, 5);
        AttributeComponent.SetAbilityByType(AttributeType.MaxRage, 5);
        AttributeComponent.SetAbilityByType(AttributeType.CurBulletEnergy, 0);
        AttributeComponent.SetAbilityByType(AttributeType.GunBulletEnergy, 5);
        mBattleUnitType = BattleUnitType.TURRET;
    }

    /// <summary>Loads the gun for a fight.</summary>
    public void InitByGunBattleData(GunBattleData data)
    {
        AttributeComponent.Init();
        foreach (var (type, value) in bulletDefaults) AttributeComponent.SetAbilityByType(type, value);
        foreach (var (type, value) in data.attributes) AttributeComponent.SetAbilityByType(type, value);
        if (StaticDataInterface.GunType.GetGunTypeData(data.gunID) is { } row)
        {
            mAiType = row.Ai;
            ChangeBaseAttackSkillById(row.SkillMod);
        }
        AttributeComponent.SetAbilityByType(AttributeType.CurRage, AttributeComponent.GetAbilityByType(AttributeType.GunStartBulletNum));
        AttributeComponent.SetAbilityByType(AttributeType.MaxRage, AttributeComponent.GetAbilityByType(AttributeType.GunMaxBulletNum));
        AttributeComponent.SetAbilityByType(AttributeType.Attack, AttributeComponent.GetAbilityByType(AttributeType.GunDamage));
        if (BaseAttackSkill != null) BaseAttackSkill.mCooldownValue = AttributeComponent.GetAbilityByType(AttributeType.GunCoolCD);
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic || IsDead || IsGuide || IsHide || IsStunState() || BaseAttackSkill?.mSkillData == null || BattleBaseObjectUnit is not { } view) return;
        view.mObj.LocalScale = new(IsMounted ? 1 : 0);
        if (!IsMounted) return;
        mCurAction?.BattleUpdate(time);
        if (IsNeedShoot()) Fire();
        if (mAiType is "NotAim" or "Common") UpdateTarget();
        if (mAiType == "Common" && !IsHaveExecuteAction()) TurnBarrel(TurnSpeed * time);
        mShipTurretComponent.mTurretGunObject.LocalRotation = mCurTurretGunDir;
    }

    // A gun that turns guards its whole half of the sea, also before the bow and behind the stern: between the rails nobody would be hit else.
    void UpdateTarget()
    {
        var manager = BattleManager.Instance;
        if (mAiType == "NotAim")
        {
            if (curTargetEnemy?.IsEnableAttacked() != true) curTargetEnemy = manager.GetOneNearestEnemyByPosAndDir(Pos, BattleObjectCampType.ENEMY, mTurretDir);
            return;
        }
        if (curTargetEnemy?.IsEnableAttacked() != true || BattleManager.IsAboveShip(curTargetEnemy) != (mTurretDir == BattleObjectDirectionType.UP))
            curTargetEnemy = manager.GetNearestEnemyOnSide(Pos, mTurretDir);
        // At the body, where hits are measured; counted from the rest angle, so that the barrel never swings round over the deck.
        if (curTargetEnemy != null) mTarTurretGunDir = RestAngle + MathF.IEEERemainder(GetHeading(Pos, curTargetEnemy.BodyPos) - RestAngle, 360);
    }

    void TurnBarrel(float step) =>
        mCurTurretGunDir = mCurTurretGunDir < mTarTurretGunDir
            ? Math.Min(mCurTurretGunDir + step, mTarTurretGunDir)
            : Math.Max(mCurTurretGunDir - step, mTarTurretGunDir);

    public bool IsNeedShoot()
    {
        if (!CanBaseAttack() || AttributeComponent.GetAbilityByType(AttributeType.CurRage) < BaseAttackSkill!.NeedRage) return false;
        if (mAiType == "Auto") return true;
        if (curTargetEnemy?.IsEnableAttacked() != true) return false;
        return mAiType == "NotAim" || Math.Abs(mTarTurretGunDir - mCurTurretGunDir) <= AimTolerance;
    }

    public void Fire()
    {
        var target = curTargetEnemy?.Pos ?? Vector3.Zero;
        aim["MoveTargetPos"] = new Vector2(target.X, target.Y);
        aim["StartPos"] = new Vector2(Pos.X, Pos.Y);
        StartBaseAttack(Aim(mCurTurretGunDir, curTargetEnemy));
        BattleBaseObjectUnit?.SetCommonTrigger("Attack");
        ConsumeAmmo(BaseAttackSkill!.NeedRage);
    }

    /// <summary>Back to how it stands while the ship sails.</summary>
    public void ResetInitialAngle()
    {
        curTargetEnemy = null;
        mCurTurretGunDir = mTarTurretGunDir = RestAngle;
        mShipTurretComponent.mTurretGunObject.LocalRotation = RestAngle;
        mCurControllCrewData = null;
    }
}
