using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>
/// The built content and what it was made of, so that nothing is made twice. The record is a text file beside the results:
/// "from" lines for the sources, "made" lines for the results with their signatures. Results may be handed in on several threads.
/// </summary>
sealed class BuildOutput
{
    /// <summary>Differs whenever the same sources lead to other results.</summary>
    static readonly string version = $"layout {Atlas.Version}, index {PictureIndexFile.Version}, drawing {PictureDrawer.Version}, sound {Synth.Version}";

    readonly string folder, recordFile;
    readonly Dictionary<string, string> before = [], made = [];
    readonly HashSet<string> sources = [];

    public BuildOutput(string folder)
    {
        this.folder = folder;
        recordFile = Path.Combine(folder, "built.txt");
        if (!File.Exists(recordFile)) return;
        var lines = File.ReadAllLines(recordFile);
        if (lines.FirstOrDefault() != version) return;
        foreach (var line in lines)
            if (line.StartsWith("from\t")) sources.Add(line);
            else if (line.Split('\t') is ["made", var path, var signature]) before[path] = signature;
    }

    /// <summary>Whether everything was built from just these files as they are now.</summary>
    public bool IsOf(IReadOnlyCollection<FileInfo> files) => sources.Count > 0 && sources.SetEquals(files.Select(Describe));

    /// <summary>Keeps a result of the last build if it has this signature.</summary>
    public bool Keep(string path, string signature)
    {
        if (before.GetValueOrDefault(path) != signature || !File.Exists(Path.Combine(folder, path))) return false;
        lock (made) made[path] = signature;
        return true;
    }

    public void Write(string path, string signature, byte[] content)
    {
        var file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
        lock (made) made[path] = signature;
    }

    /// <summary>After a whole build: removes what nobody wants any more and notes the sources.</summary>
    public void Finish(IEnumerable<FileInfo> files)
    {
        foreach (var path in before.Keys.Except(made.Keys)) File.Delete(Path.Combine(folder, path));
        Save(files.Select(Describe), made);
    }

    /// <summary>After a build that broke off: the next one goes on from here.</summary>
    public void BreakOff()
    {
        foreach (var (path, signature) in made) before[path] = signature;
        Save([], before);
    }

    void Save(IEnumerable<string> from, Dictionary<string, string> results)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllLines(recordFile, [version, .. from, .. results.Select(one => $"made\t{one.Key}\t{one.Value}")]);
    }

    static string Describe(FileInfo file) => $"from\t{file.FullName}\t{file.Length}\t{file.LastWriteTimeUtc.Ticks}";
}
