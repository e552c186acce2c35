/*
 * Drives a cast as a small state machine: BattleUpdate runs the wind-up, hands each frame of the
 * act to ExecuteUpdate, and finishes after the recovery. InitByConfig must come before the first
 * update, and Creater must be set by then, since nearly every step reads it. Derived skills
 * replace ExecuteUpdate and call the shared helpers for gesture, talk and effect, each of which
 * guards itself with a flag so that it can be called every frame. They leave the act through Enter
 * or FinishExecution.
 */
namespace Dragonship.Battle;

/// <summary>
/// A skill on its way through wind-up, act and recovery, one phase a frame at most. By itself it fires the bullets of a
/// <see cref="SkillConfig_Common"/>; the other skills replace the act.
/// </summary>
public partial class BattleSkillExecution : BattleExecution
{
    BattleBaseSkillState mBattleBaseSkillState = BattleBaseSkillState.BEHIND_SHAKE;
    BattleSkillData? mBattleSkillData;
    /// <summary>
    /// mStateTimer serves both wind-up and recovery, as Enter sets it back to 0. mSelfEffectTimer
    /// counts just the frames in which UpdateSelfEffect is called.
    /// </summary>
    float mStateTimer, mSelfEffectTimer;
    bool isAlreadyAttackWarningAnim, isAlreadySetAnim, isAlreadyCreateBullet, mIsAlreadySelfEffect, mIsAlreadyTalk;

    protected CastConfig mSkillConfig = null!;
    protected int mSkillLevel = 1;

    /// <summary>Seconds since the act began.</summary>
    protected float mSkillTimer;

    /// <summary>What the skill does besides, if its settings say so.</summary>
    protected BattleAdditionalEffectComponent? mBattleAdditionalEffectComponent;

    public BattleBaseSkillState State => mBattleBaseSkillState;
    public BattleSkillData? BattleSkillData { get => mBattleSkillData; set => mBattleSkillData = value; }

    /// <summary>
    /// The cast throws if Creater is some other kind of battle object, so a skill needs a unit as
    /// its caster.
    /// </summary>
    protected BattleUnitObjectData Caster => (BattleUnitObjectData)Creater!;
    protected BattleBaseObjectUnit? View => Creater!.BattleBaseObjectUnit;

    /// <summary>Whether the wind-up is seen on the caster.</summary>
    protected virtual bool IsWarning => true;

    public void InitByConfig(CastConfig config, int level)
    {
        // Settings and level are stored first because Init reads them.
        mSkillConfig = config;
        mSkillLevel = level;
        Init();
    }

    public override void Init()
    {
        // Other settings do not match here; their executions override Init and call AddEffects
        // themselves if they want effects.
        if (mSkillConfig is SkillConfig_Common { mIsHaveAdditionalEffect: true } config) AddEffects(config.mAdditionalEffectList);
    }

    protected void AddEffects(List<BattleAdditionalEffectConfig> effects)
    {
        mBattleAdditionalEffectComponent = new();
        mBattleAdditionalEffectComponent.Init(effects);
    }

    public override void StartExecution()
    {
        base.StartExecution();
        Enter(BattleBaseSkillState.BEHIND_SHAKE);
    }

    public override void Renew()
    {
        base.Renew();
        Enter(BattleBaseSkillState.BEHIND_SHAKE);
        // Enter resets just the phase and its timer, so whatever else a cast has used up is put
        // back here. The additional effects are kept, not built again.
        mSkillTimer = mSelfEffectTimer = 0;
        isAlreadyAttackWarningAnim = isAlreadySetAnim = isAlreadyCreateBullet = mIsAlreadySelfEffect = mIsAlreadyTalk = false;
    }

    public override void BattleUpdate(float time)
    {
        if (IsFinish) return;
        switch (mBattleBaseSkillState)
        {
            case BattleBaseSkillState.BEHIND_SHAKE:
                if (!isAlreadyAttackWarningAnim && IsWarning && mSkillConfig.mBehindShakeTime > 0) View?.StartAttackWarningAnim(mSkillConfig.mBehindShakeTime);
                // Set even when no warning was shown, so the question is settled in the first
                // frame.
                isAlreadyAttackWarningAnim = true;
                if (HasPassed(mSkillConfig.mBehindShakeTime, time)) Enter(BattleBaseSkillState.EXECUTE);
                break;
            case BattleBaseSkillState.EXECUTE:
                // Counted before the act runs, so its first frame already sees its own length, not
                // 0.
                mSkillTimer += time;
                ExecuteUpdate(time);
                break;
            case BattleBaseSkillState.AFTER_SHAKE:
                if (HasPassed(mSkillConfig.mAfterShakeTime, time)) FinishExecution();
                break;
        }
        mBattleAdditionalEffectComponent?.SetOwner(Caster); // not known yet when the effects are made
        mBattleAdditionalEffectComponent?.BattleUpdate(time);
    }

