/*
 * Checks how an Animator moves between the states of a machine written as text while a Figure on
 * the same object plays the clips. Each test lays out both texts with Content, makes the doll with
 * Build, sets triggers and switches and lets the world run. The content folder must be there
 * before the doll and stay until the test ends. What counts is the state after some time, not the
 * picture.
 */
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class AnimatorTests
{
    const string Clips = """
        clip idle 1 loop
        clip move 0.5 loop
        clip strike 0.4
        clip dead 0.5
        """;

    /// <summary>
    /// The doll begins in idle, the first state listed. The ways under any are open from other
    /// states, but dead is final: only its own way, Appear, leads out by a trigger.
    /// </summary>
    const string Machine = """
        triggers Attack Dead Appear
        idle
          Moving -> move
        move speed 2
          !Moving -> idle
        attack clip strike
          end -> idle
        dead final
          Appear -> idle
        any
          Dead -> dead
          Attack -> attack
        """;

    /// <summary>
    /// The trigger is set anew in each frame, yet a running strike of 0.4 seconds goes on to its
    /// end. Triggers don't pile up either: after sixty of them just one more strike follows the
    /// third.
    /// </summary>
    [Fact]
    public void A_trigger_waits_for_its_turn_and_does_not_start_the_clip_anew()
    {
        using var content = Content();
        var (animator, figure) = Build();
        var strikes = 0;
        figure.Completed += run => strikes += run.Name == "strike" ? 1 : 0;
        for (var i = 0; i < 60; i++)
        {
            animator.SetTrigger("Attack");
            World.Step();
        }
        Assert.Equal(2, strikes);
        Assert.Equal("attack", animator.State);
        World.Run(0.7); // the third strike and the one that was asked for meanwhile
        Assert.Equal("idle", animator.State);
    }

    [Fact]
    public void Switched_off_and_on_the_dead_live_again()
    {
        using var content = Content();
        var (animator, _) = Build();
        animator.SetBool("Moving", true);
        // An unknown trigger is passed over and, as the last check shows, isn't reported as a
        // fault of the content.
        animator.SetTrigger("NobodyKnows");
        World.Step();
        Assert.Equal("move", animator.State);
        animator.SetTrigger("Dead");
        // Attack is set in the same frame but must not bring the dead back.
        animator.SetTrigger("Attack");
        World.Run(2);
        Assert.Equal("dead", animator.State);

        animator.Object.SetActive(false);
        World.Step();
        animator.Object.SetActive(true);
        World.Run(0.1);
        // Being switched on again puts the machine back to its first state and forgets the
        // switches too.
        Assert.Equal(("idle", false), (animator.State, animator.GetBool("Moving")));
        Assert.Empty(content.Errors);
    }

    [Fact]
    public void States_can_be_played_from_any_part_at_any_speed()
    {
        using var content = Content();
        var (animator, figure) = Build();
        animator.Play("move", 0.5f);
        Assert.Equal(0.5f, animator.NormalizedTime);
        // Without it the way !Moving -> idle would leave the state at once.
        animator.SetBool("Moving", true);
        World.Run(0.25); // two seconds of the clip in one
        // A quarter of a second at speed 2 is one full run of the 0.5 second clip. The time goes
        // on counting past 1 in a loop, so 0.5 becomes 1.5.
        Assert.Equal(1.5f, animator.NormalizedTime, 1e-3f);
        animator.Speed = 0;
        // One step lets the new speed reach the figure before its time is noted.
        World.Step();
        var time = figure.Running()!.Time;
        World.Run(1);
        Assert.Equal(time, figure.Running()!.Time, 0.05f);
    }

    static ContentFolder Content() => new(("a.clips", Clips), ("a.animator", Machine));

    static (Animator, Figure) Build()
    {
        var doll = new SceneObject("Doll");
        var figure = doll.AddComponent<Figure>();
        figure.Clips = "a.clips";
        // The machine is named before the animator joins the object, and the figure with its clips
        // is already there.
        var animator = new Animator { Machine = "a.animator" };
        doll.AddComponent(animator);
        return (animator, figure);
    }
}
