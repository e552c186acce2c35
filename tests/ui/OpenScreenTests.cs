/*
 * Compares a screen that stayed open while something happened with the same screen opened afresh,
 * and reports the lines in which they differ. For each dialog FindStale makes a new player, uses
 * up the day, opens the dialog, lets the cause happen, and reads the screen before and after
 * reopening it. Read turns the screen into lines that begin with a place, and Watch gathers them
 * over time so that moving things can be left out. A second test covers a running dialog with
 * another one and expects it to finish.
 */
using Dragonship.UI.Shop;

namespace Dragonship.Tests;

/// <summary>The voyage goes on under an open screen. It shows at any time what somebody would see who opens it now.</summary>
public sealed class OpenScreenTests
{
    const string GoodsAndTaller = "goods, and a taller window", MidnightAndShorter = "midnight, and a shorter window", VisitToShop = "a visit to the shop", HourAtSea = "an hour at sea";

    /// <summary>They close by themselves, are for testers, or belong to the sea.</summary>
    static readonly string[] unsteady = ["BoxInTheGroundDialog", "CompassAdDialog", "DiscoveryRewardDialog", "EventDialog", "GMPropsListDialog", "MainDialog"];

    /// <summary>
    /// The kind of stop at which a dialog is tried; dialogs that are not listed get 7.
    /// </summary>
    static readonly Dictionary<string, int> stops = new() { ["PubDialog"] = 3, ["TradeDialog"] = 4, ["MarketDialog"] = 5, ["TribeDialog"] = 6, ["AltarDialog"] = 8 };

    [Theory]
    [InlineData(GoodsAndTaller)]
    [InlineData(MidnightAndShorter)]
    [InlineData(VisitToShop)]
    [InlineData(HourAtSea)]
    public void No_screen_shows_what_was(string cause)
    {
        Faults.Expect("不存在的"); // nobody tells some of them what to show
        var stale = new List<string>();
        try
        {
            foreach (var path in Paths()) stale.AddRange(FindStale(path, cause));
        }
        finally
        {
            // The height is shared by all tests, so it is put back even when a dialog throws.
            Screen.SetHeight(Screen.LeastHeight);
        }
        Assert.True(stale.Count == 0, string.Join('\n', stale.Take(20)));
    }

    static List<string> Paths()
    {
        using var player = new TestPlayer();
        _ = DialogManager.Instance;
        return [.. Templates.Paths.Where(path => path.StartsWith("Dialog/") && path.EndsWith("Dialog.prefab") && !unsteady.Contains(Name(path))), Constant.SalvageDetail, Constant.LogisticsDialog];
    }

    /// <summary>What is on its way must not wait for ever for a motion that nobody sees.</summary>
    [Theory]
    [InlineData(Constant.TreasureDialog, "去寻宝", "挑一份带走")]
    [InlineData(Constant.SanYuanGuiDongDialog, "Cup1/Touch", "收进船舱")]
    [InlineData(Constant.SeaMapDialog, null, "十片海都走过了")]
    [InlineData(Constant.TenLotteriesDialog, null, "一起出海")]
    [InlineData(Constant.CollectionShowDialog, null, "留在船上")]
    public void What_has_begun_ends_though_a_stop_lies_over_it_meanwhile(string dialog, string? begin, string end)
    {
        using var stop = new ScreenAtStop(dialog, parameters: new()
        {
            ["isPassChapter"] = true,
            ["goodlist"] = Enumerable.Repeat(new GoodsInfo(GoodsType.Props, Constant.Gold_ID, 1), 10).ToList(),
            ["collectionShowInfo"] = new List<GoodsInfo> { new(GoodsType.Collection, "animal_fox", 1) },
        }, prepare: () =>
        {
            TestPlayer.Data.mProps[Constant.SeaMap_ID] = 6;
            TestPlayer.Data.mUnlockChapterID = StaticDataInterface.Chapter.GetLastChapter().Id + 1;
        });
        // This game must first be brought to the point where a cup can be chosen.
        if (dialog == Constant.SanYuanGuiDongDialog) stop.Tap("来一局").Until("记住了").Wait(0.5f).Tap("记住了").Until("要开哪一个？", 30);
        if (begin != null) stop.Wait(0.5f).Tap(begin);
        stop.Wait(0.7f);
        DialogManager.Instance.CreateDialog(Constant.AltarDialog);
        stop.Wait(4);
        // Null fails here as well: the dialog must still exist and merely be hidden under the
        // other one.
        Assert.False(Scenes.Find(Name(dialog))?.ActiveInHierarchy);
        DialogManager.Instance.DestroyDialog(Constant.AltarDialog);
        stop.Until(end, 10);
    }

