/*
 * Plays the gun workshop and the gun dialogs through button names and visible words, then checks
 * the player's points and guns. The tests of drawing open Workshop, which fills the shared
 * TestPlayer data, tap Enter to pay for three plans, and take one through the path that Keep
 * builds. Starting firstDrawGun before Enter makes the plans follow GuideDrawGunIds, so the
 * outcome is known beforehand. The waits between taps give the plans time to fall before they are
 * touched.
 */
using Dragonship.UI.Ship;

namespace Dragonship.Tests;

public sealed class GunDrawTests
{
    const string Iron = "gun_iron";

    /// <summary>
    /// Goes straight to the player's stock, so a check after a tap sees what the dialog itself has
    /// spent.
    /// </summary>
    static long Points { get => TestPlayer.Data.mProps[Constant.TechnologyPoint]; set => TestPlayer.Data.mProps[Constant.TechnologyPoint] = value; }
    /// <summary>
    /// The price comes from the table of rooms, so the sums below hold when a draw gets cheaper or
    /// dearer. A room without a row throws here.
    /// </summary>
    static long Cost(int room) => StaticDataInterface.GunCardPool.GetGunCardData(room)!.CostTechnologyCount;

    /// <summary>The button that takes a plan.</summary>
    static string Keep(int plan) => $"GunPlan{plan}/Plan/Card/Face/Get";

    /// <summary>The workshop, and points for so many draws in the first room.</summary>
    static OpenScreen Workshop(int draws, int sea = 1) => new(Constant.BuyGunDialog, prepare: () =>
    {
        TestPlayer.Data.mUnlockChapterID = sea;
        // Exactly the price of that many draws: with one, the first Enter leaves 0 points; with
        // none, nothing can be drawn.
        Points = draws * Cost(1);
    });

    [Fact]
    public void The_first_points_bring_one_new_gun()
    {
        using var yard = Workshop(draws: 1);
        // Must come before Enter: the plans then lie in the order of GuideDrawGunIds, and an index
        // into that list is also the number of the plan.
        Scenes.Find("BuyGunDialog")!.GetComponent<BuyGunDialog>()!.StartGuideEvent("firstDrawGun");
        yard.Wait(1).Tap("Enter").Wait(4);
        Assert.Equal(0, Points);
        var guns = StaticDataInterface.Configs.GetStringArrayDataById("GuideDrawGunIds");
        // The player starts with the iron gun, so only another one counts as new. If the list held
        // nothing but iron, the index would be -1 and guns[chosen] would throw.
        var chosen = Array.FindIndex([.. guns], gun => gun != Iron);

        yard.Tap(Keep(chosen)).Until("新炮造好了").Expect(StaticDataInterface.GunType.GetGunTypeData(guns[chosen])!.Name);
        Assert.Contains(guns[chosen], TestPlayer.Data.mMyGunInfos.Keys);
        // The iron gun from the start and the one just taken.
        Assert.Equal(2, TestPlayer.Data.mMyGunInfos.Count);

        // Even those who are otherwise only told what is missing are shown the way to points.
        RunningManager.Instance.UserGroup = 1;
        // The points are used up, so Enter brings the guide to more of them instead of plans, and
        // Keep(0) must not be there.
        yard.Wait(0.5f).Tap("Main").UntilGone("新炮造好了").Wait(1).Tap("Enter").Until("GetFunctionDialog").ExpectNot(Keep(0));
    }

    [Fact]
    public void Plans_can_be_drawn_again_and_left_behind()
    {
        // The film handler reads this variable when a film ends, so a new value below is enough to
        // change the next ending.
        var ending = AdCloseType.CLOSE;
        using var yard = Workshop(draws: 10);
        TestFilms.End(() => ending);
        yard.Wait(1).Tap("Enter").Wait(4).Tap("Redraw");
        // Enter and Redraw each took the price of one draw: 10 - 2 = 8.
        Assert.Equal(8 * Cost(1), Points);

        // All three can be read at once. A film that is broken off brings no others.
        var plans = Plans();
        yard.Wait(GunChooseItem.FallTime).Tap("Film").Wait(0.5f);
        Assert.Equal(plans, Plans());
        ending = AdCloseType.FINISHED;
        yard.Tap("Film").Wait(0.5f);
        // Arrays are compared item by item, so one changed power among the three is enough. The
        // points stay at 8 draws, since the film takes the place of the price.
        Assert.NotEqual(plans, Plans());
        Assert.Equal(8 * Cost(1), Points);

        // The first Back only asks. Once confirmed it leads to the entrance of the workshop, with
        // no gun gained, and the second Back closes the dialog.
        yard.Tap("Back").Until("当前正在购买选择中,是否确定退出？").Tap("确定").Wait(1).Expect("进去挑一张");
        Assert.Single(TestPlayer.Data.mMyGunInfos);
        yard.Tap("Back").UntilGone("BuyGunDialog");

        // Reads the power written on each of the three plans. Single makes the test fail if a plan
        // is missing or found twice.
        static string[] Plans() => [.. Enumerable.Range(0, 3).Select(plan => ScreenReader.Find($"GunPlan{plan}/Plan/Card/Face/Power").Single().GetComponent<Text>()!.Value)];
    }

