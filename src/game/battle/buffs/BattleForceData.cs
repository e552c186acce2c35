namespace Dragonship.Battle;

/// <summary>A push that carries a unit along for a while, at least for one frame.</summary>
public sealed class BattleForceData
{
    public float mForcePower, mForceDir, mForceDuration, mForceTimer;
    public bool mIsActive;

    /// <summary>Units a second, degrees, seconds.</summary>
    public void Init(float power, float dir, float duration)
    {
        (mForcePower, mForceDir, mForceDuration) = (power, dir, duration);
        mIsActive = true;
    }

    public void BattleUpdate(float time, BattleUnitObjectData unit)
    {
        if (!mIsActive) return;
        unit.MoveAlong(mForceDir, mForcePower * time);
        mForceTimer += time;
        mIsActive = mForceTimer < mForceDuration;
    }
}
