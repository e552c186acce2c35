namespace Dragonship.Engine;

/// <summary>
/// Objects described in text files. A template is read once; every <see cref="Create"/> copies the result. What is wrong in a file is
/// logged with its place, and the rest of the template still comes.
/// </summary>
public static class Templates
{
    static readonly Dictionary<string, SceneObject?> loaded = [];

    static Templates() => World.OnReset(loaded.Clear);

    /// <summary>The template to copy from, which itself never lives; null (logged) when there is none. "Dialog/Shop/ShopDialog" also finds its .prefab.</summary>
    public static SceneObject? Load(string path, object? asker = null) => throw new NotImplementedException();

    /// <summary>A live copy, or null (logged) when there is no such template.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null, object? asker = null) => Load(path, asker)?.Instantiate(parent);

    public static bool Exists(string path) => throw new NotImplementedException();
}
