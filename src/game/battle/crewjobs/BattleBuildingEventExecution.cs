/*
 * Lets a crew member push one building event forward: Init fetches the event, the action on
 * arrival hands it to ArriveAt, and Work adds to its count for the time passed.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Works on a building site.</summary>
public sealed class BattleBuildingEventExecution : BattleWorkExecution
{
    const float Gain = 50;

    BattleBuildingEventData mTargetEventData = null!;

    protected override Vector3 StandPos => mTargetEventData.GetStandPos();
    protected override Action Arrival => FinishGoToEvent;
    /// <summary>
    /// Also false when there is no event, as the pattern fails on null.
    /// </summary>
    protected override bool IsNeeded => mTargetEventData is { IsActive: true, mIsFinishEvent: false };

    public override void Init()
    {
        base.Init();
        mTargetEventData = Target<BattleBuildingEventData>("Event");
    }

    void FinishGoToEvent() => ArriveAt(mTargetEventData);

    protected override void Begin() => AudioManager.Instance.PlaySound("Sound/BuildShipStart.mp3");

    protected override void Work(float time)
    {
        // With an Efficiency of 1.5, a tenth of a second adds 50 * 1.5 * 0.1 = 7.5.
        mTargetEventData.curClickNum += Gain * Efficiency * time;
        mTargetEventData.BattleBaseObjectUnit?.BattleUnitConfig?.mShipEventComponent?.mFinishEffectObject?.SetActive(true);
    }

    protected override void Leave() => mTargetEventData.mIsHaveCrewToFinish = false;
}
