namespace Dragonship.Battle;

/// <summary>The skill files, each read once and shared by all who own the skill.</summary>
public static class SkillFiles
{
    static readonly Dictionary<string, SkillDataObject?> loaded = [];

    static SkillFiles() => World.OnReset(loaded.Clear);

    public static string PathOf(string id) => $"Common/Data/Skill/Skill_{id}.asset";

    /// <summary>The skill of this id, complete within the call; none (logged) without a file.</summary>
    public static SkillDataObject? Load(string id)
    {
        if (loaded.TryGetValue(id, out var known)) return known;
        SkillDataObject? skill = null;
        if (Assets.LoadText(PathOf(id), nameof(SkillFiles)) is { } text)
        {
            var faults = new ContentFaults();
            skill = SkillFileReader.Read(PathOf(id), text, faults);
            foreach (var fault in faults.Found) Log.Error(fault.ToString());
        }
        return loaded[id] = skill;
    }
}
