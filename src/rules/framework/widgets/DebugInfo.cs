using System.Diagnostics;

namespace Dragonship.Framework;

/// <summary>Shows how many frames a second really come, if the settings ask for it.</summary>
public sealed class DebugInfo : CustomBehaviour
{
    const float Interval = 0.5f;

    readonly Stopwatch watch = new();
    Text mFps;
    long framesBefore;

    protected override void OnStart()
    {
        Object.SetActive(GameSettings.Instance.SHOW_FPS);
        StartScheduler(Show, Interval, -1);
    }

    void Show()
    {
        if (watch.IsRunning) mFps.Value = $"FPS: {(PictureRate.Drawn - framesBefore) / watch.Elapsed.TotalSeconds:0.00}";
        framesBefore = PictureRate.Drawn;
        watch.Restart();
    }
}
