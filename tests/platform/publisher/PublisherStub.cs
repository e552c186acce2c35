using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Dragonship.Tests;

/// <summary>A publisher on this machine: it opens each envelope with its own private key and answers in kind, or as badly as the test says.</summary>
sealed class PublisherStub : IDisposable
{
    static readonly RSA rsa = RSA.Create(2048);
    readonly HttpListener listener = new();

    public PublisherStub()
    {
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Url = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}";
        }
        listener.Prefixes.Add(Url + "/");
        listener.Start();
        Task.Run(Serve);
    }

    public string Url { get; }

    /// <summary>What was asked, as the last part of the address and the opened body.</summary>
    public List<(string Name, JsonObject Body)> Requests { get; } = [];

    /// <summary>What the server says in place of its usual answers, by the last part of the address.</summary>
    public Dictionary<string, string> Data { get; } = new()
    {
        ["params"] = """{"realname_type":2,"isShowPay":0}""",
        ["vnLogin"] = """{"token":"t","userid":"captain","cur_time":"1700000000","create_time":1600000000,"create_date":"2020-09-13"}""",
        ["check"] = """{"errcode":0,"data":{"result":{"status":0}}}""",
        ["jiari"] = """{"type":0,"is_twenty":1,"week_name":"周六"}""",
    };

    /// <summary>A whole reply with its HTTP status, sent as it stands; null for none at all.</summary>
    public Dictionary<string, (int Status, string Text)?> Faults { get; } = [];

    /// <summary>The channel that the last request named.</summary>
    public string? Channel { get; private set; }

    public IEnumerable<string> Asked => Requests.Select(request => request.Name);

    public JsonObject Last(string name) => Requests.Last(request => request.Name == name).Body;

    /// <summary>Makes this the game's publisher until the next reset.</summary>
    public void Connect()
    {
        GameSettings.Instance.PUBLISHER_MODE = PUBLISHER_MODE.Stub;
        var settings = PublisherSettings.Instance;
        (settings.ApiHost, settings.RealNameHost, settings.AppKey, settings.RealNameSalt) = (Url, Url, "0123456789", "salt");
    }

    /// <summary>Lets the game run until the server has had its say. Its frames wait for a request that is out, so a slow one changes nothing.</summary>
    public static void RunUntil(Func<bool> isTrue) => RealTime.RunUntil(isTrue, () =>
    {
        VornSDK_Core.NetManager.instance.finishSending();
        Thread.Sleep(1);
    });

    public void Dispose() => listener.Close();

    async Task Serve()
    {
        try
        {
            while (true) Answer(await listener.GetContextAsync());
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    void Answer(HttpListenerContext context)
    {
        using var reader = new StreamReader(context.Request.InputStream);
        var name = context.Request.Url!.Segments[^1];
        var body = JsonNode.Parse(reader.ReadToEnd())!.AsObject();
        Channel = context.Request.Headers["X-VORN-CID"];
        var text = Data.GetValueOrDefault(name, "{}");
        if (name == "config") text = Accept(("key", Pack("k")), ("xml_key", Pack(rsa.ToXmlString(false))));
        else if (name != "check")
        {
            // Base64 holds no "_", so the two parts cannot be mistaken.
            var auth = context.Request.Headers["X-VORN-AUTH"]!.Split("__");
            using var aes = Aes.Create();
            aes.Key = rsa.Decrypt(Convert.FromBase64String(auth[0]), RSAEncryptionPadding.Pkcs1);
            var iv = Convert.FromBase64String(auth[1]);
            body = JsonNode.Parse(aes.DecryptCbc(Convert.FromBase64String((string)body["encrypted_data"]!), iv))!.AsObject();
            text = Accept(("encrypted_data", Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), iv))));
        }
        lock (Requests) Requests.Add((name, body));
        if (Faults.TryGetValue(name, out var fault))
        {
            if (fault is not { } bad) return;
            (context.Response.StatusCode, text) = bad;
        }
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
    }

    static string Accept(params (string Name, string Value)[] data) =>
        new JsonObject { ["status"] = "200", ["data"] = new JsonObject(data.Select(field => KeyValuePair.Create(field.Name, (JsonNode?)field.Value))) }.ToJsonString();

    public static string Pack(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
}
