namespace Dragonship.Model;

/// <summary>A crew member, owned or only on offer.</summary>
public class HeroBaseInfo
{
    /// <summary>0 for a hero who is only shown or offered.</summary>
    public long uid;

    /// <summary>The row of the hero's type at its star; it changes with every star.</summary>
    public string heroID;

    public int level;

    [NonSerialized] public HeroProperty? heroProperty;

    /// <summary>The hero's table data, null when the tables do not know the hero.</summary>
    public HeroProperty? GetRealData()
    {
        if (heroProperty != null) return heroProperty;
        if (StaticDataInterface.Hero.GetData(heroID) is not { } row) return null;
        return heroProperty = new()
        {
            name = row.Name,
            quality = row.Quality,
            star = row.Star,
            attributes = { [AttributeType.Attack] = 0, [AttributeType.AttackSpeed] = 0 },
        };
    }

    /// <summary>To be called whenever the level or the star changes.</summary>
    public void ClearCacheData() => heroProperty = null;
}
