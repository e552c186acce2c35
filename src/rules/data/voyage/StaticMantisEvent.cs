/*
 * Finds encounters by BubbleId, or draws one at random by TriggerWeight.
 */
namespace Dragonship.Data;

/// <summary>Little encounters that rise as bubbles.</summary>
public sealed class StaticMantisEvent() : StaticMap<int, Static_MantisEvent_t>("MantisEvent", row => row.BubbleId)
{
    public Static_MantisEvent_t? GetMantisEvent(int eventID) => Find(eventID);
    public IReadOnlyDictionary<int, Static_MantisEvent_t> GetAllDatas() => mDatas;
    /// <summary>
    /// The weights are listed in row order, so the drawn index fits Rows; Unlock plays no part in
    /// the draw.
    /// </summary>
    public Static_MantisEvent_t? GetRandomEventByWeight() =>
        Rows.Count == 0 ? null : Rows[RandomHelper.RandomWeightsIndex([.. Rows.Select(row => row.TriggerWeight)])];
}
