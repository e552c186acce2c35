namespace Dragonship.Data;

/// <summary>ShipPartSuit</summary>
public sealed class Static_ShipPartSuit_t
{
    public string SuitID;
    public string Name;
    public string Icon;
    public string QualityLevel;
    public string AttributeType;
    public string AttributeValue;
    public string Des;
    public string Remark;
}
