namespace Dragonship.UI.Crew;

/// <summary>How many cards of a crew member the player has, and how many the next star wants.</summary>
readonly struct HeroCards(Static_Hero_t row)
{
    readonly long needed = Utils.LongParseByString(row.UsePropCounts);
    readonly long owned = UserModel.Instance.mProps.GetValueOrDefault(row.UsePropIDs ?? "");

    public bool IsLastStar { get; } = StaticDataInterface.Hero.GetNextHeroData(row.ID) == null;
    public bool IsEnough => !IsLastStar && owned >= needed;
    public float Part => IsLastStar || needed <= 0 ? 1 : Math.Min(1, owned / (float)needed);
    public string Text => $"{owned}/{needed}";
}
