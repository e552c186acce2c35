/*
 * Divides the frames since the last tick by the time really measured, not by Interval: 30 frames
 * in 0.52 s show 57.69. The first tick only starts the measurement.
 */
using System.Diagnostics;

namespace Dragonship.Framework;

/// <summary>Shows how many frames a second really come.</summary>
public sealed class DebugInfo : CustomBehaviour
{
    const float Interval = 0.5f;

    readonly Stopwatch watch = new();
    Text mFps;
    long framesBefore;

    protected override void OnStart() => StartScheduler(() =>
    {
        if (watch.IsRunning) mFps.Value = $"FPS: {(World.FrameCount - framesBefore) / watch.Elapsed.TotalSeconds:0.00}";
        framesBefore = World.FrameCount;
        watch.Restart();
    }, Interval, -1);
}
