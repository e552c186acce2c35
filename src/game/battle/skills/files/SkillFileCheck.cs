namespace Dragonship.Battle;

/// <summary>Reads every skill file as the game does.</summary>
sealed class SkillFileCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        foreach (var path in ContentFiles.All(".asset"))
        {
            if (Assets.LoadText(path) is not { } text || SkillFileReader.Read(path, text, faults) is not { SkillTemplateConfig: { } settings } skill) continue;
            if (settings is not CastConfig) faults.Add(path, 0, 0, $"{settings.GetType().Name} has nothing to cast");
            var title = SkillTemplates.TitleOf(settings.GetType());
            if (skill.SkillTypeName != title) faults.Add(path, 0, 0, $"SkillTypeName must be \"{title}\" as its settings are");
        }
    }
}
