namespace Dragonship.Data;

/// <summary>The fixed finds of the first explorations.</summary>
public sealed class StaticShipCompassList() : StaticMap<int, Static_ShipCompassList_t>("ShipCompassList", row => row.SailEventCount)
{
    public List<int> GetShipCompassEventList(int eventCount) => Utils.ParseIntStrings(Find(eventCount)?.SailEventType);
}
