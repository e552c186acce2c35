namespace Dragonship.Model;

/// <summary>The kinds of hints.</summary>
public enum TipsType
{
    None = 0,
    ClickFloater = 8,
}
