/*
 * Counts a displayed value from old to new with a repeating scheduler, beside an up or down flag
 * and the coloured size of the change, then hides the panel one second after the count ends. The
 * two schedule ids are kept between calls, so that a new change can cancel the count or the hiding
 * of the one before.
 */
namespace Dragonship.Framework;

// The ship's fight power counts from its old to its new value whenever it changed.
public sealed partial class ShowRewardComponent
{
    static readonly Color up = Color.FromBytes(64, 212, 109);
    static readonly Color down = Color.FromBytes(217, 100, 64);

    SceneObject mFightPowerUpFlag, mFightPowerDownFlag;
    Text mFightPowerValue, mChangeFightPowerValue;

    /// <summary>Frames that a change takes.</summary>
    float mFightPowerChangeTime = 60;
    long mFightPowerScheduleID = -1, mFightPowerScheduleOnceID = -1;

    public void ShowEffectByFightPower(float oldFightPower, float newFightPower)
    {
        var change = newFightPower - oldFightPower;
        if (Math.Abs(change) < 1) return;
        var panel = mFightPowerUpFlag.Parent!;
        if (!panel.ActiveSelf)
        {
            panel.SetActive(true);
            panel.LocalScale = new(0.7f);
            panel.TweenScale(1, 0.2f).With(Ease.OutBack);
        }
        mFightPowerUpFlag.SetActive(change > 0);
        mFightPowerDownFlag.SetActive(change < 0);
        mChangeFightPowerValue.Value = GameFunction.GetScienceNumberNormalFont((long)Math.Abs(change));
        mChangeFightPowerValue.Color = change > 0 ? up : down;

        // Small changes go one by one, so that something moves.
        var step = change / mFightPowerChangeTime;
        // A change of 6 would give 0.1 a run and is raised to 1; one of -30 would give -0.5 and
        // becomes -1.
        if (change > 0 && step < 0.11f) step = 1;
        if (change < 0 && step > -1) step = -1;
        var shown = oldFightPower;
        // Without this an older count would go on writing to the same text, or an older timer
        // would hide the panel during the new count.
        RemoveScheduler(mFightPowerScheduleID);
        RemoveScheduler(mFightPowerScheduleOnceID);
        mFightPowerScheduleID = StartScheduler(() =>
        {
            // Min and Max stop the last step exactly on the new value, which the exact comparison
            // below relies on to end the count.
            shown = change > 0 ? Math.Min(shown + step, newFightPower) : Math.Max(shown + step, newFightPower);
            mFightPowerValue.Value = GameFunction.GetScienceNumberNormalFont((long)shown);
            if (shown != newFightPower) return;
            RemoveScheduler(mFightPowerScheduleID);
            mFightPowerScheduleOnceID = StartSchedulerOnce(() => panel.SetActive(false), 1);
        }, 0, -1);
    }
}
