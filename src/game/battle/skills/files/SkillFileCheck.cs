namespace Dragonship.Battle;

/// <summary>Reads every skill file as the game does.</summary>
sealed class SkillFileCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        foreach (var path in ContentFiles.All(".asset"))
            if (Assets.LoadText(path) is { } text) SkillFileReader.Read(path, text, faults);
    }
}