    /// <summary>What an open screen shows but a fresh one does not (-), and the reverse (+).</summary>
    static IEnumerable<string> FindStale(string path, string cause)
    {
        using var player = new TestPlayer(prepare: () => TestPlayer.Unlock());
        // Starts from the height opposite to the one the cause will set, so that the window really
        // changes while the screen is open.
        Screen.SetHeight(cause == MidnightAndShorter ? Screen.MostHeight : Screen.LeastHeight);
        player.Play(2); // the activities begin
        UseUpTheDay();
        RunningManager.Instance.AddSailRoutEvent(stops.GetValueOrDefault(Name(path), 7));
        RunningManager.Instance.UpdteSailRouteDistance(1000);
        Open(player, path);
        // The visit opens and destroys the shop itself, so there would be no open shop left to
        // compare.
        if (cause == VisitToShop && path == Constant.ShopDialog) return [];
        Happen(player, cause);
        player.Play(1);
        var shown = Watch(player, path);
        DialogManager.Instance.DestroyAllDialog();
        player.Play(1);
        Open(player, path);
        var fresh = Watch(player, path);
        // A place with two different lines within one watch is moving. A clock that reads 0:59 and
        // then 0:58 gives two lines for its place, and that place is left out of both lists.
        var moving = new[] { shown, fresh }.SelectMany(seen => seen.GroupBy(Place).Where(lines => lines.Count() > 1)).Select(lines => lines.Key).ToHashSet();
        return [.. shown.Except(fresh).Where(IsSteady).Select(line => $"- {line}"), .. fresh.Except(shown).Where(IsSteady).Select(line => $"+ {line}")];

        bool IsSteady(string line) => !moving.Contains(Place(line));
    }

    static void Open(TestPlayer player, string path)
    {
        Dice.Seed(1); // what is dealt is dealt alike
        // One set of parameters serves all the dialogs; the player must own at least one hero, or
        // First throws.
        DialogManager.Instance.CreateDialog(path, new()
        {
            ["heroUid"] = TestPlayer.Data.mMyHeroInfos.Keys.First(), ["adType"] = CommonAdType.SeaMap, ["shipBuildType"] = ShipBuildType.AnimalHouse, ["slotIndex"] = 1,
            ["info"] = new GoodsInfo(GoodsType.Salvage, "s5", 1), ["index"] = 1,
        });
        player.Play(2);
    }

    /// <summary>All that the player can have once a day is gone.</summary>
    static void UseUpTheDay()
    {
        var data = TestPlayer.Data;
        // Finds the daily keys by their prefix, so a new public KEY_ constant is used up too; it
        // must be a static string for the cast to hold.
        foreach (var key in typeof(Constant).GetFields().Where(field => field.Name.StartsWith("KEY_"))) data.AddDayData((string)key.GetValue(null)!, true);
        // Two of each is little, so the 100,000 that come with the goods make a visible
        // difference.
        OpenScreen.Give(2);
        (data.mUnlockChapterID, data.mUnlcokLevelID) = (4, 100402);
        foreach (var id in new[] { "chest", "s5", "chest" }) data.AddSalvageGoods(id);
        ApiHelper.SignIn(null);
        foreach (var kind in data.mDungeonInfos.Keys) data.StartDungeon(kind);
        data.mDungeonInfos[(int)DungeonsType.WavesType].unlockDiff = 3;
        data.mDungeonRewardInfos[1001] = false;
        (data.mSeaMapAdCount, data.mShipCompassAdCount) = (1, 1);
        foreach (var task in data.mGoFishingTaskInfos.Values) task.taskStatus = TaskStatus.Received;
        // The first task is left out, so one reward for time online is not yet marked as taken.
        data.mReceiveActiveDayOnLineTaskReward.AddRange(StaticDataInterface.Task.GetTasksByKind((int)TaskKind.OnLine).Skip(1).Select(task => task.ID));
    }

