using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Works on a building site.</summary>
public sealed class BattleBuildingEventExecution : BattleWorkExecution
{
    const float Gain = 50;

    BattleBuildingEventData Event => Target<BattleBuildingEventData>("Event");

    protected override Vector3 StandPos => Event.GetStandPos();
    protected override Vector3 WorkPos => Event.Pos;
    protected override bool IsNeeded => Event is { IsActive: true, mIsFinishEvent: false };
    protected override void Begin() => AudioManager.Instance.PlaySound("Sound/BuildShipStart.mp3");

    protected override void Work(float time)
    {
        Event.curClickNum += Gain * Efficiency * time;
        Event.BattleBaseObjectUnit?.BattleUnitConfig?.mShipEventComponent?.mFinishEffectObject?.SetActive(true);
    }

    protected override void Leave() => Event.mIsHaveCrewToFinish = false;
}
