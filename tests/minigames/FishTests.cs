/*
 * Runs evenings of fishing in the lake scene: casting, catching, running out of time or rods, and
 * going back to the sea. Begin hands over a single rod and casts it; Catch then needs a trip that
 * is under way, because it waits for a new ripple. Gains are read by comparing copies of the hold
 * taken before and after. The last tests work on the shoal, the plainer FishScene component and
 * the test button.
 */
using Dragonship.MiniGames;
using Dragonship.Platform;

namespace Dragonship.Tests;

public sealed class FishTests : IDisposable
{
    const int AnyStop = 6;
    const float TripLength = 60;

    readonly SceneStop game = new(Constant.FishScene, AnyStop, () => TestPlayer.Tune("FishWaterIntervalTime", "1;2"));

    public void Dispose() => game.Dispose();

    static FishDialog Lake => Scenes.Find("FishDialog")!.GetComponent<FishDialog>()!;
    /// <summary>
    /// This is a copy, so a hold taken earlier keeps its counts while the game goes on changing
    /// mProps.
    /// </summary>
    static Dictionary<string, long> Hold => new(TestPlayer.Data.mProps);

    void Begin()
    {
        // Setting the count to exactly 1 means that the cast uses up the last rod, which the check
        // for a second cast relies on.
        TestPlayer.Data.mProps[Constant.FishingRod] = 1;
        game.Tap("下竿").Wait(0.6f);
        Assert.True(Lake.IsStartFishing);
    }

    void Catch()
    {
        var ripples = Scenes.Find("Ripples")!;
        // Only a ripple that appears from now on is tapped, since one that is already there might
        // vanish before the tap lands. The loop ends only when a new one comes, so the trip must
        // be running.
        var old = ripples.Children.ToHashSet();
        while (ripples.Children.All(old.Contains)) World.Step();
        var ripple = ripples.Children.First(wave => !old.Contains(wave));
        game.Tap(ripple.Rect!.WorldCenter).Until("收下").Tap("收下").UntilGone("收下");
    }

    [Fact]
    public void Five_catches_end_the_trip_and_a_film_doubles_them()
    {
        Begin();
        var before = Hold;
        for (var i = 0; i < 5; i++) Catch();
        var once = Hold;
        Assert.True(once.Values.Sum() > before.Values.Sum());
        game.Until("今晚的收获").Tap("看一段，双倍").Wait(0.3f).ExpectNot("收进船舱").Tap("满载而归").Until("下竿");
        // Each prop must have grown by twice what the five catches brought. With 10 before and 13
        // after them, the film must lead to 16, as 2 * 3 = 6. Props not held before count as 0.
        foreach (var (prop, count) in Hold) Assert.Equal(2 * (once.GetValueOrDefault(prop) - before.GetValueOrDefault(prop)), count - before.GetValueOrDefault(prop));

        game.Tap("下竿"); // no rod is left
        Assert.True(game.WasTold("鱼竿不足"));
        Assert.False(Lake.IsStartFishing);
    }

    [Fact]
    public void Time_that_is_up_is_asked_about_until_a_film_is_seen_or_declined()
    {
        // These three lines send the request for a film through AdManager with real films switched
        // on, so a film card appears that can be closed early or watched to its end.
        Outside.ShowRewardAd = AdManager.Instance.ShowRewardAd;
        GameSettings.Instance.AdShowType = AD_SHOW_TYPE.Real;
        SDKManager.Instance.StartRoutine(SDKManager.Instance.Init());
        Begin();
        game.Wait(TripLength / 2);
        // Half of 60 seconds should leave the bar half full. The 0.6 seconds spent in Begin shift
        // it by only 0.01, within the tolerance of 0.02.
        Assert.Equal(0.5f, Assert.Single(ScreenReader.Find("TimeBar/Fill")).GetComponent<Image>()!.FillAmount, 0.02f);
        // Closing the film early brings no time, so the question must still be there for the next
        // tap.
        game.Until("是否要观看广告增加时长", TripLength + 1).Tap("确定").Until("奖励就归您").Tap("Close").UntilGone("奖励就归您");
        game.Tap("确定").Until("广告正在加载中...").Wait(3);
        game.Tap("确定").Until("奖励就归您").UntilGone("AdvertCard", 7).ExpectNot("是否要观看广告增加时长");
        // A catch is possible only if the film watched to its end has really let the trip go on.
        Catch();
        game.Until("是否要观看广告增加时长", TripLength + 1).Tap("取消").Until("今晚的收获");
    }

