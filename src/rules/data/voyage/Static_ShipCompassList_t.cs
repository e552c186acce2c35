namespace Dragonship.Data;

/// <summary>The finds of one early exploration.</summary>
public sealed class Static_ShipCompassList_t
{
    /// <summary>The number of the exploration, from 1.</summary>
    [AtLeast(1), Rising] public int SailEventCount;
    [List<int>, OneOf("SailEvent.EventID")] public string SailEventType;
}
