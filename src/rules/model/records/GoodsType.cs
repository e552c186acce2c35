namespace Dragonship.Model;

/// <summary>The kind of a reward or a cost.</summary>
public enum GoodsType
{
    None = 0,
    Props = 1,
    Hero = 2,
    Treasure = 3,
    Salvage = 4,
    Collection = 5,
    ShipPart = 6,
}
