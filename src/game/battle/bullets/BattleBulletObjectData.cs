namespace Dragonship.Battle;

/// <summary>
/// A bullet: waits, flies, hurts, leaps on, sends out others, ends. Bullets know no border of the battle field.
/// </summary>
public sealed partial class BattleBulletObjectData : BattleBaseObjectData
{
    const float UsualDuration = 5;

    BulletProgress now;

    public CommonBulletConfig mCommonBulletConfig = null!;
    public SkillConfig_Common mSkillConfig_Common = null!;

    /// <summary>The skill that gets the credit.</summary>
    public string mBelongSkill = "";

    /// <summary>What it does to whom it hits, besides the damage.</summary>
    public BattleAdditionalEffectComponent? mBattleAdditionalEffectComponent;

    /// <summary>The unit or bullet that sent it out.</summary>
    public BattleBaseObjectData? Creater { get; set; }

    public float MoveSpeed { get; set; }

    /// <summary>Where it flies, in degrees.</summary>
    public float MoveDir { get; set; }

    /// <summary>How its picture is turned when it turns by itself.</summary>
    public float SelfRotationDir { get; private set; }
    public BattleBaseObjectData? TargetEnemy { get; set; }

    /// <summary>Whether other bullets still look at this one.</summary>
    public bool IsParent => now.IsParent;

    BattleBulletObjectUnit View => (BattleBulletObjectUnit)BattleBaseObjectUnit!;
    BattleUnitObjectData? Attacker => View.BattleHurtData.Attacker;

    public override void Init()
    {
        base.Init();
        BaseType = BattleBaseObjectType.BULLET;
        if (now.Generation > 0) alreadyHit = null; // the list of its chain
        else alreadyHit?.Clear();
        now = default;
        Creater = TargetEnemy = null;
        SelfRotationDir = 0;
        mTargetPos = default;
        mBattleAdditionalEffectComponent = null;
    }

    public override float GetMoveSpeed() => MoveSpeed;

    public override void BattleUpdate(float time)
    {
        if (!IsActive || IsDelayed(ref time)) return; // one that was cleared away sends out no others
        var config = mCommonBulletConfig;
        if (!now.HasBegun) FirstInit();
        now.ActiveTime += time;
        UpdateAI(time);
        switch (config.mBulletDamageType)
        {
            case BulletDamageType.Interval: UpdateIntervalDamage(time); break;
            case BulletDamageType.Delay: UpdateDelayDamage(time); break;
            default: UpdateCollision(); break;
        }
        UpdateIntervalBullets(time);

        now.Age += time;
        var duration = config.mDurationTime == 0 ? UsualDuration : GetBulletDurationNum(config.mDurationTime);
        if (now.Age < duration || !IsActive) return;
        Dead();
        View.ShowMiss();
    }

    void FirstInit()
    {
        now.HasBegun = true;
        CreateTriggerBullets(TriggerBulletsType.Immediately);
    }

    /// <summary>Whether a stroke across it would cut it down.</summary>
    public bool CanLineAttack() => AppearDelayTimer <= 0 && !mCommonBulletConfig.mImmuneLineAttack;

    public void Onhurt() => Dead();

    public void Dead()
    {
        IsActive = false;
        if (BattleBaseObjectUnit != null) BattleBaseObjectUnit.NeedDestroy = true;
    }

    /// <summary>What the attacker's attributes make of the size of bullets and explosions and of their reach.</summary>
    public float GetBulletShapeAddition() => GetAddition(AttributeType.BulletShapeAddition, 1);
    public float GetCommonScaleNum(float baseNum) => GetBulletShapeAddition() * baseNum;

    // The same for its life, the time between its children, and how often it leaps on.
    public float GetBulletDurationNum(float baseNum) => baseNum * AdditionOr1(AttributeType.BulletDurationAddition);
    public float GetBulletSecondCreateNum(float baseNum) => baseNum / AdditionOr1(AttributeType.BulletSecondCreateNumAddition);
    public float GetCurContagionNum() => mCommonBulletConfig.mCanContagionMaxNum + GetAddition(AttributeType.BulletContagionNumAddition, 0);

    float GetAddition(AttributeType type, float without) => Attacker?.AttributeComponent.GetAbilityByType(type) ?? without;

    float AdditionOr1(AttributeType type)
    {
        var addition = GetAddition(type, 1);
        return addition == 0 ? 1 : addition;
    }
}
