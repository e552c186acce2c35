/*
 * Numbers five plain resources as 1 to 5 and three kinds of collectible as 6 to 8.
 */
namespace Dragonship.Data;

/// <summary>What a train event pays.</summary>
public enum RewardType
{
    None = 0,
    GetGold = 1,
    GetDiamond = 2,
    GetFood = 3,
    GetWood = 4,
    GetTechnology = 5,
    GetCollectionAnimal = 6,
    GetCollectionPlant = 7,
    GetCollectionTreasure = 8,
}
