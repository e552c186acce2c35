namespace Dragonship.Data;

/// <summary>One treasure level and the shards to leave it. Level 0 is a treasure not yet owned.</summary>
[Ladder(nameof(LevelID), 0)]
public sealed class Static_TreasureUpLevel_t
{
    [Needed] public int LevelID;
    [AtLeast(1)] public long Exp;

    // A column that the game does not read.
    public string Remark;
}
