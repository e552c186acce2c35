namespace Dragonship.Data;

/// <summary>One ship part at one level.</summary>
[Ladder(nameof(QualityLevel), 0, Of = nameof(PartID))]
public sealed class Static_ShipPart_t
{
    /// <summary>The part, and the item that is its piece.</summary>
    [OneOf("Prop.Id")] public string PartID;
    [Shown] public string Name;

    /// <summary>A ShipPartType.</summary>
    [Between(1, 3)] public int PartType;
    [OneOf("ShipPartSuit.SuitID")] public string SuitId;

    /// <summary>The level; 0 = not yet found.</summary>
    [OneOf("ShipPartUpLevel.QualityLevel")] public int QualityLevel;
    [Between(100, 107)] public int Quality;
    [Picture("Common/ImageRes/PropIcons/{}.png")] public string Icon;
    [AttributePart] public int AttributeType;

    /// <summary>The whole bonus at this level.</summary>
    [AtLeast(0)] public float AttributeValue;

    /// <summary>Holds &lt;0&gt; for the bonus.</summary>
    [Shown] public string Des;

    // Columns that the game does not read.
    [Needed] public string ID;
    public string Res;
    public string Remark;
}
