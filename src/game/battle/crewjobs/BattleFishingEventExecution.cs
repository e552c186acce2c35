using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Fishes.</summary>
public sealed class BattleFishingEventExecution : BattleDeckEventExecution
{
    protected override DeckEvent Event => Ship.FishingEvent;
    protected override BattleBuildingObjectData Building => Target<BattleBuildingObjectData>("Fishing");
    protected override AttributeType Gain => AttributeType.CrewMembersIncreaseFishingChargingValue;
    protected override Vector3 StandPos => Ship.GetShipFishingStandPos();

    protected override void Work(float time)
    {
        base.Work(time);
        Move("Attack");
    }
}
