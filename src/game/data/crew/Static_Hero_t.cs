namespace Dragonship.Data;

/// <summary>One hero at one star.</summary>
public sealed class Static_Hero_t
{
    public string ID;

    /// <summary>The hero, and the item that is its card.</summary>
    public string HeroTypeID;
    public string Name;
    public string Icon;
    public string Res;

    /// <summary>The hero's figure in the crew screens.</summary>
    public int SpineIndex;
    public int Quality;
    public int Star;

    /// <summary>Factor of its attack in a fight.</summary>
    public float AttributeRatio;
    public string Des;

    /// <summary>Each talent at level 1, and what a level adds.</summary>
    public float Gunnery, GunneryUp, Craft, CraftUp, Wisdom, WisdomUp;
    public int MainAttrType;

    /// <summary>The price of the next star.</summary>
    public string UsePropIDs;
    public string UsePropCounts;

    /// <summary>The skill that it uses in fights.</summary>
    public string Skill1;

    /// <summary>The skill that works on its post; 20000 = opens at a later star.</summary>
    public string Skill2;

    /// <summary>What this star brings.</summary>
    public string StarText;

    /// <summary>The row of the next star; empty at the last.</summary>
    public string NextID;
    public string Remark;
}
