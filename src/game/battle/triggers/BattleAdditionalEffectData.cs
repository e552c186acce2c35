namespace Dragonship.Battle;

/// <summary>One additional effect at work.</summary>
public sealed class BattleAdditionalEffectData(BattleAdditionalEffectConfig config)
{
    readonly BattleAdditionalEffectConfig mBattleAdditionalEffectConfig = config;
    readonly bool mIsNeedCount = config.mIsNeedTriggerCount;
    float mCountValue;

    /// <summary>Seconds for which it rests. No file can set them yet.</summary>
    public float mCooldownTime;

    public EventTriggerBaseType GetEventTriggerBaseType() => mBattleAdditionalEffectConfig.TriggerType;
    public bool CanUse() => mCooldownTime == 0;
    public void BattleUpdate(float time) => mCooldownTime = Math.Max(mCooldownTime - time, 0);

    public bool IsNeedCount() => mIsNeedCount;
    public void ResetCount(float leftDis) => mCountValue = mBattleAdditionalEffectConfig.mTriggerCountValue - leftDis;

    /// <summary>Counts events. It is complete with the first one, and then each time the count has run out.</summary>
    public bool IsFinishNeedCount(float num)
    {
        mCountValue -= num;
        if (mCountValue > 0) return false;
        ResetCount(-mCountValue);
        return true;
    }

    /// <summary>Applies the effect, if chance will have it.</summary>
    public void TriggerEffect(TriggerData data)
    {
        if (!EventComponent.IsDrawn(mBattleAdditionalEffectConfig.mTriggerProbability)) return;
        foreach (var buff in mBattleAdditionalEffectConfig.mAttributeBuffDataList) DealAttributeBuffEffect(buff, 1, data);
    }

    static void DealAttributeBuffEffect(AttributeBuffData buff, int level, TriggerData data)
    {
        var manager = BattleManager.Instance;
        var creater = data.Parameters.GetValueOrDefault("Creater") as BattleUnitObjectData;
        manager.DealAttributeBuffEffect(manager.GetEffectTargetList(buff, data.Parameters, 1), buff, creater, level, data.Parameters);
    }
}
