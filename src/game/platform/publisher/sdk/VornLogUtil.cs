namespace VornSDK_Core;

/// <summary>The client's own lines in the log, off unless someone looks for a fault.</summary>
public static class VornLogUtil
{
    // Phones cut longer lines off.
    const int Piece = 1100;

    static VornLogUtil() => World.OnReset(() => isDebug = false);

    public static bool isDebug { get; private set; }

    public static void setDebug(bool isOn) => isDebug = isOn;

    public static void logI(string tag, string content)
    {
        if (!isDebug) return;
        for (; content.Length >= Piece; content = content[Piece..]) Log.Info(Frame(tag, content[..Piece]));
        Log.Info(Frame(tag, content));
    }

    public static void logE(string tag, object? value)
    {
        if (isDebug) Log.Error(Frame(tag, $"{value}"));
    }

    static string Frame(string tag, string content) => $"Begin VornGameSDK------------>>>>>>>>>>{tag}\n{content}\n<<<<<<<<<<----------------------End";
}
