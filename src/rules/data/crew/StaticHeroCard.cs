namespace Dragonship.Data;

/// <summary>Who can be hired or drawn, and what the badges cost.</summary>
public sealed class StaticHeroCard() : StaticMap<string, Static_HeroCard_t>("HeroCard", row => row.DropID)
{
    public Static_HeroCard_t? GetHeroCardData(string? dropID) => Find(dropID);
    public IReadOnlyDictionary<string, Static_HeroCard_t> GetAllHeroCardData() => mDatas;
    public Static_HeroCard_t? GetHeroCardDataByHeroType(string heroTypeID) => Rows.FirstOrDefault(row => row.HeroTypeID == heroTypeID);

    public Static_HeroCard_t? GetRandomHeroCardDataByQuality(int quality, int unlockChapter) =>
        RandomHelper.RandomItem(Rows.Where(row => row.HeroQuality == quality && row.UnlockChapter <= unlockChapter).ToList());

    /// <summary>The badges for a card that the hero no longer needs.</summary>
    public long GetHeroBadgeCountByHeroTypeID(string heroTypeID) => GetHeroCardDataByHeroType(heroTypeID)?.BreakHeroBadgeCount ?? 0;
}
