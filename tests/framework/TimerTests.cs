/*
 * Checks the timers of a CustomBehaviour by running the world for a given time and counting or
 * logging the calls. Clerk is an empty behaviour that only gives the tests an object to start
 * timers on.
 */
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

public sealed class TimerTests : IDisposable
{
    readonly Clerk clerk = new SceneObject("Clerk").AddComponent<Clerk>();

    public void Dispose() => World.Reset();

    /// <summary>
    /// Loops of -1 go on without end, while 0 and 1 both fire once. An interval of 0 fires in every
    /// frame: 30 times in half a second, at 60 frames each second.
    /// </summary>
    [Theory]
    [InlineData(-1, 1f, 5.5, 5)]
    [InlineData(0, 1f, 5.5, 1)]
    [InlineData(1, 1f, 5.5, 1)]
    [InlineData(3, 1f, 5.5, 3)]
    [InlineData(-1, 0f, 0.5, 30)]
    [InlineData(-1, 60f, 600, 10)]
    public void A_timer_fires_as_often_as_asked(int loops, float interval, double seconds, int expected)
    {
        var fired = 0;
        clerk.StartScheduler(() => fired++, interval, loops);
        World.Run(seconds);
        Assert.Equal(expected, fired);
    }

    [Fact]
    public void Callbacks_may_start_and_stop_timers_and_fail()
    {
        Faults.Expect("Update Exception", "meant to fail");
        var log = new List<string>();
        long late = 0;
        // The callback reads "late" when it fires, after the assignment below. Stopping that timer
        // does not recall a call already due in this frame, the timer started with no delay waits
        // for a later frame, and the exception does not hold up the others.
        clerk.StartSchedulerOnce(() =>
        {
            clerk.RemoveScheduler(late);
            clerk.StartSchedulerOnce(() => log.Add("new"), 0);
            log.Add("first");
            throw new InvalidOperationException("meant to fail");
        }, 0.1f);
        late = clerk.StartScheduler(() => log.Add("stopped"), 0.1f, -1);

        World.Run(0.1);
        Assert.Equal(["first", "stopped"], log); // both were due in this frame
        World.Run(1);
        Assert.Equal(["first", "stopped", "new"], log);
    }

    [Fact]
    public void Timers_rest_while_their_object_is_inactive()
    {
        var fired = 0;
        clerk.StartSchedulerOnce(() => fired++, 1);
        World.Run(0.7);
        clerk.Object.SetActive(false);
        World.Run(5);
        Assert.Equal(0, fired);
        clerk.Object.SetActive(true);
        // 0.7 and 0.35 seconds make 1.05, just enough: the time before the pause is kept and the
        // five inactive seconds do not count.
        World.Run(0.35);
        Assert.Equal(1, fired);
    }

    [Fact]
    public async Task An_async_routine_goes_on_when_its_time_has_come()
    {
        var wait = clerk.WaitAsync(1);
        World.Run(0.9);
        Assert.False(wait.IsCompleted);
        World.Run(0.2);
        Assert.True(await wait);
    }

    sealed class Clerk : CustomBehaviour;
}
