/*
 * Charges the ship's fishing event: the base class walks him to StandPos, Begin makes the first
 * move, and Work adds to the count at each update until mIsNeedFishingEvent falls.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Fishes.</summary>
public sealed class BattleFishingEventExecution : BattleWorkExecution
{
    BattleBuildingObjectData mTargetFishingData = null!;

    protected override Vector3 StandPos => Ship.GetShipFishingStandPos();
    protected override Action Arrival => FinishGoToFishing;
    protected override bool IsNeeded => Ship.mIsNeedFishingEvent;

    public override void Init()
    {
        base.Init();
        mTargetFishingData = Target<BattleBuildingObjectData>("Fishing");
    }

    /// <summary>
    /// ArriveAt is what takes the base class out of its walking step; without this call Begin and
    /// Work would not run.
    /// </summary>
    void FinishGoToFishing() => ArriveAt(mTargetFishingData);

    protected override void Begin()
    {
        base.Begin();
        Stir(mTargetFishingData);
    }

    protected override void Work(float time)
    {
        Ship.mFishingCurClickNum += Attribute(AttributeType.CrewMembersIncreaseFishingChargingValue) * Efficiency * time;
        Stir(mTargetFishingData);
    }

    protected override void Leave() => Vacate(ref Ship.mCurFishingEventCrewData);
}
