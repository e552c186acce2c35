namespace Dragonship.Sea;

// How fast the battle's time runs. Tweens, animators and the UI keep the player's time.
public partial class BattleManager
{
    /// <summary>1 usually, 0 while paused, 0.1 in bullet time.</summary>
    public float mTimeScale = 1;

    /// <summary>2 in fast fights.</summary>
    public float mBattleTimeRate = 1;

    public float mPauseTimeScale;
    public bool mIsPause, mIsNeedResume;

    public float TimeScale { get => mTimeScale * mBattleTimeRate; set => mTimeScale = value; }

    public void Pause()
    {
        if (mIsPause)
        {
            mIsNeedResume = false;
            return;
        }
        mPauseTimeScale = mTimeScale;
        mTimeScale = 0;
        mIsPause = true;
    }

    public void Resume()
    {
        if (!mIsPause) return;
        mIsPause = false;
        mTimeScale = mPauseTimeScale;
    }

    public void ResumeNew() => Resume();
    public void WaitResume() => mIsNeedResume = true;
    public void StartBulletTime() => mTimeScale = 0.1f;
    public void EndBulletTime() => mTimeScale = 1;
    public void OpenAutoFight() => mIsAutoFight = true;
    public void CloseAutoFight() => mIsAutoFight = false;
}
