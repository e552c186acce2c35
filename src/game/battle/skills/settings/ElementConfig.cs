namespace Dragonship.Battle;

/// <summary>An element that a skill may choose, and how often.</summary>
public sealed class ElementConfig
{
    public int mElementWeight = 100;

    // A file may set it; the game does not read it.
    public string mElementId = "";
}
