namespace Dragonship.Platform;

/// <summary>Reads the settings of the build as the start does, and finds files that the start would pass over for their name.</summary>
sealed class SettingsCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        GameSettings.Read<GameSettings>(GameSettings.GameSetingsObjectName, faults);
        GameSettings.Read<GameSettings>(GameSettings.GameSetingsObjectNameAndroid, faults);
        GameSettings.Read<ResourcesSettings>(ResourcesSettings.ResourcesSettingsObjectName, faults);
        GameSettings.Read<PublisherSettings>(PublisherSettings.FileName, faults);

        string[] known = [GameSettings.GameSetingsObjectName, GameSettings.GameSetingsObjectNameAndroid, ResourcesSettings.ResourcesSettingsObjectName, PublisherSettings.FileName];
        foreach (var file in ContentFiles.All(".json").Where(file => !file.Contains('/') && !known.Contains(file)))
            faults.AddUnknown(file, 0, 0, "settings", file, known);
    }
}
