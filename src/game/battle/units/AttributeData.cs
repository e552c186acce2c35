/*
 * Holds one attribute as five parts and works out its value from them on demand. The setters store
 * a part and raise mIsChange, and the Change methods go through the setters, so they raise it as
 * well. Get does the sum at the next read and lowers the flag again. As this is a mutable struct,
 * it must be changed where it is stored, by reference or as an array element; a change to a copy
 * is lost.
 */
namespace Dragonship.Battle;

/// <summary>The five parts of one attribute, which different sources change independently, and the value that they give.</summary>
public struct AttributeData
{
    float mBaseValue, mFixedValue, mPercentValue, mFinalFixedValue, mFinalPercentValue, mfinalValue;
    AttributeType mType;
    bool mIsChange;

    public readonly AttributeType Type => mType;

    /// <summary>All parts back to 0.</summary>
    public void Init(AttributeType type) => this = new() { mType = type };

    /// <summary>The final value, worked out anew only after a change.</summary>
    public float Get()
    {
        if (!mIsChange) return mfinalValue;
        mIsChange = false;
        // Base 100, fixed 20, percent 0.5, final fixed 10 and final percent 0.1 give (10 + 120 *
        // 1.5) * 1.1 = 209.
        return mfinalValue = (mFinalFixedValue + (mBaseValue + mFixedValue) * (1 + mPercentValue)) * (1 + mFinalPercentValue);
    }

    public readonly float GetBaseValue() => mBaseValue;
    public readonly float GetFixedValue() => mFixedValue;
    public readonly float GetPercentValue() => mPercentValue;
    public readonly float GetFinalFixedValue() => mFinalFixedValue;
    public readonly float GetFinalPercentValue() => mFinalPercentValue;

    public void SetBaseValue(float num) => (mBaseValue, mIsChange) = (num, true);
    public void SetFixedValue(float num) => (mFixedValue, mIsChange) = (num, true);
    public void SetPercentValue(float num) => (mPercentValue, mIsChange) = (num, true);
    public void SetFinalFixedValue(float num) => (mFinalFixedValue, mIsChange) = (num, true);
    public void SetFinalPercentValue(float num) => (mFinalPercentValue, mIsChange) = (num, true);

    public void ChangeBaseValue(float num) => SetBaseValue(mBaseValue + num);
    public void ChangeFixedValue(float num) => SetFixedValue(mFixedValue + num);
    public void ChangePercentValue(float num) => SetPercentValue(mPercentValue + num);
    public void ChangeFinalFixedValue(float num) => SetFinalFixedValue(mFinalFixedValue + num);
    public void ChangeFinalPercentValue(float num) => SetFinalPercentValue(mFinalPercentValue + num);
}
