/*
 * Adds to the ship's decomposing charge for as long as mIsNeedDecomposingEvent is set. The base
 * class's BattleUpdate sends him to StandPos and calls Work there; FinishExecution ends in Leave,
 * even if he has not arrived yet.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Takes apart what was salvaged.</summary>
public sealed class BattleDecomposingEventExecution : BattleWorkExecution
{
    BattleBuildingObjectData mTargetDecomposingData = null!;

    protected override Vector3 StandPos => Ship.GetShipDecomposingStandPos();
    protected override Action Arrival => FinishGoToDecomposing;
    protected override bool IsNeeded => Ship.mIsNeedDecomposingEvent;

    public override void Init()
    {
        base.Init();
        mTargetDecomposingData = Target<BattleBuildingObjectData>("Decomposing");
    }

    void FinishGoToDecomposing() => ArriveAt(mTargetDecomposingData);

    protected override void Work(float time)
    {
        // With an attribute of 10 and a crew bonus of 0.5, an update of 0.02 seconds adds 10 * 1.5
        // * 0.02 = 0.3.
        Ship.mDecomposingCurClickNum += Attribute(AttributeType.CrewToIncreaseTheDecompositionTableValue) * Efficiency * time;
        Use(true);
    }

    protected override void Leave()
    {
        Vacate(ref Ship.mCurDecomposingEventCrewData);
        Use(false);
    }

    void Use(bool on) => mTargetDecomposingData.BattleBaseObjectUnit?.SetCommonStatus("Use", on);
}
