namespace Dragonship.Data;

/// <summary>One sea of the voyage.</summary>
[Goods(nameof(UnlockPropTypes), nameof(UnlockPropIDs), nameof(UnlockPropCounts), OrNone = true, NoBoxes = true)]
[Ladder(nameof(Id), 1)]
public sealed class Static_Chapter_t
{
    /// <summary>The sea map has ten islands.</summary>
    [Between(1, 10)] public int Id;
    [Shown(5)] public string Name;

    /// <summary>The compass finds one event of each group.</summary>
    [List<int>, OneOf("SailEventGroup.GroupID")] public string SailEventGroupID;

    /// <summary>Coins for a discovery.</summary>
    [AtLeast(1)] public int DiscoverRewardsCount;

    /// <summary>Factor of the voyage's income and of the ship's repair.</summary>
    [AtLeast(0.0001)] public float ChapterRatio;
    [Between(1, 4)] public int Background;

    /// <summary>The fights on the route; the last one is the boss.</summary>
    [List<int>, OneOf("Level.Id")] public string BattleLevelID;

    /// <summary>Where the fights stand on the sea map's road.</summary>
    [List<int>, Between(0, 4), SameLength(nameof(BattleLevelID))] public string Points;
    [Picture("Common/ImageRes/Boss/{}.png")] public string BossAvatar;
    [Picture("Dialog/EventDialog/Res/{}.png")] public string BossIcon;

    /// <summary>Percent explored for each unit of distance.</summary>
    [AtLeast(0.0001)] public float AddProgress;

    /// <summary>Percent explored for each use of the compass.</summary>
    [Between(1, 100)] public int SailEventProgress;
    [List<string>, OneOf("Drift.ID")] public string DriftIDs;
    [List<string>, OneOf("Drift.ID")] public string FishIDs;

    /// <summary>Seconds between two floaters.</summary>
    [AtLeast(1)] public int DriftCD;

    /// <summary>The charge that hooking or catching something takes.</summary>
    [AtLeast(1)] public int DriftDifficulty;

    /// <summary>One of these is what an altar asks for.</summary>
    [List<string>, OneOf("Prop.Id")] public string AltarCostPropIDs;
    [List<long>, SameLength(nameof(AltarCostPropIDs))] public string AltarCostPropsCount;

    /// <summary>What one unit of time is worth in this sea.</summary>
    [AtLeast(1), Rising] public long TimeGold, TimeWood, TimeFood, TimeDiamond, TimeTechnologyPoint;

    /// <summary>The levels at which collectibles leave their boxes, from and to.</summary>
    [List<int>] public string CollictibleLevel;

    /// <summary>The best gun card pool that is open.</summary>
    [OneOf("GunCardPool.ID"), Rising] public int GunTechnologyQuality;

    /// <summary>Presents for reaching this sea.</summary>
    [List<int>, OrNone] public string UnlockPropTypes;
    [List<string>, OrNone] public string UnlockPropIDs;
    [List<long>, OrNone] public string UnlockPropCounts;

    /// <summary>What opens here: on the map, and on the chapter's panel.</summary>
    [Shown(10), OrNone] public string UnlockContent;
    [Shown(17), OrNone] public string UnlockContent2;

    // Columns that the game does not read.
    public string EventType, EventTypeWeight;
}
