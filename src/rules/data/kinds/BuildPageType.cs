namespace Dragonship.Data;

/// <summary>The screen that shows a facility.</summary>
public enum BuildPageType
{
    None = 0,
    Deck = 1,
    Cabin = 2,
    Other = 3,
}
