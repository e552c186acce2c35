namespace Dragonship.Data;

/// <summary>One hero at one star.</summary>
[Price(nameof(UsePropIDs), nameof(UsePropCounts))]
[Ladder(nameof(Star), 1, Of = nameof(HeroTypeID))]
public sealed class Static_Hero_t
{
    [Needed] public string ID;

    /// <summary>The hero, and the item that is its card.</summary>
    [OneOf("Prop.Id")] public string HeroTypeID;
    [Shown(4)] public string Name;
    [Picture("Common/ImageRes/HeroIcon/{}.png")] public string Icon;
    [FileNamed("Common/Battle/Prefab/{}.prefab")] public string Res;

    /// <summary>The hero's figure in the crew screens: its place in Common/Piece/CrewFigure.prefab, from 0.</summary>
    public int SpineIndex;
    [Between(100, 107)] public int Quality;
    [AtLeast(1)] public int Star;

    /// <summary>Factor of its attack in a fight.</summary>
    [AtLeast(0.1)] public float AttributeRatio;
    [Shown(18)] public string Des;

    /// <summary>Each talent at level 1, and what a level adds.</summary>
    [AtLeast(0.1)] public float Gunnery;
    [AtLeast(0)] public float GunneryUp;
    [AtLeast(0.1)] public float Craft;
    [AtLeast(0)] public float CraftUp;
    [AtLeast(0.1)] public float Wisdom;
    [AtLeast(0)] public float WisdomUp;

    /// <summary>The price of the next star.</summary>
    [List<string>, OrNone] public string UsePropIDs;
    [List<long>, SameLength(nameof(UsePropIDs)), OrNone] public string UsePropCounts;

    /// <summary>The skill that it uses in fights.</summary>
    [OneOf("Skill.SkillID")] public string Skill1;

    /// <summary>The skill that works on its post; 20000 = opens at a later star.</summary>
    [Needed] public string Skill2;

    /// <summary>What this star brings.</summary>
    [Shown(20)] public string StarText;

    /// <summary>The row of the next star; empty at the last.</summary>
    [OneOf("Hero.ID"), OrNone] public string NextID;

    // Columns that the game does not read.
    public int MainAttrType;
    public string Remark;
}
