namespace Dragonship.Data;

/// <summary>Enemy</summary>
public sealed class Static_Enemy_t
{
    public string ID;
    public string Title;
    public string Name;
    public string Icon;
    public string Mod;
    public string BaseAttack;
    public string SkillList;
    public string AI;
    public string Skill;
    public float HP, Atk, Speed;
    public float Resistance;
    public float Shape;
    public int Type;
    public float IdleTime;
}
