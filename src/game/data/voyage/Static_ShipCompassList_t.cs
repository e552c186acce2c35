namespace Dragonship.Data;

/// <summary>ShipCompassList</summary>
public sealed class Static_ShipCompassList_t
{
    public int SailEventCount;
    public string SailEventType;
}
