namespace Dragonship.Model;

/// <summary>The gift families of route events; Treasure is the buried box.</summary>
public enum GiftType
{
    None = 0,
    Tribe = 1,
    Altar = 2,
    Treasure = 3,
    FoodField = 4,
    DiamondField = 5,
    WoodField = 6,
}
