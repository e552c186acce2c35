namespace Zu.Combat;

/// <summary>Reads every file of a skill, buff, unit or item as the game does.</summary>
sealed class DataFileCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        DataFiles.Forget();
        foreach (var path in DataFiles.Paths) DataFiles.Load(path, faults);
    }
}
