namespace Dragonship.Model;

/// <summary>A hero for hire.</summary>
public sealed class PubHeroInfo
{
    public string heroTypeID;
    public bool isBuy;
    public string costPropsID;
    public long costPropsCount;
}
