namespace Dragonship.Data;

/// <summary>The places where more of something can be had.</summary>
public enum GetFunctionType
{
    None = 0,
    ExploreType = 1,
    Dungeons = 2,
    MainTask = 3,
    Event = 4,
    Shop = 5,
    Salvage = 6,
    CabinBuild = 7,
    ExchangeShop = 8,
}
