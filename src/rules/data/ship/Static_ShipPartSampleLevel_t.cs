namespace Dragonship.Data;

/// <summary>The bonus for a sum of all part levels.</summary>
[Ladder(nameof(QualityLevel), 1)]
public sealed class Static_ShipPartSampleLevel_t
{
    [Needed] public int QualityLevel;
    [List<int>, AttributePart] public string AttributeType;
    [List<float>, SameLength(nameof(AttributeType))] public string AttributeValue;

    // A column that the game does not read.
    public string Remark;
}
