using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries the find to the table, and takes it apart.</summary>
public sealed class BattleTransportSalvageBoxItemEventExecution : BattleTransportExecution
{
    protected override (Vector3 Stand, Vector3 Work) From => (Ship.GetShipSalvageBoxStandPos(), Target<BattleBuildingObjectData>("SalvageBox").Pos);
    protected override (Vector3 Stand, Vector3 Work) To => (Ship.GetShipDecomposingStandPos(), Target<BattleBuildingObjectData>("Decomposing").Pos);
    protected override string Box { get => Ship.mSalvageBoxId; set => Ship.mSalvageBoxId = value; }

    protected override void EmptyBox() => Ship.RemoveSalvageBoxItem();

    protected override void StartWork(string item)
    {
        Ship.StartDecomposingEvent(item);
        Crew.StartDecomposingEvent();
    }

    protected override void Leave()
    {
        base.Leave();
        if (Ship.mCurSalvageBoxEventCrewData == Crew) Ship.mCurSalvageBoxEventCrewData = null;
    }
}
