/*
 * Runs the acting phase of a blow. Each ExecuteUpdate plays the action, moves the attacker and,
 * from mDamageCheckTime on, looks for enemies to hurt; it passes to AFTER_SHAKE once mNeedTime is
 * reached, or as soon as a tracking charge has hit something. Hits go through Hurt, which notes
 * the unit in mAlreadyAttackUnit so that it is struck once per casting. FinishExecution adds what
 * belongs to the end: the attacker's death and the key event, each if configured.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>A blow: hurts each enemy within reach once, maybe while charging at it, and may cost the attacker its life.</summary>
public sealed class BattleCommonActionExecution : BattleSkillExecution
{
    /// <summary>So near to a hull a charge has arrived.</summary>
    const float RamGap = 0.6f;

    /// <summary>
    /// Not cleared here: BattleSkillData.CreateExecution reuses only plain BattleSkillExecution
    /// objects, so it does not hand out a finished blow again with its old entries.
    /// </summary>
    readonly List<BattleBaseObjectData> mAlreadyAttackUnit = [];
    float mAttackeEffectTimer;
    bool mIsAlreadyAttackEffect;

    SkillConfig_NormalAttack Config => (SkillConfig_NormalAttack)mSkillConfig;

    public override void Init() { }
    public override float GetDamageRate() => Config.mDefaultDamageRate;
    public bool IsAlreadyAttack(BattleBaseObjectData data) => mAlreadyAttackUnit.Contains(data);
    public void AddAttackUnit(BattleBaseObjectData data) => mAlreadyAttackUnit.Add(data);

    public override void FinishExecution()
    {
        // Once IsFinish is set, a further call neither explodes nor sends the key again.
        if (IsFinish) return;
        if (Config.mIsExploder)
        {
            BattleEffects.Show(Config.mDefaultHitRes, Creater!.Pos);
            Caster.Dead();
        }
        if (Config.mIsTriggerKey)
            foreach (var unit in BattleManager.Instance.GetAppointCampUnitListWithoutTarget(BattleObjectCampType.NONE, null))
            {
                // Each unit gets its own data, so a listener that changes it does not affect the
                // next.
                var data = new TriggerData();
                data.Parameters["Key"] = Config.mTriggerKey;
                unit.EventComponent.TriggerEvent(EventTriggerBaseType.Key, data);
            }
        base.FinishExecution();
    }

    public override void ExecuteUpdate(float time)
    {
        var config = Config;
        ShowAction();
        UpdateSelfEffect(time, config);
        UpdateAttackEffect(time);
        // Moves before it strikes, so that reach is measured from the new place.
        if (mSkillTimer >= config.mStartMoveTime) Move(time);
        // Checked on each update until the phase ends, so an enemy that comes near late is still
        // hit.
        var hasCaught = mSkillTimer >= config.mDamageCheckTime && Hit();
        UpdateTalk();
        // With an mNeedTime of 2, a charge that hits at 0.8 ends there; other blows go on to 2.
        if (mSkillTimer < config.mNeedTime && !(config.mIsTrackPlayer && hasCaught)) return;
        if (config.mIsNeedActionOver) View?.SetCommonTrigger(config.mOverActionName);
        Enter(BattleBaseSkillState.AFTER_SHAKE);
    }

    // Shown between the attacker and its target.
    void UpdateAttackEffect(float time)
    {
        if (!Config.mIsHaveAttackEffect || mIsAlreadyAttackEffect) return;
        mAttackeEffectTimer += time;
        if (mAttackeEffectTimer < Config.mAttackEffectTime) return;
        mIsAlreadyAttackEffect = true;
        var angle = Caster.CurLockOnTarget is { } target ? BattleBaseObjectData.GetHeading(Creater!.Pos, target.Pos) : 0;
        BattleEffects.Show(Config.mAttackEffectRes, Creater!.Pos, angle)?.MoveAlong(angle, Config.mAttackEffectDis);
    }

    void Move(float time)
    {
        // The first rule that fits wins: a charge heads for the origin, then comes the caster's
        // MoveDir, then the configured direction. A direction with speed 0 only turns the
        // attacker.
        float? angle = Config.mIsTrackPlayer ? BattleBaseObjectData.GetHeading(Creater!.BodyPos, Vector3.Zero)
            : Config.mIsMoveDirWithCreater && GetParameter("MoveDir") is float given ? given
            : Config.mMoveSpeed != 0 || Config.mMoveDir != 0 ? Config.mMoveDir
            : null; // who strikes where it stands keeps looking at its target
        if (angle is not { } heading) return;
        Creater!.ChangeDirectionByAngle(heading);
        Creater.MoveAlong(heading, Config.mMoveSpeed * time);
    }

    // Answers whether something within reach was hit; the locked target does not count.
    bool Hit()
    {
        // The locked target is struck without a look at distance; false keeps this hit from ending
        // a charge early.
        if (Config.mIsOnlyAttackTarget)
        {
            if (Caster.CurLockOnTarget is { } target && !IsAlreadyAttack(target)) HitTarget(target);
            return false;
        }
        var hasHit = false;
        var manager = BattleManager.Instance;
        var hostileCamp = manager.GetEnemyCampType(Creater!.CampType);
        // The count is taken first, so objects that a hit appends to the list wait for the next
        // update.
        for (int i = 0, count = manager.mBattleObjectList.Count; i < count; i++)
        {
            if (manager.mBattleObjectList[i] is not BattleUnitObjectData unit || unit.CampType != hostileCamp) continue;
            if (IsAlreadyAttack(unit) || !unit.IsEnableAttacked()) continue;
            // With a reach of 1, a charger 5 away from the ship's middle still hits if its gap to
            // the rectangle is 0.5.
            if (GameFunction.getDistanceByPoint(Creater.BodyPos, unit.BodyPos) > Config.mDamageRange && !IsRamming(unit.BattleBodyComponent)) continue;
            Hurt(unit);
            hasHit = true;
        }
        return hasHit;
    }

    // Reach counts from the middle of the ship, so a charge at the bow of a long one would end on its deck.
    bool IsRamming(BattleBodyComponent hull) => Config.mIsTrackPlayer && hull.mBattleBodyType == BattleBodyType.Rectangle
        && BattleManager.GetDisByPointAndRectangle(Creater!.BattleBodyComponent, hull) <= RamGap;

    void HitTarget(BattleUnitObjectData target)
    {
        Hurt(target);
        var angle = 0f;
        if (Config.mIsHitWithBeattacker)
        {
            angle = BattleBaseObjectData.GetHeading(Creater!.Pos, target.Pos) + RandomHelper.RandomRange(-10f, 10f);
            // Brings a negative angle back into the circle: a heading of 4 with -10 gives -6,
            // shown as 354.
            if (angle < 0) angle += 360;
        }
        BattleEffects.Show(Config.mDefaultHitRes, target.Pos, angle);
    }

    void Hurt(BattleUnitObjectData unit)
    {
        AddAttackUnit(unit);
        var hurt = Caster.GetBattleHurtData(Config.mDefaultDamageRate, null);
        hurt.AttackType = Config.mAttackType;
        unit.Onhurt(hurt);
    }
}
