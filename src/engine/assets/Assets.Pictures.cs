namespace Dragonship.Engine;

public static partial class Assets
{
    static readonly HashSet<string> missing = [];
    static readonly Dictionary<string, string?> soundFiles = [];
    static PictureIndex? pictures;

    static Assets() => World.OnReset(missing.Clear);

    /// <summary>Hears of every picture that is asked for, so that the window can get it ready.</summary>
    internal static Action<Sprite>? PictureAsked { get; set; }

    /// <summary>All built pictures, read at the first question.</summary>
    public static PictureIndex Pictures => pictures ??= ReadPictures();

    /// <summary>
    /// A picture such as "Common/ImageRes/PropIcons/gun_kinetic1.png", or null (logged once) when there is none. It is found by its bare
    /// name within the atlas of the first two folders.
    /// </summary>
    public static Sprite? LoadSprite(string path, object? asker = null)
    {
        if (Pictures.FindSprite(path) is { } sprite)
        {
            PictureAsked?.Invoke(sprite);
            return sprite;
        }
        ReportMissing("picture", path, asker);
        return null;
    }

    /// <summary>A jointed figure such as "Common/Battle/Crew/cook", or null (logged once) when there is none.</summary>
    public static FigureData? LoadFigure(string path, object? asker = null)
    {
        if (Pictures.FindFigure(path) is { } figure)
        {
            foreach (var slot in figure.Slots)
                if (slot.Look != null) PictureAsked?.Invoke(slot.Look);
            return figure;
        }
        ReportMissing("figure", path, asker);
        return null;
    }

    /// <summary>The file of a sound such as "Sound/GetGold.mp3", whatever its extension, or null (logged once) when there is none.</summary>
    public static string? FindSound(string path, object? asker = null)
    {
        if (soundFiles.TryGetValue(path, out var known)) return known;
        var file = soundFiles[path] = FindFile(Path.ChangeExtension(path, ".wav"));
        if (file == null) ReportMissing("sound", path, asker);
        return file;
    }

    static void Forget()
    {
        pictures = null;
        soundFiles.Clear();
        missing.Clear();
    }

    static void ReportMissing(string what, string path, object? asker)
    {
        if (missing.Add(path)) Log.Error($"{asker ?? "Assets"}: no {what} \"{path}\"");
    }

    static PictureIndex ReadPictures()
    {
        try
        {
            if (FindFile(PictureIndex.FileName) is { } file) return PictureIndexFile.Read(file);
            Log.Error("No pictures: the content is not built yet");
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"No pictures: {e.Message}");
        }
        return new([], []);
    }
}
