namespace Dragonship.Battle;

/// <summary>
/// A bullet: waits, flies, hurts, leaps on, sends out others, ends. Bullets know no border of the battle field.
/// </summary>
public sealed partial class BattleBulletObjectData : BattleBaseObjectData
{
    const float UsualDuration = 5;

    BulletProgress now;
    BattleBaseObjectData? mCreater;
    float mMoveSpeed, mMoveDir, mSelfRotationDir;

    public CommonBulletConfig mCommonBulletConfig = null!;
    public SkillConfig_Common mSkillConfig_Common = null!;

    /// <summary>The skill that gets the credit.</summary>
    public string mBelongSkill = "";

    /// <summary>What it does to whom it hits, besides the damage.</summary>
    public BattleAdditionalEffectComponent? mBattleAdditionalEffectComponent;

    /// <summary>The unit or bullet that sent it out.</summary>
    public BattleBaseObjectData? Creater
    {
        get => mCreater;
        set
        {
            mCreater = value;
            if (value is BattleBulletObjectData parent) parent.now.IsParent = true;
        }
    }

    public float MoveSpeed { get => mMoveSpeed; set => mMoveSpeed = value; }

    /// <summary>Where it flies, in degrees.</summary>
    public float MoveDir { get => mMoveDir; set => mMoveDir = value; }

    /// <summary>How its picture is turned when it turns by itself.</summary>
    public float SelfRotationDir => mSelfRotationDir;
    public BattleBaseObjectData? mTargetEnemy;

    /// <summary>Whether other bullets still look at this one.</summary>
    public bool IsParent => now.IsParent;

    BattleBulletObjectUnit View => (BattleBulletObjectUnit)BattleBaseObjectUnit!;
    BattleUnitObjectData? Attacker => View.BattleHurtData.Attacker;

    public override void Init()
    {
        base.Init();
        BaseType = BattleBaseObjectType.BULLET;
        if (now.mAlreadyContagionNum > 0) mAlreadyAttackUnit = null; // the list of its chain
        else mAlreadyAttackUnit?.Clear();
        now = default;
        Creater = mTargetEnemy = null;
        mSelfRotationDir = 0;
        mTargetPos = default;
        mBattleAdditionalEffectComponent = null;
    }

    public override float GetMoveSpeed() => MoveSpeed;

    public override void BattleUpdate(float time)
    {
        if (!IsActive || IsDelayed(ref time)) return; // one that was cleared away sends out no others
        var config = mCommonBulletConfig;
        if (!now.mIsAlreadyFirstInit) FirstInit();
        now.mBaseTimer += time;
        UpdateAI(time);
        switch (config.mBulletDamageType)
        {
            case BulletDamageType.Interval: UpdateIntervalDamage(time); break;
            case BulletDamageType.Delay: UpdateDelayDamage(time); break;
            default: UpdateCollision(); break;
        }
        UpdateIntervalBullets(time);

        now.mBattleBulletTimer += time;
        var duration = config.mDurationTime == 0 ? UsualDuration : GetBulletDurationNum(config.mDurationTime);
        if (now.mBattleBulletTimer < duration || !IsActive) return;
        Dead();
        View.ShowMiss();
    }

    void FirstInit()
    {
        now.mIsAlreadyFirstInit = true;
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
    public float GetBulletDurationAddition() => GetAddition(AttributeType.BulletDurationAddition, 1);
    public float GetBulletDurationNum(float baseNum) => baseNum * Or1(GetBulletDurationAddition());
    public float GetBulletSecondCreateNumAddition() => GetAddition(AttributeType.BulletSecondCreateNumAddition, 1);
    public float GetBulletSecondCreateNum(float baseNum) => baseNum / Or1(GetBulletSecondCreateNumAddition());
    public float GetContagionNumAddition() => GetAddition(AttributeType.BulletContagionNumAddition, 0);
    public float GetCurContagionNum() => mCommonBulletConfig.mCanContagionMaxNum + GetContagionNumAddition();

    float GetAddition(AttributeType type, float without) => Attacker?.AttributeComponent.GetAbilityByType(type) ?? without;
    static float Or1(float addition) => addition == 0 ? 1 : addition;
}
