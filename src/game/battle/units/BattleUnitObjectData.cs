using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// Everything that fights: enemies, the ship, its crew, guns and buildings. Each frame it enters, thinks, acts, and lets its skills and
/// buffs run on, in this order.
/// </summary>
public partial class BattleUnitObjectData : BattleBaseObjectData
{
    const float BossEntranceDepth = -20;

    BattleUnitState mCurBattleUnitState = BattleUnitState.IDLE;
    AttributeComponent mAttributeComponent = null!;
    EventComponent mEventComponent = null!;
    BattleUnitObjectData? mCurLockOnTarget;
    SceneObject? mBindingObject;
    string mUnitId = "", mUnitMod = "", mUnitName = "";
    float mChapterHpValueScale = 1, mChapterAttackValueScale = 1, mChapterSpeedValueScale = 1, mComingTimer, mComingNeedTimer = 0.5f;
    int mEnemyType = 1, mComingState;
    bool mIsDead, mCanBulletHurt = true, mIsBoss, mIsDamageMode, mIsGuide, mIsComing, mIsWaitComing, mIsAppear, mIsBindingObject;

    public BattleUnitState CurBattleUnitState => mCurBattleUnitState;
    public AttributeComponent AttributeComponent => mAttributeComponent;
    public EventComponent EventComponent => mEventComponent;
    public BattleBaseAI mBattleBaseAI = null!;
    public bool IsDead { get => mIsDead; set => mIsDead = value; }

    /// <summary>A dying unit is knocked off the sea instead of sinking.</summary>
    public bool mIsHitFly;
    public bool CanBulletHurt { get => mCanBulletHurt; set => mCanBulletHurt = value; }

    /// <summary>The row of its kind.</summary>
    public string UnitId { get => mUnitId; set => mUnitId = value; }

    /// <summary>The name of its template.</summary>
    public string UnitMod { get => mUnitMod; set => mUnitMod = value; }
    public string UnitName { get => mUnitName; set => mUnitName = value; }

    /// <summary>Factors of the fight's difficulty.</summary>
    public float ChapterHpValueScale { get => mChapterHpValueScale; set => mChapterHpValueScale = value; }
    public float ChapterAttackValueScale { get => mChapterAttackValueScale; set => mChapterAttackValueScale = value; }
    public float ChapterSpeedValueScale { get => mChapterSpeedValueScale; set => mChapterSpeedValueScale = value; }

    /// <summary>An <see cref="EnemyBaseType"/>.</summary>
    public int EnemyType { get => mEnemyType; set => mEnemyType = value; }
    public BattleUnitType mBattleUnitType = BattleUnitType.COMMON;
    public bool IsBoss { get => mIsBoss; set => mIsBoss = value; }

    /// <summary>A boss whose hits are added up instead of being taken off its hit points.</summary>
    public bool IsDamageMode { get => mIsDamageMode; set => mIsDamageMode = value; }

    /// <summary>The player's ship, which never leaves the sea.</summary>
    public bool mIsPlayer;
    public bool mIsSummon;

    /// <summary>Held still by the tutorial.</summary>
    public bool IsGuide { get => mIsGuide; set => mIsGuide = value; }

    // The entrance, which the view plays.
    public bool IsComing { get => mIsComing; set => mIsComing = value; }
    public bool IsWaitComing { get => mIsWaitComing; set => mIsWaitComing = value; }
    public float ComingTimer { get => mComingTimer; set => mComingTimer = value; }
    public float ComingNeedTimer { get => mComingNeedTimer; set => mComingNeedTimer = value; }
    public int ComingState { get => mComingState; set => mComingState = value; }

    /// <summary>The unit that this one attacks.</summary>
    public BattleUnitObjectData? CurLockOnTarget { get => mCurLockOnTarget; set => mCurLockOnTarget = value; }

    /// <summary>The place on deck that it holds.</summary>
    public int mPosId;

    /// <summary>The crew member that it stands for.</summary>
    public long mUid;

    public override void Init()
    {
        base.Init();
        mCurBattleUnitState = BattleUnitState.IDLE;
        mAttributeComponent = new();
        mEventComponent = new(this);
        mBattleSkillDataList.Clear();
        mBattleExecutionList.Clear();
        mBattleBaseAI = new BattleCommonAI { Owner = this };
        InitAttribute();
    }

    public void SetCurBattleUnitState(BattleUnitState state) => mCurBattleUnitState = state;
    public override float GetMoveSpeed() => AttributeComponent.GetAbilityByType(AttributeType.MoveSpeed);

    /// <summary>Keeps the unit within the battle field, unless it was knocked off.</summary>
    public override void CheckPosBoundary()
    {
        if (CurBattleUnitState == BattleUnitState.HIT_FLY || BattleManager.Instance.mScene is not { } scene) return;
        Pos = Pos with
        {
            X = Math.Min(Math.Max(Pos.X, scene.GetBattleLeftBoundary()), scene.GetBattleRightBoundary()),
            Y = Math.Min(Math.Max(Pos.Y, scene.GetBattleDownBoundary()), scene.GetBattleUpBoundary()),
        };
    }

    public override void BattleUpdate(float time)
    {
        if (BattleBaseObjectUnit is not { } view) return;
        UpdateBattleForceDataList(time);
        if (IsWaitComing || view.IsYetToAppear) return; // its entrance would show it at once
        var isLarge = EnemyType == (int)EnemyBaseType.Boss;
        if (IsComing)
        {
            if (isLarge) AdditionalPosZ = BossEntranceDepth;
            return;
        }
        if (isLarge) BattleObjectHierarchyType = BattleObjectHierarchyType.COMMON_UNIT;
        if (!mIsAppear)
        {
            mIsAppear = true;
            view.StartComing();
            view.SetCommonTrigger("Appear");
        }
        UpdateBindingPos(time);
        if (BattleManager.Instance.mIsWaitFightStart) return;
        UpdateAI(time);
        UpdateSkillList(time);
        UpdateExecutionList(time);
        UpdateAlwaysSkills();
        UpdateBuffData(time);
        PaintBuffs(view);
    }

    public virtual void UpdateAI(float time)
    {
        if (IsStatic || IsDead || IsGuide || IsHide || IsStunState()) return;
        mBattleBaseAI.BattleUpdate(time);
        mCurAction?.BattleUpdate(time);
        var rest = AttributeComponent.GetAbilityByType(AttributeType.AttackCoolDownTimer);
        if (rest != 0) AttributeComponent.SetAbilityByType(AttributeType.AttackCoolDownTimer, Math.Max(rest - time, 0));
    }

    /// <summary>It has just joined its side. No effect of the battle field works on single units yet.</summary>
    public virtual void DealAllBattlefielsEffect() { }

    /// <summary>It was let go beside the cells of its side. Having no cell of its own, it stays there.</summary>
    public virtual void ResetFormationWorldPos() { }

    /// <summary>From now on the unit stands where this object is.</summary>
    public void SetBindingObject(SceneObject obj) => (mIsBindingObject, mBindingObject) = (true, obj);

    protected void UpdateBindingPos(float time)
    {
        if (mIsBindingObject && mBindingObject.IsAlive()) SetPosWithOutZ(mBindingObject.Position);
    }
}
