/*
 * Drives the publisher's client, from start and login to name checks, saves and reports, mostly
 * against a PublisherStub listening on this machine. The constructor resets the world, ties the
 * game's clock to a field and connects the stub; Dispose takes this back. A test may set the
 * stub's replies by service name in Data or Faults, then calls the client, usually through Start,
 * Login or Check. Callbacks write to the shared list answers, and Wait runs the game until that
 * list is long enough. What came back is compared there, and what was sent is read from the stub's
 * Requests.
 */
using VornSDK_Core;
using NetManager = VornSDK_Core.NetManager;

namespace Dragonship.Tests;

/// <summary>The publisher's client against a server of our own, good and bad.</summary>
public sealed class PublisherTests : IDisposable
{
    /// <summary>
    /// Both pass the check digit and give the birth date from the seventh character on: 1949-12-31
    /// for the adult, 2020-01-01 for the child.
    /// </summary>
    const string Adult = "11010519491231002X", Child = "110105202001010023";

    readonly PublisherStub publisher = new();
    /// <summary>
    /// Ids and words from successes, codes from failures, in the order they arrive. The helpers
    /// wait for this list to grow, so a callback that adds nothing here cannot be awaited with
    /// Wait.
    /// </summary>
    readonly List<string> answers = [];
    /// <summary>
    /// The clock reads this field at each call, so giving it a new value moves the game's time
    /// within a test.
    /// </summary>
    DateTime now = DateTime.UtcNow;

    public PublisherTests()
    {
        // Comes first, because what Connect sets holds only until the next reset.
        World.Reset();
        Clock.Use(() => now);
        publisher.Connect();
    }

    public void Dispose()
    {
        // Closing the listener ends the stub's loop, which takes the exception as the end of the
        // test.
        publisher.Dispose();
        Clock.Use(null);
        World.Reset();
    }

    // ---- however the server behaves, one answer

    [Theory]
    [InlineData("config", 500, "", "1002")]
    [InlineData("config", 302, "", "302")]
    [InlineData("config", 200, "<html>", "-3")]
    [InlineData("config", 200, """{"status":500,"message":"满员"}""", "500")]
    [InlineData("config", 200, """{"status":200,"data":{"key":"aw==","xml_key":"aw=="}}""", "-3")]
    [InlineData("config", 200, """{"status":500,"message":"\ud83d"}""", "-3")]
    [InlineData("config", 200, """{"status":200,"\ud83d":1}""", "-3")]
    [InlineData("params", 200, """{"status":200}""", "-3")]
    [InlineData("params", 200, """{"status":200,"data":{"encrypted_data":"AAAAAAAAAAAAAAAAAAAAAA=="}}""", "-3")]
    [InlineData("params", 200, """{"status":"401","message":"谁？"}""", "401")]
    [InlineData("vnLogin", 200, "[]", "-3")]
    [InlineData("vnLogin", 0, "", "1002")]
    public void Every_request_ends_in_exactly_one_answer(string service, int status, string reply, string code)
    {
        // Status 0 becomes a null fault: the stub takes the request down and returns without
        // closing the response, so only the client's timeout can end it.
        publisher.Faults[service] = status == 0 ? null : (status, reply);
        Start();
        if (status == 0) NetManager.instance.Timeout = TimeSpan.FromSeconds(0.3); // only for the request that nobody answers
        if (service == "vnLogin") Login();
        Assert.Equal(code, answers[^1]);
        // Start and Login return at the first answer. Running on gives a second one, such as a
        // timeout after a failure, the chance to show itself.
        World.Run(2);
        // A fault in vnLogin leaves the start whole, so "started" stands before the code. A fault
        // in config or params fails the start itself, and its code stands alone.
        Assert.Equal(service == "vnLogin" ? 2 : 1, answers.Count);
    }

