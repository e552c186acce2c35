namespace Dragonship.Battle;

/// <summary>A skill that a unit owns: its file, its cooldown, what starts it, and the castings made from it.</summary>
public sealed class BattleSkillData
{
    int mLevel = 1, mSkillUsePriority, mUniqueKey = 1, mRelationUnitKey = -1;
    float mNeedMoveDis, mNeedRage;
    string mNeedItemId = "";
    bool mIsUnique;

    public string mSkillId = "";

    /// <summary>The skill's file; without it the skill is never usable.</summary>
    public SkillDataObject? mSkillData;

    /// <summary>Seconds left until it can be used again.</summary>
    public float mCooldownTime;

    /// <summary>Seconds that it rests after each use.</summary>
    public float mCooldownValue;
    public float mAwakeColdTime;
    public float mCheckRange;
    public EventTriggerBaseType mTriggerType;
    public string mTriggerKey = "";
    public int mTriggerProbability;
    public bool mIsNeedCount;
    public float mCountValue;
    public BattleUnitObjectData? mOwner;

    /// <summary>Set by the owner: its attack speed shortens the cooldown.</summary>
    public bool mIsBaseAttack;

    public int Level { get => mLevel; set => mLevel = value; }
    public bool IsUnique { get => mIsUnique; set => mIsUnique = value; }
    public float NeedMoveDis { get => mNeedMoveDis; set => mNeedMoveDis = value; }
    public float NeedRage { get => mNeedRage; set => mNeedRage = value; }
    public string NeedItemId { get => mNeedItemId; set => mNeedItemId = value; }
    public int SkillUsePriority { get => mSkillUsePriority; set => mSkillUsePriority = value; }
    public int UniqueKey { get => mUniqueKey; set => mUniqueKey = value; }

    /// <summary>A unit that goes with the skill, -1 = none.</summary>
    public int RelationUnitKey { get => mRelationUnitKey; set => mRelationUnitKey = value; }

    public void Init(string id, BattleUnitObjectData? owner)
    {
        mSkillId = id;
        mOwner = owner;
        Level = 1;
        mSkillData = SkillFiles.Load(id);
        if (mSkillData is not { } data) return;
        mAwakeColdTime = mCooldownTime = data.AwakeColdTime;
        mCooldownValue = data.ColdTime;
        mTriggerType = data.TriggerType;
        mTriggerProbability = data.TriggerProbability;
        mTriggerKey = data.mTriggerKey;
        NeedMoveDis = data.mTriggerNeedMoveDis;
        NeedRage = data.mNeedRage;
        NeedItemId = data.mNeedItemId;
        SkillUsePriority = data.mSkillUsePriority;
        IsUnique = data.mIsSkillUnique;
        mCheckRange = data.SkillCheckRange;
        mIsNeedCount = data.mIsNeedTriggerCount;
        mCountValue = data.mTriggerCountValue;
        UniqueKey = BattleManager.Instance.uniqueSkillKey++;
    }

    public void LevelUp() => Level++;

    // ---- range and cooldown

    public float GetSkillCheckRange() => mCheckRange;
    public void ChangeCheckRangeByAttackRange(float num) => mCheckRange *= num;
    public void ChangeCooldownValueByAttackSpeed(float num) => mCooldownValue /= num;

    public float GetCurCooldownValue()
    {
        var speed = mIsBaseAttack ? mOwner!.AttributeComponent.GetAbilityByType(AttributeType.AttackSpeed) : 0;
        return speed == 0 ? mCooldownValue : mCooldownValue / speed;
    }

    /// <summary>The wait at the start of a fight; 0 takes that of the file.</summary>
    public void ResetAwakeColdTime(float num) => mCooldownTime = num == 0 ? mAwakeColdTime : num;

    public void BattleUpdate(float time)
    {
        if (mSkillData == null || mCooldownTime == 0) return;
        if (mSkillData.mIsNotCdWhenNoRage && NeedRage > mOwner!.AttributeComponent.GetAbilityByType(AttributeType.CurRage)) return;
        mCooldownTime = Math.Max(0, mCooldownTime - time);
    }

    public bool CanUse() => mSkillData != null && mCooldownTime == 0;

    /// <summary>The skill is used: it sounds and rests.</summary>
    public void CoolDown()
    {
        if (mSkillData == null) return;
        AudioManager.Instance.PlaySound(mSkillData.mSkillAudioClip);
        mCooldownTime = GetCurCooldownValue();
    }

    /// <summary>0 just used, 1 ready.</summary>
    public float GetCoolDownPercent()
    {
        var whole = GetCurCooldownValue();
        return whole <= 0 ? CanUse() ? 1 : 0 : Math.Clamp(1 - mCooldownTime / whole, 0, 1);
    }

    // ---- what starts it

    public float GetCurTriggerNeedMoveDis() => mSkillData?.mTriggerNeedMoveDis ?? 0;
    public void ResetNeedMoveDis(float leftDis) => NeedMoveDis = GetCurTriggerNeedMoveDis() - leftDis;

    public bool CheckFinishNeedMoveDis(float dis)
    {
        NeedMoveDis -= dis;
        if (NeedMoveDis > 0) return false;
        ResetNeedMoveDis(-NeedMoveDis);
        return true;
    }

    public bool IsNeedCount() => mIsNeedCount;
    public void ResetCount(float leftDis) => mCountValue = (mSkillData?.mTriggerCountValue ?? 0) - leftDis;

    /// <summary>Counts events; true when there were enough, and the count begins anew.</summary>
    public bool IsFinishNeedCount(float num)
    {
        mCountValue -= num;
        if (mCountValue > 0) return false;
        ResetCount(-mCountValue);
        return true;
    }

    /// <summary>
    /// A new casting; whoever runs it gives it the caster and the parameters. None without the file. <paramref name="before"/>, a plain
    /// shot of this skill that is over, is used again.
    /// </summary>
    public BattleSkillExecution? CreateExecution(BattleExecution? before = null)
    {
        if (mSkillData?.SkillTemplateConfig is not CastConfig config) return null;
        config.Name = mSkillId;
        var isReusable = before is { IsFinish: true } && before.GetType() == typeof(BattleSkillExecution) && ((BattleSkillExecution)before).BattleSkillData == this;
        var execution = isReusable ? (BattleSkillExecution)before! : SkillTemplates.CreateExecution(config);
        execution.Renew();
        execution.InitByConfig(config, Level);
        execution.BattleSkillData = this;
        return execution;
    }
}
