/*
 * Checks the calls that leave the game for the platform, the browser, the analytics and the
 * developers' server. Static hooks such as PlatformHelper.Plugin, PlatformHelper.Browser and
 * Outside.ReportEvent are replaced by small recorders, and the tests compare what was recorded
 * with what was asked for. The mail test talks to a local TestServer and so waits in real time,
 * and the cache test works on a temporary folder of real files.
 */
namespace Dragonship.Tests;

/// <summary>What the game asks of its platform, and what leaves it.</summary>
public sealed class PlatformTests : IDisposable
{
    readonly TestPlayer player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void The_player_keeps_one_made_up_id()
    {
        var id = SDKManager.Instance.GetUserID();
        // The second call has to give the same 16 characters as the first, and the next line shows
        // where they are kept.
        Assert.Equal((16, id), (id.Length, SDKManager.Instance.GetUserID()));
        Assert.Equal(id, PlayerPrefsEx.GetString(Constant.KEY_FAKE_DEVICE_ID));
    }

    /// <summary>
    /// The expected text lists the callbacks in the order of the calls. Neither "bought" nor
    /// "refused" is in it, so Purchase calls neither of its callbacks. With a publisher the word
    /// check has not answered by the time of the comparison, hence no "clean" in the second row.
    /// </summary>
    [Theory]
    [InlineData(false, "clean True, shared True, deleted False")]
    [InlineData(true, "shared True, deleted False")]
    public void What_a_platform_lacks_is_answered_at_once_and_nothing_is_ever_bought(bool hasPublisher, string expected)
    {
        var (sdk, heard) = (SDKManager.Instance, new List<string>());
        sdk.mSDKInterface = hasPublisher ? new SDKInterfaceVorn() : new SDKInterfaceDefault();
        sdk.VerifySensitiveWords("海盗", isClean => heard.Add($"clean {isClean}"));
        sdk.Purchase("chest", () => heard.Add("bought"), () => heard.Add("refused"));
        sdk.ShareAppMessage(isShared => heard.Add($"shared {isShared}"));
        sdk.DeleteGameDdata(isDeleted => heard.Add($"deleted {isDeleted}"));
        Assert.Equal((expected, "海盗", false), (string.Join(", ", heard), sdk.FilterSensitiveWords("海盗"), sdk.InAppRating()));
    }

    [Fact]
    public void A_phones_plugins_are_called_by_name_and_no_reminder_is_ever_set()
    {
        var calls = new List<string>();
        // Keeps what follows the last dot of the plugin's name, so the expected list does not
        // depend on the package.
        PlatformHelper.Plugin = (plugin, operation, _) => calls.Add($"{plugin.Split('.')[^1]}.{operation}");
        ByteDanceAPI.InitConfig();
        PlatformHelper.GotoAppPermissionSettings();
        var reminders = LocalNotificationManager.Instance;
        reminders.RequestNotificationPermission();
        reminders.ScheduleDailyNotification("起航", "潮水来了", 8, 0);
        Assert.Equal(["ByteDanceAttribution.InitConfig", "PlatformAPI.GotoAppPermissionSettings"], calls);
        Assert.Equal((false, false), (reminders.IsHasPermission(), reminders.IsHasScheduled()));
    }

    [Fact]
    public void Events_carry_their_facts()
    {
        var sent = new List<(string Name, Dictionary<string, object> Facts)>();
        Outside.ReportEvent = (name, facts) => sent.Add((name, facts));
        DataAnalyticsManager.OnGuideEvent(3, 10, "舵");
        DataAnalyticsManager.OnGuideEvent(3, 11, "帆");
        DataAnalyticsManager.UpdateProps(Constant.Gold_ID, -50, PropChannelType.None);
        DataAnalyticsManager.UpdateProps("SeaMap", 1, PropChannelType.None);
        DataAnalyticsManager.EndBattle(12, 800, isWin: true);
        // Five calls give three events: the guide's step 11 and the change of "SeaMap" send
        // nothing.
        Assert.Equal(["vemari_game_guide", "custom_event_change_gold", "custom_event_end_battle"], sent.Select(e => e.Name));
        // Guide 3 at step 10 becomes 3 * 1000 + 10 = 3010. Gold that is spent keeps its minus sign
        // in useNum, and getNum is then 0.
        Assert.Equal((3010, 0L, -50L, "胜利"), (sent[0].Facts["guideid"], sent[1].Facts["getNum"], sent[1].Facts["useNum"], sent[2].Facts["win"]));
        Assert.All(sent, e => Assert.True(e.Facts.ContainsKey("CommonData_GameTime") && e.Facts.ContainsKey("CommonData_AdsNum")));
        Assert.Contains("GameEvent: OnGameLevelFinished=12,800", player.Heard);
    }

