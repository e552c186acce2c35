namespace Dragonship.Data;

/// <summary>One share of the hero draw.</summary>
[Goods(nameof(RewardTypes), nameof(RewardIDs), nameof(RewardCounts), OrNone = true)]
public sealed class Static_DrawCard_t
{
    [Needed] public int DrawCardId;

    /// <summary>A hero quality, or 99 for an item.</summary>
    [Needed] public int Type;
    [AtLeast(1)] public int Weight;

    /// <summary>The first chapter in which it can be drawn.</summary>
    [AtLeast(1)] public int AppearStartChapterID;
    [List<int>, OrNone] public string RewardTypes;
    [List<string>, OrNone] public string RewardIDs;
    [List<long>, OrNone] public string RewardCounts;

    /// <summary>Draws without this quality before its weight begins to grow, and by how much.</summary>
    [AtLeast(0)] public int IncrementalPrefaceNum;
    [AtLeast(0)] public int IncrementalProbability;

    /// <summary>After so many draws the quality is certain; 0 = never.</summary>
    [AtLeast(0)] public int Floors;

    /// <summary>Badges that come with such a result.</summary>
    [AtLeast(0)] public long HeroBadgeCount;

    /// <summary>Heroes of this quality in the badge shop.</summary>
    [AtLeast(0)] public int BadgeHeroQualityCount;

    // A column that the game does not read.
    public string Remark;
}
