namespace Dragonship.Tests;

/// <summary>What the switches of a build do.</summary>
public sealed class SettingsTests : IDisposable
{
    readonly Driver driver = new();

    public SettingsTests()
    {
        World.Reset();
        Assets.Folders = GameTables.BuiltContent;
    }

    public void Dispose()
    {
        Clock.Use(null);
        World.Reset();
        Assets.Folders = [];
    }

    [Theory]
    [InlineData(60, 600)]
    [InlineData(30, 300)]
    [InlineData(45, 450)]
    [InlineData(-1, 600)]
    public void The_frame_rate_limits_the_pictures_of_ten_seconds(int rate, int pictures)
    {
        GameSettings.Instance.GAME_FRAME = rate;
        GameSettings.Instance.Init();
        Assert.Equal(pictures, Enumerable.Range(0, 600).Count(_ => PictureRate.IsDue(1)));
    }

    [Fact]
    public void A_settings_file_of_a_phone_is_taken_as_it_is()
    {
        using var content = new ContentFolder(
            (GameSettings.GameSetingsObjectName, """{"GAME_FRAME": 20}"""),
            (GameSettings.GameSetingsObjectNameAndroid, """{"GAME_FRAME": 30, "TestSaveDataKey": "Key_2", "mFolderFormatList": [{"folder": "Scene", "maxSize": "_512"}]}"""));
        Assert.Equal(30, GameSettings.Instance.GAME_FRAME);
    }

    [Fact]
    public void A_settings_file_that_nobody_would_read_is_a_fault()
    {
        using var content = new ContentFolder(("GameSettingsObjectAndroid.json", "{}"));
        Assert.Equal(
            """GameSettingsObjectAndroid.json: unknown settings "GameSettingsObjectAndroid.json", did you mean "GameSetingsObjectAndroid.json"?""",
            Assert.Single(ContentCheck.Run().Found).ToString());
    }

#if DEBUG
    [Theory]
    [InlineData(24, 23, true, "24小时")]
    [InlineData(24, 25, false, "存档已被清除")]
    [InlineData(-1, 999, true, "内部测试版本")]
    public void A_testers_save_goes_only_after_its_hours_without_a_start(int limit, int hours, bool stays, string notice)
    {
        var now = new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        Clock.Use(() => now);
        (GameSettings.Instance.GM_TOOL_ENBALE, GameSettings.Instance.GM_TOOL_CLEAR_TIME) = (true, limit);
        PlayerPrefsEx.SetString("ship", "龙船");
        foreach (var away in new[] { 0, 20, hours })
        {
            Assert.True(PlayerPrefsEx.HasKey("ship"));
            now = now.AddHours(away);
            GameSettings.Instance.Init();
        }
        Assert.Equal(stays, PlayerPrefsEx.HasKey("ship"));
        driver.Wait(0.5f).Expect(notice);
    }

    [Fact]
    public void The_console_shows_the_last_lines_of_the_log_when_it_is_opened()
    {
        GameSettings.Instance.DEBUGGER_ENALE = true;
        GameSettings.Instance.Init();
        Log.Info("起锚");
        for (var i = 0; i < 50; i++) Log.Warning("漏水");
        driver.Wait(0.1f).ExpectNot("漏水").Tap("日志").Until("漏水").ExpectNot("起锚");
    }
#endif

    [Fact]
    public void Music_pauses_until_it_is_resumed_or_changed_and_effects_can_be_stopped()
    {
        var audio = AudioManager.Instance;
        audio.PlayBgMusic("Sound/Title.mp3", loop: false);
        audio.PauseMusic();
        Assert.Equal((false, true), (Sounds.IsMusicLooped, Sounds.IsMusicPaused));
        audio.PlayBgMusic("Sound/Title.mp3");
        Assert.Equal((true, false), (Sounds.IsMusicLooped, Sounds.IsMusicPaused));

        string[] effects = ["Sound/Coin.mp3", "Sound/Page.mp3"];
        foreach (var effect in effects) audio.PlaySound(effect);
        audio.StopSound(effects[0]);
        Assert.Equal([effects[1]], effects.Where(HasPlayer));
        audio.StopAllSound();
        Assert.DoesNotContain(effects, HasPlayer);

        bool HasPlayer(string path) => audio.HasDuplicateSound($"Sound_{Crc32.GetCrc32(path)}");
    }
}
