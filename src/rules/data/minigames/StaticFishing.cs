namespace Dragonship.Data;

/// <summary>What bites in the fishing game.</summary>
public sealed class StaticFishing() : StaticMap<string, Static_Fishing_t>("Fishing", row => row.ID)
{
    public Static_Fishing_t? GetFishReward(string? id) => Find(id);

    // Two lists side by side, for a draw by weight.
    public List<string> GetFishID() => [.. Rows.Select(row => row.ID)];
    public List<int> GetFishWeights() => [.. Rows.Select(row => row.RippleWeight)];

    // Fishing is the same for all test groups.
    protected override CSVReader Read() => StaticDataInterface.LoadCSV("CSV", Name);
}
