namespace Dragonship.Model;

/// <summary>A ship part of old saves; turned into <see cref="NewShipPartInfo"/> when such a save is opened.</summary>
public sealed class ShipPartInfo
{
    public long UID;
    public string ID;
    public Dictionary<AttributeType, float> attributes = [];
}
