/*
 * Drives the crew dialogs the way a player does and compares what they show with the player's
 * data. A test hands OpenScreen a callback that arranges TestPlayer.Data, then taps by label or
 * object name and reads the texts that appear. Join and At give out the live hero and the live
 * list of a place, so what a test changes there is what the dialog works with. Cells turns the
 * drawn positions of the hero cards into reading order for the tests that care about sorting.
 */
using System.Numerics;
using Dragonship.UI.Crew;

namespace Dragonship.Tests;

public sealed class CrewTests
{
    /// <summary>
    /// Shared by the tests that open the roster the ordinary way, so it must stay unchanged; a test
    /// that needs other parameters builds its own dictionary.
    /// </summary>
    static readonly Dictionary<string, object> normal = new() { ["Type"] = EntryType.Normal };

    /// <summary>
    /// Takes the type without a star suffix: "gunner" is added as "gunner_1" if the player has none
    /// yet. Level and isNew are set on a hero who was already there too, so a test gets the level
    /// it asks for either way.
    /// </summary>
    static MyHeroInfo Join(string heroTypeID, int level = 1)
    {
        if (GameFunction.GetMyHero(heroTypeID) == null) TestPlayer.Data.AddMyHero(heroTypeID + "_1");
        var hero = GameFunction.GetMyHero(heroTypeID)!;
        (hero.level, hero.isNew) = (level, false);
        return hero;
    }

    /// <summary>
    /// The list is the one the game itself uses, not a copy: clearing it or adding to it changes
    /// who is posted at that place.
    /// </summary>
    static List<long> At(ShipBuildType place) => GameFunction.GetShipBuildOnWarHeroUIDs(place);

    [Fact]
    public void Somebody_learns_and_goes_on_deck_and_is_still_there_tomorrow()
    {
        long uid = 0;
        using var screen = new OpenScreen(Constant.MyHerosDialog, normal, () =>
        {
            // An empty deck makes the counter predictable: 1/2 after one hero goes up, 0/2 after
            // he leaves.
            At(ShipBuildType.Deck).Clear();
            uid = Join("gunner", 2).uid;
            TestPlayer.Data.mProps[Constant.Food_ID] = 100;
        });
        screen.Wait(1).Tap("Lv.2").Wait(0.5f).Expect("火石").Expect("Lv.2/7");
        // Read before the tap, since the label may show the price of the following level
        // afterwards. The test thereby checks that the price shown is the price taken, without
        // knowing the amount.
        var price = int.Parse(Scenes.Find(nameof(MyHerosDialog))!.FindDeep("Cost")!.GetComponent<Text>()!.Value);
        screen.Tap("升级").Wait(0.5f).Expect("Lv.3/7").Expect("升级成功");
        Assert.Equal(100 - price, TestPlayer.Data.mProps[Constant.Food_ID]);
        // The second press on the upgrade button brings up GetFunctionDialog, and the hero must
        // still be at level 3 when that is closed.
        screen.Tap("UpLv").Until("GetFunctionDialog").Wait(0.5f).Tap("GetFunctionDialog/Panel/Footer/Back").UntilGone("GetFunctionDialog").Expect("Lv.3/7");

        screen.Tap("上阵").Wait(0.2f).Expect("1/2").Expect("下阵");
        Assert.Equal([uid], At(ShipBuildType.Deck));
        // Tapping the occupied place takes the hero down again. The detail sheet lies over the
        // roster, so its Back comes first.
        screen.Tap("DeckPlaces/Place0").Wait(0.2f).Expect("0/2").Expect("上阵").Tap("Detail/Footer/Back").Tap("Roster/Footer/Back").UntilGone("MyHerosDialog");
        Assert.Empty(At(ShipBuildType.Deck));
        Assert.Equal(3, TestPlayer.Data.mMyHeroInfos[uid].level);
    }

    [Fact]
    public void The_roster_can_glide_back_to_its_top_and_do_with_fewer_tabs()
    {
        using var screen = new OpenScreen(Constant.MyHerosDialog, normal);
        var dialog = Scenes.Find("MyHerosDialog")!;
        var cells = dialog.FindDeep("Cells")!.Rect!;
        // Drags the list by 500 and lets it come to rest, so that the homing starts from a list
        // that is clearly scrolled.
        screen.Wait(1).Drag(new Vector2(540, 500), new Vector2(540, 1000)).Wait(3);
        Assert.True(cells.AnchoredPosition.Y > 100);
        dialog.GetComponent<MyHerosDialog>()!.ResetHoming();
        screen.Wait(0.5f);
        // Precision 0 rounds to whole units, so a remainder such as 0.3 still counts as the top.
        Assert.Equal(0, cells.AnchoredPosition.Y, 0);

        var tabs = dialog.GetComponentInChildren<TabWidgetController>()!;
        tabs.SetActiveTabs([0, 2]);
        // The comparison covers all children in order, so it also requires that there are exactly
        // four tabs.
        Assert.Equal([true, false, true, false], tabs.Object.Children.Select(tab => tab.ActiveSelf));
    }

