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
    public HeroProperty? GetRealData() => throw new NotImplementedException();

    /// <summary>To be called whenever the level or the star changes.</summary>
    public void ClearCacheData() => heroProperty = null;
}
