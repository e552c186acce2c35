namespace Dragonship.Data;

/// <summary>One part level and the pieces to leave it.</summary>
[Ladder(nameof(QualityLevel), 0)]
public sealed class Static_ShipPartUpLevel_t
{
    [Needed] public int QualityLevel;
    [AtLeast(1)] public long Exp;

    // A column that the game does not read.
    public string Remark;
}