    /// <summary>
    /// The keys lack a modulus, have one of four Base64 characters, or lack an exponent. Refused in
    /// a second start, such a key must leave the first one in use, so the login after it still
    /// gives "captain".
    /// </summary>
    [Theory]
    [InlineData("", "AQAB")]
    [InlineData("y6ur", "AQAB")]
    [InlineData("y6ur", "")]
    public void A_key_that_will_not_do_is_a_failure_and_leaves_the_good_one(string modulus, string exponent)
    {
        var bad = $"<RSAKeyValue><Modulus>{modulus}</Modulus><Exponent>{exponent}</Exponent></RSAKeyValue>";
        Start();
        // With three dollar signs only triple braces are filled in, so the single and double
        // braces of the JSON stay as they are.
        publisher.Faults["config"] = (200, $$$"""{"status":200,"data":{"key":"","xml_key":"{{{PublisherStub.Pack(bad)}}}"}}""");
        Start();
        Login();
        // Set directly, the bad key does take effect, and the next login has to end in -3 instead
        // of an exception.
        VornCore.instance.setConfigXmlKey(bad);
        Login();
        World.Run(2);
        Assert.Equal(["started", "-3", "captain", "-3"], answers);
    }

    /// <summary>
    /// Expected holds the replies to the plain GET, the form and the JSON in that order. The form
    /// has failure codes of its own: 2 where the others give 1001, and 1 where they give 1002. A
    /// failure carries no text, hence the space left after its code.
    /// </summary>
    [Theory]
    [InlineData("200 OK", "0 潮, 0 潮, 0 潮")]
    [InlineData("302 Found", "1001 , 2 , 1001 ")]
    [InlineData("500 Sunk", "1002 , 1 , 1002 ")]
    public void The_simpler_requests_carry_their_fields_and_have_codes_of_their_own(string status, string expected)
    {
        using var server = new TestServer { Reply = _ => TestServer.Write(status, "潮") };
        var net = NetManager.instance;
        void Hear(NetManager.NetData reply) => answers.Add($"{reply.status} {reply.text}");
        // Only the net manager is set up here; these requests need neither the start nor its key.
        net.init(SDKManager.Instance);
        net.sendGet(server.Url, Hear);
        // Waiting after each request keeps replies and server.Requests in the order of the calls,
        // on which the indexes below depend.
        Wait(1);
        net.sendPostForm(server.Url, [new("ship", "a&b")], [("X-Flag", "red")], Hear);
        Wait(2);
        net.sendGetJson(server.Url, new() { ["ship"] = 3 }, [], Hear);
        Wait(3);
        Assert.Equal(expected, string.Join(", ", answers));
        // (?s) lets the dot cross line ends, so one pattern spans head and body. The & in the
        // value must arrive as %26, or it would begin a second field.
        Assert.Matches("(?s)^POST .*X-Flag: red.*ship=a%26b$", server.Requests[1]);
        Assert.Matches("""(?s)^GET .*\{"ship":3}$""", server.Requests[2]);
    }

    [Fact]
    public void The_short_ways_to_log_in_pass_on_what_they_are_given()
    {
        Start();
        VNLoginParam Caller() => new() { success = player => answers.Add(player.userId), fail = Fail };
        // The stub has no usual answer for "login" and would send {}, in which there is no user id
        // to hand on.
        publisher.Data["login"] = publisher.Data["vnLogin"];
        VornSDK.instance.vnLogin("harbour", Caller());
        Wait(2);
        // Read before the next login, since Channel keeps only what the last request named.
        Assert.Equal("harbour", publisher.Channel);
        VornSDK.instance.login(2, Caller());
        Wait(3);
        // Put into a string, the value compares equal whether it went out as a number or as text.
        Assert.Equal("2", $"{publisher.Requests[^1].Body["realname_type"]}");
        Assert.Equal(["started", "captain", "captain"], answers);
    }

    [Fact]
    public void Digests_are_the_well_known_ones()
    {
        // Null gives an empty text, not an exception and not the digest of no bytes.
        Assert.Equal(("ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad", ""), (EncryptUtil.sha256("abc"), EncryptUtil.sha256(null)));
        // The text comes first and the key second; changed about, they would give another digest.
        Assert.Equal("effcdf6ae5eb2fa2d27416d5f184df9c259a7c79", EncryptUtil.HMACSHA1Encrypt("what do ya want for nothing?", "Jefe"));
    }

