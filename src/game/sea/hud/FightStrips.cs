namespace Dragonship.Sea;

/// <summary>What the player sees of a fight besides the fight: one strip comes from above, one from below.</summary>
public sealed class FightStrips : Component
{
    const float SlideTime = 1, SkillWidth = 165, LowHull = 0.3f, BlinkTime = 0.1f;
    const int SkillHintFrom = 100200, SkillHintTo = 100600; // levels in which the player learns to use the crew's skills

    /// <summary>The strips, with the places where they hide and where they are seen.</summary>
    SceneObject mUpper, mUpperHidden, mUpperShown, mLower, mLowerHidden, mLowerShown;

    SceneObject mFlee, mSkillTip, mAutoOn, mAutoLock, mSpeedOnce, mSpeedTwice, mSpeedLock, mSalvageTime;
    Text mChapter, mWave, mShip, mSalvageTimeText;
    FightBar mHull, mEnergy;
    BossBar mBoss;
    List<BattleSuperSkillComponent> mSkills = [];

    Sequence? slide;
    (int, int) shownWave;
    int shownSalvageSeconds = -1;
    float blinkTimer;
    bool isBlinkedOff;

    static BattleManager Manager => BattleManager.Instance;

    protected override void OnCreate()
    {
        mUpper.Position = mUpperHidden.Position;
        mLower.Position = mLowerHidden.Position;
        Disappear();
        mBoss.Hide();
        mSkillTip.SetActive(false);
        mSalvageTime.SetActive(false);
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/MainDialog/DebugFight.prefab", mUpper);
    }

    // ---- a fight begins

    public void Prepare(BattleShipObjectData ship, string level)
    {
        mBoss.Hide();
        mChapter.Value = level;
        mShip.Value = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage)?.Name ?? "";
        mHull.Begin(ship.GetCurHp());
        mEnergy.Begin(ship.GetCurMp());
        mFlee.SetActive(GameFunction.IsUnlockFunctionBattleExit(false));
        mAutoLock.SetActive(!GameFunction.IsUnlockFunctionAutoFight(false));
        mSpeedLock.SetActive(!GameFunction.IsUnlockFunctionMultSpeed(false));
        ShowChoices();
    }

    /// <summary>Gives each crew member with a skill a portrait to tap.</summary>
    public void GiveSkills(List<BattleCrewObjectData> crew)
    {
        foreach (var button in mSkills) button.Release();
        mEnergy.Object.SetActive(crew.Exists(one => one.AceSkill?.NeedRage > 0)); // energy that nothing uses means nothing
        var count = Math.Min(crew.Count, mSkills.Count);
        for (var i = 0; i < count; i++)
        {
            mSkills[i].Init(crew[i]);
            var place = mSkills[i].Object.Rect!;
            place.AnchoredPosition = place.AnchoredPosition with { X = SkillWidth * i - SkillWidth / 2 * (count - 1) };
            if (!GameFunction.IsUnlockFunctionBattleSkill(false)) mSkills[i].Object.SetActive(false);
        }
    }

    public void Appear()
    {
        mUpper.SetActive(true);
        mLower.SetActive(true);
        Slide(mUpperShown, mLowerShown, Ease.OutBack);
    }

    public void Leave()
    {
        mBoss.Hide();
        Slide(mUpperHidden, mLowerHidden, Ease.InQuad).Call(Disappear);
    }

    void Disappear()
    {
        mUpper.SetActive(false);
        mLower.SetActive(false);
    }

    Sequence Slide(SceneObject up, SceneObject down, Ease ease)
    {
        slide?.Kill();
        return slide = new Sequence()
            .Append(mUpper.TweenMoveY(up.Position.Y, SlideTime).With(ease))
            .Join(mLower.TweenMoveY(down.Position.Y, SlideTime).With(ease));
    }

    // ---- what the player chose

    public void ShowChoices()
    {
        mAutoOn.SetActive(Manager.mIsAutoFight);
        mSpeedOnce.SetActive(!Manager.mIsFastFight);
        mSpeedTwice.SetActive(Manager.mIsFastFight);
    }

    public void HideFlee() => mFlee.SetActive(false);
    public void ShowBoss(BattleUnitObjectData boss) => mBoss.Show(boss);
    public void HideBoss() => mBoss.Hide();

    // ---- while it goes on

    /// <summary>Shows how the fight stands; <paramref name="time"/> is the player's.</summary>
    public void Refresh(BattleShipObjectData ship, float time)
    {
        if (Manager.mBossData is { } boss) mBoss.Refresh(boss, time);
        if (shownWave != (Manager.mCurWave, Manager.mMaxWave)) ShowWave();

        // What is filled up is rounded up, a little beyond its most.
        var (hp, maxHp) = (ship.AttributeComponent.GetAbilityByType(AttributeType.Hp), ship.AttributeComponent.GetAbilityByType(AttributeType.MaxHp));
        mHull.Show(hp, maxHp, time);
        mHull.Write((long)Math.Max(Math.Min(hp, maxHp), 0), (long)maxHp, "/");
        Blink(hp / maxHp <= LowHull, time);

        var (mp, maxMp) = (Math.Max(ship.AttributeComponent.GetAbilityByType(AttributeType.Mp), 0), ship.AttributeComponent.GetAbilityByType(AttributeType.MaxMp));
        mEnergy.Show(mp, maxMp, time);
        mEnergy.Write((long)Math.Min(MathF.Ceiling(mp), maxMp), (long)maxMp, " / ");

        for (var i = 0; i < mSkills.Count; i++) mSkills[i].BattleUpdate(time);
        mSkillTip.SetActive(IsNeedPaintSuperSkillTips());
    }

    void ShowWave()
    {
        shownWave = (Manager.mCurWave, Manager.mMaxWave);
        mWave.Value = $"{Manager.mCurWave}/{Manager.mMaxWave}";
        mWave.Object.LocalScale = new(1.5f);
        mWave.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    void Blink(bool isLow, float time)
    {
        if (!isLow) isBlinkedOff = false;
        else if ((blinkTimer += time) > BlinkTime)
        {
            blinkTimer = 0;
            isBlinkedOff = !isBlinkedOff;
        }
        mHull.Fill.Color = mHull.Fill.Color.WithAlpha(isBlinkedOff ? 0 : 1);
    }

    bool IsNeedPaintSuperSkillTips()
    {
        if (UserModel.Instance.mUnlcokLevelID is < SkillHintFrom or > SkillHintTo) return false;
        foreach (var button in mSkills)
            if (button.IsReady) return true;
        return false;
    }

    // ---- the clock of a salvage run

    public void ShowSalvageTime(float left)
    {
        mSalvageTime.SetActive(true);
        if (shownSalvageSeconds == (int)left) return;
        shownSalvageSeconds = (int)left;
        mSalvageTimeText.Value = Utils.GetTimeMS(shownSalvageSeconds);
    }

    public void HideSalvageTime() => mSalvageTime.SetActive(false);
}
