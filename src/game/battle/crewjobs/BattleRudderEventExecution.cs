/*
 * Charges mCurClickNum at the helm while mIsNeedAccelerateEvent is set; the base class walks him
 * there, turns him to the helm through ArriveAt, and then repeats Work.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Takes the helm.</summary>
public sealed class BattleRudderEventExecution : BattleWorkExecution
{
    BattleBuildingObjectData mTargetHelmData = null!;

    protected override Vector3 StandPos => Ship.GetShipHelmStandPos();
    protected override Action Arrival => FinishGoToHelm;
    protected override bool IsNeeded => Ship.mIsNeedAccelerateEvent;

    public override void Init()
    {
        base.Init();
        mTargetHelmData = Target<BattleBuildingObjectData>("Helm");
    }

    void FinishGoToHelm() => ArriveAt(mTargetHelmData);

    protected override void Begin()
    {
        // The base call triggers the crew member and Stir the helm, so both move on the update
        // after his arrival, before the first charge is added.
        base.Begin();
        Stir(mTargetHelmData);
    }

    // The tables hold the crew's gain under this name and the taps' under the other.
    protected override void Work(float time) => Ship.mCurClickNum += Attribute(AttributeType.RudderClickAddEnergy) * Efficiency * time;
    protected override void Leave() => Vacate(ref Ship.mCurAccelerateEventCrewData);
}
