/*
 * Tells, as the eventType of a SailRouteEventInfo, what kind of point it is; an unset one is None.
 */
namespace Dragonship.Model;

/// <summary>What waits at a point of the route.</summary>
public enum SailRouteEventType
{
    None = 0,
    Battle = 1,
    EliteBattle = 2,
    Pub = 3,
    Trade = 4,
    Market = 5,
    Tribe = 6,
    Island = 7,
    Altar = 8,
    /// <summary>
    /// Numbered apart from Battle and EliteBattle, so a range check of 1 to 2 misses it.
    /// </summary>
    BattleBoss = 9,
    BoxIsland = 10,
    ReceiveSalvageReward = 11,
    DriftingGroup = 12,
    SanXianGuiDong = 13,
    HuangJinKuangGong = 14,
    FoodField = 15,
    DiamondField = 16,
    WoodField = 17,
    PuzzleSeaMap = 18,
    RescueBoat = 19,
    CatchAnimal = 20,
    CutGrass = 21,
    ChapterFinish = 22,
}
