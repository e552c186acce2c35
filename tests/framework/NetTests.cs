using System.Net;
using System.Net.Sockets;
using System.Text;
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

/// <summary>Requests against a small server of our own.</summary>
public sealed class NetTests : IDisposable
{
    readonly TcpListener server = new(IPAddress.Loopback, 0);
    readonly List<string> requests = [];
    readonly List<string> answers = [];
    Func<int, string> reply = _ => "";

    public NetTests()
    {
        World.Reset();
        server.Start();
        Task.Run(Serve);
    }

    string Url => $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/";

    public void Dispose()
    {
        server.Dispose();
        World.Reset();
    }

    [Theory]
    [InlineData("200 OK", """{"code":0}""", """success {"code":0}""")]
    [InlineData("200 OK", "<html>", "success ")]
    [InlineData("200 OK", "", "success ")]
    [InlineData("200 OK", "[1]", "success ")]
    [InlineData("500 Broken", "out of rum", "fail HTTP/1.1 500 Broken")]
    [InlineData("", "", "fail *")]
    public void Every_request_ends_in_exactly_one_callback(string status, string body, string expected)
    {
        reply = _ => status == "" ? "" : Reply(status, body);
        NetManager.Instance.Post(Url + "a", new Dictionary<string, object> { ["名"] = "船" }, node => answers.Add("success " + node?.ToJsonString()), error => answers.Add("fail " + error));
        RunUntil(() => answers.Count > 0);
        World.Run(1);

        Assert.Matches("^" + System.Text.RegularExpressions.Regex.Escape(expected).Replace("\\*", ".+") + "$", Assert.Single(answers));
        Assert.StartsWith("POST /a", requests[0]);
        Assert.Contains("application/json; charset=utf-8", requests[0]);
        Assert.EndsWith("""{"名":"船"}""", requests[0]);
    }

    [Fact]
    public void Open_lines_to_other_machines_are_refused()
    {
        NetManager.Instance.Get("http://example.invalid/", _ => answers.Add("success"), answers.Add);
        RunUntil(() => answers.Count > 0);
        Assert.Equal(["only https addresses are asked"], answers);
    }

    [Fact]
    public void The_remote_configuration_is_tried_three_times_and_opens_the_lottery()
    {
        Clock.Use(() => new(2023, 6, 22, 15, 59, 58, DateTimeKind.Utc)); // two seconds before midnight at UTC+8
        GameSettings.Instance.NetEnable = true;
        GameSettings.Instance.HttpUrl = Url;
        reply = number => number < 3 ? Reply("503 Busy", "") : Reply("200 OK", """{"code":0,"config":{"lotteryEnable":"true","androidQQNum":"123"}}""");
        var config = NetConfigManager.Instance;
        config.Init();
        RunUntil(() => config.mIsLotteryActiveOpen);
        Clock.Use(null);

        Assert.Equal(("123", 3), (config.GetQQNum(), requests.Count));
        Assert.StartsWith("POST /services/loadConfig", requests[2]);
    }

    static string Reply(string status, string body) => $"HTTP/1.1 {status}\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\nConnection: close\r\n\r\n{body}";

    void Serve()
    {
        try
        {
            while (true)
            {
                using var client = server.AcceptTcpClient();
                client.ReceiveTimeout = 200;
                var buffer = new byte[8192];
                var text = "";
                try
                {
                    // The body comes behind the head, sometimes in a packet of its own.
                    do text += Encoding.UTF8.GetString(buffer, 0, client.GetStream().Read(buffer));
                    while (!text.Contains("}"));
                }
                catch (IOException)
                {
                }
                requests.Add(text);
                client.GetStream().Write(Encoding.UTF8.GetBytes(reply(requests.Count)));
            }
        }
        catch (SocketException)
        {
            // The test is over.
        }
    }

    static void RunUntil(Func<bool> isTrue)
    {
        for (var tries = 0; !isTrue(); tries++)
        {
            Assert.True(tries < 500, "It took too long");
            World.Step();
            Thread.Sleep(10);
        }
    }
}
