/*
 * Takes the item out of the salvage box, carries it to the decomposing table and starts the work
 * on it there. Between Take and the end of the job, mDecomposingId is this job's own record of
 * what he carries.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries the find to the table, and takes it apart.</summary>
public sealed class BattleTransportSalvageBoxItemEventExecution : BattleTransportExecution
{
    BattleBuildingObjectData mTargetSalvageBoxData = null!;
    BattleBuildingObjectData mTargetDecomposingData = null!;
    string mDecomposingId = "";

    protected override Vector3 From => Ship.GetShipSalvageBoxStandPos();
    protected override Vector3 To => Ship.GetShipDecomposingStandPos();
    protected override (Action AtFrom, Action AtTo) Arrivals => (FinishGoToSalvageBox, FinishGoToDecomposing);

    public override void Init()
    {
        base.Init();
        mTargetSalvageBoxData = Target<BattleBuildingObjectData>("SalvageBox");
        mTargetDecomposingData = Target<BattleBuildingObjectData>("Decomposing");
    }

    void FinishGoToSalvageBox() => BeginTaking(mTargetSalvageBoxData.Pos);
    void FinishGoToDecomposing() => BeginGiving(mTargetDecomposingData.Pos);

    protected override string? Take()
    {
        mDecomposingId = Ship.mSalvageBoxId;
        Ship.RemoveSalvageBoxItem();
        return LookOf(mDecomposingId);
    }

    protected override void Give()
    {
        // The ship's event is started first and gets the id; the crew member's call takes none.
        Ship.StartDecomposingEvent(mDecomposingId);
        mBattleCrewObjectData.StartDecomposingEvent();
    }

    protected override void Leave()
    {
        // An undelivered item returns only to an empty box: if another find lies there by now,
        // that one stays and the carried one is not put back.
        PutBack(mDecomposingId, ref Ship.mSalvageBoxId);
        Vacate(ref Ship.mCurSalvageBoxEventCrewData);
    }
}
