namespace Dragonship.Data;

/// <summary>DrawCard</summary>
public sealed class Static_DrawCard_t
{
    public int DrawCardId;
    public int Type;
    public int Weight;
    public int AppearStartChapterID;
    public string RewardTypes, RewardIDs, RewardCounts;
    public int IncrementalPrefaceNum;
    public int IncrementalProbability;
    public int Floors;
    public long HeroBadgeCount;
    public int BadgeHeroQualityCount;
    public string Remark;
}
