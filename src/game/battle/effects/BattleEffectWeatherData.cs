using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Weather over the sea: 1 rain, 2 thunder that strikes now and then, 3 a cloud that drifts past and blows.</summary>
public sealed class BattleEffectWeatherData : BattleEffectObjectData
{
    const float TimeBetweenStrokes = 6, EndLength = 2;

    float timer;
    int state;
    bool isEnding;

    public int mWeatherType = 1;
    public Vector3 StartPos { get; set; }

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
        isEnding = true;
        timer = 0;
    }

    void Attack() => BattleBaseObjectUnit?.SetCommonTrigger("Attack");

    public override void UpdateAI(float time)
    {
        if (IsStatic) return;
        if (isEnding)
        {
            timer += time;
            if (timer >= EndLength) Disappear();
        }
        else if (mWeatherType == 2)
        {
            timer += time;
            if (timer < TimeBetweenStrokes) return;
            timer = 0;
            Thunder();
        }
        else if (mWeatherType == 3) Drift(time);
    }

    // Waits, comes slowly, blows, and is gone.
    void Drift(float time)
    {
        timer += time;
        switch (state)
        {
            case 0 when timer >= 2:
                (state, timer) = (1, 0);
                break;
            case 1:
                SetPosX(-0.2f * time);
                if (Pos.X > -2) break;
                Attack();
                (state, timer) = (2, 0);
                break;
            case 2:
                SetPosX(-time);
                if (timer < 6) break;
                Disappear();
                state = 3;
                break;
        }
    }
}
