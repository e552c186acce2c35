namespace Dragonship.Data;

/// <summary>One enemy.</summary>
public sealed class Static_Enemy_t
{
    public string ID;
    public string Title;
    public string Name;
    public string Icon;

    /// <summary>Its template.</summary>
    public string Mod;

    /// <summary>Its skills, in Common/Data/Skill.</summary>
    public string BaseAttack;
    public string SkillList;
    public string AI;
    public string Skill;

    /// <summary>At the strength of a fight's factor 1.</summary>
    public float HP, Atk, Speed;

    /// <summary>From 0 to 1, which no weakening can touch.</summary>
    public float Resistance;

    /// <summary>Its size.</summary>
    public float Shape;

    /// <summary>An EnemyBaseType.</summary>
    public int Type;

    /// <summary>Seconds before it approaches.</summary>
    public float IdleTime;
}
