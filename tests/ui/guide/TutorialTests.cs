/*
 * Plays the shipped tutorial from the first start on, through NewPlayer, which goes to sea with
 * lessons switched on and can restart the game. Tests recognise a step by its spoken line or by
 * the ID of mCurGuide, which is made of group and index, as in 101_4. To begin further on, a test
 * marks groups as finished, raises facilities and often restarts, so that the guide chooses its
 * next lesson from that state. Much of this concerns when a step must wait, return or give the
 * screen back.
 */
using System.Numerics;
using Dragonship.UI.Guide;

namespace Dragonship.Tests;

public sealed class TutorialTests
{
    /// <summary>
    /// A request to save writes nothing while the first lines are spoken, but does once the rudder
    /// is built. After the restart the opening line stays away and the tutorial goes on at the same
    /// lesson.
    /// </summary>
    [Fact]
    public void The_first_steps_lead_to_a_moving_ship_and_are_kept()
    {
        using var game = new NewPlayer();
        game.Expect("我是阿北");
        MessageManager.Instance.EmitMessage(Constant.MSG_SAVE_DATA);
        Assert.False(NewPlayer.HasSave);

        game.BuildRudder().Until("动了动了", 30);
        MessageManager.Instance.EmitMessage(Constant.MSG_SAVE_DATA);
        Assert.True(NewPlayer.HasSave);

        game.Restart().ExpectNot("我是阿北").Until("动了动了");
        Assert.Equal(1, TestPlayer.Data.mShipBuildInfos[ShipBuildType.Rudder].buildLevel);
    }

    [Fact]
    public void Only_what_the_hand_shows_takes_touches()
    {
        using var game = new NewPlayer();
        game.BuildRudder().Until("动了动了", 30).Wait(1);
        // The driver throws if something can't be reached, so the exception shows that the main
        // task is shut off while the map, which the hand points at, still works.
        Assert.Throws<DriverException>(() => game.Tap("MainTask"));
        game.Tap("Map").Until("SeaMapDialog");
    }

    [Fact]
    public void What_the_hand_shows_at_sea_is_lit_together_with_its_name()
    {
        using var game = new NewPlayer();
        // Inactive steps are included, because most lessons aren't showing at this moment. Steps
        // whose target has no label with a text are left out.
        var named = from step in Scenes.Find("WhileSailing")!.GetComponentsInChildren<GuideItem>(true)
                    let name = step.mClickImage?.FindDeep("Label")?.GetComponent<Text>()
                    where name != null
                    select (step, name);
        // Without this the loop could pass by checking nothing.
        Assert.NotEmpty(named);
        foreach (var (step, name) in named)
        {
            var isRound = step.mGuideShape == GuideShape.Circle;
            var dark = NewPlayer.Guide.Object.FindDeep(isRound ? "Circle" : "Square")!;
            dark.SetActive(true);
            // Draws the hole for the step without making it the current one, so that each can be
            // measured in turn.
            dark.GetComponent<GuidanceCut>()!.Init(step, isShowMask: true);
            game.Wait(2);
            var hole = dark.FindDeep("Hole")!.Rect!;
            // The distance between the centres plus half the text gives the label's farthest
            // corner. An offset of (0, 40) and a text of 60 by 20 give (30, 50), about 58 from the
            // centre, so a round hole must be at least 117 wide.
            var corner = Vector2.Abs(name.Rect.WorldCenter - hole.WorldCenter) + name.PreferredSize / 2;
            // A round hole is measured by the corner's distance, a square one only by its width.
            Assert.True(isRound ? corner.Length() <= hole.Width / 2 : corner.X <= hole.Width / 2, $"{step.mGuideID} leaves part of {name.Value} in the dark");
            dark.SetActive(false);
        }
    }

    [Fact]
    public void Whoever_has_the_places_of_the_steps_shown_can_follow_them_at_sea()
    {
        using var game = new NewPlayer();
        TestPlayer.Data.mFinishedGuideGroupList.AddRange([101, 111, 102, 112]);
        TestPlayer.Data.mShipBuildInfos[ShipBuildType.SalvageGun].buildLevel = 1;
        game.Restart().Until("来了只桶");

        // The open dialog takes the step away and closing it brings the step back, so it is shown
        // anew under this setting. Only then is there an AtSea area to tap.
        GameSettings.Instance.GAME_GUIDE_SHOW_TEMPAREA = true;
        DialogManager.Instance.CreateDialog(Constant.SettingDialog);
        game.UntilGone("来了只桶");
        DialogManager.Instance.DestroyAllDialog();
        game.Until("来了只桶").Wait(1).Tap(ScreenReader.Find("AtSea").Single().Rect!.WorldCenter).UntilGone("来了只桶");
    }

