/*
 * Runs NetAPI against a local TestServer and checks both the request text and the outcome. The
 * constructor points the game's settings at that server and gives fixed user data. Ask sets the
 * reply, starts a call, runs until a callback has added to answers, and returns path, body and the
 * single answer. The callbacks and Ask share that list, so each call passes a callback that writes
 * to it.
 */
namespace Dragonship.Tests;

/// <summary>What the game's own server is asked, and what its answers mean.</summary>
public sealed class NetAPITests : IDisposable
{
    readonly TestPlayer game = new();
    readonly TestServer server = new();
    readonly List<string> answers = [];

    /// <summary>
    /// Field initialisers run before this body, so the player exists and the server has its Url
    /// when the settings are overwritten.
    /// </summary>
    public NetAPITests()
    {
        (GameSettings.Instance.HttpUrl, GameSettings.Instance.NetEnable) = (server.Url, true);
        (Outside.UserId, Outside.AppVersion, Outside.DeviceKind) = (() => "me", () => "1.2", () => "desk");
    }

    public void Dispose()
    {
        server.Dispose();
        game.Dispose();
    }

    void Fail() => answers.Add("fail");

    // Answers what was sent and what came of it.
    (string Sent, string Answer) Ask(string reply, Action ask)
    {
        server.Reply = _ => TestServer.Write("200 OK", reply);
        answers.Clear();
        ask();
        // Waits for the callback rather than the request, since the answer comes later.
        RealTime.RunUntil(() => answers.Count > 0);
        var request = server.Requests[^1];
        // The path is the second word of the request line and the body follows the blank line.
        // Assert.Single also rejects a call that answers twice.
        return (request.Split(' ')[1] + " " + request[request.IndexOf("\r\n\r\n")..].Trim(), Assert.Single(answers));
    }

    /// <summary>
    /// The group counts only together with code 0; another code, no code or a reply that is no JSON
    /// gives "default".
    /// </summary>
    [Theory]
    [InlineData("""{"code":0,"group":"Test_2"}""", "Test_2")]
    [InlineData("""{"code":0}""", "default")]
    [InlineData("""{"code":1,"group":"B"}""", "default")]
    [InlineData("""{"group":"B"}""", "default")]
    [InlineData("rum", "default")]
    public void The_test_group_has_a_default(string reply, string group) =>
        Assert.Equal(("""/services/abtest {"test":"true"}""", group), Ask(reply, () => NetAPI.LoadABTest(true, answers.Add)));

    [Fact]
    public void Each_request_sends_its_fields()
    {
        Assert.Equal(("/services/loadConfig {}", "null"), Ask("""{"code":0}""", () => NetAPI.LoadConfig(config => answers.Add(config?.ToJsonString() ?? "null"), Fail)));
        Assert.Equal(("""/player/commitIssue {"did":"me","content":"好","version":"1.2","platform":"Android","deviceKind":"desk","level":1,"chapterId":100101}""", "sent"),
            Ask("""{"code":0}""", () => NetAPI.commitIssue("好", () => answers.Add("sent"), Fail)));
        Assert.Equal(("""/services/lottery {"did":"me","lotteryCount":2}""", "7"), Ask("""{"code":0,"rewardType":7}""", () => NetAPI.Lottery(2, type => answers.Add($"{type}"), Fail)));
        Assert.Equal(("""/services/commitAddress {"did":"me","name":"a","phone":"b","qq":"c","address":"d"}""", "fail"),
            Ask("""{"code":3}""", () => NetAPI.CommitAddress("a", "b", "c", "d", () => answers.Add("sent"), Fail)));
        // The player's own words must not turn up in what the game says.
        Assert.DoesNotContain(game.Heard, text => text.Contains('好'));
    }

    [Fact]
    public void Feedback_is_not_sent_without_a_server()
    {
        GameSettings.Instance.NetEnable = false;
        // Fail stands for both outcomes, so the empty list below shows that neither callback ran.
        NetAPI.commitIssue("好", Fail, Fail);
        World.Run(1);
        Assert.Equal(["提交失败：服务器未启用"], game.Heard);
        Assert.Empty(answers);
        Assert.Empty(server.Requests);
    }

    /// <summary>
    /// Short codes pass with 6 to 8 characters and a digit at the end. In the long ones that pass,
    /// the second character counts forward to another digit: 2 leads from index 1 to the 4 at index
    /// 3, 9 to the 5 at index 10. A 0 in either place is refused.
    /// </summary>
    [Theory]
    [InlineData("abcde1", true)]
    [InlineData("abcdef7", true)]
    [InlineData("abcdefg0", true)]
    [InlineData("abcdef", false)]
    [InlineData("abcd1", false)]
    [InlineData("abcdefgh1", false)]
    [InlineData("a2c4efghijkl", true)]
    [InlineData("a9cdefghij5l", true)]
    [InlineData("a2c0efghijkl", false)]
    [InlineData("a0cdefghijkl", false)]
    [InlineData("axcdefghijkl", false)]
    public void Gift_codes_carry_a_check_digit(string code, bool isGood) => Assert.Equal(isGood, NetAPI.CheckGiftCode(code, ""));

    [Fact]
    public void A_gift_comes_once_for_each_code_and_batch()
    {
        const string reply = """{"code":0,"PropType":"1","PropParameter":"Gold","batchId":"spring"}""";
        Assert.Equal(("""/services/giftCode {"giftCode":"abcde1"}""", "1 Gold"), Ask(reply, () => Redeem("abcde1")));
        Assert.Equal("fail", Ask(reply, () => Redeem("abcde2")).Answer);
        // Shows that the form of abcde2 is good, so it failed because its batch "spring" was
        // already redeemed.
        Assert.True(NetAPI.CheckGiftCode("abcde2", ""));

        // The count is needed because Ask reads the latest request, which here is an older one: a
        // used code is refused without asking the server.
        var sent = server.Requests.Count;
        Assert.Equal("fail", Ask(reply, () => Redeem("abcde1")).Answer);
        Assert.Equal(sent, server.Requests.Count);

        void Redeem(string code) => NetAPI.RequestGiftCode(code, (type, parameter) => answers.Add($"{type} {parameter}"), Fail);
    }
}
