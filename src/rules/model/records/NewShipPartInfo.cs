namespace Dragonship.Model;

/// <summary>An owned ship part; every further copy raises its quality.</summary>
public sealed class NewShipPartInfo
{
    public string shipParID;
    public int qualityLevel;
}