    [Fact]
    public void Open_water_gives_an_old_boot_and_costs_no_cast()
    {
        Begin();
        var before = Hold;
        // Six misses are one more than the five catches that end a trip, so the catch at the end
        // proves that misses are not counted.
        for (var i = 0; i < 6; i++) game.Tap(new System.Numerics.Vector2(1020, 560)).Wait(3);
        Assert.True(game.WasTold("很遗憾未钓到东西"));
        Assert.Equal(before, Hold);
        Catch();
    }

    [Fact]
    public void An_empty_evening_leads_back_to_the_sea()
    {
        Begin();
        game.Tap("FishDialog/Close").Until("是否进行退出?").Tap("确定").Wait(2);
        Assert.Equal(Constant.MainScene, Scenes.Current);
    }

    [Fact]
    public void When_the_fishing_days_end_the_rods_go_and_the_way_leads_back_to_the_sea()
    {
        RunningManager.Instance.FunctionActiveIsOpen = true;
        TestPlayer.Data.InitActiveInfo();
        game.Wait(2);
        TestPlayer.Data.mProps[Constant.FishingRod] = 3;
        game.Until("3/1");
        // Moving the start back by three days and one second, 259,201,000 milliseconds, ends the
        // event at once without waiting for the clock.
        TestPlayer.Data.mActiveStartTimestampNow -= 3 * 86_400_000 + 1000;
        game.Until("0/1").Tap("FishDialog/Close").Wait(2);
        Assert.Equal((Constant.MainScene, false), (Scenes.Current, DialogManager.Instance.IsDialogExist(Constant.DayFishDialog)));
    }

    [Fact]
    public void A_shoal_drives_the_small_fish_away()
    {
        Begin();
        game.Wait(2);
        Lake.Object.FindDeep("MaxFood")!.SetActive(true);
        game.Tap("追！").Wait(0.1f).ExpectNot("追！");
        var ripples = Lake.Object.GetComponentsInChildren<Wave>();
        // Assert.All passes on an empty list, so the count is checked first. The ripples must then
        // carry the last ID of the fish list.
        Assert.True(ripples.Count >= 3);
        Assert.All(ripples, ripple => Assert.Equal(StaticDataInterface.Fishing.GetFishID()[^1], ripple.FishId));
    }

    [Fact]
    public void The_plainer_water_brings_up_three_of_the_ripples_that_it_was_handed()
    {
        var (water, kind) = (Lake.Object.AddComponent<FishScene>(), StaticDataInterface.Fishing.GetFishID()[0]);
        var ripples = Enumerable.Range(0, 4).Select(_ => Templates.Create($"Scene/FishScene/Wave{kind}.prefab", Lake.Object)!).ToList();
        foreach (var ripple in ripples)
        {
            ripple.GetComponent<Wave>()!.Init(kind, Lake);
            // RemoveWave switches the ripple off and leaves it with the water, which may bring it
            // up again later. Of the four handed over, three must be up after 30 seconds.
            water.RemoveWave(ripple);
        }
        Assert.DoesNotContain(ripples, ripple => ripple.ActiveSelf);
        game.Wait(30);
        Assert.Equal(3, ripples.Count(ripple => ripple.ActiveSelf));
    }

    [Fact]
    public void Who_tests_the_game_gets_a_rod_for_nothing()
    {
        var rods = SceneStop.Count(Constant.FishingRod);
        GameSettings.Instance.GM_TOOL_ENBALE = true;
        // The scene is entered again after the switch is set, because it was already open when the
        // test began.
        game.Enter(Constant.FishScene).Tap("GM 加鱼竿").Expect($"{rods + 1}/1");
    }
}
