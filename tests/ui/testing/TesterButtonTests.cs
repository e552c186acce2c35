/*
 * Checks the shortcuts that show up once GM_TOOL_ENBALE is set: grants on the main screen and in
 * the shops, finished tasks and dungeons, and the panel that hands out goods. BeTester sets the
 * flag, mostly as the prepare step of a screen. The tests of grants read a number through Count,
 * tap a button and compare the difference, so they do not depend on what the player starts with.
 * The others look at the player's data or at the words on the screen.
 */
using System.Numerics;
using Dragonship.UI.Testing;

namespace Dragonship.Tests;

/// <summary>The small buttons that testers find on the players' screens.</summary>
public sealed class TesterButtonTests
{
    static UserModel Player => TestPlayer.Data;

    static void BeTester() => GameSettings.Instance.GM_TOOL_ENBALE = true;

    /// <summary>
    /// Short words stand for counters that have a field of their own, and any other key is looked
    /// up in mProps, where a missing entry counts as 0. Exploration is a fraction and gets cut to a
    /// whole number, which leaves a gain of 10 intact: from 12.5 to 22.5 it counts 22 - 12.
    /// </summary>
    static long Count(string what) => what switch
    {
        "compass" => Player.mShipCompassTimes,
        "exploration" => (long)Player.mSailExplore,
        "level" => Player.mUnlcokLevelID,
        "films" => Player.mAdsAsstanceTimes,
        _ => Player.mProps.GetValueOrDefault(what),
    };

    [Theory]
    [InlineData("+食物", Constant.Food_ID, 500_000)]
    [InlineData("+木材", Constant.Wood_ID, 500_000)]
    [InlineData("+金币", Constant.Gold_ID, 500_000)]
    [InlineData("+钻石", Constant.Diamond_ID, 500_000)]
    [InlineData("+罗盘", "compass", 1)]
    [InlineData("+探索", "exploration", 10)]
    [InlineData("过关", "level", 1)]
    public void The_main_screen_grants_at_a_touch(string button, string what, long gain)
    {
        using var screen = new MainScreen(BeTester);
        var before = Count(what);
        screen.Wait(1).Tap(button);
        Assert.Equal(gain, Count(what) - before);
    }

    [Theory]
    [InlineData(Constant.ShopDialog, "+徽章", Constant.HeroBadge_ID, 100)]
    [InlineData(Constant.TreasureDialog, "+残片", Constant.SeaMap_ID, 1)]
    [InlineData(Constant.AdsAssistanceDialog, "+1次", "films", 1)]
    public void So_do_the_shops(string dialog, string button, string what, long gain)
    {
        using var screen = new ScreenAtStop(dialog, prepare: BeTester);
        var before = Count(what);
        screen.Wait(1).Tap(button);
        Assert.Equal(gain, Count(what) - before);
    }

    [Fact]
    public void A_box_of_the_shop_is_filled_again()
    {
        using var screen = new ScreenAtStop(Constant.ShopDialog, prepare: BeTester);
        // The variable and the player's data hold the same object, so the check below sees the box
        // change in place. It starts with used times and a running wait, since zeros would prove
        // nothing.
        var box = Player.mShopBoxInfos[ShopBoxType.Wood] = new() { boxType = ShopBoxType.Wood, times = 3, downTime = 500 };
        screen.Tap("木材箱");
        Assert.True(box is { times: 0, downTime: 0 });
    }

