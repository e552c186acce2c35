namespace Dragonship.Sea;

/// <summary>The fishing rod.</summary>
public sealed class BattleBuildingFishingObjectData : BattleBuildingObjectData
{
    protected override DeckEvent Work => Ship.FishingEvent;
}
