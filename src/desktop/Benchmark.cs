using System.Collections;
using System.Diagnostics;
using System.Globalization;
using Dragonship.Data;
using Dragonship.Framework;
using Dragonship.Model;

namespace Dragonship.Desktop;

/// <summary>
/// Measures the moments that ask most of the machine and prints "name: value" lines. Times are those of whole frames, until the graphics
/// card has drawn them.
/// </summary>
sealed class Benchmark(WindowHost window)
{
    const int LastStage = 8, LargestFight = 100303; // nowhere do more enemies come at a time
    const int WarmFrames = 600, Frames = 600;
    const int Rounds = 60;
    const int Luck = 7; // the same things happen each time
    const float ScrollTime = 4;
    const int FramesToOpen = 30;
    const double HeadlessSeconds = 60;

    /// <summary>What is measured, each begun in an empty world.</summary>
    static readonly (string Name, Action Begin)[] stages =
    [
        ("sail", () => Voyages.Sail(LastStage)),
        ("fight", () => Voyages.Fight(LargestFight)),
        ("list", () => Voyages.Sail(LastStage)),
        ("crowd", Crowd.Gather),
    ];

    /// <summary>One step for each frame of the window.</summary>
    public IEnumerator Run()
    {
        yield return null; // the first picture shows now
        Print("start.first_picture_ms", (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds);
        foreach (var (name, begin) in stages)
        {
            World.Reset();
            Dice.Seed(Luck);
            begin();
            for (var i = 0; i < WarmFrames; i++) yield return null;
            DialogManager.Instance.DestroyAllDialog(); // what came up meanwhile is not what is measured
            yield return null;

            ScrollView? list = null;
            if (name == "list")
            {
                window.Costs.Clear();
                DialogManager.Instance.CreateDialog(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Normal });
                while ((list = Scenes.Find("MyHerosDialog")?.GetComponentInChildren<ScrollView>()) == null) yield return null;
                for (var i = 0; i < FramesToOpen; i++) yield return null;
                Print("list.open_ms", window.Costs.Percentile(1)); // the longest frame while the dialog came up for the first time
            }

            window.Costs.Clear(Frames + 1);
            window.Costs.CountsDrawing = true;
            var worked = Environment.CpuUsage.TotalTime;
            for (var i = 0; i < Frames; i++)
            {
                if (list != null) list.Position = new(0, 0.5f + 0.5f * MathF.Cos(i * World.FrameTime * (MathF.Tau / ScrollTime)));
                yield return null;
            }
            worked = Environment.CpuUsage.TotalTime - worked;
            window.Costs.CountsDrawing = false;
            Print($"{name}.frame_ms.median", window.Costs.Percentile(0.5));
            Print($"{name}.frame_ms.p99", window.Costs.Percentile(0.99));
            Print($"{name}.frame_ms.longest", window.Costs.Percentile(1));
            Print($"{name}.cpu_ms_per_frame", worked.TotalMilliseconds / Frames); // of all cores, so it hardly depends on what else they do
            Print($"{name}.alloc_bytes_per_frame", window.Costs.AllocatedBytes / Frames);
            Print($"{name}.frames_that_allocate", window.Costs.FramesThatAllocate);
            Print($"{name}.draw_calls", window.Costs.DrawCalls);
            Print($"{name}.sprites", window.Costs.Quads);
            if (name == "crowd") Print("batch.ratio", window.CompareWithBareBatch(Rounds));

            var start = Stopwatch.GetTimestamp();
            World.Run(HeadlessSeconds);
            Print(name == "sail" ? "headless.speed" : $"headless.speed.{name}", HeadlessSeconds / Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        Print("memory_mb", Process.GetCurrentProcess().WorkingSet64 / 1048576.0);
    }

    static void Print(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.##}"));
}
