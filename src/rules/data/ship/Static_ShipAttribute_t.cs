namespace Dragonship.Data;

/// <summary>One attribute of the bare ship.</summary>
public sealed class Static_ShipAttribute_t
{
    /// <summary>An attribute part: the attribute × 100 + 1 base, 2 more, 3 percent, 4 late more, 5 late percent.</summary>
    [AttributePart] public int AttributeType;
    [Needed] public float BaseValue;

    /// <summary>1 = does not count.</summary>
    [Between(0, 0)] public int IsFinishAttribute;
    [Needed] public string Des;

    // Columns that the game does not read.
    public float AttributeRatio;
    public string Remark;
}
