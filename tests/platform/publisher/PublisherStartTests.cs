namespace Dragonship.Tests;

/// <summary>From the title to the button that leads to the sea, in a build with a publisher.</summary>
public sealed class PublisherStartTests : IDisposable
{
    const string Adult = "11010519491231002X", Child = "110105202001010023";

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dragonship");
    readonly PublisherStub publisher = new();
    readonly Driver driver = new();
    readonly List<string> events = [];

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
        Assert.Empty(publisher.Asked);
        driver.Tap("同意，上船");
        Until("登记");
        driver.Wait(0.5f).Tap("登记").Until("姓名或身份证号码不能为空");
        Register("郑一嫂", Adult);
        Until("起锚出海");

        Assert.Equal(["config", "params", "check", "vnLogin"], publisher.Asked);
        Assert.Contains("custom_event_real_name", events);
        PlayerPrefsEx.Save();
        Assert.DoesNotContain(Adult, File.ReadAllText(Path.Combine(folder.FullName, "save/save.txt")));

        publisher.Requests.Clear();
        Launch();
        Until("起锚出海");
        Assert.Equal(["config", "params", "vnLogin"], publisher.Asked);
    }

    [Fact]
    public void A_child_is_asked_back_another_time_and_needs_no_name_then()
    {
        publisher.Data["jiari"] = """{"type":0,"is_twenty":0,"week_name":"周六"}""";
        Launch();
        PlayerPrefsEx.SetInt("IsPrivacy", 1);
        Until("登记");
        driver.Wait(0.5f);
        Register("小石头", Child);
        Until("按照规定不允许进入游戏");
        driver.Wait(1).Expect("登记").ExpectNot("起锚出海");
        PlayerPrefsEx.Save();
        Assert.DoesNotContain(Child, File.ReadAllText(Path.Combine(folder.FullName, "save/save.txt")));

        publisher.Requests.Clear();
        publisher.Data["jiari"] = """{"type":"0","is_twenty":"1","week_name":"周六"}""";
        Launch();
        Until("起锚出海");
        Assert.Equal(["config", "params", "jiari", "vnLogin"], publisher.Asked);
        Assert.DoesNotContain("custom_event_real_name", events);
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
        Assert.Equal(4, publisher.Asked.Count(name => name == service));
        publisher.Faults.Clear();
        driver.Wait(0.5f).Tap("确定");
        Until("起锚出海");
    }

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
        Assert.Equal((group, 2), (RunningManager.Instance.UserGroup, PlayerPrefsEx.GetInt("UserGroup")));
    }

    [Theory]
    [InlineData(PUBLISHER_MODE.Offline, "https://example.invalid")]
    [InlineData(PUBLISHER_MODE.Live, "")]
    public void Without_a_publisher_nobody_is_asked_for_anything(PUBLISHER_MODE mode, string host)
    {
        World.Reset();
        (GameSettings.Instance.PUBLISHER_MODE, PublisherSettings.Instance.ApiHost) = (mode, host);
        Assert.IsType<SDKInterfaceDesktop>(SDKManager.Instance.mSDKInterface);
    }

    void Launch()
    {
        World.Reset();
        Assets.Folders = GameTables.BuiltContent;
        IdentitySafe.KeyFile = Path.Combine(folder.FullName, "key");
        PlayerPrefsEx.Open(Path.Combine(folder.FullName, "save"));
        publisher.Connect();
        Outside.ReportEvent = (name, _) => events.Add(name);
        StartScene.Initialize();
    }

    void Register(string name, string number)
    {
        var fields = Scenes.Find("CertificationDialog")!.GetComponentsInChildren<InputField>();
        (fields[0].Value, fields[1].Value) = (name, number);
        driver.Tap("登记");
    }

    static void Until(string words) => PublisherStub.RunUntil(() => ScreenReader.VisibleTexts().Exists(text => text.Contains(words)));
}
