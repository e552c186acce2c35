/*
 * Paints a boss in one of two ways: the health he has left, or in damage mode the damage done in
 * the present stage, with a clock and a stage number. Show sets up the view, and UpdateBossData
 * refreshes it and hides it once the boss is no longer active. The stage on display is kept in the
 * manager's mBossState, and a difference from GetCurDamageState starts the change of stage.
 */
namespace Dragonship.Sea;

/// <summary>The boss of a fight: who he is and what is left of him. Where he cannot be beaten, what was done to him, against the clock.</summary>
public sealed class BossBar : Component
{
    FightBar mBar;
    Image mImageBossHead;
    Text mTextBossName, mTextDamageState, mTextTimeNum;
    SceneObject mObjectTimeNum;
    Figure mSkeletonMecanimBox;

    int shownSeconds = -1;

    static BattleManager Manager => BattleManager.Instance;

    public void Show(BattleUnitObjectData boss)
    {
        mTextBossName.Value = boss.UnitName;
        if (StaticDataInterface.Enemy.GetEnemy(boss.UnitId) is { } row) EngineHelper.UpdateSprite($"Common/ImageRes/Boss/{row.Icon}.png", mImageBossHead, isSetNativeSize: false);
        // In damage mode the bar starts empty and fills up; otherwise it starts full and empties.
        mBar.Begin(Manager.IsDamageMode() ? 0 : boss.GetMaxHp());
        mObjectTimeNum.SetActive(Manager.IsDamageMode());
        mTextDamageState.Object.SetActive(Manager.IsDamageMode());
        mSkeletonMecanimBox.Object.SetActive(Manager.IsDamageMode());
        mTextDamageState.Value = "x" + Manager.mBossState;
        Object.SetActive(true);
        Object.LocalScale = new(0.6f, 1);
        Object.TweenScale(1, 0.35f).With(Ease.OutBack);
    }

    public void Hide() => Object.SetActive(false);

    /// <summary>Shows the present state; <paramref name="time"/> is the player's.</summary>
    public void UpdateBossData(BattleUnitObjectData boss, float time)
    {
        if (!boss.IsActive)
        {
            Hide();
            return;
        }
        if (!Manager.IsDamageMode())
        {
            Refresh((long)Math.Max(boss.GetCurHp(), 0), (long)boss.GetMaxHp(), time);
            return;
        }
        mBar.Begin(Manager.GetCurDamageNum()); // nothing trails: each stage begins empty
        // Damage beyond the stage's most is cut off, so 120 of 100 reads 100/100.
        Refresh(Math.Min(Manager.GetCurDamageNum(), Manager.GetMaxDamageNum()), Manager.GetMaxDamageNum(), time);
        // The clock drops fractions, so 59.9 s count as 59, and its text changes once per whole
        // second.
        if (shownSeconds != (int)Manager.mBossTimer)
        {
            shownSeconds = (int)Manager.mBossTimer;
            mTextTimeNum.Value = Utils.GetTimeMS(shownSeconds);
        }
        if (Manager.GetCurDamageState() != Manager.mBossState) ShowStage(Manager.GetCurDamageState());
    }

    void Refresh(long value, long most, float time)
    {
        mBar.Show(value, most, time);
        mBar.Write(value, most, "/");
    }

    void ShowStage(int stage)
    {
        // Without this the comparison in UpdateBossData would still differ at the next call and
        // start the animation and the pop again.
        Manager.mBossState = stage;
        mSkeletonMecanimBox.Play("huode", false);
        mSkeletonMecanimBox.Queue("daiji");
        mTextDamageState.Value = "x" + stage;
        mTextDamageState.Object.LocalScale = new(1.8f);
        mTextDamageState.Object.TweenScale(1, 0.4f).With(Ease.OutBack);
    }
}
