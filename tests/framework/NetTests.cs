/*
 * Sends requests through NetManager and NetConfigManager to a TestServer and checks both what
 * arrives there and what comes back. The callbacks write into answers, and RealTime.RunUntil waits
 * for them, since the replies do not depend on the time of the world. The world is reset before
 * and after each test.
 */
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

/// <summary>Requests against a small server of our own.</summary>
public sealed class NetTests : IDisposable
{
    readonly TestServer server = new();
    readonly List<string> answers = [];

    public NetTests() => World.Reset();

    public void Dispose()
    {
        server.Dispose();
        World.Reset();
    }

    /// <summary>
    /// A body that is no proper JSON object still counts as success, but with a null node, so
    /// nothing follows the word. That holds for other text, an empty body, an array, a doubled key
    /// and half a surrogate pair. With an empty status the server answers nothing, and the request
    /// fails.
    /// </summary>
    [Theory]
    [InlineData("200 OK", """{"code":0}""", """success {"code":0}""")]
    [InlineData("200 OK", "<html>", "success ")]
    [InlineData("200 OK", "", "success ")]
    [InlineData("200 OK", "[1]", "success ")]
    [InlineData("200 OK", """{"code":0,"code":1}""", "success ")]
    [InlineData("200 OK", """{"code":"\ud83d"}""", "success ")]
    [InlineData("500 Broken", "out of rum", "fail HTTP/1.1 500 Broken")]
    [InlineData("", "", "fail *")]
    public void Every_request_ends_in_exactly_one_callback(string status, string body, string expected)
    {
        Faults.Expect("sending the request", "500 Broken", "out of rum");
        server.Reply = _ => status == "" ? "" : TestServer.Write(status, body);
        NetManager.Instance.Post(server.Url + "a", new Dictionary<string, object> { ["名"] = "船" }, node => answers.Add("success " + node?.ToJsonString()), error => answers.Add("fail " + error));
        RealTime.RunUntil(() => answers.Count > 0);
        // One more second gives a second callback the chance to come, which Assert.Single would
        // then report.
        World.Run(1);

        // Escape makes the expected text literal. Its star is then turned into ".+", because the
        // wording of a broken connection is left open.
        Assert.Matches("^" + System.Text.RegularExpressions.Regex.Escape(expected).Replace("\\*", ".+") + "$", Assert.Single(answers));
        Assert.StartsWith("POST /a", server.Requests[0]);
        Assert.Contains("application/json; charset=utf-8", server.Requests[0]);
        Assert.EndsWith("""{"名":"船"}""", server.Requests[0]);
    }

    /// <summary>
    /// The second address has the right scheme, but a port can be 65535 at most.
    /// </summary>
    [Theory]
    [InlineData("http://example.invalid/")]
    [InlineData("https://example.invalid:99999/")]
    public void Open_lines_to_other_machines_and_spoiled_addresses_are_refused(string address)
    {
        Faults.Expect("only https");
        NetManager.Instance.Get(address, _ => answers.Add("success"), answers.Add);
        RealTime.RunUntil(() => answers.Count > 0);
        Assert.Equal(["only https addresses are asked"], answers);
    }

    [Fact]
    public void The_remote_configuration_is_tried_three_times_and_opens_the_lottery()
    {
        Faults.Expect("503 Busy");
        Clock.Use(() => new(2023, 6, 22, 15, 59, 58, DateTimeKind.Utc)); // two seconds before midnight at UTC+8
        GameSettings.Instance.NetEnable = true;
        GameSettings.Instance.HttpUrl = server.Url;
        // Requests are counted from 1, so the first two are turned away and the third brings the
        // configuration.
        server.Reply = number => number < 3 ? TestServer.Write("503 Busy", "") : TestServer.Write("200 OK", """{"code":0,"config":{"lotteryEnable":"true","androidQQNum":"123"}}""");
        var config = NetConfigManager.Instance;
        config.Init();
        RealTime.RunUntil(() => config.mIsLotteryActiveOpen);
        Clock.Use(null);

        Assert.Equal(("123", 3), (config.GetQQNum(), server.Requests.Count));
        Assert.StartsWith("POST /services/loadConfig", server.Requests[2]);
    }
}
