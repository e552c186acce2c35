/*
 * Looks up skills by id and hands out all rows as a fresh list.
 */
namespace Dragonship.Data;

/// <summary>The heroes' skills.</summary>
public sealed class StaticSkill() : StaticMap<string, Static_Skill_t>("Skill", row => row.SkillID)
{
    public Static_Skill_t? GetSkillByID(string? skillID) => Find(skillID);
    public List<Static_Skill_t> GetAllDatas() => [.. Rows];
}
