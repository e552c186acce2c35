namespace Dragonship.Data;

/// <summary>The finds of one early exploration.</summary>
public sealed class Static_ShipCompassList_t
{
    /// <summary>The number of the exploration, from 1.</summary>
    public int SailEventCount;
    public string SailEventType;
}
