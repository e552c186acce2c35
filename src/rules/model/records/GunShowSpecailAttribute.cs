namespace Dragonship.Model;

/// <summary>The line that tells what is special about a gun.</summary>
public sealed class GunShowSpecailAttribute
{
    public string showName;
    public string showValue;
    public float attributeValue;
}
