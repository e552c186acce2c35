namespace Dragonship.Data;

/// <summary>Where a ship part is worn.</summary>
public enum ShipPartType
{
    ShipHead = 1,
    ShipBody = 2,
    ShipTail = 3,
}
