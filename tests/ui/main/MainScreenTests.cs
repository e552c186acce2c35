/*
 * Tests the main screen: which buttons are there, what the counters show, what a stop on the route
 * opens and how the ship sails on. Most tests change the player's data or the shared route, send a
 * message or let time pass, and then read the screen through the driver. Arrive puts a stop on the
 * route, moves the ship and sends the message that opens it, while other tests write the route
 * directly to leave out one of these steps. A dialog that a stop should open is looked for in what
 * the player object has heard.
 */
namespace Dragonship.Tests;

public sealed class MainScreenTests
{
    [Fact]
    public void What_is_unlocked_appears_and_the_bottom_bar_comes_in_once()
    {
        using var screen = new MainScreen();
        screen.ExpectNot("船员").ExpectNot("签到").ExpectNot("海图");

        // The level is written before the message, so that whoever answers it already reads the
        // new state.
        TestPlayer.Data.mUnlcokLevelID = StaticDataInterface.Level.Rows[^1].Id;
        MainScreen.Send(Constant.MSG_NOTIFY_PASS_LEVEL);
        screen.Wait(1).Expect("船员").Expect("签到").Expect("寻宝").ExpectNot("Guns/Lock");
        var bar = screen.Main.Object.FindDeep("BottomBar")!;
        var place = bar.Position;
        Assert.Equal(0, place.Y, 1);
        // A message that refreshes the screen must not let the bar come in anew. The place is
        // compared without a wait, since after one the bar might be back already.
        MainScreen.Send(Constant.MSG_UPDATE_PROPS);
        Assert.Equal(place, bar.Position);
    }

    [Fact]
    public void A_shop_that_is_still_closed_says_what_opens_it()
    {
        using var screen = new MainScreen(() => TestPlayer.Data.mUnlcokLevelID = 100103);
        // The button is there although its shop is closed. The tap must name the level to pass,
        // and the shop's dialog must not even have been asked for.
        screen.Wait(1).Expect("商城").Tap("商城").Until("通过1-3");
        Assert.False(screen.Wanted(Constant.ShopDialog));
    }

    [Fact]
    public void The_buttons_of_the_activities_count_down()
    {
        using var screen = new MainScreen(() => TestPlayer.Unlock());
        foreach (var activity in new[] { Constant.Active_Online, Constant.Active_GoFishing })
        {
            // The old text has to vanish after an hour away. The new one is worked out only after
            // the wait, because it goes on counting.
            var before = GameFunction.GetActiveDuringDownTime(activity);
            screen.Expect(before);
            screen.Player.Away(3600);
            screen.Wait(1.1f).ExpectNot(before).Expect(GameFunction.GetActiveDuringDownTime(activity));
        }
        // One switch takes away the buttons of both activities.
        RunningManager.Instance.FunctionActiveIsOpen = false;
        screen.Wait(1.1f).ExpectNot("TimeItem/Plate");
    }

    [Fact]
    public void The_main_screen_stays_away_until_the_last_screen_over_it_is_closed()
    {
        // This needs the whole game, since the main screen is looked up in the scene. Closing the
        // shop leaves the shipyard open, so the alpha stays 0 until both are gone.
        using var game = new SeaGame();
        var (screen, main) = (new Driver(), Scenes.Find("MainDialog")!.GetComponent<CanvasGroup>()!);
        DialogManager.Instance.CreateDialog(Constant.BuildShipDialog);
        DialogManager.Instance.CreateDialog(Constant.ShopDialog);
        screen.Wait(1).Tap("ShopDialog/Panel/Footer/Back").UntilGone("ShopDialog").Wait(0.5f);
        Assert.Equal(0, main.Alpha);
        DialogManager.Instance.DestroyAllDialog();
        screen.Wait(1);
        Assert.Equal(1, main.Alpha);
    }