    [Fact]
    public void A_message_box_answers_a_click_once()
    {
        var box = VornMsgBox.instance;
        (box.clickOk, box.clickCancel) = (() => answers.Add("ok"), () => answers.Add("cancel"));
        box.Show("满员", true);
        // Show is given no heading, so the box has to supply 信息 itself.
        Assert.Equal((true, "信息", "满员"), (box.state, box.headText, box.text));
        box.onClickOk();
        box.onClickOk();
        // Assert.Single fails if the second click was answered too.
        Assert.Equal((false, "ok"), (box.state, Assert.Single(answers)));
    }

    [Fact]
    public void A_login_has_to_wait_for_the_start_and_the_services_for_the_login()
    {
        Login();
        VornEmail.instance.readEmail(1, new() { fail = Fail });
        VornSDK.instance.initSDK(null, new() { fail = Fail });
        // No login before the start gives -1, no letters before the login 1000, and no start
        // without an owner -1. Nothing waits after the last two calls, so their failures must come
        // within the call.
        Assert.Equal(["-1", "1000", "-1"], answers);
        Assert.Empty(publisher.Asked);
    }

    /// <summary>
    /// In Stub mode the host decides: https does not open the way to an outside one, while this
    /// machine may be reached over http. In Live mode the same outside host is refused over http
    /// and allowed over https.
    /// </summary>
    [Theory]
    [InlineData(PUBLISHER_MODE.Stub, "https://example.invalid/", false)]
    [InlineData(PUBLISHER_MODE.Stub, "http://localhost:9/", true)]
    [InlineData(PUBLISHER_MODE.Live, "http://example.invalid/", false)]
    [InlineData(PUBLISHER_MODE.Live, "https://example.invalid/", true)]
    public void Names_travel_over_closed_lines_only(PUBLISHER_MODE mode, string address, bool isAllowed)
    {
        GameSettings.Instance.PUBLISHER_MODE = mode;
        Assert.Equal(isAllowed, PublisherSettings.Allows(new(address)));
    }

    // ---- who may play

    [Theory]
    [InlineData("11010519491231002X", true)]
    [InlineData("11010519491231002x", true)]
    [InlineData("110105491231002", true)]
    [InlineData("110105194912310021", false)] // check digit
    [InlineData("100105194912310028", false)] // region
    [InlineData("110105202402300021", false)] // 30 February
    [InlineData("110105194912310", false)]
    [InlineData("+1010519491231002X", false)]
    [InlineData("1101051949123100２X", false)]
    public void Identity_numbers_are_checked_before_they_are_sent(string number, bool isRight) => Assert.Equal(isRight, IDCardUtil.IDcards_isright(number));

    /// <summary>
    /// By these cases a day is free with type 2, or with type 0 on a Saturday, and is_twenty must
    /// be 1 as well. The numbers may come as text. An empty week name or an empty reply means no
    /// play.
    /// </summary>
    [Theory]
    [InlineData("""{"type":0,"is_twenty":1,"week_name":"周六"}""", true)]
    [InlineData("""{"type":"2","is_twenty":"1","week_name":"周三"}""", true)]
    [InlineData("""{"type":0,"is_twenty":1,"week_name":"周三"}""", false)]
    [InlineData("""{"type":0,"is_twenty":0,"week_name":"周六"}""", false)]
    [InlineData("""{"type":0,"is_twenty":1,"week_name":""}""", false)]
    [InlineData("{}", false)]
    public void A_child_plays_on_free_days_in_the_evening_hour(string day, bool isAllowed)
    {
        publisher.Data["jiari"] = day;
        Start();

        // Setting the clock forward makes nobody grow up.
        now = now.AddYears(30);
        // By the moved clock this child is well past eighteen, so the cases that expect false
        // would fail if the age were taken from it.
        Assert.Equal(isAllowed, Check("小石头", Child));
        Assert.Equal(isAllowed, Check("小石头", Child));
        // The second Check relies on the name already confirmed and does not send it again, but it
        // asks about the day once more.
        Assert.Equal((1, 2), (publisher.Asked.Count("check".Equals), publisher.Asked.Count("jiari".Equals)));
    }

