/*
 * Keys the rescues by ID and draws one without weights, since a row has none for itself.
 */
namespace Dragonship.Data;

/// <summary>The rescue-boat games.</summary>
public sealed class StaticLogistics() : StaticMap<int, Static_Logistics_t>("Logistics", row => row.ID)
{
    public IReadOnlyDictionary<int, Static_Logistics_t> GetAllDatas() => mDatas;
    public Static_Logistics_t? GetRandomData() => RandomHelper.RandomItem(Rows);
}
