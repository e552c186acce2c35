/*
 * Checks tweens and the sequences built from them: when steps begin, where they depart from, and
 * how they restart, loop, end, get killed or are completed early. Each test builds its tweens on
 * the ship, lets the world run for a given time and compares the pose of the ship and the calls
 * noted so far. Nothing moves until the world runs, except by Complete. The world is shared, so it
 * is reset before the ship is made and again after each test.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class TweenTests : IDisposable
{
    readonly SceneObject ship = Fresh();
    readonly List<string> calls = [];

    /// <summary>
    /// The reset must come first, so that the ship is made in the clean world.
    /// </summary>
    static SceneObject Fresh()
    {
        World.Reset();
        return new("Ship");
    }

    public void Dispose() => World.Reset();

    [Fact]
    public void Steps_depart_from_where_the_target_is_when_they_begin()
    {
        // Append begins after the step before it, Join together with it, and Call with a time
        // counts from the start of the sequence. So the ship rises from 0 to 1 second, waits until
        // 1.5 and sinks until 2.5.
        new Sequence()
            .Append(ship.TweenMoveY(10, 1).With(Ease.Linear))
            .Join(ship.TweenScale(3, 0.5f))
            .Call(() => calls.Add("arrived"))
            .Interval(0.5f)
            .Append(ship.TweenMoveY(0, 1).With(Ease.Linear))
            .Call(0.25f, () => calls.Add("under way"));
        ship.Position = new(2, 5, 0); // the start pose, set after the building

        World.Run(0.5);
        // Half way from 5, not from the 0 it had while the sequence was built, up to 10.
        Assert.Equal((7.5f, 3f), (MathF.Round(ship.Position.Y, 3), ship.LocalScale.X));
        Assert.Equal(["under way"], calls);
        World.Run(1);
        Assert.Equal(10, ship.Position.Y, 1e-3f);
        Assert.Equal(["under way", "arrived"], calls);
        World.Run(0.5);
        Assert.Equal(5, ship.Position.Y, 1e-3f);
        World.Run(0.5);
        Assert.Equal(new(2, 0, 0), ship.Position);
    }

    [Fact]
    public void What_restarts_departs_from_where_the_target_is_then()
    {
        var jump = new Sequence().Append(ship.TweenMoveBy(new(0, 2, 0), 1)).Append(ship.TweenScale(2, 1)).Call(() => calls.Add("landed"));
        World.Run(3);
        ship.Position = new(5, 5, 0);
        ship.LocalScale = new(1);
        // A finished sequence can start again, and its move by 2 now counts from the new place.
        jump.Restart();
        World.Run(0.5);
        jump.Restart(); // under way: once more, not twice at a time
        var start = ship.Position.Y;
        World.Run(1.1);
        Assert.Equal(start + 2, ship.Position.Y, 1e-3f);
        World.Run(2);
        Assert.Equal(new(2), ship.LocalScale);
        // The run cut short by the second restart never got to its call, so there are two and not
        // three.
        Assert.Equal(["landed", "landed"], calls);
    }

    [Fact]
    public void Kill_calls_nothing_and_complete_makes_up_for_the_rest()
    {
        Sequence Build() => new Sequence().Append(ship.TweenMoveY(4, 1)).Call(() => calls.Add("step")).Append(ship.TweenMoveY(8, 1)).OnEnd(() => calls.Add("end"));
        var killed = Build();
        World.Run(0.5);
        killed.Kill();
        World.Run(3);
        Assert.Empty(calls);
        // A killed sequence leaves the ship where it was, neither at the start nor at the goal.
        Assert.InRange(ship.Position.Y, 1, 3.9f);

        var completed = Build();
        World.Run(0.5);
        completed.Complete();
        // Complete works at once, without another step of the world, and the calls still open are
        // made just one time.
        Assert.Equal(8, ship.Position.Y);
        World.Run(3);
        Assert.Equal(["step", "end"], calls);
    }

    /// <summary>
    /// x is the height expected of the ship. A yoyo after 1.25 seconds has come back a quarter of
    /// the way, 4 - 1 = 3; after 2.25 it's on the way up again, at 1. A loop count of -1 means no
    /// end.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, 2.5, 2)] // half way of the third run
    [InlineData(LoopKind.Yoyo, 1.25, 3)]
    [InlineData(LoopKind.Yoyo, 2.25, 1)]
    public void Loops_without_end_come_back_to_the_start(LoopKind kind, double seconds, float x)
    {
        new Sequence().Append(ship.TweenMoveY(4, 1).With(Ease.Linear)).Loops(-1, kind);
        World.Run(seconds);
        Assert.Equal(x, ship.Position.Y, 1e-2f);
    }

    [Fact]
    public void A_looping_sequence_makes_its_calls_in_every_run()
    {
        var sequence = new Sequence().Append(ship.TweenRotateBy(720, 1)).Call(() => calls.Add("turn")).Loops(3);
        World.Run(2.5);
        Assert.Equal(2, calls.Count);
        Assert.False(sequence.IsFinished);
        World.Run(0.6);
        Assert.Equal(3, calls.Count);
        Assert.True(sequence.IsFinished);
        // Each run starts from the same angle, so three of them end at 720 and not at 2160. The
        // angle isn't cut down to one turn.
        Assert.Equal(720, ship.LocalRotation, 1e-2f);
    }

    [Fact]
    public void A_sequence_ends_with_the_last_of_its_targets_and_runs_on_inactive_ones()
    {
        var flag = new SceneObject("Flag");
        new Sequence().Append(ship.TweenMoveY(1, 1)).Append(flag.TweenMoveY(1, 1)).Call(() => calls.Add("flag up"));
        new Sequence().Append(ship.TweenMoveY(1, 1)).Call(() => calls.Add("lost"));
        flag.SetActive(false);
        World.Run(0.5);
        ship.Destroy();
        World.Run(2);
        // The first sequence still has the flag to move and goes on, although the flag is
        // inactive. The second had only the ship, so it ends without its call.
        Assert.Equal(["flag up"], calls);
        Assert.Equal(1, flag.Position.Y);
    }

    [Fact]
    public void Killing_the_tweens_of_an_object_spares_the_others()
    {
        var sequence = new Sequence().Append(ship.TweenMoveY(1, 1)).Join(Tween.Value(0, 9, 1, value => calls.Add($"{value:0}")));
        World.Step();
        // The value tween in the same sequence has no object and runs on to 9; the sequence then
        // finishes as usual.
        ship.KillTweens();
        World.Run(1);
        Assert.InRange(ship.Position.Y, 0, 0.1f);
        Assert.Equal("9", calls[^1]);
        Assert.True(sequence.IsFinished);
    }

    [Fact]
    public void A_path_keeps_an_even_speed_and_a_shake_comes_to_rest()
    {
        ship.TweenPath([new(3, 0, 0), new(3, 1, 0)], 4).With(Ease.Linear);
        World.Run(1.5);
        // The path is 3 + 1 = 4 long and takes 4 seconds, so one unit a second. Equal time for
        // both parts would put the ship at 2.25 instead.
        Assert.Equal(1.5f, ship.Position.X, 1e-2f);
        World.Run(2.5);
        Assert.Equal(new(3, 1, 0), ship.Position);

        ship.TweenShake(0.5f, 0.3f);
        World.Run(0.12);
        Assert.NotEqual(new(3, 1, 0), ship.Position);
        World.Run(0.4);
        // The shake must end exactly on the old place, or repeated shakes would make things
        // wander.
        Assert.Equal(new(3, 1, 0), ship.Position);
    }

    [Fact]
    public void An_own_curve_may_overshoot()
    {
        // The pairs are time and share of the way, and a share isn't held to 1: 1.5 of 10 gives 15
        // half way through.
        ship.TweenMoveY(10, 1).With(Curve.Parse("0 0, 0.5 1.5, 1 1"));
        World.Run(0.5);
        Assert.Equal(15, ship.Position.Y, 0.1f);
        World.Run(0.5);
        Assert.Equal(10, ship.Position.Y, 1e-3f);
    }

    [Fact]
    public void Every_ease_leads_from_the_start_to_the_end()
    {
        // Goes through the enum itself, so a new ease is checked without a change here.
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0), 1e-4f);
            Assert.Equal(1, ease.At(1), 1e-4f);
        }
    }
}
