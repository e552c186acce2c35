namespace Dragonship.Battle;

/// <summary>An element that a skill may choose, and how often.</summary>
public sealed class ElementConfig
{
    public string mElementId = "";
    public int mElementWeight = 100;
}
