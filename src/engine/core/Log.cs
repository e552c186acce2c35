namespace Dragonship.Engine;

/// <summary>The one way to write to the log. Messages below <see cref="Least"/> cost nothing but the call.</summary>
public static class Log
{
    /// <summary>Receives every line that passes the filter; tests and the window add their own.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Receives every error, even while the log is switched off.</summary>
    internal static event Action<string>? Failed;

    public static LogLevel Least { get; set; } = LogLevel.Info;

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);
    public static void Error(string text, Exception e) => Write(LogLevel.Error, $"{text}: {e}");

    static void Write(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Failed?.Invoke(text);
        if (level >= Least) Written?.Invoke(level, text);
    }
}
