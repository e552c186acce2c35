namespace Dragonship.Data;

/// <summary>Milestones of the fishing activity.</summary>
public sealed class StaticFishTaskPointReward() : StaticMap<string, Static_FishTaskPointReward_t>("FishTaskPointReward", row => row.Id)
{
    public Static_FishTaskPointReward_t? GetGoFishingPointReward(string pointID) => Find(pointID);
    public List<Static_FishTaskPointReward_t> GetAllData() => [.. Rows];
    public int GetMaxPoint() => Rows[^1].RequirePoint;

    /// <summary>The milestones of a period of the activity. After the last round they begin again with the first.</summary>
    public List<Static_FishTaskPointReward_t> GetAllDataByRound(int round)
    {
        if (Rows.Count == 0) return [];
        var (first, last) = (Rows[0].Round, Rows[^1].Round);
        round = Math.Max(first, round);
        if (round > last) round = first + (round - first) % (last - first + 1);
        return [.. Rows.Where(row => row.Round == round)];
    }
}
