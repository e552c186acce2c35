namespace Dragonship.Data;

/// <summary>One treasure level and the shards to leave it. Level 0 is a treasure not yet owned.</summary>
public sealed class Static_TreasureUpLevel_t
{
    public int LevelID;
    public long Exp;
    public string Remark;
}
