/*
 * Finds items by id, or filters the rows by type and quality into a new list on each call.
 */
namespace Dragonship.Data;

/// <summary>All items.</summary>
public sealed class StaticProp() : StaticMap<string, Static_Prop_t>("Prop", row => row.Id)
{
    public Static_Prop_t? GetProps(string? propsID) => Find(propsID);
    /// <summary>
    /// Returns the map itself, not a list built for the caller.
    /// </summary>
    public IReadOnlyDictionary<string, Static_Prop_t> GetAllDatas() => mDatas;
    public List<Static_Prop_t> GetAllDatasByType(int type) => [.. Rows.Where(row => row.Type == type)];
    public List<Static_Prop_t> GetPropsByTypeAndQuality(int type, int quality) => [.. Rows.Where(row => row.Type == type && row.Quality == quality)];
}
