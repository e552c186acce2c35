/*
 * Reads a JSON list of paths on the first use of Instance and hands out copies of it, so callers
 * cannot alter the kept list; a world reset drops it, and the next use reads again.
 */
using System.Text.Json;

namespace Dragonship.Framework;

/// <summary>What is loaded before the player enters the game: the paths that "ResourcesSettingsObject.json" lists.</summary>
public sealed class ResourcesSettings
{
    const string ResourcesSettingsObjectName = "ResourcesSettingsObject.json";

    static ResourcesSettings? instance;
    List<string> preload = [];

    static ResourcesSettings() => World.OnReset(() => instance = null);

    public static ResourcesSettings Instance => instance ??= Load();

    public List<string> GetPreloadList() => [.. preload];

    static ResourcesSettings Load()
    {
        // A missing file leaves an empty list, logged once, since Instance keeps that result too.
        if (!Assets.HasText(ResourcesSettingsObjectName))
        {
            Log.Error("Resources设置文件不存在");
            return new();
        }
        return new() { preload = JsonSerializer.Deserialize<List<string>>(Assets.LoadText(ResourcesSettingsObjectName)!) ?? [] };
    }
}
