namespace Dragonship.Data;

/// <summary>ShipPart</summary>
public sealed class Static_ShipPart_t
{
    public string ID;
    public string PartID;
    public string Name;
    public int PartType;
    public string SuitId;
    public int QualityLevel;
    public int Quality;
    public string Icon;
    public string Res;
    public int AttributeType;
    public float AttributeValue;
    public string Des;
    public string Remark;
}
