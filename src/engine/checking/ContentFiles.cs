namespace Dragonship.Engine;

/// <summary>The files of the content by the paths by which the game asks for them.</summary>
public static class ContentFiles
{
    /// <summary>All files with one of these extensions (".prefab"), in alphabetical order.</summary>
    public static IEnumerable<string> All(params IEnumerable<string> extensions)
    {
        var found = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var folder in Assets.Folders.Where(Directory.Exists))
            foreach (var extension in extensions)
                foreach (var file in Directory.EnumerateFiles(folder, "*" + extension, SearchOption.AllDirectories))
                    found.Add(Path.GetRelativePath(folder, file).Replace('\\', '/'));
        return found;
    }
}