    /// <summary>While a step waits to be shown nothing can be touched, so whatever takes the step away must give the screen back.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(1f)]
    public void A_screen_that_closes_takes_its_step_along(float after)
    {
        using var game = new NewPlayer();
        game.Tap("Guide/Dialogue/Dark").Until("先给老船装上舵").Tap("Guide/Dialogue/Dark").Until("看看缺哪儿补哪儿").Wait(0.5f).Tap("FastBuild").Until("QuickBuildDialog").Wait(after);
        // The step is already current after 0.2 seconds as well as after a full one, so closing
        // the dialog has to release it in both cases.
        Assert.Equal("101_4", NewPlayer.Guide.mCurGuide?.mGuideID);

        DialogManager.Instance.DestroyAllDialog();
        // FastBuild can be tapped again, which proves that the screen was given back, and the
        // lesson returns with its dialog.
        game.Wait(1).ExpectNot("就是它，船舵！").Tap("FastBuild").Until("就是它，船舵！").Tap("建造").Until("动了动了", 30);
    }

    /// <summary>The dark lets nothing through but its hole, so it must not stay when the button in the hole is gone or covered.</summary>
    [Fact]
    public void A_button_that_cannot_be_tapped_is_pointed_at_later()
    {
        using var game = new NewPlayer();
        game.BuildRudder().Until("动了动了", 30);
        // First the button goes away with the main dialog, later another dialog covers it. Either
        // way the line must vanish and come back once the button can be reached.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG);
        game.Wait(1).ExpectNot("动了动了");
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG);
        game.Until("动了动了");