    [Fact]
    public void The_service_hears_a_signed_name_and_may_refuse_it()
    {
        Start();
        publisher.Data["check"] = """{"errcode":0,"data":{"result":{"status":2}}}""";
        VornAuth.instance.checkRealName(new() { user_name = "郑一嫂", user_idCard = Adult, fail = Fail });
        VornAuth.instance.checkRealName(new() { user_name = "另一人", user_idCard = Adult, fail = Fail }); // while the first one waits
        Wait(3);
        // The second call is turned away with -4 while the first is still out, so its answer
        // overtakes the refusal, whose code is the status 2 from the reply.
        Assert.Equal(["started", "-4", "2"], answers);
        var sent = publisher.Last("check");
        Assert.Equal(["appid", "uid", "name", "idcard", "time", "package", "sign"], sent.Select(field => field.Key));
        // The sign is the lower-case MD5 of uid, time and the salt that Connect set, joined
        // without separators.
        Assert.Equal(EncryptUtil.md5($"{sent["uid"]}{sent["time"]}salt", toUpper: false), (string?)sent["sign"]);

        // An error code from the service is no refusal: the adult may play, and the refusal just
        // before is not held against the same name.
        publisher.Data["check"] = """{"errcode":"999"}""";
        Assert.True(Check("郑一嫂", Adult));
    }

    // ---- services behind the login

    [Fact]
    public void Times_of_play_are_reported_when_the_player_looks_away()
    {
        // Looking away before the start, with nobody logged in, must do no harm.
        VornSDK.instance.gameActive(false);
        Start();
        Login();
        VornSDK.instance.gameActive(true);
        now = now.AddSeconds(90);
        VornSDK.instance.gameActive(false);
        PublisherStub.RunUntil(() => publisher.Asked.Contains("online"));
        // The comparison is by text, so the order of the fields counts, and the 90 seconds must go
        // out as a string.
        Assert.Equal("""{"uid":"%","user_id":"captain","length":"90"}""".Replace("%", SDKManager.Instance.GetUserID()), publisher.Last("online").ToJsonString());
    }

    [Fact]
    public void Saves_letters_codes_and_events_reach_the_publisher()
    {
        (publisher.Data["getFile"], publisher.Data["saveFile"]) = ("""{"data":"船","ver":"1","last_time":5,"cur_time":6}""", """{"last_time":5,"cur_time":6}""");
        (publisher.Data["sub"], publisher.Data["checkOpen"], publisher.Data["lists"]) = ("""{"content":"米"}""", """{"is_open":"1"}""", """{"mails":[]}""");
        Start();
        Login();
        // The plus sign would turn into a space if the save were read as a form field, and "mate"
        // must win over the captain who is logged in.
        VornGameServerData.instance.uploadGameData(new() { gameData = "船+帆", userId = "mate", success = save => answers.Add($"up {save.lastTime}") });
        Wait(3);
        VornGameServerData.instance.requestGameData(new() { success = save => answers.Add($"down {save.gameData} {save.version}") });
        Wait(4);
        VornRedeemCode.instance.useRedeemCode(new() { code = "abc", success = gift => answers.Add("gift " + gift.content) });
        Wait(5);
        VornRedeemCode.instance.redeemCodeSwitch(isOpen => answers.Add($"open {isOpen}"));
        Wait(6);
        VornEmail.instance.getEmailInfo(new() { success = box => answers.Add("box " + box.emailInfo) });
        Wait(7);
        VornEmail.instance.receiveEmail(7, new() { success = () => answers.Add("received") });
        Wait(8);
        // The first two answers belong to Start and Login. The gift keeps its quotation marks
        // because content is handed on as JSON.
        Assert.Equal(["up 5", "down 船 1", "gift \"米\"", "open 1", """box {"mails":[]}""", "received"], answers[2..]);
        // The casts throw on a JSON number, so the letter's id 7 must have been sent as text.
        Assert.Equal(("船+帆", "mate", "7"), ((string?)publisher.Last("saveFile")["data"], (string?)publisher.Last("saveFile")["user_id"], (string?)publisher.Last("receive")["id"]));

        VornTracking.instance.adLogEvent("slot", "source", "0.5");
        // This report has no callback, so the wait is for the stub to have heard it.
        PublisherStub.RunUntil(() => publisher.Asked.Contains("bxLog"));
        Assert.Equal(["uid", "user_id", "ad_id", "source_id", "ecpm", "type"], publisher.Last("bxLog").Select(field => field.Key));
    }

