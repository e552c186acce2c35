/*
 * Adds charge to one event object until that is finished or no longer active; the event comes in
 * as a parameter, so Init must run before anything else here.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Deals with trouble on deck.</summary>
public sealed class BattleRandomEventExecution : BattleWorkExecution
{
    const float Gain = 50;

    BattleEffectEventData mTargetEventData = null!;

    protected override Vector3 StandPos => mTargetEventData.GetStandPos();
    protected override Action Arrival => FinishGoToEvent;
    protected override bool IsNeeded => mTargetEventData is { IsActive: true, mIsFinishEvent: false };

    public override void Init()
    {
        base.Init();
        mTargetEventData = Target<BattleEffectEventData>("Event");
    }

    void FinishGoToEvent() => ArriveAt(mTargetEventData);

    /// <summary>
    /// Left empty so that the "Operate" trigger of the base class is not set; the "Operating"
    /// status is still switched on while he works.
    /// </summary>
    protected override void Begin() { }
    /// <summary>
    /// A fixed 50 a second, whatever the ship's attributes: 0.02 seconds add 1.
    /// </summary>
    protected override void Work(float time) => mTargetEventData.curClickNum += Gain * time;

    protected override void Leave()
    {
        Log.Info("BattleRandomEventExecution FinishExecution1111");
        mTargetEventData.mIsHaveCrewToFinish = false;
    }
}