    [Fact]
    public void What_the_player_owns_is_counted_up_and_down()
    {
        using var screen = new MainScreen();
        // The gold goes up by 1000 and 500 and down by 700. Each time the counter must have
        // reached the exact stock within a second.
        foreach (var change in new long[] { 1000, 500, -700 })
        {
            ApiHelper.UpdateProps(Constant.Gold_ID, change, PropChannelType.None);
            screen.Wait(1).Expect($"{TestPlayer.Data.mProps[Constant.Gold_ID]}");
        }
        foreach (var (id, count) in new[] { (Constant.Food_ID, 2111), (Constant.Wood_ID, 3222), (Constant.Diamond_ID, 4333) })
        {
            // The change is the target less the stock, so the player ends up with exactly 2111,
            // 3222 and 4333. Different numbers keep one counter from passing for another.
            ApiHelper.UpdateProps(id, count - TestPlayer.Data.mProps.GetValueOrDefault(id), PropChannelType.None);
            screen.Wait(1).Expect($"{count}");
        }
    }

    [Fact]
    public void The_hooks_that_fetch_by_themselves_are_lit()
    {
        using var screen = new MainScreen(() => TestPlayer.Unlock());
        screen.Wait(1).ExpectNot("AutoSalvage/On");
        ApiHelper.ChangeAutoSalvage();
        screen.Wait(0.1f).Expect("AutoSalvage/On");
    }

    [Fact]
    public void The_way_through_the_sea_shows_how_far_it_is_explored_and_by_which_ship()
    {
        using var screen = new MainScreen(() => TestPlayer.Unlock());
        // The 40 is in percent: it reads "40.0%" and fills the bar to 0.4. The step up makes the
        // second ship the current one, whose name must appear.
        TestPlayer.Data.mSailExplore = 40;
        TestPlayer.Data.ShipUpStage();
        screen.Wait(1).Expect("已探索 40.0%").Expect(StaticDataInterface.ShipData.GetShipData(2)!.Name);
        Assert.Equal(0.4f, Assert.Single(ScreenReader.Find("SailRoute/Bar/Fill")).GetComponent<Image>()!.FillAmount, 0.01f);
    }