    [Fact]
    public void The_other_reports_and_the_deletion_send_their_fields_in_order()
    {
        Start();
        Login();
        VornTracking.instance.flowEvent("slot", "source", "2");
        VornTracking.instance.sendEvent("sail");
        VornTracking.instance.payEvent("order", "6", VornEventType.PAY_APPLE);
        VornGameServerData.instance.deleteGameData(new() { userId = "mate", success = () => answers.Add("deleted") });
        // Seven are config, params and vnLogin from Start and Login, and the four calls above.
        PublisherStub.RunUntil(() => publisher.Requests.Count == 7 && answers.Contains("deleted"));
        // Skip(1) passes over the first field of each body; the others must agree in name, value
        // and order.
        Assert.Equal(
            ["user_id=captain ad_id=slot source_id=source ecpm=2 type=1", "user_id=captain event_id=sail", "user_id=captain order_id=order type=4 amount=6", "user_id=mate"],
            new[] { "messageFlow", "eventLog", "eventPay", "logout" }.Select(name => string.Join(' ', publisher.Last(name).Skip(1).Select(field => $"{field.Key}={field.Value}"))));
    }

    [Fact]
    public void A_phone_describes_itself_and_shows_notes()
    {
        var calls = new List<string>();
        DeviceInfo.androidWrapper = new AndroidWrapper("activity", (name, arguments) =>
        {
            calls.Add(name + string.Concat(arguments.Select(argument => " " + argument)));
            return name;
        });
        Start();
        Login();
        Assert.Equal(("getOaid", "getOSVersion", ""), ((string?)publisher.Last("vnLogin")["oaid"], (string?)publisher.Last("vnLogin")["sysVersion"], (string?)publisher.Last("vnLogin")["imei"]));
        Assert.Equal("init activity", calls[0]);
        Assert.Contains("showTip activity 登录 联运登录成功\nuserId: captain", calls);
    }

    [Fact]
    public void The_log_of_what_is_sent_keeps_secrets()
    {
        var heard = "";
        void Hear(LogLevel level, string text) => heard += text;
        Log.Written += Hear;
        Start(isLoud: true);
        Login();
        // Written is static and would go on feeding this handler in later tests.
        Log.Written -= Hear;
        // Shows that a request was logged at all; with an empty log the checks below would pass
        // and prove nothing.
        Assert.Contains("\"ua\":\"null\"", heard);
        Assert.DoesNotContain(SDKManager.Instance.GetUserID(), heard);
        Assert.DoesNotContain(PublisherStub.Pack("k"), heard);
        Assert.DoesNotContain("\"token\":\"t\"", heard);
    }

    void Start(bool isLoud = false)
    {
        VornSDK.instance.initSDK(SDKManager.Instance, new() { appid = "app", channel = "zaro", logDebug = isLoud, netDebug = isLoud, success = _ => answers.Add("started"), fail = Fail });
        // Counted after the call, so this fits only a start whose answer comes while the game
        // runs, not one refused on the spot.
        Wait(answers.Count + 1);
    }

    void Login()
    {
        // Counted before the call, because a login may be refused within it, as it is before the
        // start.
        var before = answers.Count;
        VornSDK.instance.login(new() { isUnion = true, success = player => answers.Add(player.userId), fail = Fail });
        Wait(before + 1);
    }

    /// <summary>
    /// Null means no answer yet, as false is a real one. A failure goes to answers and leaves null
    /// here, so use this only where the check ends in success.
    /// </summary>
    bool Check(string name, string number)
    {
        bool? isAllowed = null;
        VornAuth.instance.checkRealName(new() { user_name = name, user_idCard = number, success = player => isAllowed = player.isCanPlay, fail = Fail });
        PublisherStub.RunUntil(() => isAllowed != null);
        return isAllowed!.Value;
    }

    void Fail(VNErrorResp error) => answers.Add(error.errCode);
    /// <summary>
    /// Count is the total since the test began, not the number still to come.
    /// </summary>
    void Wait(int count) => PublisherStub.RunUntil(() => answers.Count >= count);
}
