using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float mHpMaxPaintTimer = 4, mHpAppearChangeNeedTimer = 0.1f, mHpDisappearChangeNeedTimer = 0.3f;

    /// <summary>Seconds in which the trailing value would cross a full bar.</summary>
    const float mFullHpChangeNeedTime = 0.5f;

    // Fading in, shown, fading out: one of them at most.
    bool mHpWillAppear, mIsHpAlreadyAppear, mHpWillDisappear;
    float mHpPaintTimer, mHpLeftPaintTimer, mCurPaintHp;

    bool IsHpBarSeen => mHpWillAppear || mIsHpAlreadyAppear || mHpWillDisappear;

    /// <summary>Shows the bar of hit points for a while; called with every hit.</summary>
    public void StartHpBarAppear()
    {
        mHpLeftPaintTimer = mHpMaxPaintTimer;
        if (mIsHpAlreadyAppear || mHpWillAppear) return;
        ResetHpBar();
        mHpWillAppear = true;
    }

    public void StartHpBarDisappear()
    {
        if (!mIsHpAlreadyAppear && !mHpWillAppear) return;
        ResetHpBar();
        mHpWillDisappear = true;
    }

    void ResetHpBar()
    {
        mHpWillAppear = mIsHpAlreadyAppear = mHpWillDisappear = false;
        mHpPaintTimer = 0;
    }

    void InitHpBar()
    {
        ResetHpBar();
        mCurPaintHp = unit!.AttributeComponent.GetAbilityByType(AttributeType.Hp);
        if (BattleUnitConfig == null) return;
        BattleUnitConfig.SetHpGroupAlpha(0);
        BattleUnitConfig.mHpBarObject?.SetActive(false);
        var picture = unit.CampType == BattleObjectCampType.PLAYER ? "HpBar3" : "HpBar1";
        if (BattleUnitConfig.mSpriteHpBarValue1 is { } value) ResourceManager.UpdateSprite($"Scene/BattleScene/Image/{picture}.png", value);
    }

    void UpdateHpBar(BattleUnitObjectData data, float time)
    {
        if (BattleUnitConfig?.mHpBarObject is not { } barObject) return;
        if (!BattleUnitConfig.NeedPaintHp) ResetHpBar();
        barObject.SetActive(IsHpBarSeen);

        var hp = data.AttributeComponent.GetAbilityByType(AttributeType.Hp);
        if (!IsHpBarSeen)
        {
            mCurPaintHp = hp;
            return;
        }
        mHpPaintTimer += time;
        if (mHpWillAppear)
        {
            BattleUnitConfig.SetHpGroupAlpha(Math.Min(mHpPaintTimer / mHpAppearChangeNeedTimer, 1));
            if (mHpPaintTimer >= mHpAppearChangeNeedTimer) (mHpWillAppear, mIsHpAlreadyAppear) = (false, true);
        }
        else if (mHpWillDisappear)
        {
            BattleUnitConfig.SetHpGroupAlpha(Math.Max(1 - mHpPaintTimer / mHpDisappearChangeNeedTimer, 0));
            if (mHpPaintTimer >= mHpDisappearChangeNeedTimer) ResetHpBar();
        }
        else if ((mHpLeftPaintTimer -= time) <= 0) StartHpBarDisappear();

        var most = data.AttributeComponent.GetAbilityByType(AttributeType.MaxHp);
        var step = most / mFullHpChangeNeedTime * time;
        mCurPaintHp = mCurPaintHp > hp ? Math.Max(mCurPaintHp - step, hp) : Math.Min(mCurPaintHp + step, hp);
        barObject.LocalPosition = new(BattleUnitConfig.HpBarPaintPos, barObject.LocalPosition.Z);
        SetPart(BattleUnitConfig.mSpriteHpBarValue1, hp / most);
        SetPart(BattleUnitConfig.mSpriteHpBarValue2, mCurPaintHp / most);

        static void SetPart(SpriteRenderer? value, float part)
        {
            if (value != null) value.Object.LocalScale = new(Math.Max(part, 0), 1);
        }
    }
}
