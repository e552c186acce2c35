/*
 * Runs weather on clocks of its own: UpdateAI replaces the inherited one without calling it, so
 * mNeedDisappearTime does not end it. StartPos must be set before StartAnim, which reads it. Rain
 * and thunder last until End is called, while the cloud also leaves by itself through the states
 * of Drift.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Weather over the sea: 1 rain, 2 thunder that strikes now and then, 3 a cloud that drifts past and blows.</summary>
public sealed class BattleEffectWeatherData : BattleEffectObjectData
{
    const float TimeBetweenStrokes = 6, EndLength = 2;

    Vector3 mStartPos;
    float mWeahterTimer, mEndTimer;
    int mWeatherState;
    bool mIsEnd;

    public int mWeatherType = 1;
    public Vector3 StartPos { get => mStartPos; set => mStartPos = value; }

    /// <summary>Puts it at its start.</summary>
    public void StartAnim()
    {
        mBattleEffectTimer = 0;
        SetPosWithOutZ(StartPos);
    }

    public void Thunder() => Attack();

    /// <summary>Lets it pour.</summary>
    public void FastRain() => Attack();

    public void End()
    {
        BattleBaseObjectUnit?.SetCommonTrigger("End");
        mIsEnd = true;
        mEndTimer = 0;
    }

    void Attack() => BattleBaseObjectUnit?.SetCommonTrigger("Attack");

    public override void UpdateAI(float time)
    {
        if (IsStatic) return;
        // Checked before the kinds, so strokes and drift stop while the 2 seconds run; another
        // call of End starts them over.
        if (mIsEnd)
        {
            mEndTimer += time;
            if (mEndTimer >= EndLength) Disappear();
        }
        else if (mWeatherType == 2)
        {
            mWeahterTimer += time;
            if (mWeahterTimer < TimeBetweenStrokes) return;
            // The first stroke comes after a full wait, and any excess is dropped: 6.1 becomes 0,
            // not 0.1.
            mWeahterTimer = 0;
            Thunder();
        }
        else if (mWeatherType == 3) Drift(time);
    }

    // Waits, comes slowly, blows, and is gone.
    void Drift(float time)
    {
        mWeahterTimer += time;
        switch (mWeatherState)
        {
            case 0 when mWeahterTimer >= 2:
                (mWeatherState, mWeahterTimer) = (1, 0);
                break;
            case 1:
                SetPosX(-0.2f * time);
                if (Pos.X > -2) break;
                Attack();
                (mWeatherState, mWeahterTimer) = (2, 0);
                break;
            case 2:
                SetPosX(-time);
                // The clock went back to zero with the blow, so the slow approach does not count
                // towards these 6 seconds.
                if (mWeahterTimer < 6) break;
                Disappear();
                // No case matches 3, so a later update does nothing more.
                mWeatherState = 3;
                break;
        }
    }
}
