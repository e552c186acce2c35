/*
 * Finds whom a bullet touches and deals the blow. After the move of each frame, BattleUpdate calls
 * one entry by damage type: UpdateCollision at once, or UpdateIntervalDamage or UpdateDelayDamage,
 * which go on to UpdateCollision when their timers are full. UpdateCollision picks the candidates;
 * AttackEnemy tests and hurts them, notes them in the victim list and ends the bullet when its
 * hits are used up.
 */
using System.Numerics;

namespace Dragonship.Battle;

// Whom bullets hurt, and when.
public sealed partial class BattleBulletObjectData
{
    List<BattleBaseObjectData>? mAlreadyAttackUnit;

    /// <summary>The units it has hit. Those that it leaps on to share the list.</summary>
    public List<BattleBaseObjectData> AlreadyAttackUnit => mAlreadyAttackUnit ??= [];

    /// <summary>
    /// Reads the field, not the property, so that asking does not create a list.
    /// </summary>
    public bool IsAlreadyAttack(BattleBaseObjectData unit) => mAlreadyAttackUnit?.Contains(unit) == true;
    public bool IsNeedAttackEnemy(BattleBaseObjectData unit) => mCommonBulletConfig.mCanAttackRepeatEnemy || !IsAlreadyAttack(unit);
    public void AddAttackUnit(BattleBaseObjectData unit) => AlreadyAttackUnit.Add(unit);

    bool EndsByHits => mCommonBulletConfig.mBulletDamageType is BulletDamageType.None or BulletDamageType.CollisionAndDestroy;

    /// <summary>It has hit as many as it can.</summary>
    public bool IsNeedDestroy() => EndsByHits && now.mAlreadyAttackEnemyNum >= mCommonBulletConfig.mBulletCanAttackEnemyNum;

    /// <summary>Counts so many seconds of the interval as passed.</summary>
    public void ResetIntervalDamageTimer(float leftTime) => now.mIntervalDamageTimer = leftTime;

    void UpdateIntervalDamage(float time)
    {
        now.mIntervalDamageTimer += time;
        if (now.mIntervalDamageTimer < mCommonBulletConfig.mIntervalDamageTime) return;
        // Keeps the surplus: with an interval of 0.5, 0.48 + 0.04 strikes and leaves 0.02. One
        // call strikes once at most.
        now.mIntervalDamageTimer -= mCommonBulletConfig.mIntervalDamageTime;
        UpdateCollision();
    }

    void UpdateDelayDamage(float time)
    {
        now.mDelayDamageTimer += time;
        if (now.mDelayDamageTimer >= mCommonBulletConfig.mDelayDamageTime) EndDelay();
    }

    // It goes off, once.
    void EndDelay()
    {
        // Both the timer and an arrival in flight lead here, and the timer stays full afterwards,
        // so the flag lets only the first call through.
        if (now.mIsAlreadyDelayDamage) return;
        now.mIsAlreadyDelayDamage = true;
        ContagionSelf();
        CreateTriggerBullets(TriggerBulletsType.Hit);
        UpdateCollision();
        ShowBoom(Pos);
    }

    void UpdateCollision()
    {
        var reach = GetCommonScaleNum(mCommonBulletConfig.mCollisionRange);
        if (mCommonBulletConfig.mIsAppointTargetEnemy)
        {
            if (mTargetEnemy is BattleUnitObjectData target) AttackEnemy(target, reach);
            return;
        }
        var manager = BattleManager.Instance;
        var hostileCamp = manager.GetEnemyCampType(Attacker?.CampType ?? CampType);
        var objects = manager.mBattleObjectList;
        // The count is taken beforehand, so objects that a hit appends wait for the next pass; a
        // bullet that ends stops the loop.
        for (int i = 0, count = objects.Count; i < count && IsActive; i++)
            if (objects[i] is BattleUnitObjectData unit && unit.CampType == hostileCamp) AttackEnemy(unit, reach);
    }

    void AttackEnemy(BattleUnitObjectData unit, float reach)
    {
        if (!IsActive || !unit.CanBulletHurt) return;
        if (BattleManager.Instance.GetDisByBodyComponent(BattleBodyComponent, unit.BattleBodyComponent) >= reach) return;
        if (!IsNeedAttackEnemy(unit) || !unit.IsEnableAttacked()) return;

        if (EndsByHits) ShowBoom(Pos);
        else if (mCommonBulletConfig.mBulletDamageType == BulletDamageType.Interval) ShowBoom(unit.BodyPos);
        var hurt = View.BattleHurtData;
        // Credited before Onhurt, which may lower the damage in the shared record.
        BattleManager.Instance.AddDpsParameter(mBelongSkill, (int)hurt.Damage, CampType, 1);
        if (mBattleAdditionalEffectComponent != null) AddEffects(unit);
        // One record for all whom it hits: armour that has weakened the blow has weakened it for the next one, too.
        unit.Onhurt(hurt);
        now.mAlreadyAttackEnemyNum++;
        AddAttackUnit(unit);
        // Interval and Delay bullets return here whatever their count, because EndsByHits is false
        // for them. The unit is already listed, so those that share the list know it as hit.
        if (!IsNeedDestroy()) return;
        ContagionSelf();
        CreateTriggerBullets(TriggerBulletsType.Hit);
        Dead();
    }

    void AddEffects(BattleUnitObjectData unit)
    {
        var data = new TriggerData();
        data.Parameters["TargetEnemy"] = unit;
        if (Attacker != null) data.Parameters["Creater"] = Attacker;
        data.Parameters["ForceDir"] = MoveDir;
        data.Parameters["Trigger"] = this;
        mBattleAdditionalEffectComponent!.TriggerEvent(EventTriggerBaseType.Hit, data);
    }

    void ShowBoom(Vector3 place) =>
        BattleEffects.Show(mCommonBulletConfig.mBoomRes, place, scale: mCommonBulletConfig.mBoomScale * GetBulletShapeAddition());
}
