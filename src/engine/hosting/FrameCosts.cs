using System.Diagnostics;

namespace Dragonship.Engine;

/// <summary>What the frames of a window cost, for the benchmark.</summary>
public sealed class FrameCosts
{
    readonly List<double> milliseconds = [];
    long startedAt, allocatedBefore;
    double stepTime;

    /// <summary>Of the last frame.</summary>
    public int DrawCalls { get; private set; }
    public int Quads { get; private set; }

    public int Frames => milliseconds.Count;

    /// <summary>Bytes that the frames allocated, steps and drawing together.</summary>
    public long AllocatedBytes { get; private set; }

    /// <summary>Called before the time of a frame is taken, to wait until the card has drawn it too.</summary>
    internal Action? WaitForCard { get; set; }

    /// <summary>Starts to count afresh.</summary>
    public void Clear(int expectedFrames = 0)
    {
        milliseconds.Clear();
        milliseconds.EnsureCapacity(expectedFrames);
        AllocatedBytes = 0;
    }

    /// <summary>The time within which this share of the frames was ready.</summary>
    public double Percentile(double share)
    {
        if (milliseconds.Count == 0) return 0;
        var sorted = milliseconds.Order().ToList();
        return sorted[Math.Min(sorted.Count - 1, (int)(share * sorted.Count))];
    }

    internal void BeginStep() => (startedAt, allocatedBefore) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());

    internal void EndStep()
    {
        stepTime = Stopwatch.GetElapsedTime(startedAt).TotalMilliseconds;
        AllocatedBytes += GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
    }

    internal void BeginDraw() => BeginStep();

    internal void EndDraw(int drawCalls, int quads)
    {
        AllocatedBytes += GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
        WaitForCard?.Invoke();
        milliseconds.Add(stepTime + Stopwatch.GetElapsedTime(startedAt).TotalMilliseconds);
        (DrawCalls, Quads) = (drawCalls, quads);
    }
}
