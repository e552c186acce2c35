namespace Dragonship.Data;

/// <summary>ShipPartSampleLevel</summary>
public sealed class Static_ShipPartSampleLevel_t
{
    public int QualityLevel;
    public string AttributeType;
    public string AttributeValue;
    public string Remark;
}
