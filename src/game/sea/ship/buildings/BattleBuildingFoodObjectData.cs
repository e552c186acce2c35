namespace Dragonship.Sea;

/// <summary>The kitchen stove.</summary>
public sealed class BattleBuildingFoodObjectData : BattleBuildingObjectData
{
    protected override DeckEvent Work => Ship.FoodEvent;
}
