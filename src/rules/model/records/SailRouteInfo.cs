namespace Dragonship.Model;

/// <summary>The voyage: where the ship is and what it meets. It ends with the game.</summary>
public sealed class SailRouteInfo
{
    /// <summary>The point that the ship sails to or stands at.</summary>
    public int eventIndex;

    public float distance;

    /// <summary>The ship stands at the point.</summary>
    public bool isArrived;

    public List<SailRouteEventInfo> eventInfos = [];
    public int battleWinCount;
}
