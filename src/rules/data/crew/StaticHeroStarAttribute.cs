namespace Dragonship.Data;

/// <summary>Bonuses for the stars of the whole crew; no rule grants them yet.</summary>
public sealed class StaticHeroStarAttribute() : StaticMap<int, Static_HeroStarAttribute_t>("HeroStarAttribute", row => row.StarLevel)
{
    public Static_HeroStarAttribute_t? GetData(int starLevel) => Rows.TakeWhile(row => row.StarLevel <= starLevel).LastOrDefault();
}
