namespace Dragonship.Model;

/// <summary>A worn ship part of old saves.</summary>
public sealed class WearShipPartInfo
{
    public ShipPartType shipPartType;
    public long partUID;
    public bool isHide;
}
