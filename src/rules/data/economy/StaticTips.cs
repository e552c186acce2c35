namespace Dragonship.Data;

/// <summary>Short lines that the crew says.</summary>
public sealed class StaticTips() : StaticMap<int, Static_Tips_t>("Tips", row => row.Id)
{
    public Static_Tips_t? GetTips(int id) => Find(id);
    public IReadOnlyDictionary<int, Static_Tips_t> GetAllDatas() => mDatas;
}
