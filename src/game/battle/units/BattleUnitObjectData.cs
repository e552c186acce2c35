using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// Everything that fights: enemies, the ship, its crew, guns and buildings. Each frame it enters, thinks, acts, and lets its skills and
/// buffs run on, in this order.
/// </summary>
public partial class BattleUnitObjectData : BattleBaseObjectData
{
    const float BossEntranceDepth = -20;

    bool hasAppeared;
    SceneObject? bindingObject;

    public BattleUnitState CurBattleUnitState { get; set; } = BattleUnitState.IDLE;
    public AttributeComponent AttributeComponent { get; private set; } = null!;
    public EventComponent EventComponent { get; private set; } = null!;
    public BattleBaseAI BattleBaseAI { get; set; } = null!;
    public bool IsDead { get; set; }

    /// <summary>A dying unit is knocked off the sea instead of sinking.</summary>
    public bool mIsHitFly;
    public bool CanBulletHurt { get; set; } = true;

    /// <summary>The row of its kind.</summary>
    public string UnitId { get; set; } = "";

    /// <summary>The name of its template.</summary>
    public string UnitMod { get; set; } = "";
    public string UnitName { get; set; } = "";

    /// <summary>Factors of the fight's difficulty.</summary>
    public float ChapterHpValueScale { get; set; } = 1;
    public float ChapterAttackValueScale { get; set; } = 1;
    public float ChapterSpeedValueScale { get; set; } = 1;

    /// <summary>An <see cref="EnemyBaseType"/>.</summary>
    public int EnemyType { get; set; } = 1;
    public BattleUnitType mBattleUnitType = BattleUnitType.COMMON;
    public bool IsBoss { get; set; }

    /// <summary>A boss whose hits are added up instead of being taken off its hit points.</summary>
    public bool IsDamageMode { get; set; }

    /// <summary>The player's ship, which never leaves the sea.</summary>
    public bool mIsPlayer;
    public bool mIsSummon;

    /// <summary>Held still by the tutorial.</summary>
    public bool IsGuide { get; set; }

    // The entrance, which the view plays.
    public bool IsComing { get; set; }
    public bool IsWaitComing { get; set; }
    public float ComingTimer { get; set; }
    public float ComingNeedTimer { get; set; } = 0.5f;
    public int ComingState { get; set; }

    /// <summary>The unit that this one attacks.</summary>
    public BattleUnitObjectData? CurLockOnTarget { get; set; }

    /// <summary>The place on deck that it holds.</summary>
    public int mPosId;

    /// <summary>The crew member that it stands for.</summary>
    public long mUid;

    public override void Init()
    {
        base.Init();
        CurBattleUnitState = BattleUnitState.IDLE;
        AttributeComponent = new();
        EventComponent = new(this);
        mBattleSkillDataList.Clear();
        mBattleExecutionList.Clear();
        BattleBaseAI = new BattleCommonAI { Owner = this };
        InitAttribute();
    }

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
        if (!hasAppeared)
        {
            hasAppeared = true;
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
        BattleBaseAI.BattleUpdate(time);
        mCurAction?.BattleUpdate(time);
        var rest = AttributeComponent.GetAbilityByType(AttributeType.AttackCoolDownTimer);
        if (rest != 0) AttributeComponent.SetAbilityByType(AttributeType.AttackCoolDownTimer, Math.Max(rest - time, 0));
    }

    /// <summary>From now on the unit stands where this object is.</summary>
    public void SetBindingObject(SceneObject obj) => bindingObject = obj;

    protected void UpdateBindingPos(float time)
    {
        if (bindingObject.IsAlive()) SetPosWithOutZ(bindingObject.Position);
    }
}
