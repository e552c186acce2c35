namespace Dragonship.Engine;

/// <summary>
/// Objects described in text files. A template is read once; every <see cref="Create"/> copies the result. What is wrong in a file is
/// logged with its place, and the rest of the template still comes.
/// </summary>
public static class Templates
{
    static readonly Dictionary<string, SceneObject?> loaded = [];
    static readonly HashSet<string> beingRead = [];

    static Templates() => Assets.OnForget(Forget);

    /// <summary>All templates and scenes that there are.</summary>
    public static IEnumerable<string> Paths => ContentFiles.All(".prefab", ".scene");

    public static bool Exists(string path) => loaded.ContainsKey(path) || Assets.FindFile(path) != null;

    /// <summary>What is copied to make a live object, never alive itself; null (logged) when there is no such template.</summary>
    public static SceneObject? Load(string path, object? asker = null)
    {
        if (loaded.TryGetValue(path, out var known)) return known;
        if (!Exists(path))
        {
            Log.Error($"{asker ?? "Templates"}: no template \"{path}\"");
            return null;
        }
        var faults = new ContentFaults();
        var prototype = Load(path, faults);
        foreach (var fault in faults.Found) Log.Error(fault.ToString());
        return prototype;
    }

    /// <summary>A live copy, or null (logged) when there is no such template.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null, object? asker = null) => Load(path, asker)?.Instantiate(parent);

    /// <summary>Reads every file afresh when it is next asked for.</summary>
    public static void Forget() => loaded.Clear();
    public static void Forget(string path) => loaded.Remove(path);

    internal static bool IsBeingRead(string path) => beingRead.Contains(path);

    internal static SceneObject? Load(string path, ContentFaults faults)
    {
        if (loaded.TryGetValue(path, out var known)) return known;
        SceneObject? prototype = null;
        beingRead.Add(path);
        try
        {
            prototype = TemplateReader.Read(path, File.ReadAllText(Assets.FindFile(path)!), faults);
        }
        catch (Exception e)
        {
            // A component's own code may fail while its fields are set; the game goes on without this template.
            faults.Add(path, 0, 0, $"cannot be read: {(e.InnerException ?? e).Message}");
        }
        beingRead.Remove(path);
        return loaded[path] = prototype;
    }
}
