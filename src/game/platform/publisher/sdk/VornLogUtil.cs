namespace VornSDK_Core;

/// <summary>The client's own lines in the log, off unless someone looks for a fault.</summary>
public static class VornLogUtil
{
    // Phones cut longer lines off.
    const int Piece = 1100;

    static readonly HashSet<string> personal = [];

    static VornLogUtil() => World.OnReset(() =>
    {
        isDebug = false;
        personal.Clear();
    });

    public static bool isDebug { get; private set; }

    public static void setDebug(bool isOn) => isDebug = isOn;

    /// <summary>Says what no log may show. A server that has learnt a name may quote it in any later answer.</summary>
    internal static void KeepOut(params IEnumerable<string> words) => personal.UnionWith(words.Select(word => word.Trim()));

    internal static string Conceal(string text) => personal.Aggregate(text, (rest, word) => rest.Replace(word, "***", StringComparison.OrdinalIgnoreCase));

    public static void logI(string tag, string content)
    {
        if (!isDebug) return;
        for (content = Conceal(content); content.Length >= Piece; content = content[Piece..]) Log.Info(Frame(tag, content[..Piece]));
        Log.Info(Frame(tag, content));
    }

    public static void logE(string tag, object? value)
    {
        if (isDebug) Log.Error(Frame(tag, Conceal($"{value}")));
    }

    static string Frame(string tag, string content) => $"Begin VornGameSDK------------>>>>>>>>>>{tag}\n{content}\n<<<<<<<<<<----------------------End";
}
