using System.Collections.Concurrent;

namespace Dragonship.Framework;

/// <summary>The last lines of the log on the screen, for testers who have no terminal.</summary>
public sealed class DebugConsole : Component
{
    const string Template = "Common/Frame/Console.prefab";
    const int MostLines = 40, MostLetters = 160;

    // Other threads write to the log too.
    readonly ConcurrentQueue<string> lines = [];
    volatile bool hasNews;

    SceneObject mPanel;
    Text mLines;

    public static void Create()
    {
        if (Templates.Create(Template) is { } console) Scenes.Keep(console);
    }

    protected override void OnCreate() => Log.Written += Hear;
    protected override void OnDestroy() => Log.Written -= Hear;

    protected override void OnFrame(float time)
    {
        if (!hasNews || !mPanel.ActiveSelf) return;
        hasNews = false;
        mLines.Value = string.Join('\n', lines);
    }

    [ButtonCall]
    void Toggle() => mPanel.SetActive(!mPanel.ActiveSelf);

    void Hear(LogLevel level, string text)
    {
        // A mark in the line must not end or break its colour.
        var line = text[..Math.Min(text.Length, MostLetters)].ReplaceLineEndings(" ").Replace('<', '‹');
        lines.Enqueue(level == LogLevel.Info ? line : $"<color={(level == LogLevel.Error ? "#ff8a70" : "#ffe27a")}>{line}</color>");
        while (lines.Count > MostLines) lines.TryDequeue(out _);
        hasNews = true;
    }
}
