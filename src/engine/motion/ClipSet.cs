namespace Dragonship.Engine;

/// <summary>
/// The clips of a figure: those of its family, in the file that bears its folder's name (Crew/crew.clips), and its own, in the file beside
/// its picture.
/// </summary>
sealed class ClipSet
{
    static readonly Dictionary<string, ClipSet> loaded = [];
    static readonly ClipSet empty = new([]);

    readonly Dictionary<string, Clip> clips;

    static ClipSet() => Assets.OnForget(loaded.Clear);

    ClipSet(Dictionary<string, Clip> clips)
    {
        clips.Remove("", out var always);
        (this.clips, Always) = (clips, always);
    }

    /// <summary>What lies under all clips, such as blinking eyes.</summary>
    public Clip? Always { get; }
    public IReadOnlyCollection<string> Names => clips.Keys;
    public IReadOnlyCollection<Clip> All => clips.Values;
    public Clip? Find(string name) => clips.GetValueOrDefault(name);

    /// <summary>The clips for a figure's picture.</summary>
    public static ClipSet ForFigure(string figure, object? asker)
    {
        if (figure.Length == 0) return empty;
        if (loaded.TryGetValue(figure, out var known)) return known;
        return loaded[figure] = Read(asker, FilesOf(figure, ".clips"));
    }

    /// <summary>The clips of one file.</summary>
    public static ClipSet FromFile(string path, object? asker)
    {
        if (loaded.TryGetValue(path, out var known)) return known;
        if (!Assets.HasText(path)) Log.Error($"{asker}: no clips \"{path}\"");
        return loaded[path] = Read(asker, path);
    }

    public static ClipSet Parse(string path, string text, ContentFaults faults)
    {
        var clips = new Dictionary<string, Clip>();
        new ClipFile(path, faults).ReadInto(clips, text);
        return new(clips);
    }

    /// <summary>The file of the figure's family, then its own.</summary>
    public static string[] FilesOf(string figure, string extension)
    {
        var end = figure.LastIndexOf('/');
        var folder = end < 0 ? "" : figure[..end];
        var family = folder[(folder.LastIndexOf('/') + 1)..].ToLowerInvariant();
        return [$"{folder}/{family}{extension}", Path.ChangeExtension(figure, extension)];
    }

    static ClipSet Read(object? asker, params ReadOnlySpan<string> files)
    {
        var clips = new Dictionary<string, Clip>();
        var faults = new ContentFaults();
        foreach (var file in files)
            if (Assets.HasText(file)) new ClipFile(file, faults).ReadInto(clips, Assets.LoadText(file, asker)!);
        foreach (var fault in faults.Found) Log.Error(fault.ToString());
        return new(clips);
    }
}