    [Fact]
    public void The_way_to_more_points_does_not_sweep_away_plans_that_are_paid_for()
    {
        using var yard = Workshop(draws: 1);
        // Enter spends the only draw, so Redraw opens the guide to more points. Its first way
        // would lead off the screen and is refused while the paid plans still wait.
        yard.Wait(1).Tap("Enter").Wait(4).Tap("Redraw").Until("主线任务").Wait(0.5f).Tap("Place0/Go").Until("手头的还没挑完");
        Assert.True(DialogManager.Instance.IsPaidChoiceOpen());
    }

    [Fact]
    public void A_better_plan_makes_a_gun_grow_and_the_best_cannot()
    {
        using var yard = Workshop(draws: 10);
        var row = StaticDataInterface.GunType.GetGunTypeData(Iron)!;
        // With iron behind all three plans, taking plan 0 can only improve the gun the player
        // already has.
        TestPlayer.Tune("GuideDrawGunIds", $"{Iron};{Iron};{Iron}");
        // Whole numbers, multiplied before they are divided: a maximum of 100 gives 39, while 39 /
        // 100 on its own would be 0.
        DrawIron(row.MaxAptitude * 39 / 100);
        // A tap on the card beside its button shows the details and takes nothing, as the plan can
        // still be taken afterwards.
        yard.Tap("GunPlan0").Until("火炮详情").Wait(0.5f).Tap("Close").UntilGone("火炮详情");
        yard.Tap(Keep(0)).Until("手艺见长").Wait(3).Expect("顺手").Tap("Main").UntilGone("手艺见长").Wait(1);

        // With the gun at its maximum no plan can be better, so taking one is refused and the plan
        // stays where it is.
        DrawIron(row.MaxAptitude);
        yard.Expect("已达上限").Tap(Keep(0)).Until("不能选择火力低的火炮").Expect("已达上限");

        // Sets the gun's aptitude before the draw it is to be compared with. The workshop has to
        // be back at its entrance, or there is no Enter to tap.
        void DrawIron(int aptitude)
        {
            TestPlayer.Data.mMyGunInfos[Iron].gunAptitude = aptitude;
            Scenes.Find("BuyGunDialog")!.GetComponent<BuyGunDialog>()!.StartGuideEvent("firstDrawGun");
            yard.Wait(1).Tap("Enter").Wait(4);
        }
    }

    [Fact]
    public void A_closed_room_tells_which_sea_opens_it()
    {
        using var yard = Workshop(draws: 0, sea: 3);
        var open = StaticDataInterface.Chapter.GetGunTechnologyQuality(3);
        // Sea 3 opens just the one quality that belongs to it.
        Assert.Equal([open], TestPlayer.Data.mGunTechnologyUnlockQualitys);
        // The room opens when the sea before its own is done. If the next quality belonged to
        // chapter 5, the words would have to name chapter 4.
        var before = StaticDataInterface.Chapter.GetChapter(StaticDataInterface.Chapter.GetGunTechnologyUnlcokByQuality(open + 1)!.Id - 1)!;
        yard.Wait(1).Tap("NextRoom").Wait(0.5f).Tap("NotYet").Until(before.Name);
        while (ScreenReader.Find("NextRoom").Count > 0) yard.Tap("NextRoom").Wait(0.5f);
        // NextRoom vanishes in the last room, which ends the loop, and the last row of the table
        // is then on the screen.
        yard.Expect(StaticDataInterface.GunCardPool.Rows[^1].Name);
    }

