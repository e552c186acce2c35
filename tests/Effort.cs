using System.Runtime.InteropServices;

namespace Dragonship.Tests;

/// <summary>
/// What something costs in milliseconds of the processor; waiting for other programs does not count. They still slow a shared core down,
/// so a test leaves a wide margin, and <c>./play --bench</c> tells the real figures.
/// </summary>
static class Effort
{
    const int ThreadClock = 3;

    /// <summary>This thread's alone where the system tells it, for the compiler and the collector work beside it.</summary>
    public static double SoFar =>
        OperatingSystem.IsLinux() && ReadClock(ThreadClock, out var time) == 0 ? time.Seconds * 1e3 + time.Nanoseconds / 1e6 : Environment.CpuUsage.TotalTime.TotalMilliseconds;

    public static double Of(Action action)
    {
        var before = SoFar;
        action();
        return SoFar - before;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int ReadClock(int clock, out Time time);

    readonly record struct Time(nint Seconds, nint Nanoseconds);
}