    [Theory]
    [InlineData(1, Constant.ChallengeDialog)]
    [InlineData(2, Constant.ChallengeDialog)]
    [InlineData(3, Constant.DiscoveryRewardDialog)]
    [InlineData(11, Constant.VoyageSettlementDialog)]
    [InlineData(12, Constant.SailEventEntryDialog)]
    [InlineData(13, Constant.SanYuanGuiDongDialog)]
    [InlineData(14, Constant.HuangJinKuangGongDialog)]
    [InlineData(18, Constant.PuzzleDialog)]
    [InlineData(19, Constant.LogisticsDialog)]
    [InlineData(22, Constant.NewDiscoveriesDialog)]
    public void Every_stop_opens_its_dialog(int sailEvent, string dialog)
    {
        using var screen = new MainScreen();
        // The same message is sent twice, before the ship has arrived and after. The first must
        // open nothing.
        MainScreen.Send(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
        Assert.False(screen.Wanted(dialog)); // still on the way
        screen.Arrive(sailEvent);
        Assert.True(screen.Wanted(dialog));
    }

    [Fact]
    public void No_stop_of_the_table_has_nothing_to_open()
    {
        // The rows are walked before the first player exists, so the tables are loaded here.
        GameTables.Load();
        foreach (var row in StaticDataInterface.SailEvent.Rows)
        {
            using var screen = new MainScreen();
            // The stop is laid on the route and marked as reached by hand, so that each row,
            // whatever its type, gets to OpenSailEvent. The faults are asked for once, after the
            // last row.
            MainScreen.Route.eventInfos.Add(new() { sailEventID = row.EventID, eventType = (SailRouteEventType)row.EventTypeId, levelInfo = new() });
            MainScreen.Route.isArrived = true;
            screen.Main.OpenSailEvent(isClick: true); // without the celebration of a discovery
        }
        Faults.AssertNone();
    }

    [Theory]
    [InlineData(15, Constant.Food_ID)]
    [InlineData(16, Constant.Diamond_ID)]
    [InlineData(17, Constant.Wood_ID)]
    public void Fields_are_harvested_at_once_and_the_ship_sails_on(int sailEvent, string goods)
    {
        using var screen = new MainScreen();
        // The total is compared, and it must grow on arrival without any tap.
        var before = TestPlayer.Data.mTotalProps.GetValueOrDefault(goods);
        screen.Arrive(sailEvent);
        Assert.True(TestPlayer.Data.mTotalProps.GetValueOrDefault(goods) > before);
        // Not each harvest has to show a reward dialog, so it is closed only if it is there.
        // Either way the route must have moved on to index 1 with the ship under way.
        if (DialogManager.Instance.IsDialogExist(Constant.ShowRewardPropsDialog)) screen.Wait(2).Tap("收进船舱").Wait(1);
        Assert.Equal((1, false), (MainScreen.Route.eventIndex, MainScreen.Route.isArrived));
    }

    [Fact]
    public void A_ship_at_a_stop_with_nothing_open_can_always_sail_on()
    {
        using var screen = new MainScreen();
        screen.Wait(1).ExpectNot("继续航行");
        // No message is sent for this stop, so no dialog opens and the ship would be stuck without
        // the button. Tapping it moves the index from 0 to 1.
        MainScreen.Route.eventInfos.Add(new() { sailEventID = 7, eventType = SailRouteEventType.Island });
        MainScreen.Route.isArrived = true;
        screen.Wait(1).Expect("再去看看").Tap("继续航行").Wait(0.5f).ExpectNot("继续航行");
        Assert.Equal((1, false), (MainScreen.Route.eventIndex, MainScreen.Route.isArrived));
    }

    [Fact]
    public void The_button_to_sail_on_can_be_called_and_sent_away()
    {
        using var screen = new MainScreen();
        // There is no stop on the route here, so the button to sail on comes without the one to
        // look again. The message with false takes it away at once, without a wait.
        MainScreen.Send(Constant.MSG_NOTIFY_OPENORCLOSE_SAIL_CONTINUE_UI, true);
        screen.Wait(0.5f).Expect("继续航行").ExpectNot("再去看看");
        MainScreen.Send(Constant.MSG_NOTIFY_OPENORCLOSE_SAIL_CONTINUE_UI, false);
        screen.ExpectNot("继续航行");
    }

    [Fact]
    public void The_end_of_a_chapter_lies_on_the_route_once()
    {
        using var screen = new MainScreen();
        TestPlayer.Data.mChapterState = ChapterState.WaitEnd;
        // The main scene is entered twice while the chapter still waits for its end. Assert.Single
        // fails if the second entry adds another finish.
        screen.Main.EntryMainScene();
        screen.Wait(0.5f);
        screen.Main.EntryMainScene();
        screen.Wait(0.5f);
        Assert.Equal(SailRouteEventType.ChapterFinish, Assert.Single(MainScreen.Route.eventInfos).eventType);
    }

    [Fact]
    public void A_button_without_its_screen_says_so()
    {
        // The missing dialog is announced as an expected fault before it is asked for. The player
        // gets a message in its place.
        Faults.Expect("NowhereDialog");
        using var screen = new MainScreen(() => TestPlayer.Unlock());
        var missing = "Dialog/Nowhere/NowhereDialog.prefab";
        DialogManager.Instance.CreateDialog(missing);
        screen.Expect("木匠还在忙，过阵子再来");
    }

    [Fact]
    public void The_hand_points_at_the_task_of_an_idle_player()
    {
        using var screen = new MainScreen(() => TestPlayer.Unlock("FunctionMainTaskGuideHand"));
        var hand = screen.Main.Object.FindDeep("MainTask")!.FindDeep("GuideHand")!;
        screen.Wait(2);
        MainScreen.Send(Constant.MSG_NOTIFY_SHOW_GUIDERHAND);
        screen.Wait(3.5f);
        Assert.False(hand.ActiveInHierarchy); // put off by three seconds
        screen.Wait(1);
        Assert.True(hand.ActiveInHierarchy);
        // A touch anywhere hides the hand at once, without a further frame.
        screen.Tap(new System.Numerics.Vector2(540, 1000));
        Assert.False(hand.ActiveInHierarchy);
    }
}