    [Fact]
    public void A_full_deck_takes_nobody_else()
    {
        using var screen = new OpenScreen(Constant.MyHerosDialog, normal, () =>
        {
            At(ShipBuildType.Deck).Clear();
            // Both places go to heroes other than the gunner, who has to stay free to be refused.
            // They join at level 1 and so don't answer to the label "Lv.2".
            At(ShipBuildType.Deck).AddRange(StaticDataInterface.Hero.GetAllDatas().Where(row => row.HeroTypeID != "gunner").Take(2).Select(row => Join(row.HeroTypeID).uid));
            Join("gunner", 2);
        });
        screen.Wait(1).Tap("Lv.2").Wait(0.5f).Tap("上阵").Until("达到最大上阵数量").Expect("2/2");
    }

    [Fact]
    public void The_last_star_turns_what_is_left_into_badges()
    {
        MyHeroInfo hero = null!;
        using var screen = new OpenScreen(Constant.MyHerosDialog, normal, () =>
        {
            // Starts at three stars with 30 pieces. The fourth star costs 8 and leaves 22, the
            // fifth costs 15 and leaves 7. No star is left to spend those on, so they become 14
            // badges, two for each.
            hero = Join("gunner", 2);
            (hero.heroID, TestPlayer.Data.mProps["gunner"], TestPlayer.Data.mProps[Constant.HeroBadge_ID]) = ("gunner_3", 30, 0);
        });
        screen.Wait(1).Tap("Lv.2").Wait(0.5f).Tap("UpStar").Wait(0.5f).Expect("30/8");
        // Both values are read before the star is bought, because the promised one has to turn up
        // as the current one afterwards.
        var (now, promised) = (Talent("Gunnery/Now"), Talent("Gunnery/After/Value"));
        Assert.True(promised > now);
        screen.Tap("HeroUpStarDialog/Card/Footer/UpStar").Wait(0.5f).Expect("22/15").Expect("升星成功");
        Assert.Equal(promised, Talent("Gunnery/Now"));
        Assert.Equal("gunner_4", hero.heroID);
        // The last star brings a reward to put away first. After that the button only answers that
        // the highest star is reached.
        screen.Tap("HeroUpStarDialog/Card/Footer/UpStar").Until("收进船舱").Wait(1).Tap("收进船舱").UntilGone("收进船舱").Tap("星星摘满了").Until("达到最大星级");
        Assert.Equal(("gunner_5", 0L, 14L), (hero.heroID, TestPlayer.Data.mProps["gunner"], TestPlayer.Data.mProps[Constant.HeroBadge_ID]));
        screen.Wait(0.5f).Tap("HeroUpStarDialog/Card/Footer/Back").UntilGone("HeroUpStarDialog").Tap("Detail/Footer/Back").Wait(0.5f);
        // The cell is looked up as gunner_1 although the hero is gunner_5 by now: mHeroID of a
        // cell doesn't follow the stars, the label does.
        Assert.Equal("5", Cells().First(cell => cell.mHeroID == "gunner_1").Object.FindDeep("Stars")!.GetComponent<Text>()!.Value);

        static int Talent(string place) => int.Parse(Assert.Single(ScreenReader.Find(place)).GetComponent<Text>()!.Value);
    }

    /// <summary>
    /// The level labels serve as names here: 30 is the cook, 9 the navigator, 2 the gunner. By
    /// stars the gunner leads with two, and the cook and the navigator, with one each, follow by
    /// level.
    /// </summary>
    [Theory]
    [InlineData("ByPower", "Lv.30", "Lv.9", "Lv.2")]
    [InlineData("ByQuality", "Lv.9", "Lv.2", "Lv.30")]
    [InlineData("ByLevel", "Lv.30", "Lv.9", "Lv.2")]
    [InlineData("ByStars", "Lv.2", "Lv.30", "Lv.9")]
    public void Friends_stand_in_the_order_that_the_player_wants(string tab, params string[] order)
    {
        using var screen = new OpenScreen(Constant.MyHerosDialog, normal, () =>
        {
            // The posts are emptied along with the heroes, so that no place keeps the uid of
            // somebody who is gone.
            foreach (var place in TestPlayer.Data.mShipBuildInfos.Values) place.heroUIDs.Clear();
            TestPlayer.Data.mMyHeroInfos.Clear();
            Join("cook", 30);
            Join("gunner", 2).heroID = "gunner_2";
            Join("navigator", 9);
        });
        screen.Wait(1).Tap(tab).Wait(1);
        Assert.Equal(order, Cells().Take(order.Length).Select(cell => cell.Object.FindDeep("Level")!.GetComponent<Text>()!.Value));
    }

