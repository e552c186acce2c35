namespace Dragonship.Data;

/// <summary>How one hero joins the crew.</summary>
public sealed class Static_HeroCard_t
{
    public string DropID;
    public string HeroTypeID;
    public int HeroQuality;
    public int UnlockChapter;

    /// <summary>The price in a pub.</summary>
    public string CostPropsID;
    public long CostPropsCount;

    /// <summary>The price in the badge shop; 0 = not sold there.</summary>
    public long CostHeroBadgeCount;

    /// <summary>Badges for a card that the hero no longer needs.</summary>
    public long BreakHeroBadgeCount;

    /// <summary>What it says at work and at rest.</summary>
    public string Talk, RestTalk;
}
