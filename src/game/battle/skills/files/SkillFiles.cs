namespace Dragonship.Battle;

/// <summary>The files of the skills that guns, crew and enemies have.</summary>
public static class SkillFiles
{
    public const string Folder = "Common/Data/Skill/";

    public static string PathOf(string id) => $"{Folder}Skill_{id}.asset";

    /// <summary>The skill of this id, shared by all who own it; none (logged) without a file.</summary>
    public static SkillDataObject? Load(string id) => DataFiles.Load<SkillDataObject>(PathOf(id));
}
