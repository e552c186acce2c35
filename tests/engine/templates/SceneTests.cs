/*
 * Checks that Scenes.LoadAsync does its work in later world steps and that a failed load changes
 * nothing. Both tests write a scene into a ContentFolder, start a load, run the world for 0.1 and
 * then look at the load, the objects and the log.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class SceneTests
{
    [Fact]
    public void A_new_scene_replaces_all_that_is_not_kept_but_never_within_the_call()
    {
        using var content = new ContentFolder(("Scene/Port.scene", """<object name="Port"><object name="Quay"/></object>"""));
        var old = new SceneObject("Old");
        // Kept hangs under Old, so it has to outlive its own parent when the new scene comes.
        var kept = new SceneObject("Kept", old);
        Scenes.Keep(kept);
        var called = 0;

        var load = Scenes.LoadAsync("Port", () => called++);
        Assert.Null(Scenes.Find("Quay"));
        World.Run(0.1);

        Assert.Equal((true, 1, "Port"), (load.IsDone, called, Scenes.Current));
        Assert.Equal((false, true), (old.IsAlive(), kept.IsAlive()));
        Assert.NotNull(Scenes.Find("Quay"));
    }

    [Fact]
    public void A_missing_scene_leaves_everything_as_it_is()
    {
        Faults.Expect("Prot.scene");
        using var content = new ContentFolder(("Scene/Port.scene", "<object/>"));
        var old = new SceneObject("Old");

        var load = Scenes.LoadAsync("Prot", () => Assert.Fail("there is no such scene"));
        World.Run(0.1);

        Assert.Equal((true, true, true), (load.IsDone, load.HasFailed, old.IsAlive()));
        // Single also proves that the failure is logged just once.
        Assert.Contains("Scene/Prot.scene", Assert.Single(content.Errors));
    }
}
