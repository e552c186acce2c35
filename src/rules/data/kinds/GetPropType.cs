namespace Dragonship.Data;

/// <summary>The kinds of things for which the game shows where to get more.</summary>
public enum GetPropType
{
    None = 0,
    ShipPart = 1,
    RareAnimals = 2,
    Qizhen = 3,
    Botany = 4,
    SeaMap = 5,
    Gold = 6,
    Wood = 7,
    Food = 8,
    TelechonPoint = 9,
    HeroPart = 10,
}
