/*
 * Plays the work on board a TestShip: building sites, hooks, deck events, and where the crew stand
 * and when they speak. The first argument is the stage of the ship; most tests of sites and hooks
 * take a crew of 0, so that nothing is done except by the test's own calls. Levels, gold and
 * heroes are written straight into TestPlayer.Data, and the game acts on them as time runs. Click
 * counts are often set or raised directly, and a short World.Run then lets the game notice them.
 */
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class DeckTests
{
    [Fact]
    public void A_site_is_built_by_taps_alone_and_counts_once()
    {
        using var ship = new TestShip(2, crew: 0);
        var helm = TestPlayer.Data.mShipBuildInfos[ShipBuildType.Rudder];
        helm.buildLevel = 1;
        // Level 1 and pending: the state of a rudder whose next level is being built.
        helm.buildStatus = TaskStatus.Pending;
        var site = SeaGame.Manager.mScene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Rudder)!;

        for (var taps = 0; site.curClickNum < site.needClickNum; taps++)
        {
            // Stops the test if taps do not bring the site to its goal, instead of looping
            // forever.
            Assert.True(taps < 20);
            site.EventClick(1);
        }
        World.Run(0.1f);
        // Asks a second time for a site that the frames above have already finished; the level
        // must be 2, not 3.
        site.EventFinish(false);

        Assert.Equal(2, helm.buildLevel);
        Assert.False(site.IsActive);
        Assert.Empty(ship.Faults);
    }

    [Fact]
    public void A_site_that_is_given_a_time_is_gone_undone_when_it_is_over()
    {
        using var ship = new TestShip(2, crew: 0);
        var site = SeaGame.Scene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Rudder)!;
        site.mEventDuration = 1;
        // Until gives back the seconds passed, so this checks the moment and not only that the
        // site goes.
        Assert.Equal(1, SeaGame.Until(() => !site.IsActive, 2), 0.05f);
        Assert.False(site.mIsFinishEvent);
    }

    /// <summary>
    /// The price lies exactly between the cases: 60 gold builds the gun, 59 leaves the slot at
    /// level 0 and brings up the word about missing gold. The site closes in both.
    /// </summary>
    [Theory]
    [InlineData(60, 1, "XiaoShengJi", "金币不足，火炮没能建成")]
    [InlineData(59, 0, "金币不足，火炮没能建成", "XiaoShengJi")]
    public void A_gun_is_paid_when_it_stands_and_whoever_cannot_is_told(long gold, int level, string seen, string notSeen)
    {
        using var ship = new TestShip(2, crew: 0);
        TestPlayer.Data.mGunSlotInfos[3].gunLevel = 0;
        var site = SeaGame.Scene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Turret3)!;
        // Set after the site exists, so the result depends on the gold there is at the finish.
        TestPlayer.Data.mProps[Constant.Gold_ID] = gold;

        // Fills the count without taps; the site finishes by itself in the frames that follow.
        site.curClickNum = site.needClickNum;
        new Driver().Until(seen, 0.5f).ExpectNot(notSeen).ExpectNot("GetFunctionDialog");
        Assert.Equal((level, false), (TestPlayer.Data.mGunSlotInfos[3].gunLevel, site.IsActive));
    }

    [Theory]
    [InlineData(ShipBuildType.Food, "fish_red", "没有炉灶，急性子鲷只好放回海里")]
    [InlineData(ShipBuildType.Decomposing, "clock", "没有拆解台，散架的钟只好放回海里")]
    public void What_nobody_can_use_on_board_is_let_go_with_a_word(ShipBuildType facility, string item, string word)
    {
        using var ship = new TestShip(3, crew: 0);
        var isCatch = facility == ShipBuildType.Food;
        // Without the facility first, then with it: at level 0 the item is not kept and the word
        // appears, at level 1 the box holds the item and nothing is said.
        foreach (var level in new[] { 0, 1 })
        {
            TestPlayer.Data.mShipBuildInfos[facility].buildLevel = level;
            if (isCatch) SeaGame.Ship.ObtainFinishingBoxItem(item);
            else SeaGame.Ship.ObtainSalvageBoxItem(item);
            Assert.Equal(level > 0 ? item : "", isCatch ? SeaGame.Ship.mFishingBoxId : SeaGame.Ship.mSalvageBoxId);
            // Waits until the word has gone, or the check of the next round would still find it.
            if (level == 0) new Driver().Expect(word).UntilGone(word);
            else new Driver().ExpectNot(word);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void After_a_victory_everybody_cheers_where_he_can_be_seen(int stage)
    {
        using var ship = new TestShip(stage);
        var crew = SeaGame.Manager.GetCrewData();
        SeaGame.Fight(100101);
        // Everybody must be at work at the guns when the victory comes, so that the cheer has to
        // break off a running action.
        SeaGame.Until(() => crew.All(one => one.CurCrewActionType == CrewActionType.Reload));
        foreach (var one in crew) one.SetPosWithOutZ(default); // all at one gun
        SeaGame.Manager.GameFinish(false, false);

        HashSet<BattleCrewObjectData> glad = [];
        SeaGame.Until(() =>
        {
            // Gathers whoever has cheered at some look, so they need not all be in that state at
            // the same moment.
            glad.UnionWith(crew.Where(one => one.BattleBaseObjectUnit!.Animator!.State == "cheer"));
            return glad.Count == crew.Count;
        }, 3);
        // Two are too close only if both distances are under 0.6; 0.7 apart in x on the same
        // height is enough.
        Assert.All(crew, one => Assert.DoesNotContain(crew, other => other != one && Math.Abs(other.Pos.X - one.Pos.X) < 0.6f && Math.Abs(other.Pos.Y - one.Pos.Y) < 0.6f));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void Who_has_nothing_to_do_keeps_out_of_the_others_places(int stage)
    {
        using var ship = new TestShip(stage);
        var crew = SeaGame.Manager.GetCrewData();
        SeaGame.Manager.EndAllCrewAct();
        foreach (var one in crew) one.SetPosWithOutZ(default); // all have come aboard at once
        // Five seconds to spread out from the one spot before anything is counted.
        World.Run(5);

        int looks = 0, stuck = 0;
        // 600 looks, a tenth of a second apart, cover a minute.
        for (; looks < 600; looks++)
        {
            World.Run(0.1f);
            var standing = crew.FindAll(one => one.CrewUnitState == CrewUnitState.IDLE);
            // Counts a look once, however many pairs stand too close, and compares only those who
            // are idle.
            if (standing.Exists(one => standing.Exists(other => other != one && GameFunction.getDistanceByPoint(one.Pos, other.Pos) < 0.35f))) stuck++;
        }
        Assert.InRange(stuck, 0, looks / 20); // somebody may come to work where another dozes
    }

    [Fact]
    public void Two_who_load_the_same_gun_are_seen_as_two()
    {
        // Level 0 leaves slot 2 without a gun, so it cannot draw one of the loaders away.
        using var ship = new TestShip(1, prepare: () => TestPlayer.Data.mGunSlotInfos[2].gunLevel = 0);
        TestShip.Fight();
        var crew = SeaGame.Manager.GetCrewData();
        foreach (var one in crew) one.SetPosWithOutZ(default);
        // CurRage is the number of loaded shells; at 0 the gun calls for both.
        SeaGame.Manager.GetTurretData()[0].AttributeComponent.SetAbilityByType(AttributeType.CurRage, 0);
        SeaGame.Until(() => crew.All(one => one.isReloadMove), 15);
        Assert.True(GameFunction.getDistanceByPoint(crew[0].Pos, crew[1].Pos) > 0.3f);
    }

    [Fact]
    public void The_crew_builds_by_itself_and_somebody_else_takes_over_from_one_who_leaves()
    {
        using var ship = new TestShip(2, crew: 1);
        var manager = SeaGame.Manager;
        manager.CleanAllEvent();
        // Puts the next rudder and fishing events far off, so that they do not take the only
        // sailor from the site.
        SeaGame.Ship.mAccelerateEventTimer = SeaGame.Ship.mFishingEventTimer = 1000;
        manager.EndAllCrewAct();
        TestPlayer.Data.mGunSlotInfos[3].gunLevel = 0;
        // Plenty of everything, so the price cannot be what stops the building.
        foreach (var price in StaticDataInterface.Props.Rows) TestPlayer.Data.mProps[price.Id] = 1_000_000;
        var site = manager.mScene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Turret3)!;

        SeaGame.Until(() => site.mIsHaveCrewToFinish);
        // The new hero must be among the player's own before he can take the place of 9001.
        TestPlayer.Data.mMyHeroInfos[9100] = new() { uid = 9100, heroID = "cook_1" };
        manager.mScene.ChangeCrew(9001, 9100, HeroJobType.None);
        // No frame has run since the change: ChangeCrew itself must free the site, or it would
        // wait for somebody who has left.
        Assert.False(site.mIsHaveCrewToFinish);

        // The crew is one person, so only the newcomer can have finished it.
        SeaGame.Until(() => site.mIsFinishEvent);
        Assert.Equal(1, TestPlayer.Data.mGunSlotInfos[3].gunLevel);
        Assert.Equal(9100, Assert.Single(manager.GetCrewData()).mUid);
    }

    [Fact]
    public void Hooks_fetch_what_drifts_by_and_let_go_of_what_is_out_of_reach()
    {
        using var ship = new TestShip(2, crew: 0);
        // Hooks now pick their targets by themselves, but a throw still needs taps, as
        // mIsNeedClick shows below.
        TestPlayer.Data.mIsAutoSalvage = true;
        var gun = SeaGame.Ship.mBuildingSalvageData!;
        BattleEffectGoldData Drift(float x) => SeaGame.Manager.mScene.CreateGoldUnit(new(x, 4, 0), 0, 1, "barrel", false)!;

        var near = Drift(3);
        World.Run(0.1f);
        var hook = Assert.Single(gun.mSalvageDataList, one => one.mCurTargetFloater == near);
        Assert.True(hook.mIsNeedClick);
        Assert.True(near.Pos.Z > SeaGame.Ship.Pos.Z); // behind the sails
        while (hook.curClickNum < hook.needClickNum) gun.ClickEvent(hook.mId);
        Assert.Equal(hook.needClickNum, hook.curClickNum); // taps never overfill it
        World.Run(0.1f);
        Assert.True(near.Pos.Z < SeaGame.Ship.Pos.Z); // and over them on its way in
        SeaGame.Until(() => !near.IsActive, 5);
        World.Run(0.1f);
        // The hook must let go of a floater that has been brought in, or it would not be free for
        // the next.
        Assert.Null(hook.mCurTargetFloater);

        // Close to the edge of the reach: still held after 0.1 seconds, but drifted out of it by
        // 0.5.
        var far = Drift(gun.Pos.X - 7.3f);
        // Given to a free hook by hand, so the test does not depend on which floater the gun would
        // choose.
        gun.WantToFloater(far, gun.GetFreeSalvageData()!);
        World.Run(0.1f);
        Assert.Contains(gun.mSalvageDataList, one => one.mCurTargetFloater == far);
        World.Run(0.4f);
        Assert.DoesNotContain(gun.mSalvageDataList, one => one.mCurTargetFloater == far);
        Assert.False(far.mIsPick);
    }

    [Fact]
    public void Half_the_charge_throws_a_hook_while_the_salvage_gun_is_sped_up()
    {
        using var ship = new TestShip(2, crew: 0);
        TestPlayer.Data.mIsAutoSalvage = true;
        var gun = SeaGame.Ship.mBuildingSalvageData!;
        var barrel = SeaGame.Manager.mScene.CreateGoldUnit(new(3, 4, 0), 0, 1, "barrel", false)!;
        World.Run(0.1f);
        var hook = Assert.Single(gun.mSalvageDataList, one => one.mCurTargetFloater == barrel);
        while (hook.curClickNum < hook.needClickNum / 2) gun.ClickEvent(hook.mId);
        World.Run(0.1f);
        // Half the taps are not enough without the boost; this makes the check below mean
        // something.
        Assert.False(barrel.mIsPick);

        ApiHelper.ActivateShipBuildBuf(ShipBuildType.SalvageGun, null);
        World.Run(0.1f);
        // No tap was added since: the boost alone makes the same charge enough.
        Assert.True(barrel.mIsPick);
    }

    [Fact]
    public void Work_on_deck_needs_more_than_its_target_and_pauses_afterwards()
    {
        // Sets the pause between two rudder events to 5 seconds, which the waits at the end rely
        // on.
        using var ship = new TestShip(2, crew: 0, () => TestPlayer.Tune("RudderCD", 5));
        var deck = SeaGame.Ship;
        Assert.True(deck.mIsNeedAccelerateEvent); // at once, on the first stretch

        deck.mCurClickNum = deck.mNeedClickNum;
        World.Run(0.1f);
        // Reaching the target does not end the event; it takes one more click, which then also
        // sets the count back to 0.
        Assert.True(deck.mIsNeedAccelerateEvent);
        deck.ClickAccelerateEvent();
        Assert.False(deck.mIsNeedAccelerateEvent);
        Assert.Equal(0, deck.mCurClickNum);
        deck.ClickAccelerateEvent(); // a late tap counts for nothing
        Assert.Equal(0, deck.mCurClickNum);

        // 4.5 seconds lie inside the pause of 5; one more second makes 5.5 and lies beyond it.
        World.Run(4.5f);
        Assert.False(deck.mIsNeedAccelerateEvent);
        World.Run(1);
        Assert.True(deck.mIsNeedAccelerateEvent);
    }

    [Fact]
    public void Taps_on_the_markers_over_the_deck_are_work()
    {
        using var ship = new TestShip(2, crew: 0);
        // Clears other events first, so that the fishing marker is the only one on the screen.
        SeaGame.Manager.CleanAllEvent();
        SeaGame.Ship.StartFishingEvent();
        World.Run(0.1f);
        var ring = Assert.Single(ScreenReader.Find("ShipFishing/Marker/Work")).GetComponent<Image>()!;
        var before = ring.FillAmount;
        // The tap goes to the picture while the ring shows the progress; the wait gives the ring
        // time to follow.
        new Driver().Tap("ShipFishing/Marker/Picture").Wait(0.1f);
        Assert.True(SeaGame.Ship.mFishingCurClickNum > 0);
        Assert.True(ring.FillAmount > before);
    }

    [Fact]
    public void One_speaks_at_a_time_and_nobody_at_a_stop()
    {
        using var ship = new TestShip(8);
        var crew = SeaGame.Manager.GetCrewData().ConvertAll(one => one.BattleBaseObjectUnit!);
        var speakers = new HashSet<BattleBaseObjectUnit>();
        for (var i = 0; i < 200; i++)
        {
            World.Run(0.2);
            var talking = crew.FindAll(one => one.IsTalking);
            Assert.InRange(talking.Count, 0, 1);
            speakers.UnionWith(talking);
        }
        // Without this the test would also pass on a ship where nobody speaks at all.
        Assert.True(speakers.Count > 2);

        RunningManager.Instance.AddSailRoutEvent((int)SailRouteEventType.Pub);
        for (var i = 0; i < 300 && !RunningManager.Instance.mSailRouteInfo.isArrived; i++)
        {
            // Makes one of them talk again and again until the ship arrives, so that the arrival
            // has to cut a speech short.
            crew[0].Talk($"还有{i}里", 0);
            World.Run(0.1);
        }
        Assert.DoesNotContain(crew, one => one.IsTalking);
        new Driver().Until("PubDialog", 30);
        // Another 40 seconds with the pub open, longer than a chance silence.
        for (var i = 0; i < 20; i++)
        {
            World.Run(2);
            Assert.DoesNotContain(crew, one => one.IsTalking);
        }
    }

    [Fact]
    public void Nobody_speaks_while_the_tutorial_points_at_something()
    {
        using var ship = new TestShip(8);
        // Says that the tutorial is pointing the whole time. On a ship of the same stage more than
        // two speak within 40 seconds, so 100 silent ones are no accident.
        Outside.IsGuiding = static () => true;
        for (var i = 0; i < 100; i++)
        {
            World.Run(1);
            Assert.DoesNotContain(SeaGame.Manager.GetCrewData(), one => one.BattleBaseObjectUnit!.IsTalking);
        }
    }

    [Fact]
    public void The_button_on_a_ship_that_can_grow_shines_and_leads_to_the_promotion_but_not_in_a_rush()
    {
        // The next chapter and a million of everything are what make this ship ready to grow.
        using var ship = new TestShip(2, crew: 0, () =>
        {
            TestPlayer.Data.mUnlockChapterID = 3;
            foreach (var price in StaticDataInterface.Props.Rows) TestPlayer.Data.mProps[price.Id] = 1_000_000;
        });
        Scenes.Find("MainDialog")!.FindDeep("OnBoard")!.SetActive(false); // the little events on board would open by themselves
        // Dialogs that are still open could lie over the button and take the tap.
        DialogManager.Instance.DestroyAllDialog();
        var light = SeaGame.Ship.mShipComponent.mShipBuildComponentList[0].mObjectBuildLight;
        var angle = light.LocalRotation;
        World.Run(1);
        Assert.True(light.ActiveInHierarchy);
        // The light must turn, not merely be visible.
        Assert.NotEqual(angle, light.LocalRotation);

        // The same button is tapped twice; only this flag differs. While it is set, a message
        // comes instead of the promotion.
        SeaGame.Ship.mIsGotoLand = true;
        new Driver().Tap("FastBuild").Until("航行探索中").ExpectNot("BuildShipUpStageDialog");
        SeaGame.Ship.mIsGotoLand = false;
        new Driver().Tap("FastBuild").Until("BuildShipUpStageDialog");
    }
}
