namespace Dragonship.Battle;

/// <summary>The additional effects of one running skill or one bullet.</summary>
public sealed class BattleAdditionalEffectComponent
{
    readonly List<BattleAdditionalEffectData> effects = [];
    TriggerData? ofOwner;

    public void Init(List<BattleAdditionalEffectConfig> list)
    {
        effects.Clear();
        foreach (var config in list) effects.Add(new(config));
    }

    /// <summary>From whom the effects that always hold choose their targets.</summary>
    public void SetOwner(BattleUnitObjectData owner) => (ofOwner ??= new()).Parameters["Creater"] = owner;

    /// <summary>The record names "Creater", and for a hit "TargetEnemy", "ForceDir" and "Trigger".</summary>
    public void TriggerEvent(EventTriggerBaseType type, TriggerData data)
    {
        foreach (var effect in effects)
            if (effect.GetEventTriggerBaseType() == type && effect.IsFinishNeedCount(1)) effect.TriggerEffect(data);
    }

    /// <summary>Effects that always hold are applied in every frame.</summary>
    public void BattleUpdate(float time)
    {
        if (ofOwner == null) return;
        foreach (var effect in effects)
            if (effect.GetEventTriggerBaseType() == EventTriggerBaseType.Always) effect.TriggerEffect(ofOwner);
    }
}
