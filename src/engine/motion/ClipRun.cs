namespace Dragonship.Engine;

/// <summary>One showing of a clip on a track of a <see cref="Figure"/>. A new call of Play makes a new run.</summary>
public sealed class ClipRun
{
    internal ClipRun(string name, int track, bool isLoop) => (Name, Track, IsLoop) = (name, track, isLoop);

    public string Name { get; }
    public int Track { get; }
    public bool IsLoop { get; }

    /// <summary>How fast it goes: 1 = as drawn, 0 = frozen.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds since its beginning, finished loops included.</summary>
    public float Time { get; set; }

    /// <summary>Seconds of one showing.</summary>
    public float Length { get; internal set; }

    /// <summary>Whether it reached its end (a loop: once at least).</summary>
    public bool IsCompleted { get; internal set; }
}
