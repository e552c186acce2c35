/*
 * Checks how a Figure plays clips written as text: how they move the joints, when their ends are
 * told, how they follow each other and lie on two tracks. Build makes a doll with a body and an
 * arm below it and notes each completed clip in ends. A test first lays out the clips under the
 * name that Build gives to the figure, then plays and lets the world run. The last test needs no
 * doll and gives faulty text to the parser itself.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

/// <summary>Figures whose joints are objects, so that no built pictures are needed.</summary>
public sealed class FigureTests
{
    /// <summary>
    /// With mix 0 no clip blends into the next, so the tests can expect exact values.
    /// </summary>
    const string Clips = """
        clip wave 1 loop mix 0
          arm  turn  0: 0  0.5: 90 linear
          arm  rise  100
        clip bow 0.5 mix 0
          body  turn  0: 0  0.5: 40 linear
        clip nod 0.2 mix 0
          arm   alpha  0.5
        """;

    /// <summary>
    /// Starts empty for each test, as xUnit makes a new object of the class each time.
    /// </summary>
    readonly List<string> ends = [];

    [Fact]
    public void Clips_move_the_joints_and_tell_each_end()
    {
        using var content = new ContentFolder(("a.clips", Clips));
        var figure = Build();
        figure.Play("wave");
        World.Run(0.25);
        var arm = figure.Object.FindDeep("arm")!;
        // A quarter of a second is half way to the key at 0.5, so 45 of the 90 degrees.
        Assert.Equal(-45, arm.LocalRotation, 0.1f); // clips turn clockwise
        Assert.Equal(3, arm.LocalPosition.Y, 1e-3f); // a hundred pixels are one unit of the world
        // 2.25 seconds in all hold two full runs, and a loop tells the end of each.
        World.Run(2);
        Assert.Equal(["wave", "wave"], ends);

        figure.Play("bow");
        World.Run(2);
        Assert.Equal(["wave", "wave", "bow"], ends);
        // The arm is back at its own height of 2, since bow doesn't touch it. The body keeps the
        // last pose of a clip that has ended.
        Assert.Equal((2f, -40f), (MathF.Round(arm.LocalPosition.Y, 3), MathF.Round(figure.Object.FindDeep("body")!.LocalRotation, 2)));
    }

    [Fact]
    public void What_always_holds_is_so_from_the_first_frame()
    {
        // Nothing is played here; the block at the top works by itself.
        using var content = new ContentFolder(("a.clips", "always 1\n  arm  turn  30\n" + Clips));
        var figure = Build();
        World.Step();
        Assert.Equal(-30, figure.Object.FindDeep("arm")!.LocalRotation, 0.1f);
    }

    [Fact]
    public void Who_waits_for_an_end_hears_the_next_one_whatever_was_played_meanwhile()
    {
        Faults.Expect("no clip \"unknown\"");
        using var content = new ContentFolder(("a.clips", Clips));
        var figure = Build();
        var heard = new List<string>();
        figure.Play("bow");
        // The third joins while the first is being called, so it must wait for the next end and
        // not hear this one.
        figure.OnceCompleted(() => { heard.Add("first"); figure.OnceCompleted(() => heard.Add("third")); });
        figure.Play("nod");
        figure.OnceCompleted(() => heard.Add("second"));
        World.Run(1);
        // bow was cut off by nod and never tells an end, yet the one who waited since bow is
        // called when nod ends.
        Assert.Equal(["nod"], ends);
        Assert.Equal(["first", "second"], heard);
        figure.Play("unknown"); // must not leave anybody waiting
        World.Run(1);
        Assert.Equal("third", heard[^1]);
        Assert.Contains("\"unknown\"", Assert.Single(content.Errors));
    }

    [Fact]
    public void Queued_clips_follow_and_the_second_track_lies_over_the_first()
    {
        using var content = new ContentFolder(("a.clips", Clips));
        var figure = Build();
        figure.Play("bow");
        figure.Queue("wave");
        figure.Play("nod", loop: true, track: 1);
        World.Run(0.8);
        // bow takes 0.5 seconds, so after 0.8 the queued wave has been running for 0.3.
        Assert.Equal("wave", figure.Running()!.Name);
        var arm = figure.Object.FindDeep("arm")!;
        // The height comes from wave on the first track, the alpha from nod on the second.
        Assert.Equal((3f, 0.5f), (MathF.Round(arm.LocalPosition.Y, 3), arm.GetComponent<CanvasGroup>()!.Alpha));
        figure.Running()!.Speed = 0;
        var stays = arm.LocalRotation;
        World.Run(0.2);
        Assert.Equal(stays, arm.LocalRotation);
        figure.Clear(1);
        World.Step();
        // Without the second track nothing holds the alpha, and it returns to 1.
        Assert.Equal(1, arm.GetComponent<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void Faults_in_clips_are_told_with_their_line()
    {
        var faults = new ContentFaults();
        ClipSet.Parse("x.clips", "clip a 1\n  arm trun 5\n  arm turn 0: 1 2: 3\n  arm turn 1 outBak\nclop b 1\n", faults);
        Assert.Equal([2, 3, 4, 5], faults.Found.Select(fault => fault.Line));
        Assert.Contains("\"turn\"", faults.Found[0].Text);
        Assert.Contains("\"OutBack\"", faults.Found[2].Text);
    }

    Figure Build()
    {
        var top = new SceneObject("Doll");
        var body = new SceneObject("body", top);
        // The arm's own height of 2 is what rise adds to, and the CanvasGroup shows the alpha.
        new SceneObject("arm", body) { LocalPosition = new(3, 2, 0) }.AddComponent<CanvasGroup>();
        var figure = top.AddComponent<Figure>();
        figure.Clips = "a.clips";
        figure.Completed += run => ends.Add(run.Name);
        return figure;
    }
}
