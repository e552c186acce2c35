/*
 * Finds a kind of dungeon by its Type; GetAllData hands out the table's own map, not a copy.
 */
namespace Dragonship.Data;

/// <summary>The two kinds of dungeons.</summary>
public sealed class StaticDungeonType() : StaticMap<int, Static_DungeonType_t>("DungeonType", row => row.Type)
{
    public Static_DungeonType_t? GetDungeonTypeTypeData(int type) => Find(type);
    public OrderedDictionary<int, Static_DungeonType_t> GetAllData() => mDatas;
}
