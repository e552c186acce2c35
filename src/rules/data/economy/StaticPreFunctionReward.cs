namespace Dragonship.Data;

/// <summary>Cards that announce a function, with a present for its opening.</summary>
public sealed class StaticPreFunctionReward() : StaticMap<int, Static_PreFunctionReward_t>("PreFunctionReward", row => row.Id)
{
    public Static_PreFunctionReward_t? GetFunctionData(int id) => Find(id);
    public List<Static_PreFunctionReward_t> GetAllData() => [.. Rows];
}
