/*
 * Checks when a rewarded video pays, over the different ad modes and platform adapters. A test
 * sets up AdManager through StartAds or with an adapter of its own, lets World.Run pass the
 * loading time, calls Show and then reads rewards. The driver stands for the player who sees and
 * taps the card. Loading must come before showing, otherwise just the loading tip appears.
 */
namespace Dragonship.Tests;

/// <summary>Rewarded videos: who watches to the end is paid, once.</summary>
public sealed class AdTests : IDisposable
{
    readonly TestPlayer player = new();
    readonly Driver driver = new();
    /// <summary>
    /// Raised by the callback in Show; xUnit makes a new instance for each case, so it starts at 0.
    /// </summary>
    int rewards;

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(6.5, 1)]
    [InlineData(3, 0)]
    public void Only_an_advertisement_seen_to_the_end_pays(float seconds, int expected)
    {
        StartAds(AD_SHOW_TYPE.Real);
        // Gives the first video time to load.
        World.Run(3);
        Show();
        driver.Expect("奖励就归您").Wait(seconds);
        if (expected == 0) driver.Tap("Close");
        driver.Wait(0.1f).ExpectNot("奖励就归您");
        // Payment, the manager's count and the saved total must move together: all 1 after 6.5
        // seconds, all 0 when closed after 3.
        Assert.Equal((expected, expected, expected), (rewards, AdManager.Instance.GetTotalShowAdsNum(), (int)TestPlayer.Data.mAdsTotalTimes));

        // The next one is there soon.
        Show();
        Assert.Contains("广告正在加载中...", player.Heard);
        World.Run(3);
        Show();
        driver.Expect("奖励就归您");
    }

    [Fact]
    public void The_game_stands_still_meanwhile()
    {
        StartAds(AD_SHOW_TYPE.Real);
        World.Run(3);
        var ship = new SceneObject("Ship");
        // The movement lasts 10 seconds, so it is still under way both when the video opens and
        // after it closes.
        ship.TweenMoveY(100, 10);
        World.Run(1);
        var place = ship.Position.Y;
        var second = RunningManager.Instance.CurOnLineTime;
        Show();
        World.Run(4);
        // Four seconds have run, yet neither the tween nor the online time has moved.
        Assert.Equal((place, second), (ship.Position.Y, RunningManager.Instance.CurOnLineTime));
        driver.Tap("Close").Wait(1);
        Assert.NotEqual(place, ship.Position.Y);
    }

    [Theory]
    [InlineData(AD_SHOW_TYPE.Pass, "广告模式：跳过")]
    [InlineData(AD_SHOW_TYPE.Simulation, "广告模式：模拟")]
    public void Without_videos_the_reward_comes_at_once(AD_SHOW_TYPE mode, string tip)
    {
        StartAds(mode);
        Show();
        // Paid once, but not counted as a shown video.
        Assert.Equal((1, 0), (rewards, AdManager.Instance.GetTotalShowAdsNum()));
        Assert.Contains("vemari_game_show_end", player.Events);
        driver.Wait(0.1f).Expect(tip);
    }

    [Theory]
    [InlineData(true, "no price", "True, FINISHED 0")]
    [InlineData(false, "1250", "False, LOAD_FAILED 0, FINISHED 3")]
    public void A_publishers_video_answers_its_load_once_and_is_worth_what_can_be_read(bool hasVideo, string price, string expected)
    {
        var package = new RecordingPackages { HasVideo = hasVideo, Ecpm = price };
        var (videos, heard) = (new AdInterfaceVorn(package), new List<string>());
        videos.LoadAd(isLoaded => heard.Add($"{isLoaded}"));
        videos.ShowAd("", (end, revenue) => heard.Add($"{end} {revenue}"), null);
        package.Listener.OnRewardArrived(isValid: true, "300");
        // Without a video the load and the show each report failure, and the reward that arrives
        // later still finishes, worth 3. With one, a price that is no number is worth 0.
        Assert.Equal((hasVideo, expected), (videos.IsReadying(""), string.Join(", ", heard)));
    }

    [Fact]
    public void With_a_publisher_a_computer_shows_its_card_too()
    {
        AdManager.Instance.Init(new AdInterfaceVorn(SDKInterfaceVorn.AdPackage));
        World.Run(3);
        Show();
        driver.Expect("奖励就归您").Wait(6.5f).ExpectNot("奖励就归您");
        Assert.Equal(1, rewards);
    }

    [Fact]
    public void A_host_of_small_games_pays_through_its_handlers()
    {
        var host = new AdInterfaceWX { IsReady = true };
        AdManager.Instance.Init(host);
        World.Run(3);
        // The load callback was handed over during the run above; calling it by hand reports the
        // video as loaded, after which it can be shown.
        host.LoadCallback!(true);
        Show();
        host.OnShown();
        host.OnComplete();
        host.OnClosed();
        // Three handlers fire for one video, but it pays once.
        Assert.Equal(1, rewards);
    }

    [Fact]
    public void A_platform_without_videos_never_pays()
    {
        AdManager.Instance.Init(new AdInterfaceDefault());
        // Much longer than the 3 seconds that suffice elsewhere, so the missing video is not just
        // a slow one.
        World.Run(12);
        Show();
        Assert.Equal((0, true), (rewards, player.Heard.Contains("广告正在加载中...")));
    }

    static void StartAds(AD_SHOW_TYPE mode)
    {
        // The mode is set before Init starts, so that the start-up already finds it.
        GameSettings.Instance.AdShowType = mode;
        SDKManager.Instance.StartRoutine(SDKManager.Instance.Init());
    }

    void Show() => GameFunction.ShowRewardAd(DataConstant.AdPosition_GetCompassAdCount, () => rewards++);
}
