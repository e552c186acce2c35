using System.Diagnostics;

namespace Dragonship.Framework;

/// <summary>Shows how many frames a second really come, if the settings ask for it.</summary>
public sealed class DebugInfo : CustomBehaviour
{
    const float Interval = 0.5f;

    readonly Stopwatch watch = new();
    Text mFps;
    long framesBefore;

    /// <summary>Seconds from one picture to the next, since the number was last written. The steps of the world are always as long.</summary>
    double AverageFrameTime => watch.Elapsed.TotalSeconds / (PictureRate.Drawn - framesBefore);

    protected override void OnStart()
    {
        Object.SetActive(GameSettings.Instance.SHOW_FPS);
        StartScheduler(Show, Interval, -1);
    }

    void Show()
    {
        if (watch.IsRunning) mFps.Value = $"FPS: {1 / AverageFrameTime:0.00}";
        framesBefore = PictureRate.Drawn;
        watch.Restart();
    }
}
