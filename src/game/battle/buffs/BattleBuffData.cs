namespace Dragonship.Battle;

/// <summary>A change of one attribute that a unit bears for a while.</summary>
public sealed class BattleBuffData
{
    public AttributeType AttributeType { get; set; } = AttributeType.Attack;

    /// <summary>What one stack adds.</summary>
    public float AttributeValue { get; set; }

    /// <summary>Seconds; 0 or less is for ever.</summary>
    public float Duration { get; set; }
    public float BuffTimer { get; set; }
    public bool IsOver { get; set; }
    public bool mIsUniqueness;
    public string mUniquenessId = "";
    public bool mIsStackable;
    public int mCanStackableNum = 1, mCurStackableNum = 1;
    public bool mIsBeneficial;

    public void Init(AttributeType type, float num, float duration)
    {
        AttributeType = type;
        AttributeValue = num;
        Duration = BuffTimer = duration;
    }

    public void InitByAttributeBuffData(AttributeBuffData data, int level)
    {
        Init(data.mAttributeType, data.GetValue(level), data.mDuration);
        mIsBeneficial = data.mIsBeneficial;
        mIsUniqueness = data.mIsUniqueness;
        if (mIsUniqueness) mUniquenessId = data.mUniquenessId;
        mIsStackable = data.mIsStackable;
        if (mIsStackable) mCanStackableNum = data.mCanStackableNum;
    }

    public void AddEffect(BattleUnitObjectData unit) => unit.AttributeComponent.ChangeAbilityByType(AttributeType, AttributeValue);

    public void RemoveEffect(BattleUnitObjectData unit) =>
        unit.AttributeComponent.ChangeAbilityByType(AttributeType, -(mIsStackable ? mCurStackableNum : 1) * AttributeValue);

    public void BattleUpdate(float time)
    {
        if (IsOver || Duration <= 0) return;
        BuffTimer -= time;
        IsOver = BuffTimer <= 0;
    }

    public bool IsMaxStackableNum() => mCurStackableNum >= mCanStackableNum;
    public void ResetBuffTimer() => BuffTimer = Duration;
    public void AddStackableNum(int num) => mCurStackableNum += num;
}
