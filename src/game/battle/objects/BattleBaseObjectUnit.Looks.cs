namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float FlashLength = 0.2f;

    /// <summary>Seconds between two winces: each one is played out, and what is large feels less.</summary>
    const float WinceRest = 0.4f, BossWinceRest = 2;

    static readonly Color stunTint = new(53 / 255f, 46 / 255f, 0), frostTint = new(20 / 255f, 30 / 255f, 106 / 255f);

    Pulse stun = new(0.3f, 0.7f, 0.5f), frost = new(0.3f, 0.7f, 0.5f), glow = new(5, 10, 5);
    bool isHurt, isWarning;
    float hurtTimer, winceRest, warningTimer, warningLength;

    /// <summary>A hit: a white flash, and whoever is not busy winces.</summary>
    public void StartHurtAnim()
    {
        isHurt = true;
        hurtTimer = 0;
        if (winceRest > 0 || unit is not { IsDead: false } || unit.IsHaveExecuteAction()) return;
        winceRest = unit.IsBoss ? BossWinceRest : WinceRest;
        SetCommonTrigger("Hurt");
    }

    public void EndHurtAnim()
    {
        isHurt = false;
        SetFlash(default, 0);
    }

    // Units call these every frame, as their buffs tell.
    public void StartStunAnim() => stun.IsOn = true;
    public void EndStunAnim() => End(ref stun, frost.IsOn);
    public void StartForstAnim() => frost.IsOn = true;
    public void EndForstAnim() => End(ref frost, stun.IsOn);

    /// <summary>The edge lights up more and more while a blow is being wound up.</summary>
    public void StartAttackWarningAnim(float duration)
    {
        if (duration <= 0) return;
        isWarning = true;
        warningTimer = 0;
        warningLength = duration;
    }

    public void EndAttackWarningAnim()
    {
        isWarning = false;
        SetOutline(0, 0);
    }

    /// <summary>The edge glows and throbs until it is ended.</summary>
    public void StartInfiniteMpAnim()
    {
        if (!glow.IsOn) glow = new(5, 10, 5) { IsOn = true };
        SetOutline(1, glow.Value);
    }

    public void EndInfiniteMpAnim()
    {
        if (!glow.IsOn) return;
        glow.IsOn = false;
        SetOutline(0, 0);
    }

    /// <summary>Frozen in the middle of things: light and dark change places.</summary>
    public virtual void StartStaticAnim()
    {
        if (renderer != null) renderer.Effects.Negative = 1;
    }

    void UpdateLooks(float time)
    {
        winceRest -= time;
        if (isHurt)
        {
            hurtTimer += time;
            var part = hurtTimer <= FlashLength / 2 ? hurtTimer * 2.5f : 1 - (hurtTimer - FlashLength / 2) * 2.5f;
            SetFlash(Color.White, part * (BattleUnitConfig?.mHitFlash ?? 0));
            if (hurtTimer > FlashLength) EndHurtAnim();
        }
        else if (stun.IsOn) SetFlash(stunTint, stun.Step(time));
        else if (frost.IsOn) SetFlash(frostTint, frost.Step(time));

        if (isWarning)
        {
            warningTimer += time;
            SetOutline(warningTimer * 3 / warningLength, 0);
            if (warningTimer > warningLength) EndAttackWarningAnim();
        }
        if (glow.IsOn) SetOutline(1, glow.Step(time * 10));
    }

    void End(ref Pulse pulse, bool isOtherOn)
    {
        if (pulse.IsOn && !isHurt && !isOtherOn) SetFlash(default, 0);
        pulse.IsOn = false;
    }

    void SetFlash(Color color, float amount)
    {
        if (renderer == null) return;
        renderer.Effects.FlashColor = color;
        renderer.Effects.Flash = amount;
    }

    void SetOutline(float thickness, float glow)
    {
        if (renderer == null) return;
        renderer.Effects.OutlineThickness = thickness;
        renderer.Effects.OutlineGlow = glow;
    }
}
