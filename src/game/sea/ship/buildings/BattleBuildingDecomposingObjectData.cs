namespace Dragonship.Sea;

/// <summary>The table where finds are taken apart.</summary>
public sealed class BattleBuildingDecomposingObjectData : BattleBuildingObjectData
{
    protected override DeckEvent Work => Ship.DecomposingEvent;
}
