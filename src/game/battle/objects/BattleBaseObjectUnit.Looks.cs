namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float FlashLength = 0.2f, LeastTint = 0.3f, MostTint = 0.7f, LeastGlow = 5, MostGlow = 10;

    /// <summary>Seconds between two winces: each one is played out, and what is large feels less.</summary>
    const float WinceRest = 0.4f, BossWinceRest = 2;

    static readonly Color stunTint = new(53 / 255f, 46 / 255f, 0), frostTint = new(20 / 255f, 30 / 255f, 106 / 255f);

    bool mIsHurtAnim, mIsStunAnim, mIsForstAnim, mIsAttackWarningAnim, mIsInfiniteMpAnimPaint;
    float mHurtStateTimer, winceRest, mAttackWarningAnimTimer, mAttackWarningAnimDuration;

    // What throbs: its value, and whether that rises or falls.
    float mStunStateValue = 0.5f, mForstStateValue = 0.5f, mInfiniteMpAnimValue;
    Swing mStunStateState, mForstStateState, mInfiniteMpAnimDir;

    enum Swing { Rising, Falling }

    /// <summary>A hit: a white flash, and whoever is not busy winces.</summary>
    public void StartHurtAnim()
    {
        mIsHurtAnim = true;
        mHurtStateTimer = 0;
        if (winceRest > 0 || unit is not { IsDead: false } || unit.IsHaveExecuteAction()) return;
        winceRest = unit.IsBoss ? BossWinceRest : WinceRest;
        SetCommonTrigger("Hurt");
    }

    public void EndHurtAnim()
    {
        mIsHurtAnim = false;
        SetFlash(default, 0);
    }

    // Units call these every frame, as their buffs tell.
    public void StartStunAnim() => mIsStunAnim = true;
    public void EndStunAnim() => End(ref mIsStunAnim, mIsForstAnim);
    public void StartForstAnim() => mIsForstAnim = true;
    public void EndForstAnim() => End(ref mIsForstAnim, mIsStunAnim);

    /// <summary>The edge lights up more and more while a blow is being wound up.</summary>
    public void StartAttackWarningAnim(float duration)
    {
        if (duration <= 0) return;
        mIsAttackWarningAnim = true;
        mAttackWarningAnimTimer = 0;
        mAttackWarningAnimDuration = duration;
    }

    public void EndAttackWarningAnim()
    {
        mIsAttackWarningAnim = false;
        SetOutline(0, 0);
    }

    /// <summary>The edge glows and throbs until it is ended.</summary>
    public void StartInfiniteMpAnim()
    {
        if (!mIsInfiniteMpAnimPaint) (mInfiniteMpAnimValue, mInfiniteMpAnimDir) = (LeastGlow, Swing.Rising);
        mIsInfiniteMpAnimPaint = true;
        SetOutline(1, mInfiniteMpAnimValue);
    }

    public void EndInfiniteMpAnim()
    {
        if (!mIsInfiniteMpAnimPaint) return;
        mIsInfiniteMpAnimPaint = false;
        SetOutline(0, 0);
    }

    /// <summary>Frozen in the middle of things: light and dark change places.</summary>
    public virtual void StartStaticAnim()
    {
        if (mRenderer != null) mRenderer.Effects.Negative = 1;
    }

    void UpdateLooks(float time)
    {
        winceRest -= time;
        if (mIsHurtAnim)
        {
            mHurtStateTimer += time;
            var part = mHurtStateTimer <= FlashLength / 2 ? mHurtStateTimer * 2.5f : 1 - (mHurtStateTimer - FlashLength / 2) * 2.5f;
            SetFlash(Color.White, part * (BattleUnitConfig?.mHitFlash ?? 0));
            if (mHurtStateTimer > FlashLength) EndHurtAnim();
        }
        else if (mIsStunAnim) SetFlash(stunTint, Throb(ref mStunStateValue, ref mStunStateState, LeastTint, MostTint, time));
        else if (mIsForstAnim) SetFlash(frostTint, Throb(ref mForstStateValue, ref mForstStateState, LeastTint, MostTint, time));

        if (mIsAttackWarningAnim)
        {
            mAttackWarningAnimTimer += time;
            SetOutline(mAttackWarningAnimTimer * 3 / mAttackWarningAnimDuration, 0);
            if (mAttackWarningAnimTimer > mAttackWarningAnimDuration) EndAttackWarningAnim();
        }
        if (mIsInfiniteMpAnimPaint) SetOutline(1, Throb(ref mInfiniteMpAnimValue, ref mInfiniteMpAnimDir, LeastGlow, MostGlow, time * 10));
    }

    /// <summary>Moves a value on between two bounds, turning exactly at them.</summary>
    static float Throb(ref float value, ref Swing swing, float low, float high, float way)
    {
        value = Math.Clamp(swing == Swing.Falling ? value - way : value + way, low, high);
        if (value == high) swing = Swing.Falling;
        else if (value == low) swing = Swing.Rising;
        return value;
    }

    void End(ref bool isOn, bool isOtherOn)
    {
        if (isOn && !mIsHurtAnim && !isOtherOn) SetFlash(default, 0);
        isOn = false;
    }

    void SetFlash(Color color, float amount)
    {
        if (mRenderer == null) return;
        mRenderer.Effects.FlashColor = color;
        mRenderer.Effects.Flash = amount;
    }

    void SetOutline(float thickness, float glow)
    {
        if (mRenderer == null) return;
        mRenderer.Effects.OutlineThickness = thickness;
        mRenderer.Effects.OutlineGlow = glow;
    }
}
