namespace Dragonship.Data;

/// <summary>One suit of three parts.</summary>
public sealed class Static_ShipPartSuit_t
{
    [Needed] public string SuitID;
    [Shown] public string Name;
    [Picture("Common/ImageRes/ShipParts/{}.png")] public string Icon;

    /// <summary>The levels of the suit and the bonus of each.</summary>
    [List<int>] public string QualityLevel;
    [AttributePart] public string AttributeType;
    [List<float>, SameLength(nameof(QualityLevel))] public string AttributeValue;

    /// <summary>A name and the bonuses: "航速:(5%/10%)".</summary>
    [Needed] public string Des;

    // A column that the game does not read.
    public string Remark;
}
