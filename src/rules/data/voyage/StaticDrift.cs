namespace Dragonship.Data;

/// <summary>What floats by or bites.</summary>
public sealed class StaticDrift() : StaticMap<string, Static_Drift_t>("Drift", row => row.ID)
{
    public Static_Drift_t? GetDrift(string? ID) => Find(ID);
    public IReadOnlyDictionary<string, Static_Drift_t> GetAllDatas() => mDatas;

    /// <summary>Draws one reward of a floater as "type;id;count", which is both key and value.</summary>
    public Dictionary<string, string> GetPropsById(string id)
    {
        if (Find(id) is not { RewardIDs.Length: > 0 } row) return [];
        var types = Utils.ParseStrings(row.RewardTypes);
        var ids = Utils.ParseStrings(row.RewardIDs);
        var counts = Utils.ParseStrings(row.RewardCounts);
        var rewards = ids.Select((item, i) => $"{types[i]};{item};{counts[i]}").ToList();
        return RandomHelper.RandomItemByWeights(rewards, Utils.ParseIntStrings(row.RewardWeight)) is { } drawn ? new() { [drawn] = drawn } : [];
    }
}
