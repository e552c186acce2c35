using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries the catch to the stove, and cooks it.</summary>
public sealed class BattleTransportFishingBoxItemEventExecution : BattleTransportExecution
{
    protected override (Vector3 Stand, Vector3 Work) From => (Ship.GetShipFishingBoxStandPos(), Target<BattleBuildingObjectData>("FishingBox").Pos);
    protected override (Vector3 Stand, Vector3 Work) To => (Ship.GetShipFoodStandPos(), Target<BattleBuildingObjectData>("Food").Pos);
    protected override string Box { get => Ship.mFishingBoxId; set => Ship.mFishingBoxId = value; }

    protected override void EmptyBox() => Ship.RemoveFinishingBoxItem();

    protected override void StartWork(string item)
    {
        Ship.StartFoodEvent(item);
        Crew.StartFoodEvent(item);
    }

    protected override void Leave()
    {
        base.Leave();
        if (Ship.mCurFishingBoxEventCrewData == Crew) Ship.mCurFishingBoxEventCrewData = null;
    }
}
