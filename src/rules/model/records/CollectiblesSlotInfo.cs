namespace Dragonship.Model;

/// <summary>A place in a cabin where a collectible produces goods.</summary>
public sealed class CollectiblesSlotInfo
{
    public int slotIndex;

    /// <summary>-1 when the place is empty.</summary>
    public long collectUID;

    /// <summary>None idle, Pending producing, Completed ready for the harvest.</summary>
    public TaskStatus makeStatus;

    /// <summary>Seconds of production left.</summary>
    public long downTime;
}
