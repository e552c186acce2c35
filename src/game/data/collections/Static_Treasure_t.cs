namespace Dragonship.Data;

/// <summary>One treasure.</summary>
public sealed class Static_Treasure_t
{
    /// <summary>Also the item that is its shard.</summary>
    public string ID;
    public string Name;
    public int Quality;
    public string Icon;

    /// <summary>Holds &lt;number1&gt;, &lt;number2&gt; … for the values of the attributes.</summary>
    public string Des;
    public string AttributeTypes;

    /// <summary>The attributes at level 1, and what a level adds.</summary>
    public string AttributeBaseValues;
    public string AttributeAddValue;

    /// <summary>1 for an attribute that the description shows as a percentage.</summary>
    public string IsPercentage;
    public string Remark;
}
