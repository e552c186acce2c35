namespace Dragonship.Data;

/// <summary>Words for how fast a hero's talent grows.</summary>
public sealed class StaticHeroQuality() : StaticMap<float, Static_HeroQuality_t>("HeroQuality", row => row.UpLevelId)
{
    /// <summary>The highest band that a growth reaches, at least the first.</summary>
    public Static_HeroQuality_t GetHeroQualityByUpLevel(float upLv) => Rows.LastOrDefault(row => row.UpLevelId <= upLv) ?? Rows[0];
}
