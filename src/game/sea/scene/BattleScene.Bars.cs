/*
 * Paints the state of a fight from the manager's numbers, frame by frame. InitBars must run before
 * the updates, since it makes the three FightBars from the scene's pictures and texts.
 * UpdatePlayerMsgPaint serves the ship, and UpdateBossData the boss once ShowBossData has opened
 * his panel. The trailing values are kept here and handed to the bars by reference; the shown
 * wave, seconds and stage are remembered so that texts and tweens change only when the number
 * does.
 */
namespace Dragonship.Sea;

// How a fight stands: the wave, the ship's hull and energy, and the boss. Of each bar's two pictures the first trails behind.
public partial class BattleScene
{
    /// <summary>
    /// LowHull is a share of the full hull, BlinkTime is in seconds of the player.
    /// </summary>
    const float LowHull = 0.3f, BlinkTime = 0.1f;

    /// <summary>A hit that takes so much of the hull at once is felt.</summary>
    const float HeavyHit = 0.04f;

    Text mTextWaveNum, mTextPlayerHp, mTextPlayerMp;
    Image mImagePlayerHpValue1, mImagePlayerHpValue2, mImagePlayerMpValue1, mImagePlayerMpValue2;
    CanvasGroup mCanvasGroupHpValue2;
    SceneObject mEnergyBarObject;

    SceneObject mBossDataObject, mObjectTimeNum;
    Image mImageBossHead, mImageBossHpValue1, mImageBossHpValue2;
    Text mTextBossName, mTextBossHp, mTextDamageState, mTextTimeNum;
    Figure mSkeletonMecanimBox;

    /// <summary>Seconds in which a whole bar catches up.</summary>
    public float mChangeHpValueNeedTime = 2, mChangeMpValueNeedTime = 2;

    /// <summary>What the trailing bars show.</summary>
    float mCurPaintHpValue, mCurPaintMpValue, mCurPaintBossHpValue;

    /// <summary>The blinking of a low hull: 1 while it is seen, 0 between.</summary>
    float mHpPaintTimer, mHpPaintState = 1;

    FightBar hullBar = null!, energyBar = null!, bossBar = null!;
    (int, int) shownWave;
    /// <summary>
    /// No clock shows -1, so the first value is written in any case.
    /// </summary>
    int shownBossSeconds = -1;
    float hullBefore;

    void InitBars()
    {
        hullBar = new(mImagePlayerHpValue1, mImagePlayerHpValue2, mTextPlayerHp);
        energyBar = new(mImagePlayerMpValue1, mImagePlayerMpValue2, mTextPlayerMp);
        bossBar = new(mImageBossHpValue1, mImageBossHpValue2, mTextBossHp);
        HideBossData();
    }

    // The bars keep the player's time, however fast the fight runs.
    float ToPlayerTime(float time) => mBattleManager.TimeScale == 0 ? 0 : time / mBattleManager.TimeScale;

    // ---- the ship

    void UpdatePlayerMsgPaint(float time)
    {
        if (mBattleManager.mIsSail || mBattleManager.BattleShipObjectData is not { AttributeComponent: var numbers }) return;
        // Divides the battle's speed out again: a frame of 0.04 at scale 2 becomes 0.02, and so
        // does 0.002 in bullet time at 0.1. While paused it is 0, so the bars stand still.
        time = ToPlayerTime(time);
        if (shownWave != (mBattleManager.CurWave, mBattleManager.MaxWave)) ShowWave();

        // What is filled up is rounded up, a little beyond its most.
        var (hp, maxHp) = (numbers.GetAbilityByType(AttributeType.Hp), numbers.GetAbilityByType(AttributeType.MaxHp));
        // The step is a share of the whole bar: 0.02 seconds out of 2 gives 0.01.
        hullBar.Show(hp, maxHp, ref mCurPaintHpValue, time / mChangeHpValueNeedTime);
        hullBar.Write((long)Math.Max(Math.Min(hp, maxHp), 0), (long)maxHp, hp < 0 ? " / " : "/");
        Blink(hp / maxHp <= LowHull, time);
        FeelHit(hp, maxHp);

        // Energy of 9.2 is written as 10, but never as more than the most. The hull's text above
        // cuts the fraction off instead.
        var (mp, maxMp) = (Math.Max(numbers.GetAbilityByType(AttributeType.Mp), 0), numbers.GetAbilityByType(AttributeType.MaxMp));
        energyBar.Show(mp, maxMp, ref mCurPaintMpValue, time / mChangeMpValueNeedTime);
        energyBar.Write((long)Math.Min(MathF.Ceiling(mp), maxMp), (long)maxMp, " / ");
        mSuperSkillTipsObject.SetActive(IsNeedPaintSuperSkillTips());
    }

