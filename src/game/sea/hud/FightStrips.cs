/*
 * Drives the two strips through a fight. OnCreate hides them, Prepare and GiveSkills fill them for
 * a ship and its crew, Appear slides them in, UpdatePlayerMsgPaint refreshes them while the fight
 * goes on, and Leave slides them out and switches them off. Wave, boss and the player's choices
 * are read from the battle manager; what was last written for wave and salvage clock is kept here,
 * so that their texts are set again only after a change.
 */
namespace Dragonship.Sea;

/// <summary>What the player sees of a fight besides the fight: one strip comes from above, one from below.</summary>
public sealed class FightStrips : Component
{
    const float SlideTime = 1, SkillWidth = 165, LowHull = 0.3f, BlinkTime = 0.1f;
    const float PlateWithName = 124, PlateWithoutName = 76;
    const int SkillHintFrom = 100200, SkillHintTo = 100600; // levels in which the player learns to use the crew's skills

    /// <summary>The strips, with the places where they hide and where they are seen.</summary>
    SceneObject mObjectBattleUpUi, mObjectBattleUpUiStartTran, mObjectBattleUpUiEndTran;
    SceneObject mObjectBattleDownUi, mObjectBattleDownUiStartTran, mObjectBattleDownUiEndTran;

    SceneObject mObjectBattleExit, mObjectChapterName, mSuperSkillTipsObject, mObjectSalvageTime;
    SceneObject mBattleAutoObject, mBattleAutoLockObject, mBattleSpeedObject1, mBattleSpeedObject2, mBattleSpeedLockObject;
    Text mTextChapterName, mTextWaveNum, mTextPlayerShipName, mTextSalvageTime;
    FightBar mHull, mEnergy;
    BossBar mBossDataObject;
    List<BattleSuperSkillComponent> mBattleSuperSkillComponentList = [];

    Sequence? slide;
    (int, int) shownWave;
    int shownSalvageSeconds = -1;
    float blinkTimer;
    bool isBlinkedOff;

    static BattleManager Manager => BattleManager.Instance;

    protected override void OnCreate()
    {
        // The strips start at their hiding places, so that the first Appear has a way to slide.
        mObjectBattleUpUi.Position = mObjectBattleUpUiStartTran.Position;
        mObjectBattleDownUi.Position = mObjectBattleDownUiStartTran.Position;
        Disappear();
        mBossDataObject.Hide();
        mSuperSkillTipsObject.SetActive(false);
        mObjectSalvageTime.SetActive(false);
    }

    // ---- a fight begins

