namespace Dragonship.Model;

/// <summary>The boxes of the shop.</summary>
public enum ShopBoxType
{
    None = 0,
    Hero = 1,
    SeaMap = 2,
    Gold = 3,
    Wood = 4,
    Sliver = 5,
    Food = 6,
}
