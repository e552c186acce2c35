namespace Dragonship.Model;

/// <summary>A worn ship part of old saves.</summary>
public sealed class WearShipPartInfo
{
    public long partUID;

    // Kept in saves; the game does not read them.
    public ShipPartType shipPartType;
    public bool isHide;
}
