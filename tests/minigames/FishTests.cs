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
    static Dictionary<string, long> Hold => new(TestPlayer.Data.mProps);

    void Begin()
    {
        TestPlayer.Data.mProps[Constant.FishingRod] = 1;
        game.Tap("下竿").Wait(0.6f);
        Assert.True(Lake.IsStartFishing);
    }

    void Catch()
    {
        var ripples = Scenes.Find("Ripples")!;
        var old = ripples.Children.ToHashSet();
        while (ripples.Children.All(old.Contains)) World.Step();
        var ripple = ripples.Children.First(wave => !old.Contains(wave));
        game.Tap(ripple.Rect!.WorldCenter).Until("收下").Wait(0.5f).Tap("收下").UntilGone("收下");
    }

    [Fact]
    public void Five_catches_end_the_trip_and_a_film_doubles_them()
    {
        Begin();
        var before = Hold;
        for (var i = 0; i < 5; i++) Catch();
        var once = Hold;
        Assert.True(once.Values.Sum() > before.Values.Sum());
        game.Until("今晚的收获").Wait(0.5f).Tap("看一段，双倍").Wait(0.3f).ExpectNot("收进船舱").Tap("满载而归").Until("下竿");
        foreach (var (prop, count) in Hold) Assert.Equal(2 * (once.GetValueOrDefault(prop) - before.GetValueOrDefault(prop)), count - before.GetValueOrDefault(prop));

        game.Tap("下竿"); // no rod is left
        Assert.True(game.WasTold("鱼竿不足"));
        Assert.False(Lake.IsStartFishing);
    }

    [Fact]
    public void Time_that_is_up_is_asked_about_until_a_film_is_seen_or_declined()
    {
        Outside.ShowRewardAd = AdManager.Instance.ShowRewardAd;
        GameSettings.Instance.AdShowType = AD_SHOW_TYPE.Real;
        SDKManager.Instance.StartRoutine(SDKManager.Instance.Init());
        Begin();
        game.Until("是否要观看广告增加时长", TripLength + 1).Wait(0.5f).Tap("确定").Until("奖励就归你").Wait(1).Tap("Close").UntilGone("奖励就归你");
        game.Wait(0.5f).Tap("确定").Until("广告正在加载中...").Wait(3);
        game.Tap("确定").Until("奖励就归你").UntilGone("AdvertCard", 7).ExpectNot("是否要观看广告增加时长");
        Catch();
        game.Until("是否要观看广告增加时长", TripLength + 1).Wait(0.5f).Tap("取消").Until("今晚的收获");
    }

    [Fact]
    public void Open_water_gives_an_old_boot_and_costs_no_cast()
    {
        Begin();
        var before = Hold;
        for (var i = 0; i < 6; i++) game.Tap(new System.Numerics.Vector2(60, 640)).Wait(3);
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
}
