namespace Dragonship.Sea;

// The numbers of a fight: waves, hull, energy, and the boss.
public partial class BattleScene
{
    const float LowHull = 0.3f, BlinkTime = 0.1f;
    const int SkillHintFrom = 100200, SkillHintTo = 100600; // levels in which the player learns to use the crew's skills

    FightBar mHullBar, mEnergyBar, mBossBar;
    Text mTextWaveNum, mTextPlayerShipName, mTextBossName, mTextTimeNum, mTextDamageState;
    Image mImageBossHead;
    SceneObject mBossDataObject, mObjectTimeNum, mSuperSkillTipsObject;

    (int, int) shownWave;
    int shownSeconds = -1, shownDamageState = -1;
    float mHpPaintTimer;
    bool isBlinkedOff;

    /// <summary>Who the boss is.</summary>
    public void ShowBossData()
    {
        if (mBattleManager.mBossData is not { } boss) return;
        mTextBossName.Value = boss.UnitName;
        if (StaticDataInterface.Enemy.GetEnemy(boss.UnitId) is { } row) EngineHelper.UpdateSprite($"Common/ImageRes/Boss/{row.Icon}.png", mImageBossHead, isSetNativeSize: false);
        mBossBar.Begin(boss.GetMaxHp());
        mBossDataObject.SetActive(true);
        mBossDataObject.LocalScale = new(0.6f, 1);
        mBossDataObject.TweenScale(1, 0.35f).With(Ease.OutBack);
    }

    public void HideBossData() => mBossDataObject.SetActive(false);

    // Bars and blinking keep the player's time, so the battle's is turned back.
    float RealTime(float time) => mBattleManager.TimeScale == 0 ? 0 : time / mBattleManager.TimeScale;

    void UpdateBossData(float time)
    {
        if (mBattleManager.mIsSail || mBattleManager.mBossData is not { } boss) return;
        var isDamageMode = mBattleManager.IsDamageMode();
        mObjectTimeNum.SetActive(isDamageMode);
        mTextDamageState.Object.SetActive(isDamageMode);
        if (isDamageMode)
        {
            UpdateDamageMode(time);
            return;
        }
        var hp = Math.Max(boss.GetCurHp(), 0);
        mBossBar.Show(hp, boss.GetMaxHp(), RealTime(time));
        mBossBar.Write((long)hp, (long)boss.GetMaxHp(), "{0}/{1}");
    }

    void UpdateDamageMode(float time)
    {
        if (mBattleManager.GetBattleState() == BattleState.COMMON && !mBattleManager.IsMaxDamageState() && !mBattleManager.mIsWaitFightStart)
        {
            mBattleManager.mBossTimer = Math.Max(mBattleManager.mBossTimer - time, 0);
            if (mBattleManager.mBossTimer == 0) mBattleManager.Lose();
        }
        var (done, needed) = (Math.Min(mBattleManager.GetCurDamageNum(), mBattleManager.GetMaxDamageNum()), mBattleManager.GetMaxDamageNum());
        mBossBar.Show(done, needed, RealTime(time));
        mBossBar.Write(done, needed, "{0}/{1}");
        if (shownSeconds != (int)mBattleManager.mBossTimer)
        {
            shownSeconds = (int)mBattleManager.mBossTimer;
            mTextTimeNum.Value = Utils.GetTimeMS(shownSeconds);
        }
        var state = mBattleManager.GetCurDamageState();
        if (state == shownDamageState) return;
        shownDamageState = state;
        mTextDamageState.Value = "x" + state;
        if (state == 0) return;
        mTextDamageState.Object.LocalScale = new(1.8f);
        mTextDamageState.Object.TweenScale(1, 0.4f).With(Ease.OutBack);
    }

    void UpdatePlayerMsgPaint(float time)
    {
        if (mBattleManager.mIsSail || mBattleManager.mBattleShipObjectData is not { } ship) return;
        if (shownWave != (mBattleManager.mCurWave, mBattleManager.mMaxWave))
        {
            shownWave = (mBattleManager.mCurWave, mBattleManager.mMaxWave);
            mTextWaveNum.Value = $"{shownWave.Item1}/{shownWave.Item2}";
            mTextWaveNum.Object.LocalScale = new(1.5f);
            mTextWaveNum.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
        }
        var real = RealTime(time);
        var (hp, maxHp) = (ship.AttributeComponent.GetAbilityByType(AttributeType.Hp), ship.AttributeComponent.GetAbilityByType(AttributeType.MaxHp));
        mHullBar.Show(hp, maxHp, real);
        mHullBar.Write((long)Math.Max(hp, 0), (long)maxHp, hp < 0 ? "{0} / {1}" : "{0}/{1}");
        Blink(hp / maxHp <= LowHull, real);

        var (mp, maxMp) = (Math.Max(ship.AttributeComponent.GetAbilityByType(AttributeType.Mp), 0), ship.AttributeComponent.GetAbilityByType(AttributeType.MaxMp));
        mEnergyBar.Show(mp, maxMp, real);
        mEnergyBar.Write((long)MathF.Ceiling(mp), (long)maxMp, "{0} / {1}");
        mSuperSkillTipsObject.SetActive(IsNeedPaintSuperSkillTips());
    }

    void Blink(bool isLow, float time)
    {
        if (!isLow) isBlinkedOff = false;
        else if ((mHpPaintTimer += time) > BlinkTime)
        {
            mHpPaintTimer = 0;
            isBlinkedOff = !isBlinkedOff;
        }
        mHullBar.Fill.Color = mHullBar.Fill.Color.WithAlpha(isBlinkedOff ? 0 : 1);
    }

    bool IsNeedPaintSuperSkillTips()
    {
        if (UserModel.Instance.mUnlcokLevelID is < SkillHintFrom or > SkillHintTo) return false;
        foreach (var button in mBattleSuperSkillComponentList)
            if (button.IsReady) return true;
        return false;
    }
}
