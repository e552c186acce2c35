using System.Diagnostics;

namespace Dragonship.Engine;

/// <summary>What the frames of a window cost, for the benchmark.</summary>
public sealed class FrameCosts
{
    readonly List<double> milliseconds = [];
    long startedAt, allocatedBefore;
    double stepTime;

    public int DrawCalls { get; private set; }
    public int Quads { get; private set; }
    public int Frames => milliseconds.Count;

    /// <summary>Bytes that the game's own thread allocated since <see cref="Clear"/>.</summary>
    public long AllocatedBytes => GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;

    /// <summary>Called when the card has finished a frame too; without it only the handing over counts.</summary>
    public Action? WaitForCard { get; set; }

    /// <summary>Starts to count afresh.</summary>
    public void Clear(int expectedFrames = 0)
    {
        milliseconds.Clear();
        milliseconds.EnsureCapacity(expectedFrames);
        allocatedBefore = GC.GetAllocatedBytesForCurrentThread();
    }

    /// <summary>The time within which this share of the frames was ready.</summary>
    public double Percentile(double share)
    {
        var sorted = milliseconds.Order().ToList();
        return sorted.Count == 0 ? 0 : sorted[Math.Min(sorted.Count - 1, (int)(share * sorted.Count))];
    }

    internal void BeginStep() => startedAt = Stopwatch.GetTimestamp();
    internal void EndStep() => stepTime = Stopwatch.GetElapsedTime(startedAt).TotalMilliseconds;
    internal void BeginDraw() => startedAt = Stopwatch.GetTimestamp();

    internal void EndDraw(int drawCalls, int quads)
    {
        WaitForCard?.Invoke();
        milliseconds.Add(stepTime + Stopwatch.GetElapsedTime(startedAt).TotalMilliseconds);
        (DrawCalls, Quads) = (drawCalls, quads);
    }
}
