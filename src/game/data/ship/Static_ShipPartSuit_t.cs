namespace Dragonship.Data;

/// <summary>One suit of three parts.</summary>
public sealed class Static_ShipPartSuit_t
{
    public string SuitID;
    public string Name;
    public string Icon;

    /// <summary>The levels of the suit and the bonus of each.</summary>
    public string QualityLevel;
    public string AttributeType;
    public string AttributeValue;

    /// <summary>A name and the bonuses: "航速:(5%/10%)".</summary>
    public string Des;
    public string Remark;
}
