/*
 * Charges the ship's food event while mIsNeedFoodEvent is set, with the walk, the order of steps
 * and the end all driven by the base class's BattleUpdate.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Cooks what was caught.</summary>
public sealed class BattleFoodEventExecution : BattleWorkExecution
{
    BattleBuildingObjectData mTargetFoodData = null!;

    protected override Vector3 StandPos => Ship.GetShipFoodStandPos();
    protected override Action Arrival => FinishGoToFood;
    protected override bool IsNeeded => Ship.mIsNeedFoodEvent;

    public override void Init()
    {
        base.Init();
        mTargetFoodData = Target<BattleBuildingObjectData>("Food");
    }

    void FinishGoToFood() => ArriveAt(mTargetFoodData);

    protected override void Begin()
    {
        base.Begin();
        Stir(mTargetFoodData);
    }

    protected override void Work(float time)
    {
        Ship.mFoodCurClickNum += Attribute(AttributeType.CrewMembersIncreaseTheChargingValueOfCooking) * Efficiency * time;
        // The stove is triggered again at each update that adds charge, not just once as in Begin.
        Stir(mTargetFoodData);
    }

    /// <summary>
    /// Clears the post only if it is still his, so a successor who has it by now keeps it.
    /// </summary>
    protected override void Leave() => Vacate(ref Ship.mCurFoodEventCrewData);
}
