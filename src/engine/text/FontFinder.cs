using System.ComponentModel;
using System.Diagnostics;

namespace Dragonship.Engine;

/// <summary>Finds Chinese fonts among those of the system, the best looking first.</summary>
static class FontFinder
{
    // File names with the number of the face that writes simplified Chinese.
    static readonly (string File, int Face)[] known =
    [
        ("NotoSansCJK-Bold.ttc", 2), ("NotoSansCJKsc-Bold.otf", 0), ("NotoSansSC-Bold.otf", 0), ("NotoSansSC-Bold.ttf", 0),
        ("SourceHanSansSC-Bold.otf", 0), ("SourceHanSansCN-Bold.otf", 0), ("SourceHanSans-Bold.ttc", 2),
        ("msyhbd.ttc", 0), ("msyhbd.ttf", 0), ("msyh.ttc", 0), ("simhei.ttf", 0), ("Dengb.ttf", 0),
        ("PingFang.ttc", 0), ("Hiragino Sans GB.ttc", 2), ("STHeiti Medium.ttc", 1), ("STHeiti Light.ttc", 1), ("Arial Unicode.ttf", 0),
        ("NotoSansCJK-Regular.ttc", 2), ("NotoSansSC-Regular.otf", 0), ("NotoSansSC-Regular.ttf", 0),
        ("wqy-zenhei.ttc", 0), ("wqy-microhei.ttc", 0), ("DroidSansFallbackFull.ttf", 0), ("DroidSansFallback.ttf", 0),
        // These have the letters and signs that some of the others lack, and can tell that all the others are missing.
        ("DejaVuSans-Bold.ttf", 0), ("DejaVuSans.ttf", 0), ("NotoSans-Bold.ttf", 0), ("LiberationSans-Bold.ttf", 0), ("arialbd.ttf", 0),
    ];

    public static string Advice =>
        "This game needs a Chinese font. Please install one and start again, for example:\n"
        + (File.Exists("/usr/bin/apt") ? "sudo apt install fonts-noto-cjk" : "Noto Sans SC Bold");

    /// <summary>The fonts that are there and known to look well, best first.</summary>
    public static List<(string Path, int Face)> Find()
    {
        var files = Files().DistinctBy(Path.GetFileName, StringComparer.OrdinalIgnoreCase).ToDictionary(file => Path.GetFileName(file), StringComparer.OrdinalIgnoreCase);
        return [.. from font in known where files.ContainsKey(font.File) select (files[font.File], font.Face)];
    }

    /// <summary>All other fonts, which may write Chinese or not: first as the system would choose them, then as they come.</summary>
    public static IEnumerable<(string Path, int Face)> FindUnknown() => AskSystem().Concat(Files().Select(static file => (file, 0)));

    static IEnumerable<(string Path, int Face)> AskSystem()
    {
        // Of a file with many weights only the thinnest can be drawn, so that the others go first.
        const string wish = "sans:bold:lang=zh-cn:variable=false";
        string answer;
        try
        {
            using var program = Process.Start(new ProcessStartInfo("fc-match", ["-a", wish, "-f", "%{index} %{file}\n"]) { RedirectStandardOutput = true });
            answer = program!.StandardOutput.ReadToEnd();
        }
        catch (Win32Exception) // the system has no such program
        {
            yield break;
        }
        foreach (var line in answer.Split('\n'))
            if (line.Split(' ', 2) is [var index, var file] && int.TryParse(index, out var face)) yield return (file, face & 0xffff); // above is the number of a variant
    }

    static IEnumerable<string> Files()
    {
        // What was given away with the game comes first, so that it looks the same everywhere.
        string[] folders = [Path.Combine(AppContext.BaseDirectory, "fonts"), .. Folders()];
        var all = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return folders.Where(Directory.Exists).SelectMany(folder => Directory.EnumerateFiles(folder, "*.?t?", all));
    }

    static IEnumerable<string> Folders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsWindows())
            return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts), Path.Combine(home, "AppData/Local/Microsoft/Windows/Fonts")];
        if (OperatingSystem.IsMacOS()) return [Path.Combine(home, "Library/Fonts"), "/Library/Fonts", "/System/Library/Fonts", "/System/Library/AssetsV2"];
        return ["/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".local/share/fonts"), Path.Combine(home, ".fonts")];
    }
}
