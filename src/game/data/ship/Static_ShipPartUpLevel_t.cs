namespace Dragonship.Data;

/// <summary>ShipPartUpLevel</summary>
public sealed class Static_ShipPartUpLevel_t
{
    public int QualityLevel;
    public long Exp;
    public string Remark;
}
