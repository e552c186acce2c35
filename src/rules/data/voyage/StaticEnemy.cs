/*
 * Finds enemies by string ID; GetAllDatas copies the rows into a new list on each call.
 */
namespace Dragonship.Data;

/// <summary>All enemies.</summary>
public sealed class StaticEnemy() : StaticMap<string, Static_Enemy_t>("Enemy", row => row.ID)
{
    public Static_Enemy_t? GetEnemy(string? ID) => Find(ID);
    public List<Static_Enemy_t> GetAllDatas() => [.. Rows];
}
