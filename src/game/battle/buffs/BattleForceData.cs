namespace Dragonship.Battle;

/// <summary>A push that carries a unit along for a while, at least for one frame, but never off the screen.</summary>
public sealed class BattleForceData
{
    const float Margin = 0.6f;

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
        var before = unit.Pos;
        unit.MoveAlong(mForceDir, mForcePower * time);
        if (Camera.Main is { } eye && Math.Abs(unit.Pos.X) > Math.Max(Math.Abs(before.X), eye.HalfWidth - Margin)) unit.SetPos(unit.Pos with { X = before.X });
        mForceTimer += time;
        mIsActive = mForceTimer < mForceDuration;
    }
}
