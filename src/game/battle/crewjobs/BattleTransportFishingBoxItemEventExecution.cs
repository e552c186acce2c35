/*
 * Takes the item out of the fishing box, carries it to the stove and starts the food event there.
 * mFoodId holds the item from Take on, for Give to hand over or Leave to put back.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Carries the catch to the stove, and cooks it.</summary>
public sealed class BattleTransportFishingBoxItemEventExecution : BattleTransportExecution
{
    BattleBuildingObjectData mTargetFishingBoxData = null!;
    BattleBuildingObjectData mTargetFoodData = null!;
    string mFoodId = "";

    protected override Vector3 From => Ship.GetShipFishingBoxStandPos();
    protected override Vector3 To => Ship.GetShipFoodStandPos();
    protected override (Action AtFrom, Action AtTo) Arrivals => (FinishGoToFishingBox, FinishGoToFood);

    public override void Init()
    {
        base.Init();
        mTargetFishingBoxData = Target<BattleBuildingObjectData>("FishingBox");
        mTargetFoodData = Target<BattleBuildingObjectData>("Food");
    }

    void FinishGoToFishingBox() => BeginTaking(mTargetFishingBoxData.Pos);
    void FinishGoToFood() => BeginGiving(mTargetFoodData.Pos);

    protected override string? Take()
    {
        // Must be read before the item is removed from the box, as Give and Leave need it later.
        mFoodId = Ship.mFishingBoxId;
        Ship.RemoveFinishingBoxItem();
        return LookOf(mFoodId);
    }

    protected override void Give()
    {
        Ship.StartFoodEvent(mFoodId);
        mBattleCrewObjectData.StartFoodEvent(mFoodId);
    }

    protected override void Leave()
    {
        // PutBack and Vacate write to the ship through ref, so these two must stay fields rather
        // than ordinary properties.
        PutBack(mFoodId, ref Ship.mFishingBoxId);
        Vacate(ref Ship.mCurFishingBoxEventCrewData);
    }
}
