namespace Dragonship.Data;

/// <summary>One share of the hero draw.</summary>
public sealed class Static_DrawCard_t
{
    public int DrawCardId;

    /// <summary>A hero quality, or 99 for an item.</summary>
    public int Type;
    public int Weight;

    /// <summary>The first chapter in which it can be drawn.</summary>
    public int AppearStartChapterID;
    public string RewardTypes, RewardIDs, RewardCounts;

    /// <summary>Draws without this quality before its weight begins to grow, and by how much.</summary>
    public int IncrementalPrefaceNum;
    public int IncrementalProbability;

    /// <summary>After so many draws the quality is certain; 0 = never.</summary>
    public int Floors;

    /// <summary>Badges that come with such a result.</summary>
    public long HeroBadgeCount;

    /// <summary>Heroes of this quality in the badge shop.</summary>
    public int BadgeHeroQualityCount;
    public string Remark;
}
