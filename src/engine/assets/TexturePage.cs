namespace Dragonship.Engine;

/// <summary>A page of pictures. The window loads its texels when it first draws from it; headless runs never do.</summary>
public sealed class TexturePage(string path, int width, int height)
{
    Task<PageTexels>? reading;

    public string Path { get; } = path;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>What the window made of the page.</summary>
    public object? Handle { get; set; }

    /// <summary>The texels, four bytes each (red, green, blue, alpha, the colours multiplied by alpha), line by line from the top. May run on any thread.</summary>
    public PageTexels ReadTexels() => Interlocked.Exchange(ref reading, null) is { } ahead ? ahead.GetAwaiter().GetResult() : Unpack();

    /// <summary>Begins to read the texels on another thread, because they will be drawn soon.</summary>
    public void ReadAhead() => reading ??= Task.Run(Unpack);

    PageTexels Unpack()
    {
        var file = Assets.FindFile(Path) ?? throw new FileNotFoundException($"no page \"{Path}\": build the content");
        var texels = new PageTexels(Width * Height * 4);
        Texels.Unpack(File.ReadAllBytes(file), texels.Bytes);
        return texels;
    }
}
