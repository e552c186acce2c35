using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>The files of content/ that the builder works on.</summary>
sealed class SourceFiles
{
    public const string Aliases = "ALIASES.txt";

    public SourceFiles(string folder)
    {
        Folder = folder;
        All = [.. new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories)
            .Where(file => file.Extension is ".svg" or ".sound" or ".voices" || file.Name == Aliases)
            .OrderBy(file => file.FullName, StringComparer.Ordinal)];
    }

    public string Folder { get; }
    public IReadOnlyList<FileInfo> All { get; }

    /// <summary>The content paths of the files with an extension.</summary>
    public string[] WithExtension(string extension) =>
        [.. All.Where(file => file.Extension == extension).Select(file => Path.GetRelativePath(Folder, file.FullName).Replace('\\', '/'))];

    public string PathOf(string path) => Path.Combine(Folder, path);

    /// <summary>Reads many files at once and gathers their faults in the order of the files.</summary>
    public static List<T> Read<T>(IReadOnlyList<string> paths, ContentFaults faults, Func<string, ContentFaults, T?> read) where T : class
    {
        var results = new (T? Result, ContentFaults Faults)[paths.Count];
        Parallel.For(0, paths.Count, i =>
        {
            var own = new ContentFaults();
            results[i] = (read(paths[i], own), own);
        });
        foreach (var fault in results.SelectMany(result => result.Faults.Found)) faults.Add(fault.File, fault.Line, fault.Column, fault.Text);
        return [.. results.Select(result => result.Result).OfType<T>()];
    }
}
