namespace Dragonship.Engine;

/// <summary>All sprites and figures that the content builder made. The builder writes it, the game reads it once.</summary>
public sealed class PictureIndex
{
    /// <summary>Where it lies among the built content.</summary>
    public const string FileName = "pictures.index";

    const int LongestPath = 256;

    readonly Dictionary<string, Sprite> sprites;
    readonly Dictionary<string, FigureData> figures;
    readonly Dictionary<string, Sprite>.AlternateLookup<ReadOnlySpan<char>> spritesByKey;
    readonly Dictionary<string, FigureData>.AlternateLookup<ReadOnlySpan<char>> figuresByKey;

    /// <summary>Both tables by <see cref="Key(string)"/>.</summary>
    public PictureIndex(Dictionary<string, Sprite> sprites, Dictionary<string, FigureData> figures)
    {
        (this.sprites, this.figures) = (sprites, figures);
        spritesByKey = sprites.GetAlternateLookup<ReadOnlySpan<char>>();
        figuresByKey = figures.GetAlternateLookup<ReadOnlySpan<char>>();
    }

    public IReadOnlyDictionary<string, Sprite> Sprites => sprites;
    public IReadOnlyDictionary<string, FigureData> Figures => figures;

    /// <summary>What a picture is found by: its atlas, which is the first two folders, and its bare name. "Common/ImageRes/PropIcons/gun_kinetic1.png" gives "Common/ImageRes/gun_kinetic1".</summary>
    public static string Key(string path)
    {
        Span<char> key = stackalloc char[LongestPath];
        return new(key[..CopyKey(path, key)]);
    }

    /// <summary>The first two folders of a path.</summary>
    public static string AtlasOf(string path) => path[..AtlasEnd(path)].TrimEnd('/');

    public Sprite? FindSprite(string path)
    {
        Span<char> key = stackalloc char[LongestPath];
        return spritesByKey.TryGetValue(key[..CopyKey(path, key)], out var sprite) ? sprite : null;
    }

    public FigureData? FindFigure(string path)
    {
        Span<char> key = stackalloc char[LongestPath];
        return figuresByKey.TryGetValue(key[..CopyKey(path, key)], out var figure) ? figure : null;
    }

    static int CopyKey(ReadOnlySpan<char> path, Span<char> key)
    {
        if (path.Length > key.Length) return 0;
        var nameAt = path.LastIndexOf('/') + 1;
        var name = path[nameAt..];
        if (name.LastIndexOf('.') is > 0 and var dot) name = name[..dot];
        var atlasEnd = AtlasEnd(path);
        path[..atlasEnd].CopyTo(key);
        name.CopyTo(key[atlasEnd..]);
        return atlasEnd + name.Length;
    }

    static int AtlasEnd(ReadOnlySpan<char> path)
    {
        var first = path.IndexOf('/') + 1;
        return first + path[first..].IndexOf('/') + 1;
    }
}
