namespace Dragonship.Data;

/// <summary>TreasureUpLevel</summary>
public sealed class Static_TreasureUpLevel_t
{
    public int LevelID;
    public long Exp;
    public string Remark;
}
