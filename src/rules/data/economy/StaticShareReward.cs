namespace Dragonship.Data;

/// <summary>Rewards for invited players, by their number.</summary>
public sealed class StaticShareReward() : StaticMap<int, Static_ShareReward_t>("ShareReward", row => row.ShareID)
{
    public Static_ShareReward_t? GetShareReward(int shareId) => Find(shareId);
    public List<Static_ShareReward_t> GetAllData() => [.. Rows];
}