    /// <summary>
    /// Noting the pair first keeps the text from jumping again until the wave or their number
    /// changes.
    /// </summary>
    void ShowWave()
    {
        shownWave = (mBattleManager.CurWave, mBattleManager.MaxWave);
        mTextWaveNum.Value = $"{mBattleManager.CurWave}/{mBattleManager.MaxWave}";
        mTextWaveNum.Object.LocalScale = new(1.5f);
        mTextWaveNum.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
    }

    void Blink(bool isLow, float time)
    {
        // Once the hull is no longer low the state goes back to 1, or the bar could stay hidden in
        // the dark half of a blink.
        if (!isLow) mHpPaintState = 1;
        else if ((mHpPaintTimer += time) > BlinkTime) (mHpPaintTimer, mHpPaintState) = (0, 1 - mHpPaintState);
        mCanvasGroupHpValue2.Alpha = mHpPaintState;
    }

    /// <summary>
    /// Compares with the hull of the last painted frame, so small hits within one frame add up.
    /// With a hull of 1000 more than 40 must go at once. On the very first call hullBefore is 0, so
    /// nothing is felt.
    /// </summary>
    void FeelHit(float hull, float most)
    {
        if (hullBefore - hull > HeavyHit * most)
        {
            StartShake(0.3f, 0.08f);
            AudioManager.Instance.PlaySound("Sound/HitWood.mp3");
        }
        hullBefore = hull;
    }

    // ---- the boss: what is left of him, or where he cannot be beaten, what was done to him against the clock

    public void ShowBossData()
    {
        // BossData must be set before the call, or nothing opens.
        if (mBattleManager.BossData is not { } boss) return;
        var isRace = mBattleManager.IsDamageMode();
        mTextBossName.Value = boss.UnitName;
        if (StaticDataInterface.Enemy.GetEnemy(boss.UnitId) is { } row)
            Icons.Show("Boss/" + row.Icon, mImageBossHead);
        // In a race the bar fills with damage and begins empty; otherwise it begins full, so that
        // nothing trails when the boss appears.
        mCurPaintBossHpValue = isRace ? 0 : boss.GetMaxHp();
        mObjectTimeNum.SetActive(isRace);
        mTextDamageState.Object.SetActive(isRace);
        mSkeletonMecanimBox.Object.SetActive(isRace);
        mTextDamageState.Value = "x" + mBattleManager.mBossState;
        mBossDataObject.SetActive(true);
        mBossDataObject.LocalScale = new(0.6f, 1);
        mBossDataObject.TweenScale(1, 0.35f).With(Ease.OutBack);
        FitBattleField(hasBossBar: true);
        AudioManager.Instance.PlayBgMusic(BossMusic, MusicVolume);
        StartShake(0.8f, 0.12f);
    }

    public void HideBossData() => mBossDataObject.SetActive(false);

    void UpdateBossData(float time)
    {
        if (mBattleManager.mIsSail || mBattleManager.BossData is not { } boss) return;
        // The clock gets the battle's time and not the player's, so it runs faster in a fast
        // fight. It goes on even when the boss is no longer active.
        mBattleManager.UpdateBossTimer(time);
        if (!boss.IsActive) HideBossData();
        else if (mBattleManager.IsDamageMode()) ShowRace();
        else ShowBossValue((long)Math.Max(boss.GetCurHp(), 0), (long)boss.GetMaxHp(), ToPlayerTime(time) / mChangeHpValueNeedTime);
    }

    void ShowBossValue(long value, long most, float step)
    {
        bossBar.Show(value, most, ref mCurPaintBossHpValue, step);
        bossBar.Write(value, most, "/");
    }

    void ShowRace()
    {
        var most = mBattleManager.GetMaxDamageNum();
        // Damage beyond the stage's most is cut, so the bar never runs over.
        ShowBossValue(Math.Min(mBattleManager.GetCurDamageNum(), most), most, float.PositiveInfinity); // nothing trails: each stage begins empty
        // Whole seconds are compared: 12.9 and 12.1 both give 12, and the text is written once for
        // them.
        if (shownBossSeconds != (int)mBattleManager.mBossTimer)
        {
            shownBossSeconds = (int)mBattleManager.mBossTimer;
            mTextTimeNum.Value = Utils.GetTimeMS(shownBossSeconds);
        }
        // The new stage is stored in the manager before the effects, so they play once for each
        // change and ShowBossData can write the same number.
        var stage = mBattleManager.GetCurDamageState();
        if (stage == mBattleManager.mBossState) return;
        mBattleManager.mBossState = stage;
        mSkeletonMecanimBox.Play("huode", false);
        mSkeletonMecanimBox.Queue("daiji");
        mTextDamageState.Value = "x" + stage;
        mTextDamageState.Object.LocalScale = new(1.8f);
        mTextDamageState.Object.TweenScale(1, 0.4f).With(Ease.OutBack);
    }
}
