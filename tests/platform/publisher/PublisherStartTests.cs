/*
 * Takes the start through the steps a publisher adds: terms, registration by name, the publisher's
 * login, test groups, and events and videos. PublisherStub answers in the publisher's place, lists
 * the services asked and can be told to fail. Launch starts the program on the same save and key
 * folders, so a second call within a test is a restart of the same installation. Tests that need
 * no terms or no registration set IsPrivacy or IsRealName right after Launch, before the first
 * frames run.
 */
using VornSDK_Core;

namespace Dragonship.Tests;

/// <summary>From the title to the button that leads to the sea, in a build with a publisher.</summary>
public sealed class PublisherStartTests : IDisposable
{
    /// <summary>
    /// With the adult's number the start never asks "jiari"; with the child's it does, and that
    /// answer decides whether the game may begin.
    /// </summary>
    const string Adult = "11010519491231002X", Child = "110105202001010023";

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dragonship");
    readonly PublisherStub publisher = new();
    readonly Driver driver = new();
    readonly List<string> events = [];

    string KeyFolder => Path.Combine(folder.FullName, "keys");
    string SaveFolder => Path.Combine(folder.FullName, "save");

    public void Dispose()
    {
        publisher.Dispose();
        World.Reset();
        Assets.Folders = [];
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_new_player_agrees_and_is_known_by_name_once()
    {
        Launch();
        Until("同意，上船");
        driver.Wait(0.5f).Tap("同意，上船").Until("请确认已阅读并同意完整版").Tap("不同意").Wait(1).Tap("我已阅读并同意完整版").Wait(0.2f);
        // Nothing may go to the publisher before the player has agreed, and the tap on the button
        // without the tick has not counted as agreement.
        Assert.Empty(publisher.Asked);
        driver.Tap("同意，上船");
        Until("登记");
        // An empty form is turned away with a message and stays open for the real try.
        driver.Wait(0.5f).Tap("登记").Until("姓名或身份证号码不能为空");
        Register("郑一嫂", Adult);
        Until("起锚出海");

        // The whole list in its order: "check" confirms the name and has to come before the login.
        Assert.Equal(["config", "params", "check", "vnLogin"], publisher.Asked);
        Assert.Contains("custom_event_real_name", events);
        // Writes the preferences out first, or the search for the number would read a file from
        // before the registration.
        PlayerPrefsEx.Save();
        Assert.DoesNotContain(Adult, File.ReadAllText(Path.Combine(folder.FullName, "save/save.txt")));

        // Asked would otherwise still hold the first start, and the missing "check" in the second
        // could not be seen.
        publisher.Requests.Clear();
        Launch();
        Until("起锚出海");
        Assert.Equal(["config", "params", "vnLogin"], publisher.Asked);
    }

    [Fact]
    public void A_child_is_asked_back_another_time_and_needs_no_name_then()
    {
        // With is_twenty 0 the child is refused, and with 1 it is let in. The second answer below
        // gives its figures as strings, so both forms must be understood.
        publisher.Data["jiari"] = """{"type":0,"is_twenty":0,"week_name":"周六"}""";
        Launch();
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        Until("登记");
        Register("小石头", Child);
        Until("按照规定不允许进入游戏");
        // The refusal leads back to the form, and the button to the sea stays away.
        driver.Wait(1).Expect("登记").ExpectNot("起锚出海");
        PlayerPrefsEx.Save();
        Assert.DoesNotContain(Child, File.ReadAllText(Path.Combine(folder.FullName, "save/save.txt")));

        publisher.Requests.Clear();
        publisher.Data["jiari"] = """{"type":"0","is_twenty":"1","week_name":"周六"}""";
        Launch();
        Until("起锚出海");
        // "jiari" is asked again at each start, but "check" is not: the name was remembered
        // although the child had been sent away.
        Assert.Equal(["config", "params", "jiari", "vnLogin"], publisher.Asked);
        Assert.DoesNotContain("custom_event_real_name", events);
    }

    [Fact]
    public void The_key_to_a_childs_name_leaves_the_save_and_without_it_the_name_is_asked_again()
    {
        Launch();
        // The two folders are swapped compared with Launch, so the key is first made beside the
        // save. The next Launch names them the usual way round and has to move the key out.
        IdentitySafe.KeepKeyIn(SaveFolder, KeyFolder);
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        Until("登记");
        Register("小石头", Child);
        Until("起锚出海");

        Launch();
        Until("起锚出海");
        Assert.Empty(Directory.GetFiles(SaveFolder, "*.key"));
        var key = Assert.Single(Directory.GetFiles(KeyFolder));
        // Readable and writable for the owner and nobody else. Windows has no such mode to ask
        // for.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(key));

        // Without its key the stored name cannot be read, and the start must ask for it again and
        // not fail.
        File.Delete(key);
        Launch();
        Until("登记");
    }

    [Theory]
    [InlineData("check", """{"errcode":7,"errmsg":"查无此人：小石头 110105202001010023"}""", "查无此人")]
    [InlineData("check", """{"errcode":7,"errmsg":"\ud83d"}""", "服务器回复无效")]
    [InlineData("check", """{"errcode":110105202001010023}""", "服务器回复无效")]
    [InlineData("check", """{"errcode":0,"data":{"result":{"status":"小石头"}}}""", "服务器回复无效")]
    [InlineData("jiari", """{"status":500,"message":"\u5c0f石头 110105202001010023"}""", "按照规定")]
    [InlineData("vnLogin", """{"status":500,"message":"小石头 110105202001010023"}""", "登录失败")]
    public void No_answer_brings_name_or_number_into_the_log_or_stops_the_next_try(string service, string reply, string told)
    {
        var log = new List<string>();
        // A named function, so that the -= below removes the same handler from the static event.
        void Hear(LogLevel level, string text) => log.Add(text);
        Faults.Expect("VornGameSDK");
        publisher.Faults[service] = (200, reply);
        Launch();
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        Until("登记");
        // Both loggers are made to speak; a log that is silent by default would pass the last
        // assertion without proving anything.
        VornLogUtil.setDebug(true);
        VornHttpParams.setLogger(true);
        Log.Written += Hear;
        Register("小石头", Child);
        Until(told);
        publisher.Faults.Clear();
        // A failed login ends in a pop-up, the other failures in the form. The form is sent again
        // without being filled in again.
        driver.Wait(0.5f).Tap(service == "vnLogin" ? "确定" : "登记");
        Until("起锚出海");
        Log.Written -= Hear;
        Assert.DoesNotContain(log, line => line.Contains("石头") || line.Contains(Child));
    }

    /// <summary>
    /// A port above 65535, a word that is no address, a null and a text that breaks off.
    /// </summary>
    [Theory]
    [InlineData("""{"ApiHost": "http://127.0.0.1:99999"}""")]
    [InlineData("""{"ApiHost": "nowhere"}""")]
    [InlineData("""{"ApiHost": null}""")]
    [InlineData("""{"ApiHost": """)]
    public void Spoiled_settings_end_in_the_pop_up(string settings)
    {
        Faults.Expect(PublisherSettings.FileName + "(1,");
        File.WriteAllText(Path.Combine(folder.FullName, PublisherSettings.FileName), settings);
        // Launch is not used here, as it would search the built content alone and miss the spoiled
        // file.
        World.Reset();
        Assets.Folders = [folder.FullName, .. GameTables.BuiltContent];
        GameSettings.Instance.PUBLISHER_MODE = PUBLISHER_MODE.Stub;
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        StartScene.Initialize();
        Until("初始化失败");
    }

    /// <summary>
    /// The first fault points at column 29, the opening quote of the unknown field when counting
    /// from 1. The second is a value that is no known mode. In the third the name of the file
    /// itself is misspelt, so its place is given as (1,1).
    /// </summary>
    [Theory]
    [InlineData("GameSettingsObject.json", """{ "PUBLISHER_MODE": "Live", "NetEnabel": true }""", """(1,29): unknown field "NetEnabel", did you mean "NetEnable"?""")]
    [InlineData("GameSettingsObject.json", """{ "PUBLISHER_MODE": "Lvie" }""", "(1,")]
    [InlineData("GameSetingsObjectAndroid.json", "", "(1,1): ")]
    public void Nobody_begins_while_the_settings_of_the_build_are_spoiled(string file, string settings, string fault)
    {
        Faults.Expect(file + fault);
        File.WriteAllText(Path.Combine(folder.FullName, file), settings);
        World.Reset();
        Assets.Folders = [folder.FullName, .. GameTables.BuiltContent];
        StartScene.Initialize();
        Until("游戏启动失败");
        driver.Wait(2).ExpectNot("起锚出海");
        // The content check has to report the same fault in the same words, and nothing besides.
        Assert.StartsWith(file + fault, Assert.Single(ContentCheck.Run().Found).ToString());
    }

    [Fact]
    public void The_full_terms_are_the_publishers_page_or_the_games_own_text()
    {
        Launch();
        var opened = new List<string>();
        (PublisherSettings.Instance.PrivacyUrl, PlatformHelper.Browser) = ("https://example.invalid/privacy", page => opened.Add(page.AbsolutePath));
        Until("同意，上船");
        // An address is set for the privacy page alone, so the agreement shows the game's own text
        // and the browser is opened once.
        driver.Wait(0.5f).Tap("隐私政策").Tap("用户协议").Until("一、这份协议").Wait(0.5f).Tap("知道了").UntilGone("一、这份协议");
        Assert.Equal(["/privacy"], opened);
        // The address is looked up at the tap: clearing it works without a restart.
        PublisherSettings.Instance.PrivacyUrl = "";
        driver.Tap("隐私政策").Until("一、发行方会收到什么");
    }

    [Fact]
    public void Events_are_counted_and_a_video_is_reported_with_its_price()
    {
        Launch();
        // Set after Launch, which puts its own ReportEvent in, and before the first frames. With
        // that hook null the events go to the recorded packages.
        var (packages, settings) = (new RecordingPackages(), PublisherSettings.Instance);
        (SDKInterfaceVorn.Analytics, SDKInterfaceVorn.AdPackage, Outside.ReportEvent) = (packages, packages, null);
        (settings.AnalyticsKey, settings.AdAppId, settings.AdSlot, settings.AdSource) = ("project", "app", "slot", "source");
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        PlayerPrefsEx.SetInt("IsRealName", 1);
        Until("起锚出海");
        World.Run(2);
        // The group is set before the package starts and the first event is sent last. Calls after
        // the seventh are not looked at here.
        Assert.Equal(["user_group 分组A", "init app", "start", "count project", "channel zaro", "auto", "vemari_game_init"], packages.Calls[..7]);

        var rewards = 0;
        AdManager.Instance.ShowRewardAd(DataConstant.AdPosition_GetPuzzleReward, _ => rewards++);
        packages.Listener.OnShown();
        // Shown twice on purpose: the last assertion of this test allows a single
        // vemari_game_show.
        packages.Listener.OnShown();
        // A reward that is not valid pays nothing; the valid one below pays once.
        packages.Listener.OnRewardArrived(isValid: false, null);
        Assert.Equal(0, rewards);
        packages.Listener.OnRewardArrived(isValid: true, "1");
        packages.Listener.OnClosed();
        // Waits until the report has reached the stub, then gives the world time to load the next
        // video.
        PublisherStub.RunUntil(() => publisher.Asked.Contains("bxLog"));
        World.Run(3);

        var report = publisher.Last("bxLog");
        Assert.Equal((1, "shown slot", "source", "12.5"), (rewards, (string?)report["ad_id"], (string?)report["source_id"], (string?)report["ecpm"]));
        // The old video is released before the next is loaded.
        Assert.Equal(["vemari_game_show", "vemari_game_show_end 12.5", "vemari_game_request", "release", "load slot"], packages.Calls[^5..]);
        Assert.Single(packages.Calls, "vemari_game_show");
    }

    [Theory]
    [InlineData("config", "初始化失败，请确保应用已开启网络权限，点击重试")]
    [InlineData("vnLogin", "登录失败，请确保应用已开启网络权限，点击重试")]
    public void A_publisher_that_is_away_is_asked_again(string service, string question)
    {
        publisher.Faults[service] = (503, "");
        Launch();
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        PlayerPrefsEx.SetInt("IsRealName", 1);
        Until(question);
        // One try and three more before the player is asked, and the stub answers again from then
        // on.
        Assert.Equal(4, publisher.Asked.Count(name => name == service));
        publisher.Faults.Clear();
        driver.Wait(0.5f).Tap("确定");
        Until("起锚出海");
    }

    /// <summary>
    /// The server counts from 0 and the game from 1, so group_2 becomes 3. Without an answer it is
    /// group 1.
    /// </summary>
    [Theory]
    [InlineData("group_2", 3)]
    [InlineData(null, 1)]
    public void The_test_group_comes_from_the_server_or_is_the_first(string? answer, int group)
    {
        Faults.Expect("sending the request");
        using var server = new TestServer { Reply = _ => answer == null ? "" : TestServer.Write("200 OK", $$"""{"code":0,"group":"{{answer}}"}""") };
        Launch();
        (GameSettings.Instance.ABTestEnable, GameSettings.Instance.HttpUrl) = (true, server.Url);
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        PlayerPrefsEx.SetInt("IsRealName", 1);
        Until("起锚出海");
        Assert.Equal((group, group), (RunningManager.Instance.UserGroup, PlayerPrefsEx.GetInt("UserGroup")));

        // An answer that comes now belongs to the next start: the tables are read.
        ((SDKInterfaceVorn)SDKManager.Instance.mSDKInterface).ABTest("group_1");
        // group_1 is stored as 2 for the next start, while the running group keeps the value it
        // began with.
        Assert.Equal((group, 2), (RunningManager.Instance.UserGroup, PlayerPrefsEx.GetInt("UserGroup")));
    }

    /// <summary>
    /// Either reason is enough: the offline mode in spite of an address, or the live mode without
    /// one.
    /// </summary>
    [Theory]
    [InlineData(PUBLISHER_MODE.Offline, "https://example.invalid")]
    [InlineData(PUBLISHER_MODE.Live, "")]
    public void Without_a_publisher_nobody_is_asked_for_anything(PUBLISHER_MODE mode, string host)
    {
        // The settings are put in after the reset and before SDKManager is asked, so they decide
        // which interface it takes.
        World.Reset();
        (GameSettings.Instance.PUBLISHER_MODE, PublisherSettings.Instance.ApiHost) = (mode, host);
        Assert.IsType<SDKInterfaceDesktop>(SDKManager.Instance.mSDKInterface);
    }

    void Launch()
    {
        // The reset comes first, since everything below sets up the new run. The stub is connected
        // and the key folder named before Initialize begins the start.
        World.Reset();
        Assets.Folders = GameTables.BuiltContent;
        IdentitySafe.KeepKeyIn(KeyFolder, SaveFolder);
        PlayerPrefsEx.Open(SaveFolder);
        publisher.Connect();
        Outside.ReportEvent = (name, _) => events.Add(name);
        StartScene.Initialize();
    }

    void Register(string name, string number)
    {
        driver.Wait(0.5f);
        // Found by their order in the dialog: first the name, then the number.
        var fields = Scenes.Find("CertificationDialog")!.GetComponentsInChildren<InputField>();
        (fields[0].Value, fields[1].Value) = (name, number);
        driver.Tap("登记");
    }

    /// <summary>
    /// Looks for part of a text, and waits through the stub and not the driver because the start
    /// depends on its answers.
    /// </summary>
    static void Until(string words) => PublisherStub.RunUntil(() => ScreenReader.VisibleTexts().Exists(text => text.Contains(words)));
}
