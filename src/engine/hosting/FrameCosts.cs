using System.Diagnostics;

namespace Dragonship.Engine;

/// <summary>What the frames of a window cost, for the benchmark.</summary>
public sealed class FrameCosts
{
    readonly List<double> milliseconds = [];
    long startedAt, allocatedBefore, allocatedInStep;
    double stepTime;

    /// <summary>Of the last frame.</summary>
    public int DrawCalls { get; private set; }
    public int Quads { get; private set; }

    public int Frames => milliseconds.Count;

    /// <summary>Bytes that the frames allocated, steps and drawing together.</summary>
    public long AllocatedBytes { get; private set; }

    /// <summary>How many frames allocated anything: only those should in which something new comes up.</summary>
    public int FramesThatAllocate { get; private set; }

    /// <summary>Whether a frame lasts until the card has drawn it, not only until it knows what to draw.</summary>
    public bool CountsDrawing { get; set; }

    internal Action WaitForCard { get; init; } = static () => { };

    /// <summary>Starts to count afresh.</summary>
    public void Clear(int expectedFrames = 0)
    {
        milliseconds.Clear();
        milliseconds.EnsureCapacity(expectedFrames);
        AllocatedBytes = FramesThatAllocate = 0;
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
        allocatedInStep = GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
    }

    internal void BeginDraw() => BeginStep();

    internal void EndDraw(int drawCalls, int quads)
    {
        var allocated = allocatedInStep + GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
        AllocatedBytes += allocated;
        if (allocated > 0) FramesThatAllocate++;
        if (CountsDrawing) WaitForCard();
        milliseconds.Add(stepTime + Stopwatch.GetElapsedTime(startedAt).TotalMilliseconds);
        (DrawCalls, Quads) = (drawCalls, quads);
    }
}