    /// <summary>Without a <paramref name="level"/> the plate at the top tells the wave only.</summary>
    public void Prepare(BattleShipObjectData ship, string? level)
    {
        mBossDataObject.Hide();
        mTextChapterName.Value = level ?? "";
        mObjectChapterName.SetActive(level != null);
        // The plate is the parent of the name: it is 124 high with a name in it and shrinks to 76
        // when the wave stands alone.
        var plate = mObjectChapterName.Parent!.Rect!;
        plate.Size = plate.Size with { Y = level != null ? PlateWithName : PlateWithoutName };
        mTextPlayerShipName.Value = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage)?.Name ?? "";
        // The bars begin at the ship's present values, so that nothing trails over from an earlier
        // fight.
        mHull.Begin(ship.GetCurHp());
        mEnergy.Begin(ship.GetCurMp());
        mObjectBattleExit.SetActive(GameFunction.IsUnlockFunctionBattleExit(false));
        InitBattleUi();
        ShowChoices();
    }

    void InitBattleUi()
    {
        mBattleAutoLockObject.SetActive(!GameFunction.IsUnlockFunctionAutoFight(false));
        mBattleSpeedLockObject.SetActive(!GameFunction.IsUnlockFunctionMultSpeed(false));
    }

    /// <summary>Gives each crew member with a skill a portrait to tap.</summary>
    public void GiveSkills(List<BattleCrewObjectData> crew)
    {
        // Releasing all portraits first hides those that a smaller crew leaves over and cuts their
        // links to the old crew.
        foreach (var button in mBattleSuperSkillComponentList) button.Release();
        mEnergy.Object.SetActive(crew.Exists(one => one.AceSkill?.NeedRage > 0)); // energy that nothing uses means nothing
        // Crew members beyond the number of portraits get none.
        var count = Math.Min(crew.Count, mBattleSuperSkillComponentList.Count);
        // The row is centred on 0: three portraits stand at -165, 0 and 165, two at -82.5 and
        // 82.5.
        for (var i = 0; i < count; i++) AddSuperSkillControll(mBattleSuperSkillComponentList[i], crew[i], SkillWidth * i - SkillWidth / 2 * (count - 1));
    }

    static void AddSuperSkillControll(BattleSuperSkillComponent button, BattleCrewObjectData crew, float x)
    {
        button.Init(crew);
        var place = button.Object.Rect!;
        place.AnchoredPosition = place.AnchoredPosition with { X = x };
        // Must come after Init, which switches the portrait on.
        if (!GameFunction.IsUnlockFunctionBattleSkill(false)) button.Object.SetActive(false);
    }

    public void Appear()
    {
        mObjectBattleUpUi.SetActive(true);
        mObjectBattleDownUi.SetActive(true);
        Slide(mObjectBattleUpUiEndTran, mObjectBattleDownUiEndTran, Ease.OutBack);
    }

    public void Leave()
    {
        mBossDataObject.Hide();
        // The strips are switched off only when the slide has ended; before that they would vanish
        // in sight.
        Slide(mObjectBattleUpUiStartTran, mObjectBattleDownUiStartTran, Ease.InQuad).Call(Disappear);
    }

    void Disappear()
    {
        mObjectBattleUpUi.SetActive(false);
        mObjectBattleDownUi.SetActive(false);
    }

    Sequence Slide(SceneObject up, SceneObject down, Ease ease)
    {
        // One slide runs at a time. An Appear during Leave kills the closing Disappear too, which
        // would otherwise switch off the strips just called back.
        slide?.Kill();
        // Both strips move at the same time, towards the height that their markers have at this
        // moment.
        return slide = new Sequence()
            .Append(mObjectBattleUpUi.TweenMoveY(up.Position.Y, SlideTime).With(ease))
            .Join(mObjectBattleDownUi.TweenMoveY(down.Position.Y, SlideTime).With(ease));
    }

    // ---- what the player chose

    public void ShowChoices()
    {
        mBattleAutoObject.SetActive(Manager.mIsAutoFight);
        mBattleSpeedObject1.SetActive(!Manager.mIsFastFight);
        mBattleSpeedObject2.SetActive(Manager.mIsFastFight);
    }

    public void HideFlee() => mObjectBattleExit.SetActive(false);
    public void ShowBoss(BattleUnitObjectData boss) => mBossDataObject.Show(boss);
    public void HideBoss() => mBossDataObject.Hide();

    // ---- while it goes on

    /// <summary>Shows how the fight stands; <paramref name="time"/> is the player's.</summary>
    public void UpdatePlayerMsgPaint(BattleShipObjectData ship, float time)
    {
        if (Manager.mBossData is { } boss) mBossDataObject.UpdateBossData(boss, time);
        if (shownWave != (Manager.mCurWave, Manager.mMaxWave)) ShowWave();

        // What is filled up is rounded up, a little beyond its most.
        var (hp, maxHp) = (ship.AttributeComponent.GetAbilityByType(AttributeType.Hp), ship.AttributeComponent.GetAbilityByType(AttributeType.MaxHp));
        mHull.Show(hp, maxHp, time);
        // The text is held between 0 and the most, while the bar above gets the value as it is.
        mHull.Write((long)Math.Max(Math.Min(hp, maxHp), 0), (long)maxHp, "/");
        // The limit itself counts as low: 300 of 1000 blinks, 301 does not.
        Blink(hp / maxHp <= LowHull, time);

        var (mp, maxMp) = (Math.Max(ship.AttributeComponent.GetAbilityByType(AttributeType.Mp), 0), ship.AttributeComponent.GetAbilityByType(AttributeType.MaxMp));
        mEnergy.Show(mp, maxMp, time);
        // Energy is rounded up and then capped, so 12.3 of 100 reads 13 / 100.
        mEnergy.Write((long)Math.Min(MathF.Ceiling(mp), maxMp), (long)maxMp, " / ");

        for (var i = 0; i < mBattleSuperSkillComponentList.Count; i++) mBattleSuperSkillComponentList[i].BattleUpdate(time);
        // Must follow the updates of the portraits, since IsReady looks at the image that
        // BattleUpdate switches on or off.
        mSuperSkillTipsObject.SetActive(IsNeedPaintSuperSkillTips());
    }

    void ShowWave()
    {
        // Kept for the comparison in UpdatePlayerMsgPaint; without it the number would pop at each
        // update.
        shownWave = (Manager.mCurWave, Manager.mMaxWave);
        mTextWaveNum.Value = $"{Manager.mCurWave}/{Manager.mMaxWave}";
        mTextWaveNum.Object.LocalScale = new(1.5f);
        mTextWaveNum.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    void Blink(bool isLow, float time)
    {
        // A hull that is no longer low becomes visible at once, even if it was blinked off.
        if (!isLow) isBlinkedOff = false;
        else if ((blinkTimer += time) > BlinkTime)
        {
            // Time beyond the limit is dropped: with steps of 0.04 s the bar flips at every third
            // one, at 0.12 s.
            blinkTimer = 0;
            isBlinkedOff = !isBlinkedOff;
        }
        mHull.Fill.Color = mHull.Fill.Color.WithAlpha(isBlinkedOff ? 0 : 1);
    }

    bool IsNeedPaintSuperSkillTips()
    {
        // Both ends belong to the range, so levels 100200 and 100600 still give the hint.
        if (UserModel.Instance.mUnlcokLevelID is < SkillHintFrom or > SkillHintTo) return false;
        foreach (var button in mBattleSuperSkillComponentList)
            if (button.IsReady) return true;
        return false;
    }

    // ---- the clock of a salvage run

    public void ShowSalvageTime(float left)
    {
        // Comes before the early return, because the clock may have been hidden and be shown again
        // within the same second.
        mObjectSalvageTime.SetActive(true);
        if (shownSalvageSeconds == (int)left) return;
        shownSalvageSeconds = (int)left;
        mTextSalvageTime.Value = Utils.GetTimeMS(shownSalvageSeconds);
    }

    public void HideSalvageTime() => mObjectSalvageTime.SetActive(false);
}
