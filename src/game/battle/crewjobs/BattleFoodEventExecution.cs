using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Cooks what was caught.</summary>
public sealed class BattleFoodEventExecution : BattleDeckEventExecution
{
    protected override DeckEvent Event => Ship.FoodEvent;
    protected override BattleBuildingObjectData Building => Target<BattleBuildingObjectData>("Food");
    protected override AttributeType Gain => AttributeType.CrewMembersIncreaseTheChargingValueOfCooking;
    protected override Vector3 StandPos => Ship.GetShipFoodStandPos();

    protected override void Work(float time)
    {
        base.Work(time);
        Move("Attack");
    }
}
