/*
 * Finds treasure rows by ID through the base map. GetAllDataList builds a new list at each call,
 * so sorting it leaves the table alone.
 */
namespace Dragonship.Data;

/// <summary>Treasures, put together from shards.</summary>
public sealed class StaticTreasure() : StaticMap<string, Static_Treasure_t>("Treasure", row => row.ID)
{
    public Static_Treasure_t? GetTreasure(string? treasureID) => Find(treasureID);
    public IReadOnlyDictionary<string, Static_Treasure_t> GetAllDatas() => mDatas;
    public List<Static_Treasure_t> GetAllDataList() => [.. Rows];
}
