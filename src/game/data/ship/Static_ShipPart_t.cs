namespace Dragonship.Data;

/// <summary>One ship part at one level.</summary>
public sealed class Static_ShipPart_t
{
    public string ID;

    /// <summary>The part, and the item that is its piece.</summary>
    public string PartID;
    public string Name;

    /// <summary>A ShipPartType.</summary>
    public int PartType;
    public string SuitId;

    /// <summary>The level; 0 = not yet found.</summary>
    public int QualityLevel;
    public int Quality;
    public string Icon;
    public string Res;
    public int AttributeType;

    /// <summary>The whole bonus at this level.</summary>
    public float AttributeValue;

    /// <summary>Holds &lt;0&gt; for the bonus.</summary>
    public string Des;
    public string Remark;
}
