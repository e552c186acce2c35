namespace Dragonship.Model;

/// <summary>A ship part of old saves; turned into <see cref="NewShipPartInfo"/> when such a save is opened.</summary>
public sealed class ShipPartInfo
{
    public string ID;

    // Kept in saves; the game does not read them.
    public long UID;
    public Dictionary<AttributeType, float> attributes = [];
}
