namespace Dragonship.Data;

/// <summary>One treasure.</summary>
public sealed class Static_Treasure_t
{
    /// <summary>Also the item that is its shard.</summary>
    [OneOf("Prop.Id")] public string ID;
    [Shown(6)] public string Name;
    [Between(100, 107)] public int Quality;
    [Picture("Common/ImageRes/Treasure/{}.png")] public string Icon;

    /// <summary>Holds &lt;number1&gt;, &lt;number2&gt; … for the values of the attributes.</summary>
    [Shown] public string Des;
    [List<int>, AttributePart] public string AttributeTypes;

    /// <summary>The attributes at level 1, and what a level adds.</summary>
    [List<float>, SameLength(nameof(AttributeTypes))] public string AttributeBaseValues;
    [List<float>, SameLength(nameof(AttributeTypes))] public string AttributeAddValue;

    /// <summary>1 for an attribute that the description shows as a percentage.</summary>
    [List<int>, SameLength(nameof(AttributeTypes))] public string IsPercentage;

    // A column that the game does not read.
    public string Remark;
}
