namespace Dragonship.Battle;

/// <summary>Changes of attributes that a skill or bullet brings about when something happens to it. Some fields are kept for the files alone.</summary>
public sealed class BattleAdditionalEffectConfig
{
    public EventTriggerBaseType TriggerType;
    public bool mIsNeedTriggerCount;

    /// <summary>Every so many events; a fraction carries over.</summary>
    public float mTriggerCountValue;

    /// <summary>Out of 10000; 0 means always, too.</summary>
    public int mTriggerProbability = 10000;
    public float mTriggerColdTime;
    public bool mIsCanRepeatTrigger;
    public List<AttributeBuffData> mAttributeBuffDataList = [];
}
