using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float BarStay = 4, BarFadeIn = 0.1f, BarFadeOut = 0.3f;

    /// <summary>Seconds in which the trailing value would cross a full bar.</summary>
    const float TrailTime = 0.5f;

    enum BarState { Hidden, FadingIn, Shown, FadingOut }

    BarState bar;
    float barTimer, barStay, trailingHp;

    /// <summary>Shows the bar of hit points for a while; called with every hit.</summary>
    public void StartHpBarAppear()
    {
        barStay = BarStay;
        if (bar is BarState.Shown or BarState.FadingIn) return;
        bar = BarState.FadingIn;
        barTimer = 0;
    }

    public void StartHpBarDisappear()
    {
        if (bar is BarState.Hidden or BarState.FadingOut) return;
        bar = BarState.FadingOut;
        barTimer = 0;
    }

    void InitHpBar()
    {
        bar = BarState.Hidden;
        trailingHp = unit!.AttributeComponent.GetAbilityByType(AttributeType.Hp);
        if (BattleUnitConfig == null) return;
        BattleUnitConfig.SetHpGroupAlpha(0);
        BattleUnitConfig.mHpBarObject?.SetActive(false);
        var picture = unit.CampType == BattleObjectCampType.PLAYER ? "HpBar3" : "HpBar1";
        if (BattleUnitConfig.mSpriteHpBarValue1 is { } value) ResourceManager.UpdateSprite($"Scene/BattleScene/Image/{picture}.png", value);
    }

    void UpdateHpBar(BattleUnitObjectData data, float time)
    {
        if (BattleUnitConfig?.mHpBarObject is not { } barObject) return;
        if (!BattleUnitConfig.mNeedPaintHp) bar = BarState.Hidden;
        barObject.SetActive(bar != BarState.Hidden);

        var hp = data.AttributeComponent.GetAbilityByType(AttributeType.Hp);
        if (bar == BarState.Hidden)
        {
            trailingHp = hp;
            return;
        }
        barTimer += time;
        if (bar == BarState.FadingIn)
        {
            BattleUnitConfig.SetHpGroupAlpha(Math.Min(barTimer / BarFadeIn, 1));
            if (barTimer >= BarFadeIn) bar = BarState.Shown;
        }
        else if (bar == BarState.FadingOut)
        {
            BattleUnitConfig.SetHpGroupAlpha(Math.Max(1 - barTimer / BarFadeOut, 0));
            if (barTimer >= BarFadeOut) bar = BarState.Hidden;
        }
        else if ((barStay -= time) <= 0) StartHpBarDisappear();

        var most = data.AttributeComponent.GetAbilityByType(AttributeType.MaxHp);
        var step = most / TrailTime * time;
        trailingHp = trailingHp > hp ? Math.Max(trailingHp - step, hp) : Math.Min(trailingHp + step, hp);
        barObject.LocalPosition = new(BattleUnitConfig.mHpBarPaintPos, barObject.LocalPosition.Z);
        SetPart(BattleUnitConfig.mSpriteHpBarValue1, hp / most);
        SetPart(BattleUnitConfig.mSpriteHpBarValue2, trailingHp / most);

        static void SetPart(SpriteRenderer? value, float part)
        {
            if (value != null) value.Object.LocalScale = new(Math.Max(part, 0), 1);
        }
    }
}
