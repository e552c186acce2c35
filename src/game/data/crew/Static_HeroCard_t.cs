namespace Dragonship.Data;

/// <summary>HeroCard</summary>
public sealed class Static_HeroCard_t
{
    public string DropID;
    public string HeroTypeID;
    public int HeroQuality;
    public int UnlockChapter;
    public string CostPropsID;
    public long CostPropsCount;
    public long CostHeroBadgeCount;
    public long BreakHeroBadgeCount;
    public string Talk, RestTalk;
}
