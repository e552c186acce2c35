namespace Dragonship.Data;

/// <summary>When the limited activities open and close.</summary>
public sealed class StaticLimitActive() : StaticMap<string, Static_LimitActive_t>("LimitActive", row => row.ID)
{
    public Static_LimitActive_t? GetActiveData(string activeID) => Find(activeID);
}
