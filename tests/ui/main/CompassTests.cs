/*
 * Tests the compass of the main screen, with which the player spends a use, explores and picks a
 * stop. The constructor opens a screen with the compass unlocked and finds its component, and
 * Dispose closes the screen again, so each test has its own. An exploration runs for some seconds
 * before a point can be tapped, which is why the waits and the order of taps matter. The other
 * tests cover an empty compass, a restart, an exploration without result and the swing of the
 * needle.
 */
using Dragonship.UI.Main;
using Dragonship.UI.Voyage;

namespace Dragonship.Tests;

public sealed class CompassTests : IDisposable
{
    readonly MainScreen screen = new(() => TestPlayer.Unlock("FunctionDownWidget", "FunctionCompass"));
    readonly NormalUIs compass;

    public CompassTests()
    {
        compass = screen.Main.GetComponentInChildren<NormalUIs>()!;
        screen.Wait(1);
    }

    public void Dispose() => screen.Dispose();

    [Fact]
    public void The_player_chooses_a_stop_and_sails_there_before_looking_out_again()
    {
        var uses = TestPlayer.Data.mShipCompassTimes;
        screen.Expect($"{uses}/5").Tap("Explore").Wait(0.5f);
        // The use is paid at the start of the exploration, while the points cannot be chosen yet.
        // They can be after the further eight seconds.
        Assert.Equal(uses - 1, TestPlayer.Data.mShipCompassTimes);
        Assert.False(compass.IsCanClickLand);

        screen.Wait(8);
        Assert.True(compass.IsCanClickLand);
        screen.Tap("Point0").Wait(2);
        Assert.Single(MainScreen.Route.eventInfos);

        // The chosen stop is still ahead, so this tap brings a message and costs nothing. After
        // GoOnSail the same tap takes the second use.
        screen.Tap("Explore").Until("航行探索中");
        Assert.Equal(uses - 1, TestPlayer.Data.mShipCompassTimes);
        StopDialog.GoOnSail();
        screen.Tap("Explore").Wait(0.1f);
        Assert.Equal(uses - 2, TestPlayer.Data.mShipCompassTimes);
    }

    [Fact]
    public void A_new_start_keeps_what_an_exploration_cost_and_brought_but_not_its_stop()
    {
        screen.Tap("Explore").Wait(8.5f).Tap("Point0").Wait(2);
        Assert.Single(MainScreen.Route.eventInfos);
        // A restart loads the player anew. The uses and the explored share must come through
        // unchanged, while the stop on the route is dropped.
        var before = (TestPlayer.Data.mShipCompassTimes, TestPlayer.Data.mSailExplore);
        screen.Player.Restart();
        Assert.Equal(before, (TestPlayer.Data.mShipCompassTimes, TestPlayer.Data.mSailExplore));
        Assert.Empty(MainScreen.Route.eventInfos);
    }

    [Fact]
    public void A_tired_compass_offers_a_film()
    {
        TestPlayer.Data.mShipCompassTimes = 0;
        // A quarter of the rest is still to go, so the picture must be filled to 1 - 1/4 = 0.75.
        TestPlayer.Data.mShipCompassRecoveTime = StaticDataInterface.Configs.GetLongDataById("ShipCompassRecoveTime") / 4;
        screen.Wait(0.1f);
        Assert.Equal(0.75f, Assert.Single(ScreenReader.Find("Explore/Recovery")).GetComponent<Image>()!.FillAmount, 0.02f);
        Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        screen.Tap("Explore").Until("CompassAdDialog").Wait(0.5f).Tap("Film").UntilGone("CompassAdDialog").Tap("Explore").Wait(0.5f).ExpectNot("CompassAdDialog");
        // The film brings three uses and the exploration after it takes one, which leaves 2.
        Assert.Equal(2, TestPlayer.Data.mShipCompassTimes);
    }

    [Fact]
    public void The_card_of_a_tired_compass_goes_when_the_compass_has_had_its_rest()
    {
        (TestPlayer.Data.mShipCompassTimes, TestPlayer.Data.mShipCompassRecoveTime) = (0, 3);
        // Three seconds of rest remain, and the card must close by itself when they are over. The
        // use won by the rest is spent by the next tap, so the count is 0 again, and no card may
        // come up.
        screen.Tap("Explore").Until("CompassAdDialog").UntilGone("CompassAdDialog").Tap("Explore").Wait(0.5f);
        Assert.Equal(0, TestPlayer.Data.mShipCompassTimes);
        Assert.False(DialogManager.Instance.IsDialogExist());
    }

    [Fact]
    public void An_exploration_that_finds_nothing_known_leaves_the_compass_free()
    {
        // Without rows an exploration has nothing to offer. It has to end by itself, or the second
        // tap would be answered with the message of a running one.
        StaticDataInterface.SailEvent.mDatas.Clear();
        screen.Tap("Explore").Wait(1).Expect("Explore");
        screen.Tap("Explore").ExpectNot("航行探索中");
    }

    [Fact]
    public void The_needle_stays_within_its_swing_after_a_hitch()
    {
        var needle = screen.Main.Object.FindDeep("Needle")!;
        compass.mCompassRotateSpeed = 6000; // far beyond the end in one frame
        World.Step();
        World.Step();
        Assert.InRange(needle.LocalRotation, -60, 60);
        // The speed may have turned its sign at the end of the swing, so the direction is kept and
        // the amount alone is reset. In 240 steps the needle must then pass 30 on both sides,
        // which one stuck at an end would not.
        compass.mCompassRotateSpeed = 60 * Math.Sign(compass.mCompassRotateSpeed);
        var places = new List<float>();
        for (var i = 0; i < 240; i++)
        {
            World.Step();
            places.Add(needle.LocalRotation);
        }
        Assert.True(places.Min() < -30 && places.Max() > 30);
    }
}
