namespace Dragonship.Battle;

/// <summary>Not every template that a file can hold is one that the fights at sea can cast.</summary>
sealed class SkillFileCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        foreach (var path in DataFiles.Paths.Where(path => path.StartsWith(SkillFiles.Folder)))
        {
            if (DataFiles.Load(path, faults) is not SkillDataObject { SkillTemplateConfig: { } settings and not CastConfig }) continue;
            var name = settings.GetType().Name;
            var before = Assets.LoadText(path)!.Split($"\"{name}\"")[0].Split('\n');
            faults.Add(path, before.Length, before[^1].Length + 1, $"{name} has nothing to cast at sea");
        }
    }
}
