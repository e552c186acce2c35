namespace Dragonship.Data;

/// <summary>Milestones of the seven-day challenge.</summary>
public sealed class StaticSevenDayTaskReward() : StaticMap<string, Static_SevenDayTaskReward_t>("SevenDayTaskReward", row => row.Id)
{
    public Static_SevenDayTaskReward_t? GetSevenTaskReward(string id) => Find(id);
    public int GetMaxPoint() => Rows[^1].RequirePoint;

    /// <summary>The milestones of a round; the last round goes on for ever.</summary>
    public List<Static_SevenDayTaskReward_t> GetTaskRewardByRound(int roundIndex)
    {
        var round = Math.Min(roundIndex, Rows.LastOrDefault()?.Round ?? 0);
        return [.. Rows.Where(row => row.Round == round)];
    }
}
