namespace Dragonship.Framework;

/// <summary>Says which content is read before the game begins.</summary>
public sealed class ResourcesSettings
{
    public const string ResourcesSettingsObjectName = "ResourcesSettingsObject.json";

    static ResourcesSettings? _instance;

    /// <summary>Files and folders of the content with their labels.</summary>
    public OrderedDictionary<string, ResourcesLabelType> mResourcesList = [];

    static ResourcesSettings() => World.OnReset(() => _instance = null);

    /// <summary>Null (logged) while the file is missing or faulty.</summary>
    public static ResourcesSettings? Instance
    {
        get
        {
            if (_instance == null && !Assets.HasText(ResourcesSettingsObjectName)) Log.Error("Resources设置文件不存在");
            else _instance ??= GameSettings.Read<ResourcesSettings>(ResourcesSettingsObjectName);
            return _instance;
        }
    }

    public List<string> GetPreloadList() => [.. from entry in mResourcesList where entry.Value == ResourcesLabelType.Preload select entry.Key];
}
