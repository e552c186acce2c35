/*
 * Tests how entities, their components and timers live under one MasterEntity. The tests call
 * master.Update or FixedUpdate themselves, so time moves by just the seconds they pass in, and
 * then compare the counters kept by Thing and Part. xUnit builds a new EntityTests for every case,
 * so the master is made anew and Dispose resets the world afterwards.
 */
using Dragonship.Tests;

namespace Zu.Combat.Tests;

public sealed class EntityTests : IDisposable
{
    readonly MasterEntity master = MasterEntity.Create();

    public void Dispose() => World.Reset();

    sealed class Thing : Entity
    {
        public int Ends;
        public override void OnDestroy()
        {
            Ends++;
            Destroy(this); // as a part that asks for the end of the whole does
        }
    }

    class Part : Component
    {
        public int Updates;
        public override void Update(float dt) => Updates++;
    }

    sealed class BrokenPart : Part
    {
        public override void Update(float dt)
        {
            // Counts before it throws, so a test can see that the failed update was begun.
            base.Update(dt);
            throw new InvalidOperationException();
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 3)]
    [InlineData(-1, 10)]
    public void A_timer_fires_once_more_than_it_loops(int loops, int expected)
    {
        var fired = 0;
        Entity.Create<Thing>().StartScheduler(() => fired++, 0.5f, loops);
        // 300 steps of 1/60 make 5 seconds: an endless timer of 0.5 seconds fires 10 times, one
        // with 2 loops at 0.5, 1 and 1.5.
        for (var i = 0; i < 300; i++) master.Update(1 / 60f);
        Assert.Equal(expected, fired);
    }

    [Fact]
    public void A_failing_component_stops_nobody_else_and_new_ones_wait_for_the_next_update()
    {
        Faults.Expect("BrokenPart");
        var thing = Entity.Create<Thing>();
        var part = thing.AddComponent<Part>();
        var broken = Entity.Create<Thing>().AddComponent<BrokenPart>();
        Part? late = null;
        // A delay of 0 fires within the next update, so the late part is born in the middle of it
        // and must still stand at 0 afterwards.
        thing.StartSchedulerOnce(() => late = Entity.Create<Thing>().AddComponent<Part>(), 0);
        master.Update(1);
        Assert.Equal((1, 1, 0), (part.Updates, broken.Updates, late!.Updates));
        master.Update(1);
        Assert.Equal((2, 2, 1), (part.Updates, broken.Updates, late.Updates));
        Assert.Same(broken, broken.Entity.GetComponent<Part>());
    }

    [Fact]
    public void The_end_reaches_everything_below_exactly_once_and_frees_it()
    {
        var thing = Entity.Create<Thing>();
        var child = thing.CreateChild<Thing>();
        var part = child.AddComponent<Part>();
        var freed = thing.CreateChild<Thing>();
        freed.SetParent(null);
        Entity.Destroy(thing);
        // Asked again from outside, after OnDestroy has already asked from within; Ends must stay
        // at 1.
        Entity.Destroy(thing);
        Assert.Equal((1, 1, 0), (thing.Ends, child.Ends, freed.Ends));
        Assert.False(Entity.IsVaild(child));
        master.Update(1);
        Assert.DoesNotContain(part, master.AllComponents);
        Assert.Equal([freed], master.Entities[typeof(Thing)]);
        Assert.Empty(master.Children);
    }

    sealed class Sleeper : Part
    {
        /// <summary>
        /// Starts as false like every auto-property, so the part is updated below only because
        /// adding it switches it on.
        /// </summary>
        public override bool Enable { get; set; }
    }

    [Fact]
    public void Components_begin_switched_on_and_rest_or_leave_one_by_one()
    {
        var thing = Entity.Create<Thing>();
        var part = thing.AddComponent<Sleeper>();
        var fired = 0;
        thing.StartScheduler(() => fired++, 0, -1);
        Assert.Throws<ArgumentException>(() => thing.AddComponent<Sleeper>());
        MasterEntity.Init();

        thing.GetComponent<UpdateComponent>()!.Enable = false;
        master.Update(1);
        Assert.Equal((0, 1), (fired, part.Updates));

        thing.GetComponent<UpdateComponent>()!.Enable = true;
        thing.RemoveComponent<Sleeper>();
        // FixedUpdate runs timers and Update of parts too: the timer fires for the first time, and
        // the removed Sleeper stays at 1. Below, BrokenPart's exception reaches the caller, which
        // master.Update prevents.
        master.FixedUpdate(1);
        Assert.Equal((1, 1), (fired, part.Updates));

        thing.AddComponent<BrokenPart>();
        Assert.Throws<InvalidOperationException>(() => master.FixedUpdate(1));
    }

    [Fact]
    public void Two_values_change_places()
    {
        string[] pair = ["a", "b"];
        ObjectHelper.Swap(ref pair[0], ref pair[1]);
        Assert.Equal(["b", "a"], pair);
    }
}
