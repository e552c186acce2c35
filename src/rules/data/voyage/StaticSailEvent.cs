/*
 * Finds compass events by EventID, the number that the SailEventType lists of the groups hold.
 */
namespace Dragonship.Data;

/// <summary>What the compass can find.</summary>
public sealed class StaticSailEvent() : StaticMap<int, Static_SailEvent_t>("SailEvent", row => row.EventID)
{
    public Static_SailEvent_t? GetSailEvent(int eventID) => Find(eventID);
    public IReadOnlyDictionary<int, Static_SailEvent_t> GetAllSailEvents() => mDatas;
}
