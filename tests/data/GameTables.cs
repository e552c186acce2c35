namespace Dragonship.Tests;

/// <summary>The design tables for tests: those of the game, and small ones that hold only what a test is about.</summary>
static class GameTables
{
    /// <summary>The content of the game as it stands in the repository.</summary>
    public static string ContentFolder { get; } = FindContent();

    /// <summary>The content with the pictures and sounds that were built from it.</summary>
    public static string[] BuiltContent => [ContentFolder, Path.Combine(ContentFolder, "../build/content")];

    public static void Load()
    {
        Assets.Folders = BuiltContent;
        StaticDataInterface.Init();
    }

    /// <summary>A table's text from its column names and rows.</summary>
    public static string Text(string columns, params string[] rows) => $"-\n{columns}\n-\n{string.Join('\n', rows)}";

    static string FindContent()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !File.Exists(Path.Combine(folder.FullName, "Dragonship.slnx"))) folder = folder.Parent;
        return Path.Combine(folder?.FullName ?? throw new DirectoryNotFoundException("The tests run outside the repository."), "content");
    }
}
