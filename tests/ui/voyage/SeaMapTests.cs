/*
 * Tests the sea chart: its warnings, what its islands say, when a fight comes within reach, and
 * what is left after a sea or the whole voyage. Open puts the player at a chapter and a matching
 * level and then creates the chart, so the player's data is in place when it is built. Later
 * changes to mSailExplore must show on the open chart after a short wait.
 */
using Dragonship.UI.Voyage;

namespace Dragonship.Tests;

public sealed class SeaMapTests : IDisposable
{
    readonly TestPlayer player = new();
    readonly Driver screen = new();

    public void Dispose() => player.Dispose();

    void Open(int chapter, bool isPassing = false)
    {
        TestPlayer.Data.mUnlockChapterID = chapter;
        // The level is the second in the chapter's list of battles. A chapter past the end of the
        // table has no row, and the last level stands in.
        TestPlayer.Data.mUnlcokLevelID = StaticDataInterface.Chapter.GetAllDatas().TryGetValue(chapter, out var row)
            ? Utils.ParseIntStrings(row.BattleLevelID)[1]
            : StaticDataInterface.Level.Rows[^1].Id;
        DialogManager.Instance.CreateDialog(Constant.SeaMapDialog, new() { ["isPassChapter"] = isPassing });
        screen.Wait(0.5f);
    }

    /// <summary>
    /// At power 1000 and margin 0.5 the edge is 1500, which is still Hard, while 1501 is VeryHard.
    /// A margin of 0 does not move that edge down to 1000, since 2000 is only Hard there.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, LevelDifficulty.None)]
    [InlineData(0, 2000, LevelDifficulty.Hard)]
    [InlineData(0, 2200, LevelDifficulty.VeryHard)]
    [InlineData(0.5, 1500, LevelDifficulty.Hard)]
    [InlineData(0.5, 1501, LevelDifficulty.VeryHard)]
    public void A_fight_warns_by_how_much_it_is_too_strong(double margin, long needed, LevelDifficulty danger)
    {
        // The invariant culture writes 0.5 with a point, whatever the machine's language.
        TestPlayer.Tune("LeverPowerValue", margin.ToString(System.Globalization.CultureInfo.InvariantCulture));
        Assert.Equal(danger, SeaMsgDialog.GetDifficulty(1000, needed));
    }

    [Fact]
    public void Islands_tell_how_the_player_stands_to_them()
    {
        TestPlayer.Data.mSailExplore = 12.5f;
        Open(2);
        screen.Expect($"{StaticDataInterface.Level.GetChapter(TestPlayer.Data.mUnlcokLevelID)!.TargetAttributeScore}").Expect($"{(long)RunningManager.Instance.CurFightPower}");
        screen.Expect("12%").Expect("就能开战").Tap("Anchor1/MapItem").Expect("关卡已完成").Tap("Anchor4/MapItem").Expect("请完成前置关卡");
        screen.Tap("开战").Until("探索度").Tap("Footer/Back").Wait(0.2f).ExpectNot("开战");
        screen.Wait(0.3f).Tap("Anchor2/MapItem").Wait(0.2f).Expect("开战");
        // Halves go to the even number: 12.5 was shown as 12% and 13.5 becomes 14%. Plain cutting
        // would give 13 here.
        TestPlayer.Data.mSailExplore = 13.5f;
        screen.Wait(0.1f).Expect("14%");
    }

    [Fact]
    public void The_panel_never_covers_the_players_own_sea()
    {
        foreach (var sea in StaticDataInterface.Chapter.Rows)
        {
            Open(sea.Id);
            // Reach finds a place only if the island can be touched, so a null means that
            // something covers it.
            Assert.NotNull(ScreenReader.Reach(Assert.Single(ScreenReader.Find($"Anchor{sea.Id}/MapItem"))));
            DialogManager.Instance.DestroyAllDialog();
            screen.Wait(0.5f);
        }
    }

    [Fact]
    public void The_next_fight_comes_within_reach_while_the_player_looks_at_the_chart()
    {
        Open(2);
        var needed = GameFunction.GetLevelIdRequireExplore(TestPlayer.Data.mUnlcokLevelID);
        // At 0.6 short the label rounds to one percent less than needed, so the chart can still
        // name the goal.
        TestPlayer.Data.mSailExplore = needed - 0.6f;
        screen.Wait(0.1f).Expect($"探索到{needed}%");
        TestPlayer.Data.mSailExplore = needed - 0.1f; // the label has the number already
        screen.Wait(0.1f).Expect($"{needed}%").ExpectNot("探索到").Expect("就能开战");
        TestPlayer.Data.mSailExplore += 0.1f;
        screen.Wait(0.1f).ExpectNot("就能开战");
    }

    [Fact]
    public void A_cleared_sea_leads_to_the_compass_and_its_end_lies_on_the_route_once()
    {
        RunningManager.Instance.AddSailRoutEvent(3);
        Open(2, isPassing: true);
        screen.Tap("Anchor2/MapItem").ExpectNot("开战").Until("海面太平了").Wait(5.5f).Tap("Anchor2/MapItem").Expect("请前往新海域");
        screen.Tap("Compass").UntilGone("SeaMapDialog");
        UI.Main.MainDialog.PlaceChapterEnd(); // as when the player comes back to the sea before the ship is there
        // The end of the sea was placed before, and a second call must not add another.
        Assert.Single(RunningManager.Instance.mSailRouteInfo.eventInfos, stop => stop.eventType == SailRouteEventType.ChapterFinish);
    }

    [Fact]
    public void Behind_the_last_sea_there_is_nothing_left_to_fight()
    {
        // This number has no chapter, so Open falls back to the last level.
        Open(StaticDataInterface.Chapter.GetLastChapter().Id + 1);
        screen.Expect("100%").Expect("十片海都走过了").ExpectNot("开战");
    }
}