    [Theory]
    [InlineData("k-1_Z", true)]
    [InlineData("k&x=1", false)]
    [InlineData("", false)]
    public void Only_a_plain_key_leads_to_the_players_group(string key, bool isGood)
    {
        var links = new List<object?>();
        PlatformHelper.Plugin = (_, _, argument) => links.Add(argument);
        PlatformHelper.AddQQClub("123", key);
        // Assert.Single also proves that AddQQClub makes one plugin call and no more; a key with
        // other signs in it must stop the call altogether.
        if (isGood) Assert.EndsWith("%3D" + key, (string)Assert.Single(links)!);
        else Assert.Empty(links);
    }

    [Theory]
    [InlineData("https://example.invalid/a", true)]
    [InlineData("http://example.invalid/a", false)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("rules.html", false)]
    public void Only_a_secure_page_reaches_the_browser(string address, bool isOpened)
    {
        var opened = false;
        PlatformHelper.Browser = _ => opened = true;
        // RelativeOrAbsolute lets "rules.html" become a Uri. Without it the constructor would
        // throw and OpenUrl would not be tested.
        PlatformHelper.OpenUrl(new(address, UriKind.RelativeOrAbsolute));
        Assert.Equal(isOpened, opened);
    }

    [Fact]
    public void The_developers_hear_of_something_odd_once_a_day()
    {
        using var server = new TestServer { Reply = _ => TestServer.Write("200 OK", """{"code":0}""") };
        (GameSettings.Instance.NetEnable, GameSettings.Instance.HttpUrl) = (true, server.Url);
        EmailManager.SendEmail("漏水", "船底");
        // Same subject, other text: the subject decides, so this one is held back.
        EmailManager.SendEmail("漏水", "船头");
        RealTime.RunUntil(() => server.Requests.Count == 1);
        // Stands for the turn of the day; after it the same subject may go out again.
        ReflashDataManager.Instance.ResetData();
        EmailManager.SendEmail("漏水", "船尾");
        RealTime.RunUntil(() => server.Requests.Exists(request => request.Contains("船尾")));
        // Counted after the third mail has arrived. A total of 2, with the first and the third
        // text among them, shows that the second was not merely late.
        Assert.Equal((2, true), (server.Requests.Count, server.Requests[0].Contains("船底")));
    }

    [Fact]
    public void Clearing_deletes_only_what_advertisements_left_in_the_games_own_folder()
    {
        // The folder is static and outlives this test, so it is put back in the finally block even
        // when an assertion fails.
        var before = PlatformHelper.CacheFolder;
        var folder = Directory.CreateTempSubdirectory("dragonship").FullName;
        string Make(string path)
        {
            var file = Path.Combine(folder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, "");
            return file;
        }
        try
        {
            // The map stays although it lies in the cache, and the package two levels down goes,
            // so the kind of file matters and subfolders are searched.
            string[] kept = [Make("cache/map.txt"), Make("mine/game.apk")], gone = [Make("cache/deep/ad.apk")];
            // The link leads out of the cache to mine/game.apk. A deletion that followed it would
            // destroy a file from the kept list.
            Directory.CreateSymbolicLink(Path.Combine(folder, "cache/link"), Path.Combine(folder, "mine"));
            PlatformHelper.CacheFolder = Path.Combine(folder, "cache");
            PlatformHelper.ClearAdCache();
            Assert.Equal((true, false), (kept.All(File.Exists), gone.Any(File.Exists)));
        }
        finally
        {
            PlatformHelper.CacheFolder = before;
            Directory.Delete(folder, recursive: true);
        }
    }
}
