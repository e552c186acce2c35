using System.Diagnostics;

namespace Dragonship.Tests;

/// <summary>For tests with a server, which answers in the machine's time and not in the game's.</summary>
static class RealTime
{
    // Only so that a broken test ends: however busy the machine is, it must never be what a sound one runs into.
    static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    /// <summary>Lets the game run, with a pause before each frame, until something is so.</summary>
    public static void RunUntil(Func<bool> isTrue, Action? pause = null)
    {
        for (var watch = Stopwatch.StartNew(); !isTrue(); World.Step())
        {
            if (watch.Elapsed > patience) Assert.Fail("It took too long. " + ScreenReader.Describe());
            if (pause != null) pause();
            else Thread.Sleep(10);
        }
    }
}