        DialogManager.Instance.CreateDialog(Constant.SettingDialog);
        game.Wait(1).ExpectNot("动了动了");
        DialogManager.Instance.DestroyAllDialog();
        game.Until("动了动了").Tap("Map").Until("SeaMapDialog");
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(1.5f)]
    public void A_step_at_sea_waits_while_a_dialog_lies_over_it(float after)
    {
        using var game = new NewPlayer();
        game.BuildRudder().Until("动了动了", 30).Tap("Map").Until("圆点是拦路的").Tap("Guide/Dialogue/Dark").Wait(after);
        // The tap on the line has made this step current before the dialog covers it, with a short
        // delay or a long one.
        Assert.Equal("102_1", NewPlayer.Guide.mCurGuide?.mGuideID);
        DialogManager.Instance.CreateDialog(Constant.SettingDialog);
        game.Wait(1).ExpectNot("先装门打捞炮");
        DialogManager.Instance.DestroyAllDialog();
        game.Until("先装门打捞炮").Wait(0.5f).Tap("FastBuild").Until("钩子今天就上岗");
    }

    /// <summary>The stop would tear the lesson away, and the lesson would cost the seconds of a salvage run.</summary>
    [Fact]
    public void A_step_at_sea_waits_while_the_ship_rushes_to_a_stop_or_fishes_against_the_clock()
    {
        using var game = new NewPlayer();
        const int skills = 106, crew = 108, salvageRun = 12; // the lesson on the crew comes after the one on skills
        // Everything but these two groups is finished, so no other lesson can come in between.
        TestPlayer.Data.mFinishedGuideGroupList.AddRange(StaticDataInterface.Guide.Rows.Select(row => row.ID).Except([skills, crew]));
        foreach (var facility in TestPlayer.Data.mShipBuildInfos.Values) facility.buildLevel = 1;
        (TestPlayer.Data.mGunSlotInfos[1].gunLevel, TestPlayer.Data.mUnlcokLevelID) = (1, 100104);
        game.Restart();
        RunningManager.Instance.AddSailRoutEvent(salvageRun);
        // Marked only after the stop is on its way, so the crew lesson falls due just when it has
        // to wait.
        TestPlayer.Data.mFinishedGuideGroupList.Add(skills);

        StaysAway(() => DialogManager.Instance.IsDialogExist());
        game.Until("散架船湾").Wait(1).Tap("动手").UntilGone("散架船湾");
        StaysAway(() => !Sea.BattleManager.Instance.mIsSalvage);
        // The lesson may come only when the salvage run is over and its result has been closed.
        game.Until("SalvageClearDialog").Wait(1).Tap("继续航行").Until("人手怎么使", 10);

        // Looks after every single step of the world, so a lesson that flashes up for one frame
        // fails too. The condition passed in has to come true, as it is what ends the loop.
        static void StaysAway(Func<bool> isOver)
        {
            while (!isOver())
            {
                World.Step();
                Assert.Null(NewPlayer.Guide.mCurGuide);
            }
        }
    }

    /// <summary>What the lesson on barrels tells can be tried at once.</summary>
    [Fact]
    public void Nothing_is_taught_while_the_first_catch_is_hauled_in()
    {
        using var game = new NewPlayer();
        TestPlayer.Data.mFinishedGuideGroupList.AddRange([101, 111, 102, 112]);
        foreach (var facility in TestPlayer.Data.mShipBuildInfos.Values) facility.buildLevel = 1;
        TestPlayer.Data.mGunSlotInfos[1].gunLevel = 1;
        // Taps the very target that the hand shows, so the barrel is caught as the lesson asks.
        game.Restart().Until("来了只桶").Wait(1).Tap(NewPlayer.Guide.mCurGuide!.mClickImage!.Rect!.WorldCenter);
        // The next lesson must still be missing after 1.5 seconds, while the catch comes in, and
        // follow within the next 30.
        game.Wait(1.5f).ExpectNot("炮架好了").Until("炮架好了", 30);
    }

    [Fact]
    public void A_step_in_a_dialog_waits_while_another_lies_over_that()
    {
        using var game = new NewPlayer();
        game.Tap("Guide/Dialogue/Dark").Until("先给老船装上舵").Tap("Guide/Dialogue/Dark").Until("看看缺哪儿补哪儿").Wait(0.5f).Tap("FastBuild").Until("就是它，船舵！");
        // The reward lies over the building dialog. The step hides without being lost, and putting
        // the reward away brings it back.
        GameFunction.OpenRewardDialog(GameFunction.GetGoodsInfo(GoodsType.Props, Constant.Wood_ID, 5)!, null);
        game.Wait(1).ExpectNot("就是它，船舵！").Tap("收进船舱").Until("就是它，船舵！").Tap("建造").Until("动了动了", 30);
    }

    /// <summary>
    /// The restart comes while a line is spoken over the map; the game must start again at sea
    /// without that dialog.
    /// </summary>
    [Fact]
    public void The_game_can_be_closed_while_a_step_that_would_close_its_dialog_shows()
    {
        using var game = new NewPlayer();
        game.BuildRudder().Until("动了动了", 30).Tap("Map").Until("圆点是拦路的");
        game.Restart().ExpectNot("SeaMapDialog");
    }

    [Fact]
    public void A_group_whose_next_step_never_comes_lets_the_player_go()
    {
        using var game = new NewPlayer();
        game.BuildRudder();
        // Moves the progress to a step that nothing on this screen provides.
        ApiHelper.RefreshGuide(120, 2, null); // the step of a screen that the player does not open
        game.Wait(4).ExpectNot("动了动了");
        // The guide still holds the player after four seconds, but must give up the group and go
        // on to the next lesson within 30 more.
        Assert.True(Outside.IsGuiding!());
        game.Until("动了动了", 30);
    }

    /// <summary>A step ends once, at what the game reports, and a report that nobody waits for counts for nothing.</summary>
    [Fact]
    public void A_boss_is_spoken_of_on_the_way_to_him_and_in_his_own_fight_only()
    {
        using var game = new NewPlayer();
        int[] hints = [160, 168];
        // Leaves just the two hints about the boss to be told.
        TestPlayer.Data.mFinishedGuideGroupList.AddRange(StaticDataInterface.Guide.Rows.Select(row => row.ID).Except(hints));
        (TestPlayer.Data.mUnlockChapterID, TestPlayer.Data.mUnlcokLevelID) = (2, 100205);
        game.Wait(1);
        DialogManager.Instance.CreateDialog(Constant.SeaMapDialog);
        game.Until("挪到下舷").Tap("Guide/Dialogue/Dark").Wait(0.5f).Tap("Footer/Back").Tap("Leave").Wait(0.5f);

        // A dungeon fight reaches its waves without a word about the boss. The restart gets out of
        // it, and the boss's own level then brings the line.
        Sea.BattleManager.Instance.BeginFight(GameFunction.GetBattleData(1001, BattleType.Dungeon));
        game.Until("波次", 20).Wait(4).ExpectNot("焖大厨");
        game.Restart();
        Sea.BattleManager.Instance.BeginFight(GameFunction.GetBattleData(100205, BattleType.LevelId));
        game.Until("焖大厨一盖锅盖", 20);
    }

    [Fact]
    public void Reports_end_only_the_step_that_waits_for_them()
    {
        using var game = new NewPlayer();
        // This report belongs to the third step, so the first one must not move.
        NewPlayer.Guide.FinishedCommand(GuideCommand.WaitClickFastBuild);
        Assert.Equal("101_1", NewPlayer.Guide.mCurGuide?.mGuideID);
        game.Tap("Guide/Dialogue/Dark").Until("先给老船装上舵").Tap("Guide/Dialogue/Dark").Until("看看缺哪儿补哪儿");
        // A wrong report leaves the third step standing; the right one below moves the progress to
        // index 4 of group 101.
        NewPlayer.Guide.FinishedCommand(GuideCommand.WaitClickSuperSkill);
        Assert.Equal("101_3", NewPlayer.Guide.mCurGuide?.mGuideID);
        NewPlayer.Guide.FinishedCommand(GuideCommand.WaitClickFastBuild);
        Assert.Equal((101, 4), (TestPlayer.Data.mGuideGroupID, TestPlayer.Data.mGuideIndexID));
    }

    /// <summary>Both buttons build things before the lesson about them has come.</summary>
    [Theory]
    [InlineData("这就去")]
    [InlineData("BackButton", "快速升级")]
    public void Whatever_builds_the_ship_no_lesson_says_what_is_not_so(params string[] habit)
    {
        using var game = new NewPlayer();
        var (heard, untrue) = (new List<string>(), new List<string>());
        // The buttons of the habit come first in each round. The callback hears a lesson before it
        // is obeyed, so IsTrue judges the state the player was in when the line was shown.
        game.PressOnTo(100102, [.. habit, "UpLv", "开战", "收下返航", "先回海上", "Back", "Leave", "Map", "开战", "Leave", "MainTask", "领取", "欢迎上船", "收进船舱"], lesson =>
        {
            heard.Add(lesson.mGuideID);
            if (!IsTrue(lesson.mGuideID)) untrue.Add($"{lesson.Data!.Tip} {ScreenReader.Describe()}");
        });
        Assert.Empty(untrue);
        // Shows that the run came as far as this lesson; an empty list of untrue lines would
        // otherwise mean little.
        Assert.Contains("116_1", heard);

        // States what each line takes for granted. 102_1, for example, needs a salvage gun that is
        // neither built nor waiting in Pending. A lesson not listed counts as true.
        static bool IsTrue(string lesson) => lesson switch
        {
            "101_4" => IsOffered("船舵"),
            "102_1" => TestPlayer.Data.mShipBuildInfos[ShipBuildType.SalvageGun] is { buildLevel: 0, buildStatus: not TaskStatus.Pending },
            "102_2" => IsOffered("打捞炮"),
            "104_1" => TestPlayer.Data.mGunSlotInfos[1].gunLevel == 0,
            "104_2" => TestPlayer.Data.mGunSlotInfos[1].gunLevel == 0 && IsOffered("老实铁炮"),
            "117_1" or "105_1" or "105_2" => TestPlayer.Data.mUnlcokLevelID == 100101,
            "116_1" => TestPlayer.Data.mUnlcokLevelID == 100102,
            _ => true,
        };

        static bool IsOffered(string thing) => ScreenReader.VisibleTexts().Contains(thing);
    }

    /// <summary>With nobody on deck there are no portraits to talk about.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_beat_the_crab_untaught_is_not_sent_back_to_it_but_taught_what_comes_next(bool isManned)
    {
        using var game = new NewPlayer();
        var player = TestPlayer.Data;
        player.mFinishedGuideGroupList.AddRange([101, 111, 112, 103]);
        // One chain sets the rudder, the gun for salvage and the first gun slot to level 1.
        player.mShipBuildInfos[ShipBuildType.Rudder].buildLevel = player.mShipBuildInfos[ShipBuildType.SalvageGun].buildLevel = player.mGunSlotInfos[1].gunLevel = 1;
        if (!isManned) player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs.Clear();
        // The fight of 100101 counts as won, so nothing may send the player back to it; the map
        // speaks of the next one instead.
        player.mUnlcokLevelID = 100102;
        game.Restart().Wait(2);
        Assert.Null(NewPlayer.Guide.mCurGuide);

        game.Tap("Map").Until("旗开得胜").Wait(0.5f).Tap("Footer/Back").UntilGone("SeaMapDialog");
        Sea.BattleManager.Instance.BeginFight(GameFunction.GetBattleData(100102, BattleType.LevelId));
        // The portraits' line must come within 20 seconds with a crew, and be missing after 10
        // without one.
        if (isManned) game.Until("头像亮了", 20);
        else game.Wait(10).ExpectNot("头像亮了");
    }

    /// <summary>Nobody gets stuck for having left at a bad moment.</summary>
    [Theory]
    [InlineData(2.5f)]
    [InlineData(6)]
    [InlineData(9.5f)]
    [InlineData(13)]
    public void Whoever_leaves_now_and_then_still_comes_to_the_first_fight(float stay)
    {
        using var game = new NewPlayer();
        // Each visit follows the tutorial in turns of half a second and then breaks off wherever
        // it is: five turns for 2.5 seconds, 26 for 13. The differing lengths hit different steps.
        for (var visit = 0; visit < 5; visit++) game.Follow(stay).Restart();
        // After the interruptions 90 seconds without a restart must be enough to finish group 105.
        game.Follow(90);
        Assert.Contains(105, TestPlayer.Data.mFinishedGuideGroupList);
    }
}
