namespace Dragonship.Engine;

/// <summary>
/// Notes what a player must never meet, although the game goes on: an error in the log, and a <see cref="Leftovers">leftover</see> in
/// words that can be seen. Tests, scripts and the bot each keep one and fail on what it finds.
/// </summary>
public sealed class FaultWatch : IDisposable
{
    readonly List<string> found = [];

    // Words are judged when they change. The few bad ones wait here until they show, for templates begin with stand-ins.
    readonly Dictionary<Text, string> suspects = [];

    static FaultWatch() => World.AddSystem(100, "faults", static _ => FrameEnded?.Invoke());

    public FaultWatch()
    {
        Log.Failed += Add;
        Text.Changed += Judge;
        FrameEnded += Look;
    }

    static event Action? FrameEnded;

    /// <summary>What was found since the last time, each fault once.</summary>
    public string[] Take()
    {
        lock (found)
        {
            var faults = found.ToArray();
            found.Clear();
            return faults;
        }
    }

    public void Dispose()
    {
        Log.Failed -= Add;
        Text.Changed -= Judge;
        FrameEnded -= Look;
    }

    void Add(string fault) => Add(fault, "");

    void Add(string fault, string example)
    {
        lock (found)
            if (!found.Exists(known => known.StartsWith(fault, StringComparison.Ordinal))) found.Add(fault + example);
    }

    void Judge(Text text)
    {
        if (text.Object is not { IsLive: true }) return;
        if (Leftovers.Find(text.Value) is { } leftover) suspects[text] = leftover;
        else suspects.Remove(text);
    }

    void Look()
    {
        foreach (var (text, leftover) in suspects)
        {
            if (text.IsDestroyed) suspects.Remove(text);
            else if (text is { Enabled: true, Color.A: > 0 } && ScreenReader.IsVisible(text.Object))
            {
                Add($"{text.Object.Path}: the leftover \"{leftover}\" shows", $" in \"{text.Value}\"");
                suspects.Remove(text);
            }
        }
    }
}
