namespace Dragonship.Battle;

/// <summary>The additional effects of one running skill or one bullet.</summary>
public sealed class BattleAdditionalEffectComponent
{
    readonly List<BattleAdditionalEffectData> mBattleAdditionalEffectDataList = [];
    TriggerData? ofOwner;

    public void Init(List<BattleAdditionalEffectConfig> list)
    {
        mBattleAdditionalEffectDataList.Clear();
        foreach (var config in list) mBattleAdditionalEffectDataList.Add(new(config));
    }

    /// <summary>From whom the effects that always hold choose their targets.</summary>
    public void SetOwner(BattleUnitObjectData owner) => (ofOwner ??= new()).Parameters["Creater"] = owner;

    /// <summary>The record names "Creater", and for a hit "TargetEnemy", "ForceDir" and "Trigger".</summary>
    public void TriggerEvent(EventTriggerBaseType type, TriggerData data) => CheckTriggerAdditionalEffect(type, data);
    public void BattleUpdate(float time) => UpdateAdditionalEffect(time);

    void CheckTriggerAdditionalEffect(EventTriggerBaseType type, TriggerData data)
    {
        foreach (var effect in mBattleAdditionalEffectDataList)
            if (effect.CanUse() && effect.GetEventTriggerBaseType() == type && (!effect.IsNeedCount() || effect.IsFinishNeedCount(1))) effect.TriggerEffect(data);
    }

    /// <summary>Effects that always hold are applied in every frame.</summary>
    void UpdateAdditionalEffect(float time)
    {
        foreach (var effect in mBattleAdditionalEffectDataList)
        {
            effect.BattleUpdate(time);
            if (ofOwner != null && effect.CanUse() && effect.GetEventTriggerBaseType() == EventTriggerBaseType.Always) effect.TriggerEffect(ofOwner);
        }
    }
}
