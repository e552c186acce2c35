namespace Dragonship.Engine;

/// <summary>
/// Content by the paths by which the game asks for it. Every load is complete within the call; what is missing is logged with who asked
/// and delivers nothing.
/// </summary>
public static partial class Assets
{
    /// <summary>The folders that are searched, first hit wins: the texts in content/, then what the builder made.</summary>
    public static IReadOnlyList<string> Folders
    {
        get => folders;
        set
        {
            folders = value;
            Forget();
            foreach (var forget in readers) forget();
        }
    }
    static IReadOnlyList<string> folders = [];
    static readonly List<Action> readers = [];

    /// <summary>Registers what drops the content that a class keeps, for a new run or other folders.</summary>
    public static void OnForget(Action forget)
    {
        World.OnReset(forget);
        readers.Add(forget);
    }

    /// <summary>The text of a file such as "CSV/Hero.csv", or null (logged) when it is missing.</summary>
    public static string? LoadText(string path, object? asker = null)
    {
        if (FindFile(path) is { } file) return File.ReadAllText(file);
        Log.Error($"{asker ?? "Assets"}: no text \"{path}\"");
        return null;
    }

    public static bool HasText(string path) => FindFile(path) != null;

    /// <summary>The full path of a content file, or null. A path that leaves the content folders is never found.</summary>
    public static string? FindFile(string path)
    {
        if (path.Length == 0 || path.Contains("..") || Path.IsPathRooted(path)) return null;
        foreach (var folder in Folders)
        {
            var file = Path.Combine(folder, path);
            if (File.Exists(file)) return file;
        }
        return null;
    }
}
