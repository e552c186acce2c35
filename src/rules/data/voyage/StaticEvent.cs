/*
 * Finds events by number; the enum overload casts its value to int, so enum values must match the
 * row Ids.
 */
namespace Dragonship.Data;

/// <summary>Things that happen on board.</summary>
public sealed class StaticEvent() : StaticMap<int, Static_Event_t>("Event", row => row.Id)
{
    public Static_Event_t? GetEvent(int id) => Find(id);
    public IReadOnlyDictionary<int, Static_Event_t> GetAllDatas() => mDatas;
    public Static_Event_t? GetEvent(ShipSpecialEventType type) => Find((int)type);
}
