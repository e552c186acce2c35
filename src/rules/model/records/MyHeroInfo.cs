namespace Dragonship.Model;

/// <summary>A crew member of the roster.</summary>
public sealed class MyHeroInfo : HeroBaseInfo
{
    /// <summary>Until the player has looked at the hero.</summary>
    public bool isNew;
}
