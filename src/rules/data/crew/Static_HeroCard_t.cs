namespace Dragonship.Data;

/// <summary>How one hero joins the crew.</summary>
[Price(nameof(CostPropsID), nameof(CostPropsCount))]
public sealed class Static_HeroCard_t
{
    [Needed] public string DropID;
    [OneOf("Hero.HeroTypeID")] public string HeroTypeID;
    [Needed] public int HeroQuality;
    [AtLeast(1)] public int UnlockChapter;

    /// <summary>The price in a pub.</summary>
    [OneOf("Prop.Id")] public string CostPropsID;
    [AtLeast(1)] public long CostPropsCount;

    /// <summary>The price in the badge shop; 0 = not sold there.</summary>
    [AtLeast(1)] public long CostHeroBadgeCount;

    /// <summary>Badges for a card that the hero no longer needs.</summary>
    [AtLeast(1)] public long BreakHeroBadgeCount;

    /// <summary>What it says at work and at rest.</summary>
    [List<string>, Shown] public string Talk, RestTalk;
}
