using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>A cast: sound, effect and cooldown are the same for all; derived classes do the skill's own work.</summary>
public abstract class SkillExecution : ExecutionEntity
{
    /// <summary>What the cast is aimed at.</summary>
    public UnitEntity? mInputTarget;
    public Vector3 mInputPoint;

    public bool mIsInSkillAfter { get; private set; }
    public SkillAbilityEntity mSkillAbility => (SkillAbilityEntity)InitData!;
    public SkillDataObject mSkillData => mSkillAbility.mSkillData;

    public override void Awake(object? initData)
    {
        base.Awake(initData);
        Log.Info("创建技能执行器:" + mSkillData.Name);
    }

    public override void Executing()
    {
        if (!string.IsNullOrEmpty(mSkillData.mSkillAudioClip))
            StartSchedulerOnce(() => AudioManager.Instance.PlaySound(mSkillData.mSkillAudioClip), mSkillData.mAudioDelay);
        if (mSkillData.mSkillReleaseEffect is { Enable: true } effect) EffectEntity.Play(effect, mExecutor!, mExecutor!, mExecutor!.mPosition);
        mSkillAbility.mCooldownTime = mSkillData.ColdTime;
        PlayAnimation();
        WaitSkillBefore().OnCompleted(() =>
        {
            if (!IsDisposed) SkillExecuting();
        });
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        Log.Info("销毁技能执行器:" + mSkillData.Name);
    }

    public virtual void PlayAnimation() { }
    public virtual void SkillExecuting() { }
    public virtual void InputAttack() { }
    public virtual void InputSkill(SkillDataObject skillData) { }

    /// <summary>The time from the release to the skill's work.</summary>
    protected virtual Completion WaitSkillBefore() => Completion.Done;

    /// <summary>The time from the skill's work to the end.</summary>
    protected virtual Completion WaitSkillAfter() => Completion.Done;

    /// <summary>Tells who waits for the cast that its work is done; the cast itself goes on to its end.</summary>
    protected void FinishedAction() => Report(true);

    protected void EndExecuteWithSkillAfter()
    {
        if (mIsInSkillAfter || !mIsInited) return;
        mIsInSkillAfter = true;
        WaitSkillAfter().OnCompleted(EndExecute);
    }

    /// <summary>Prepares an event as a part of this cast; nothing when it has no actions.</summary>
    protected ExecutionEntity? CreateEventExecution(EventData eventData, UnitEntity executor, UnitEntity? targetUnit, Vector3 targetPosition) =>
        eventData.CreateExecution(executor, new()
        {
            mSkillReleaseUnit = executor,
            mSkillAttackedUnit = targetUnit,
            mInputPoint = targetPosition,
            mSkillAbilityEntity = mSkillAbility,
        });

    protected static void ShowDamageRange(Vector3 position, float rotation, DamageRangeConfig damageRangeConfig)
    {
        if (damageRangeConfig.mDamageRangeType != DamageRangeType.Single) ShowBattleInfo.ShowDamageRange(position, rotation, damageRangeConfig, 0);
    }
}
