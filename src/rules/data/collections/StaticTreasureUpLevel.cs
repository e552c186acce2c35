namespace Dragonship.Data;

/// <summary>The shards that it takes to leave each level of a treasure.</summary>
public sealed class StaticTreasureUpLevel() : StaticMap<int, Static_TreasureUpLevel_t>("TreasureUpLevel", row => row.LevelID)
{
    public Static_TreasureUpLevel_t? GetData(int level) => Find(level);
    public IReadOnlyDictionary<int, Static_TreasureUpLevel_t> GetAllDatas() => mDatas;
    public bool IsMaxLevel(int level) => level >= Rows[^1].LevelID;
}
