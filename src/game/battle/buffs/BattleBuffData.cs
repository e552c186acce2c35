/*
 * Holds one running change of an attribute with its clock and its stacks. InitByAttributeBuffData
 * fills it from a skill's description, AddEffect applies one stack to a unit, and RemoveEffect
 * takes them back. battleUpdate only runs the clock and sets IsOver; the caller has to remove the
 * effect.
 */
namespace Dragonship.Battle;

/// <summary>A change of one attribute that a unit bears for a while.</summary>
public sealed class BattleBuffData
{
    AttributeType mAttributeType = AttributeType.Attack;
    float mAttributeValue, mDuration, mBuffTimer;
    bool mIsOver;

    public AttributeType AttributeType { get => mAttributeType; set => mAttributeType = value; }

    /// <summary>What one stack adds.</summary>
    public float AttributeValue { get => mAttributeValue; set => mAttributeValue = value; }

    /// <summary>Seconds; 0 or less is for ever.</summary>
    public float Duration { get => mDuration; set => mDuration = value; }
    public float BuffTimer { get => mBuffTimer; set => mBuffTimer = value; }
    public bool IsOver { get => mIsOver; set => mIsOver = value; }
    public bool mIsmIsUniqueness;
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
        // The value is fixed here for this level: 10 with an addition of 2 a level is 14 at level
        // 3.
        Init(data.mAttributeType, data.GetValue(level), data.mDuration);
        mIsBeneficial = data.mIsBeneficial;
        mIsmIsUniqueness = data.mIsUniqueness;
        if (mIsmIsUniqueness) mUniquenessId = data.mUniquenessId;
        mIsStackable = data.mIsStackable;
        if (mIsStackable) mCanStackableNum = data.mCanStackableNum;
    }

    public void AddEffect(BattleUnitObjectData unit) => unit.AttributeComponent.ChangeAbilityByType(AttributeType, AttributeValue);

    /// <summary>
    /// Takes back the whole stack at once: three stacks of 5 take off 15, which balances only if
    /// AddEffect ran three times with the same value.
    /// </summary>
    public void RemoveEffect(BattleUnitObjectData unit) =>
        unit.AttributeComponent.ChangeAbilityByType(AttributeType, -(mIsStackable ? mCurStackableNum : 1) * AttributeValue);

    public void battleUpdate(float time)
    {
        if (IsOver || Duration <= 0) return;
        BuffTimer -= time;
        IsOver = BuffTimer <= 0;
    }

    public bool IsMaxStackableNum() => mCurStackableNum >= mCanStackableNum;
    public void ResetBuffTimer() => BuffTimer = Duration;
    /// <summary>
    /// Only counts; the limit is asked through IsMaxStackableNum and the attribute changed through
    /// AddEffect.
    /// </summary>
    public void AddStackableNum(int num) => mCurStackableNum += num;
}
