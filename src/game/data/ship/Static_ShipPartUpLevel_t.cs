namespace Dragonship.Data;

/// <summary>One part level and the pieces to leave it.</summary>
public sealed class Static_ShipPartUpLevel_t
{
    public int QualityLevel;
    public long Exp;
    public string Remark;
}