    /// <summary>
    /// A length of 0 passes at once. Time beyond the length is not carried over: a wind-up of 0.2
    /// with frames of 0.15 ends on the second frame, and the spare 0.1 is lost when Enter clears
    /// the timer.
    /// </summary>
    bool HasPassed(float length, float time) => length == 0 || (mStateTimer += time) >= length;

    protected void Enter(BattleBaseSkillState next)
    {
        mBattleBaseSkillState = next;
        mStateTimer = 0;
    }

    /// <summary>One frame of the act.</summary>
    public virtual void ExecuteUpdate(float time)
    {
        // Throws for settings of another kind, so an execution with such settings must override
        // this method.
        var config = (SkillConfig_Common)mSkillConfig;
        if (config.mIsChangeAnim) ShowAction();
        UpdateSelfEffect(time, config);
        // Moves before the bullets are made, so a bullet that starts at the caster uses the new
        // position. Speed times frame length keeps the distance independent of the frame rate.
        if (mSkillTimer >= config.mStartMoveTime && config.mMoveSpeed != 0)
        {
            Creater!.ChangeDirectionByAngle(config.mMoveDir);
            Creater.MoveAlong(config.mMoveDir, config.mMoveSpeed * time);
        }
        if (!isAlreadyCreateBullet) CreateBullets(config);
        isAlreadyCreateBullet = true;
        UpdateTalk();
        // Checked last, so even with an mNeedTime of 0 the act gets one full frame and fires its
        // bullets.
        if (mSkillTimer >= config.mNeedTime) Enter(BattleBaseSkillState.AFTER_SHAKE);
    }

    /// <summary>The part of the attacker's strength that a hit deals.</summary>
    public virtual float GetDamageRate() => ((SkillConfig_Common)mSkillConfig).mDefaultDamageRate;

    /// <summary>Starts the caster's gesture, once.</summary>
    protected void ShowAction()
    {
        if (!isAlreadySetAnim && mSkillConfig.mActionName.Length > 0) View?.SetCommonTrigger(mSkillConfig.mActionName);
        isAlreadySetAnim = true;
    }

    public virtual void UpdateTalk()
    {
        if (mSkillConfig.mIsTalk) Talk();
    }

    /// <summary>Says the line, once, when its time has come.</summary>
    protected void Talk()
    {
        // The delay counts from the start of the act. A line due after the act has ended is not
        // spoken, since the recovery does not call this.
        if (mIsAlreadyTalk || mSkillConfig.mTalkString.Length == 0 || mSkillTimer < mSkillConfig.mTalkDelayTime) return;
        mIsAlreadyTalk = true;
        View?.Talk(mSkillConfig.mTalkString, 0);
    }

    protected void UpdateSelfEffect(float time, ShownCastConfig config, float scale = 1, BattleObjectHierarchyType layer = BattleObjectHierarchyType.DEFAULT)
    {
        if (!config.mIsHaveSelfEffect || mIsAlreadySelfEffect) return;
        mSelfEffectTimer += time;
        if (mSelfEffectTimer < config.mSelfEffectTime) return;
        mIsAlreadySelfEffect = true;
        // The downward picture needs a locked target strictly below the caster; at equal height,
        // or with no target, the usual one is shown.
        var isDown = config.mIsChangeResWithY && Caster.CurLockOnTarget is { } target && target.Pos.Y < Creater!.Pos.Y;
        var effect = BattleEffects.Show(isDown ? config.mSelfEffectResDown : config.mSelfEffectRes, Creater!.Pos, scale: scale, layer: layer);
        if (effect != null && config.mIsSameEffectDirWithCreater) FaceLikeCaster(effect);
    }

    /// <summary>
    /// Any direction other than LEFT becomes RIGHT, so the result is one of these two.
    /// </summary>
    protected void FaceLikeCaster(BattleBaseObjectData data) =>
        data.CurDirection = Creater!.CurDirection == BattleObjectDirectionType.LEFT ? BattleObjectDirectionType.LEFT : BattleObjectDirectionType.RIGHT;
}
