/*
 * Finds milestones by their Id and lists them in file order.
 */
namespace Dragonship.Data;

/// <summary>Milestones for time on board.</summary>
public sealed class StaticOnlinePointTaskReward() : StaticMap<string, Static_OnlinePointTaskReward_t>("OnlinePointTaskReward", row => row.Id)
{
    public Static_OnlinePointTaskReward_t? GetOnLinePointReward(string pointID) => Find(pointID);
    public List<Static_OnlinePointTaskReward_t> GetAllDatas() => [.. Rows];
    /// <summary>
    /// Reads the last row, so the highest milestone must stand last; an empty table throws.
    /// </summary>
    public int GetMaxPoint() => Rows[^1].RequirePoint;
}