    /// <summary>
    /// 60 to 80 reads 20 and 60 to 50 reads 10, without a minus sign, so the colour has to tell
    /// better from worse.
    /// </summary>
    [Theory]
    [InlineData(60, 80, "20", "#3f7d22")]
    [InlineData(60, 50, "10", "#b8401a")]
    public void A_plan_is_compared_with_the_gun_on_board(int old, int now, string change, string color)
    {
        using var yard = new OpenScreen(Constant.GunInfoDialog, new() { ["gunID"] = Iron, ["oldGunAptitude"] = old, ["newGunAptitude"] = now });
        var text = ScreenReader.Find("Change/Value").Single().GetComponent<Text>()!;
        Assert.True(Color.TryParse(color, out var wanted));
        Assert.Equal((change, wanted), (text.Value, text.Color));
    }

    /// <summary>
    /// An inventor with three stars on deck adds 15 points to the share and does not multiply it:
    /// 100% becomes 115%, and 125% becomes 140%, not 143.75%.
    /// </summary>
    [Theory]
    [InlineData(Iron, 20, 0, "20%")]
    [InlineData(Iron, 60, 0, "60%")]
    [InlineData("gun_ice", 1, 0, "100%")]
    [InlineData("gun_ice", 1, 3, "115%")]
    [InlineData("gun_ice", 100, 0, "125%")]
    [InlineData("gun_ice", 100, 3, "140%")]
    public void A_guns_share_of_the_damage_and_its_reach_are_those_of_the_fight(string gun, int aptitude, int inventorStars, string text)
    {
        using var yard = new OpenScreen(Constant.GunInfoDialog, new() { ["gunID"] = gun, ["newGunAptitude"] = aptitude }, () =>
        {
            // The gun is put on board with the same aptitude that the dialog is given, so both
            // sources agree.
            TestPlayer.Data.AddMyGunInfo(gun, aptitude);
            if (inventorStars > 0) TestPlayer.Data.ShipBuildOnWarHero(ShipBuildType.Deck, TestPlayer.Data.AddMyHero($"inventor_{inventorStars}"));
        });
        yard.Expect(text);
    }

    [Fact]
    public void The_frame_for_a_technology_knows_which_one_was_meant()
    {
        using var yard = new OpenScreen("Dialog/GunSample/GunTechnologyMsgDialog.prefab", new() { ["gunTechnologyID"] = 12 });
        Assert.Equal(12, Scenes.Find("GunTechnologyMsgDialog")!.GetComponent<GunTechnologyMsgDialog>()!.mGunTechnologyId);
        yard.Tap("知道了").UntilGone("GunTechnologyMsgDialog");
    }

    [Fact]
    public void The_book_shows_every_gun()
    {
        using var yard = new OpenScreen(Constant.GunSampleDialog);
        Assert.Equal(StaticDataInterface.GunType.GetCount(), Scenes.Find("GunSampleDialog")!.GetComponentsInChildren<GunSampleWidget>().Count);
        yard.Wait(1).Tap(StaticDataInterface.GunType.GetAllGunsByQuality(StaticDataInterface.GunType.GetMaxQuality())[0].Name).Until("火炮详情");
    }

    [Fact]
    public void A_new_player_is_led_to_his_first_new_gun()
    {
        const int lesson = 120;
        using var game = new SeaGame(stage: 1);
        GameSettings.Instance.GAME_GUIDE_OFF = false;
        // With the other lessons marked as done, none of them can step in before the one under
        // test.
        foreach (var group in StaticDataInterface.Guide.Rows.Select(row => row.ID).Distinct())
            if (group != lesson) TestPlayer.Data.AddFinishedGuideGroupID(group);
        TestPlayer.Data.mUnlcokLevelID = 100_104;
        // Enough for exactly one draw. Like the guide settings above, it has to be in place before
        // the game is entered.
        Points = Cost(1);
        SeaGame.Enter();

        new Driver().Until("科技点攒够了", 10).Tap("GunTech").Until("进杂物间。").Tap("Enter").Until("再画三张").Wait(0.5f).Tap(Keep(1)).Until("新炮造好了");
        Assert.Contains(lesson, TestPlayer.Data.mFinishedGuideGroupList);
        Assert.Equal(2, TestPlayer.Data.mMyGunInfos.Count);
    }
}
