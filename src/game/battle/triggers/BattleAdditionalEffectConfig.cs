namespace Dragonship.Battle;

/// <summary>Changes of attributes that a skill or bullet brings about when something happens to it.</summary>
public sealed class BattleAdditionalEffectConfig
{
    public EventTriggerBaseType TriggerType;
    public bool mIsNeedTriggerCount;

    /// <summary>Every so many events; a fraction carries over.</summary>
    public float mTriggerCountValue;

    /// <summary>Out of 10000; 0 means always, too.</summary>
    public int mTriggerProbability = 10000;
    public List<AttributeBuffData> mAttributeBuffDataList = [];

    // A file may set these; the game does not read them.
    public float mTriggerColdTime;
    public bool mIsCanRepeatTrigger;
}