    [Fact]
    public void A_sailor_learns_all_that_the_ship_allows()
    {
        using var screen = new OpenScreen(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Normal }, BeTester);
        screen.Wait(1).Tap("Lv.1").Wait(0.5f).Tap("升到顶").Until("GM升到最大等级").Expect("Lv.7/7");
    }

    [Fact]
    public void A_task_is_done_without_its_deeds()
    {
        using var screen = new ScreenAtStop(Constant.SevenDayTaskDialog, prepare: () =>
        {
            // A task that asks for a level looks at the ship, and no deed helps it.
            foreach (var task in StaticDataInterface.Task.GetTasksByKind((int)TaskKind.Challenge)) (task.TaskType, task.CompleteCondition) = ((int)TaskType.PlayAdsOnce, "-1");
            BeTester();
        });
        // Some tasks may be completed from the start, so only the growth of this number counts.
        var before = Done();
        screen.Wait(1).Tap("Debug").Until("GM完成一次任务");
        Assert.True(Done() > before);

        static int Done() => Player.mAllChallengeTaskInfos.Values.Count(task => task.taskStatus == TaskStatus.Completed);
    }

    [Theory]
    [InlineData(Constant.DungeonsWaveDialog, DungeonsType.WavesType)]
    [InlineData(Constant.DungeonsBossDialog, DungeonsType.DemageType)]
    public void A_dungeon_is_cleared_without_a_fight(string dialog, DungeonsType kind)
    {
        using var screen = new ScreenAtStop(dialog, prepare: () => (GameSettings.Instance.GM_TOOL_ENBALE, Player.mUnlcokLevelID) = (true, 100401));
        var before = Player.mDungeonInfos[(int)kind].unlockDiff;
        // Several labels may carry this word. Reach gives no place for one that cannot be touched,
        // OfType drops those, and the place with the largest Y is tapped. With no place left MaxBy
        // throws, which fails the test here.
        screen.Wait(1).Tap(ScreenReader.Find("通关").Select(ScreenReader.Reach).OfType<Vector2>().MaxBy(place => place.Y)).Until("收进船舱");
        Assert.Equal(before + 1, Player.mDungeonInfos[(int)kind].unlockDiff);
    }

    [Fact]
    public void The_screen_of_a_victory_can_be_looked_at_and_left_without_a_fight()
    {
        using var game = new SeaGame();
        BeTester();
        SeaGame.Enter();
        new Driver().Wait(1).Tap("战果").Until("大获全胜").Wait(1).Tap("收下返航").Wait(10).Expect("战果");
        // After the return the ship must lie in the middle again, give or take 1.
        Assert.InRange(SeaGame.Ship.Pos.X, -1, 1);
    }

    [Fact]
    public void The_panel_grants_everything_of_a_kind_and_tells_what_the_ship_is_worth()
    {
        using var screen = new ScreenAtStop(Constant.GMPropsListDialog, prepare: BeTester);
        screen.Tap("全部宝物").Tap("全部藏品").Tap("船的属性").Until("GMShipAllAttributeDialog").Wait(0.5f);
        // One tap grants exactly one of each treasure in the table, and the collection ends up as
        // long as its own table.
        Assert.All(StaticDataInterface.Treasure.Rows, treasure => Assert.Equal(1, Count(treasure.ID)));
        Assert.Equal(StaticDataInterface.Collectibles.Rows.Count, Player.mCollectInfos.Count);
    }

    [Fact]
    public void The_next_exploration_finds_what_the_tester_asks_for()
    {
        using var screen = new ScreenAtStop(Constant.GMPropsListDialog, prepare: BeTester);
        var wanted = StaticDataInterface.SailEvent.Rows[^1];
        screen.Wait(0.5f);
        // The cell is found by the name of the event, and its handler is called directly, so it
        // need not be scrolled into view.
        var cell = Scenes.Find("GMPropsListDialog")!.GetComponentsInChildren<Text>(false).First(text => text.Value == wanted.EventName);
        cell.Object.GetComponentInParent<GMPropWidget>()!.GMButtonClick("addSailEvent");
        var found = new List<bool>();
        // The wish holds for one use of the compass: the first start contains the event and the
        // second does not. Each answer adds one entry, so a missing answer would fail the
        // comparison too.
        for (var i = 0; i < 2; i++) ApiHelper.StartShipCompass((_, events) => found.Add(events.Contains(wanted.EventID)));
        Assert.Equal([true, false], found);
    }
}
