namespace Dragonship.Data;

/// <summary>One enemy.</summary>
public sealed class Static_Enemy_t
{
    [Needed] public string ID;
    [Shown(8)] public string Name;
    [Picture("Common/ImageRes/Boss/{}.png")] public string Icon;

    /// <summary>Its template.</summary>
    [FileNamed("Common/Battle/Prefab/{}.prefab")] public string Mod;

    /// <summary>Its skills, in Common/Data/Skill.</summary>
    [FileNamed("Common/Data/Skill/Skill_{}.asset")] public string BaseAttack;
    [List<string>, FileNamed("Common/Data/Skill/Skill_{}.asset"), OrNone] public string SkillList;
    [Needed] public string AI;

    /// <summary>At the strength of a fight's factor 1.</summary>
    [AtLeast(1)] public float HP;
    [AtLeast(0)] public float Atk;
    [AtLeast(0.01)] public float Speed;

    /// <summary>From 0 to 1, which no weakening can touch.</summary>
    [Between(0, 1)] public float Resistance;

    /// <summary>Its size.</summary>
    [AtLeast(0.01)] public float Shape;

    /// <summary>An EnemyBaseType.</summary>
    [Between(1, 3)] public int Type;

    /// <summary>Seconds before it approaches.</summary>
    [AtLeast(0)] public float IdleTime;

    // Columns that the game does not read.
    public string Title;
    public string Skill;
}
