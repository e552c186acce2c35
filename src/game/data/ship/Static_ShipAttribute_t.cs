namespace Dragonship.Data;

/// <summary>ShipAttribute</summary>
public sealed class Static_ShipAttribute_t
{
    public int AttributeType;
    public float BaseValue;
    public float AttributeRatio;
    public int IsFinishAttribute;
    public string Des;
    public string Remark;
}
