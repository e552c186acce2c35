namespace Dragonship.Data;

/// <summary>One sea of the voyage.</summary>
public sealed class Static_Chapter_t
{
    public int Id;
    public string Name;

    /// <summary>The compass finds one event of each group.</summary>
    public string SailEventGroupID;

    /// <summary>Coins for a discovery.</summary>
    public int DiscoverRewardsCount;
    public string EventType, EventTypeWeight;

    /// <summary>Factor of the voyage's income and of the ship's repair.</summary>
    public float ChapterRatio;
    public int Background;

    /// <summary>The fights on the route; the last one is the boss.</summary>
    public string BattleLevelID;

    /// <summary>Where the fights stand on the sea map's road.</summary>
    public string Points;
    public string BossAvatar;
    public string BossIcon;

    /// <summary>Percent explored for each unit of distance.</summary>
    public float AddProgress;

    /// <summary>Percent explored for each use of the compass.</summary>
    public int SailEventProgress;
    public string DriftIDs;
    public string FishIDs;

    /// <summary>Seconds between two floaters.</summary>
    public int DriftCD;

    /// <summary>The charge that hooking or catching something takes.</summary>
    public int DriftDifficulty;

    /// <summary>One of these is what an altar asks for.</summary>
    public string AltarCostPropIDs;
    public string AltarCostPropsCount;

    /// <summary>What one unit of time is worth in this sea.</summary>
    public long TimeGold, TimeWood, TimeFood, TimeDiamond, TimeTechnologyPoint;

    /// <summary>The levels at which collectibles leave their boxes, from and to.</summary>
    public string CollictibleLevel;

    /// <summary>The best gun card pool that is open.</summary>
    public int GunTechnologyQuality;

    /// <summary>Presents for reaching this sea.</summary>
    public string UnlockPropTypes, UnlockPropIDs, UnlockPropCounts;

    /// <summary>What opens here: on the map, and on the chapter's panel.</summary>
    public string UnlockContent, UnlockContent2;
}
