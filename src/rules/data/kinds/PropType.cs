namespace Dragonship.Data;

/// <summary>What an item is, and what happens when it is granted.</summary>
public enum PropType
{
    None = 0,
    Prop = 1,
    /// <summary>Adds uses to the compass.</summary>
    Ticket = 2,
    /// <summary>The time kinds turn into what the player's sea earns in that time.</summary>
    TimeGold = 101,
    TimeWood = 102,
    TimeFood = 103,
    TimeDiamond = 104,
    TimeTechnology = 105,
    /// <summary>A hero's card.</summary>
    HeroSuiPian = 300,
    /// <summary>A treasure's shard.</summary>
    TreasureSuiPian = 301,
    /// <summary>A trade good in the hold.</summary>
    Cargo = 302,
    ResearchMaterials = 303,
    /// <summary>A lasting bonus of the ship.</summary>
    Attribute = 401,
    /// <summary>A gun.</summary>
    GunTechnology = 501,
    /// <summary>Boxes with a drawn collectible.</summary>
    CollectionBoxByAnimal = 601,
    CollectionBoxByPlant = 602,
    CollectionBoxByTreasure = 603,
    /// <summary>A drawn ship part.</summary>
    ShipPart = 701,
    /// <summary>Pieces of one ship part.</summary>
    ShipPart2 = 702,
}
