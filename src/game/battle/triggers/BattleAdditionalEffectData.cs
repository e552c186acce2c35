namespace Dragonship.Battle;

/// <summary>One additional effect at work.</summary>
public sealed class BattleAdditionalEffectData(BattleAdditionalEffectConfig config)
{
    float count;

    public EventTriggerBaseType GetEventTriggerBaseType() => config.TriggerType;

    /// <summary>Counts events. It is complete with the first one, and then each time the count has run out.</summary>
    public bool IsFinishNeedCount(float num)
    {
        if (!config.mIsNeedTriggerCount) return true;
        count -= num;
        if (count > 0) return false;
        count += config.mTriggerCountValue;
        return true;
    }

    /// <summary>Applies the effect, if chance will have it.</summary>
    public void TriggerEffect(TriggerData data)
    {
        if (!EventComponent.IsDrawn(config.mTriggerProbability)) return;
        var manager = BattleManager.Instance;
        var creater = data.Parameters.GetValueOrDefault("Creater") as BattleUnitObjectData;
        foreach (var buff in config.mAttributeBuffDataList)
            manager.DealAttributeBuffEffect(manager.GetEffectTargetList(buff, data.Parameters, 1), buff, creater, 1, data.Parameters);
    }
}
