/*
 * Gives a test a temporary directory as the engine's only asset folder and gathers the errors
 * logged meanwhile. The constructor resets the world, then swaps the folders, listens to the log
 * and writes the files. Dispose stops listening, resets again and restores the old folders before
 * it deletes the directory, so hold it with using.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

/// <summary>A small content of its own for one test.</summary>
sealed class ContentFolder : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("content").FullName;
    /// <summary>
    /// Field initialisers run before the constructor body, so this still sees the earlier folders.
    /// </summary>
    readonly IReadOnlyList<string> before = Assets.Folders;
    readonly List<string> log = [];

    public ContentFolder(params (string Path, string Text)[] files)
    {
        World.Reset();
        Assets.Folders = [folder];
        Log.Written += Listen;
        foreach (var (path, text) in files) Write(path, text);
    }

    public IReadOnlyList<string> Errors => log;

    public void Write(string path, string text)
    {
        var file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        World.Reset();
        Assets.Folders = before;
        Directory.Delete(folder, recursive: true);
    }

    void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error) log.Add(text);
    }
}
