/*
 * Sails the sea scene frame by frame and checks the voyage itself: stops on the route, the water
 * between seas, floaters, the salvage run, and what entering the scene costs. Each test opens a
 * SeaGame in a using, changes player or route data directly, and then lets time pass. World.Run
 * advances by seconds, World.Step by one frame, and SeaGame.Until returns the seconds that its
 * condition took. SeaGame.Enter comes into the sea again, which shows what is rebuilt from the
 * data alone.
 */
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class VoyageTests
{
    [Fact]
    public void The_ship_sails_to_an_island_and_stands_there_until_it_sails_on()
    {
        using var game = new SeaGame();
        World.Run(2);
        // The route grows by about one unit a second, so two seconds give about 2.
        Assert.Equal(2, SeaGame.Route.distance, 0.3f);

        RunningManager.Instance.AddSailRoutEvent((int)SailRouteEventType.Pub);
        // Has to listen before the ship arrives, or the message would be missed; the count of 1
        // below also rules out a second opening.
        var opened = new Listener(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
        var seconds = SeaGame.Until(() => SeaGame.Route.isArrived, 10);
        Assert.InRange(seconds, 2.9f, 4.6f);
        World.Run(1);
        Assert.Equal(1, opened.Count);
        Assert.Equal(6, Camera.Main!.Size);
        Assert.Equal(SailState.STOP, SeaGame.Manager.mSailState);

        var island = SeaGame.Scene.mSeaSceneObject.Find("BackgroundNode2")!;
        Assert.InRange(island.Position.X, -0.2f, 0);

        RunningManager.Instance.EndSailRouteEvent(null);
        SeaGame.Manager.SailStart();
        // Taken after the start, so that one second of sailing must add just one unit.
        var left = SeaGame.Route.distance;
        World.Run(1);
        Assert.Equal(left + 1, SeaGame.Route.distance, 0.05f);
    }

    [Fact]
    public void Who_comes_back_to_the_sea_finds_no_island_built_that_lies_far_behind()
    {
        using var game = new SeaGame();
        RunningManager.Instance.AddSailRoutEvent((int)SailRouteEventType.Pub);
        // Puts the stop 100 units behind before the scene is entered again; its flag must then
        // still be false.
        SeaGame.Route.distance += 100;
        SeaGame.Enter();
        Assert.False(SeaGame.Route.eventInfos[0].isAlreadyCreate);
    }

    [Fact]
    public void A_ship_without_a_rudder_stays_where_it_is()
    {
        using var game = new SeaGame();
        TestPlayer.Data.mShipBuildInfos[ShipBuildType.Rudder].buildLevel = 0;
        var place = SeaGame.Route.distance;
        World.Run(3);
        // Compared without tolerance: even the smallest drift fails.
        Assert.Equal(place, SeaGame.Route.distance);
    }

    [Fact]
    public void The_water_of_the_next_sea_comes_softly_and_looks_as_it_does_to_those_who_wake_up_there()
    {
        using var game = new SeaGame();
        var last = Look();
        TestPlayer.Data.mUnlockChapterID++;
        for (var frame = 0; frame < 240; frame++)
        {
            World.Step();
            var now = Look();
            // A step of at most 0.02 a frame means that a full fade takes at least 50 frames; 240
            // leave room to fade in and out.
            Assert.InRange(now.Strength - last.Strength, -0.02f, 0.02f);
            // The sprite may change only while the flash covers it almost wholly.
            Assert.True(now.Picture == last.Picture || now.Strength > 0.95f, "the picture changed in plain sight");
            last = now;
        }

        SeaGame.Enter();
        // Picture, colour and strength must all match, so the fade has to end exactly where a
        // fresh entry begins.
        Assert.Equal(Look(), last);

        static (Sprite? Picture, Color Light, float Strength) Look()
        {
            var water = SeaGame.Scene.Object.Find("Water/Strip2/Here")!.GetComponent<SpriteRenderer>()!;
            return (water.Sprite, water.Effects.FlashColor, water.Effects.Flash);
        }
    }

    [Fact]
    public void A_floater_that_is_tapped_is_fetched_with_its_goods()
    {
        using var game = new SeaGame();
        var floater = SeaGame.Scene.CreateGoldUnit(new(3, 3.2f, 0), 0, 0.6f, "planks", false)!;
        World.Run(0.1);
        floater.mGoldComponent!.OnWorldTap(null!);
        var gun = (BattleBuildingSalvageGunObjectData)SeaGame.Manager.GetBuildingDataByType(ShipBuildType.SalvageGun)!;
        // At most 20 rounds of 0.2 seconds; all hooks are tapped, since any of them may have taken
        // the floater.
        for (var taps = 0; taps < 20 && !floater.mIsPick; taps++)
        {
            foreach (var hook in gun.mSalvageDataList) gun.ClickEvent(hook.mId);
            World.Run(0.2);
        }
        SeaGame.Until(() => !floater.IsActive, 5);
        Assert.True(floater.mIsPick);
        // A floater goes inactive in either case, so its last place tells a catch from one that
        // left on the left side.
        Assert.True(floater.Pos.X > -5, "it drifted away instead");
    }

    [Fact]
    public void A_salvage_run_lasts_twenty_seconds_and_tells_what_came()
    {
        using var game = new SeaGame();
        SeaGame.Manager.StartSalvage();
        World.Step();
        Assert.InRange(SeaGame.Manager.mSalvageAppearNum, 20, 21);
        // 20 - 5.5 leaves 14.5 seconds, shown as 00:14; the wait below measures that same rest.
        new Driver().Wait(5.5f).Expect("00:14");
        Assert.InRange(SeaGame.Until(() => !SeaGame.Manager.mIsSalvage, 25), 14.4f, 14.6f);
        Assert.InRange(SeaGame.Manager.mSalvageAppearNum, 58, 62);
    }

    [Fact]
    public void Coming_and_going_leaves_nothing_behind()
    {
        using var game = new SeaGame();
        // Five entries first, so that what is created only once is already there when the first
        // measure is taken.
        for (var i = 0; i < 5; i++) SeaGame.Enter();
        var before = Measure();
        for (var i = 0; i < 100; i++) SeaGame.Enter();
        var after = Measure();
        Assert.Equal(before.Objects, after.Objects);
        Assert.Equal(before.Listeners, after.Listeners);
        // Allows 30,000 bytes for each of the 100 entries; shrinking is no failure.
        Assert.InRange(after.Memory - before.Memory, long.MinValue, 3_000_000);

        static (int Objects, int Listeners, long Memory) Measure()
        {
            World.Run(0.1);
            return (World.Roots.Sum(Count), MessageManager.Instance.ListenerCount, GC.GetTotalMemory(true));
        }

        // Counts the object itself and everything below it: a parent with two leaves gives 3.
        static int Count(SceneObject at) => 1 + at.Children.Sum(Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Steady_frames_allocate_nothing(bool isFight)
    {
        using var game = new SeaGame();
        World.Run(3);
        if (isFight) SeaGame.Fight(100303);
        World.Run(10);
        var costly = 0;
        for (var i = 0; i < 240; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            // Counts frames that allocate, not bytes; 12 of 240 may.
            if (GC.GetAllocatedBytesForCurrentThread() != before) costly++;
        }
        // Only what is new may: another enemy, a floater, something said.
        Assert.InRange(costly, 0, 240 / 20);
    }

    sealed class Listener : IMessageHandler
    {
        public Listener(string route) => MessageManager.Instance.AddListener(route, this);
        public int Count { get; private set; }
        public void MessageCallbackHandler(string route, object? msg) => Count++;
    }
}