    static void Happen(TestPlayer player, string cause)
    {
        switch (cause)
        {
            case GoodsAndTaller:
                foreach (var drift in StaticDataInterface.Drift.Rows) ApiHelper.AddSalvageGoods(drift.ID, null);
                OpenScreen.Give(100_000);
                Screen.SetHeight(Screen.MostHeight);
                break;
            case VisitToShop:
                DialogManager.Instance.CreateDialog(Constant.ShopDialog);
                player.Play(2);
                // The hero and the collectible arrive while the shop lies over the screen, which
                // must show them once the shop is gone.
                ApiHelper.UpdateGoods(new(GoodsType.Hero, StaticDataInterface.HeroCard.Rows[^1].HeroTypeID, 1), PropChannelType.None);
                ApiHelper.UpdateGoods(new(GoodsType.Collection, StaticDataInterface.Collectibles.Rows[0].CollectionID, 1), PropChannelType.None);
                DialogManager.Instance.DestroyDialog(Constant.ShopDialog);
                break;
            case HourAtSea:
                player.Away(3600);
                // The time online is raised by hand by the same 3,600 seconds that the player was
                // away.
                TestPlayer.Data.mActiveDayOnLineTime += 3600;
                foreach (var task in StaticDataInterface.Task.Rows) GameFunction.ExecTaskEvent((TaskType)task.TaskType, task.CompleteNumber, task.CompleteCondition);
                break;
            case MidnightAndShorter:
                player.Away(15 * 3600);
                // The new day gets two seconds to show before the window shrinks.
                player.Play(2);
                Screen.SetHeight(Screen.LeastHeight);
                break;
        }
    }

    static string Name(string path) => Path.GetFileNameWithoutExtension(path);
    /// <summary>
    /// Cuts at the first space, which is why Walk puts underscores for spaces in the names of
    /// children.
    /// </summary>
    static string Place(string line) => line[..line.IndexOf(' ')];

    /// <summary>All that shows within two seconds.</summary>
    static HashSet<string> Watch(TestPlayer player, string path)
    {
        var seen = new HashSet<string>();
        // Eight readings 0.1 seconds apart and a ninth a second later cover about 1.8 seconds,
        // enough to catch both quick and slow changes.
        for (var i = 0; i < 8; i++)
        {
            seen.UnionWith(Read(path));
            World.Run(0.1);
        }
        player.Play(1);
        seen.UnionWith(Read(path));
        return seen;
    }

    /// <summary>A line for each thing on the screen: what it shows, and where.</summary>
    static List<string> Read(string path)
    {
        var lines = new List<string>();
        // A dialog that is not in the scene gives an empty list.
        if (Scenes.Find(Name(path)) is { } top) Walk(top, top.Name);
        return lines;

        void Walk(SceneObject at, string place)
        {
            if (!at.ActiveSelf) return;
            var (text, image, middle) = (at.GetComponent<Text>(), at.GetComponent<Image>(), at.Rect!.WorldCenter);
            // Positions are rounded to whole units, so smaller shifts do not count as a
            // difference. An object that does not show adds no line, but its children are still
            // visited.
            if (ScreenReader.IsVisible(at)) lines.Add($"{place} {text?.Value} {text?.Color} {image?.Sprite?.Path} {image?.FillAmount:0.00} at {middle.X:0}, {middle.Y:0}");
            // The index tells apart children with the same name, as in Panel/0Row and Panel/1Row.
            for (var i = 0; i < at.Children.Count; i++) Walk(at.Children[i], $"{place}/{i}{at.Children[i].Name.Replace(' ', '_')}");
        }
    }
}
