/*
 * Finds treasure maps by DropID, which keys the table, and gives out the whole keyed table.
 */
namespace Dragonship.Data;

/// <summary>Treasure maps.</summary>
public sealed class StaticSeaMap() : StaticMap<string, Static_SeaMap_t>("SeaMap", row => row.DropID)
{
    public Static_SeaMap_t? GetSeaMapData(string dropID) => Find(dropID);
    public IReadOnlyDictionary<string, Static_SeaMap_t> GetAllDatas() => mDatas;
}