    /// <summary>
    /// Larger Y is higher on the screen, hence the descending order, and X then runs from left to
    /// right. Y is rounded because cells of one row may differ by a fraction: 800.2 and 799.9 both
    /// count as 800.
    /// </summary>
    static IEnumerable<HeroUIItem> Cells() => Scenes.Find(nameof(MyHerosDialog))!.GetComponentsInChildren<HeroUIItem>()
        .OrderByDescending(cell => MathF.Round(cell.Object.Position.Y)).ThenBy(cell => cell.Object.Position.X);

    /// <summary>
    /// A null answer means that there must be no upgrade button at all; otherwise the button is
    /// there and replies with that text.
    /// </summary>
    [Theory]
    [InlineData(7, "通过第1章可升级", "已达最大等级上限")]
    [InlineData(60, "本领练到顶了", null)]
    public void A_task_leads_straight_to_somebody_who_may_have_to_wait_for_the_next_level(int level, string text, string? answer)
    {
        using var screen = new OpenScreen(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Task, ["heroID"] = "gunner" }, () => Join("gunner", level));
        screen.Expect("火石").Expect(text);
        if (answer != null) screen.Tap("UpLv").Until(answer);
        else screen.ExpectNot("UpLv");
    }

    /// <summary>
    /// The cook has the higher level but is on deck, so the idle gunner must come first. The cook
    /// is then taken down and posted to the cabin, and the callback may run only once for all of
    /// this.
    /// </summary>
    [Fact]
    public void A_cabin_is_offered_the_idle_first_and_hears_once_that_the_player_is_done()
    {
        var heard = 0;
        using var screen = new OpenScreen(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Cabin, ["shipBuildType"] = ShipBuildType.AnimalHouse, ["onWarCallBack"] = () => { heard++; } }, () =>
        {
            while (!TestPlayer.Data.mShipBuildInfos.ContainsKey(ShipBuildType.AnimalHouse)) TestPlayer.Data.ShipUpStage();
            OpenScreen.Facility(ShipBuildType.AnimalHouse).buildLevel = 1;
            TestPlayer.Data.mMyHeroInfos.Clear();
            // Level 9 against the gunner's 2 makes sure that being idle, not being weaker or
            // stronger, decides who comes first in this list.
            TestPlayer.Data.ShipBuildOnWarHero(ShipBuildType.Deck, Join("cook", 9).uid);
            Join("gunner", 2);
        });
        screen.Wait(1);
        Assert.Equal("gunner_1", Cells().First().mHeroID);
        screen.Tap("Lv.9").Wait(0.2f).Tap("下阵").Wait(0.2f).Tap("上阵").Wait(0.2f).Expect("产量");
        Assert.Single(At(ShipBuildType.AnimalHouse));
        screen.Tap("Detail/Footer/Back").Tap("Roster/Footer/Back").UntilGone("MyHerosDialog");
        Assert.Equal(1, heard);
    }

    [Fact]
    public void The_lines_of_the_chart_join_its_markers_even_while_the_sheet_pops_up()
    {
        using var screen = new OpenScreen(Constant.HeroMsgDialog, new() { ["heroBaseInfo"] = new HeroBaseInfo { heroID = "captain_1", level = 12 } });
        screen.Wait(1).Expect("Lv.12");
        var chart = Scenes.Find(nameof(HeroMsgDialog))!.FindDeep("Chart")!;
        var markers = chart.GetComponentsInChildren<HeroAttrItem>().ConvertAll(row => row.GetCirclePos());
        // Line1 runs from marker 0 to marker 1, Line2 from marker 1 to marker 2.
        foreach (var (line, from) in new[] { ("Line1", 0), ("Line2", 1) })
        {
            var rect = chart.FindDeep(line)!.Rect!;
            // A line starts at its own position and reaches down to its local lower edge. ToWorld
            // carries that point through the line's transform, so the end can be compared with a
            // marker's place, to within one unit.
            var end = rect.Object.ToWorld(new(0, rect.LocalMin.Y, 0));
            Assert.True(Vector2.Distance(markers[from], new(rect.Object.Position.X, rect.Object.Position.Y)) < 1);
            Assert.True(Vector2.Distance(markers[from + 1], new(end.X, end.Y)) < 1);
        }
    }
}
