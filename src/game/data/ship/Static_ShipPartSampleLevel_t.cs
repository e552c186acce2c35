namespace Dragonship.Data;

/// <summary>The bonus for a sum of all part levels.</summary>
public sealed class Static_ShipPartSampleLevel_t
{
    public int QualityLevel;
    public string AttributeType;
    public string AttributeValue;
    public string Remark;
}
