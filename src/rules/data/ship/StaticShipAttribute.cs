/*
 * Finds an attribute's row by its AttributeType; GetAllAttributes hands out the table's own map,
 * which the next load replaces by a new one.
 */
namespace Dragonship.Data;

/// <summary>What the bare ship can do.</summary>
public sealed class StaticShipAttribute() : StaticMap<int, Static_ShipAttribute_t>("ShipAttribute", row => row.AttributeType)
{
    public IReadOnlyDictionary<int, Static_ShipAttribute_t> GetAllAttributes() => mDatas;
    public Static_ShipAttribute_t? GetShipAttribute(int attributeType) => Find(attributeType);
}
