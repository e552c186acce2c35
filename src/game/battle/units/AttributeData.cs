namespace Dragonship.Battle;

/// <summary>The five parts of one attribute, which different sources change independently, and the value that they give.</summary>
public struct AttributeData
{
    float mBaseValue, mFixedValue, mPercentValue, mFinalFixedValue, mFinalPercentValue, finalValue;
    bool isFresh;

    /// <summary>The final value, worked out anew only after a change.</summary>
    public float Get()
    {
        if (isFresh) return finalValue;
        isFresh = true;
        return finalValue = (mFinalFixedValue + (mBaseValue + mFixedValue) * (1 + mPercentValue)) * (1 + mFinalPercentValue);
    }

    public readonly float GetBaseValue() => mBaseValue;
    public readonly float GetFixedValue() => mFixedValue;
    public readonly float GetPercentValue() => mPercentValue;
    public readonly float GetFinalFixedValue() => mFinalFixedValue;
    public readonly float GetFinalPercentValue() => mFinalPercentValue;

    public void SetBaseValue(float num) => (mBaseValue, isFresh) = (num, false);
    public void SetFixedValue(float num) => (mFixedValue, isFresh) = (num, false);
    public void SetPercentValue(float num) => (mPercentValue, isFresh) = (num, false);
    public void SetFinalFixedValue(float num) => (mFinalFixedValue, isFresh) = (num, false);
    public void SetFinalPercentValue(float num) => (mFinalPercentValue, isFresh) = (num, false);

    public void ChangeBaseValue(float num) => SetBaseValue(mBaseValue + num);
    public void ChangeFixedValue(float num) => SetFixedValue(mFixedValue + num);
    public void ChangePercentValue(float num) => SetPercentValue(mPercentValue + num);
    public void ChangeFinalFixedValue(float num) => SetFinalFixedValue(mFinalFixedValue + num);
    public void ChangeFinalPercentValue(float num) => SetFinalPercentValue(mFinalPercentValue + num);
}
