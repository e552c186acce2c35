namespace Dragonship.Builder;

/// <summary>
/// The built content and what it was made of, so that nothing is made twice. The record is a text file beside the results:
/// "from" lines for the sources, "made" lines for the results.
/// </summary>
sealed class BuildOutput
{
    /// <summary>Rises when the results of the same sources change.</summary>
    const string Version = "content 1";

    readonly string folder, recordFile;
    readonly Dictionary<string, string> before = [], made = [];
    readonly HashSet<string> sources = [];

    public BuildOutput(string folder)
    {
        this.folder = folder;
        recordFile = Path.Combine(folder, "built.txt");
        if (!File.Exists(recordFile)) return;
        var lines = File.ReadAllLines(recordFile);
        if (lines[0] != Version) return;
        foreach (var line in lines)
            if (line.StartsWith("from\t")) sources.Add(line);
            else if (line.Split('\t') is ["made", var path, var signature]) before[path] = signature;
    }

    /// <summary>Whether everything was built from just these files as they are now.</summary>
    public bool IsOf(IReadOnlyCollection<FileInfo> files) => sources.Count > 0 && sources.SetEquals(files.Select(Describe));

    /// <summary>Makes a file of the output, unless it was already made with this signature. May be called on several threads.</summary>
    public void Make(string path, string signature, Action<string> write)
    {
        var file = Path.Combine(folder, path);
        if (signature == "" || before.GetValueOrDefault(path) != signature || !File.Exists(file))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            write(file);
        }
        lock (made) made[path] = signature;
    }

    /// <summary>Removes what is no longer wanted and notes what the rest was made of.</summary>
    public void Finish(IEnumerable<FileInfo> files)
    {
        foreach (var path in before.Keys.Except(made.Keys)) File.Delete(Path.Combine(folder, path));
        File.WriteAllLines(recordFile, [Version, .. files.Select(Describe), .. made.Select(one => $"made\t{one.Key}\t{one.Value}")]);
    }

    static string Describe(FileInfo file) => $"from\t{file.FullName}\t{file.Length}\t{file.LastWriteTimeUtc.Ticks}";
}
