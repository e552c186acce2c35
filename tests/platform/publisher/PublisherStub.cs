using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Dragonship.Tests;

/// <summary>A publisher on this machine: it opens each envelope with its own private key and answers in kind, or as badly as the test says.</summary>
sealed class PublisherStub : IDisposable
{
    readonly HttpListener listener = new();
    readonly RSA rsa = RSA.Create(2048);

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

    public IEnumerable<string> Asked => Requests.Select(request => request.Name);

    public JsonObject Last(string name) => Requests.Last(request => request.Name == name).Body;

    public void Dispose()
    {
        listener.Close();
        rsa.Dispose();
    }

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
        var text = Data.GetValueOrDefault(name, "{}");
        if (name == "config") text = $$"""{"status":"200","data":{"key":"{{Pack("k")}}","xml_key":"{{Pack(rsa.ToXmlString(false))}}"}}""";
        else if (name != "check")
        {
            // Base64 holds no "_", so the two parts cannot be mistaken.
            var auth = context.Request.Headers["X-VORN-AUTH"]!.Split("__");
            using var aes = Aes.Create();
            aes.Key = rsa.Decrypt(Convert.FromBase64String(auth[0]), RSAEncryptionPadding.Pkcs1);
            var iv = Convert.FromBase64String(auth[1]);
            body = JsonNode.Parse(aes.DecryptCbc(Convert.FromBase64String((string)body["encrypted_data"]!), iv))!.AsObject();
            text = $$"""{"status":200,"data":{"encrypted_data":"{{Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), iv))}}"}}""";
        }
        lock (Requests) Requests.Add((name, body));
        if (Faults.TryGetValue(name, out var fault))
        {
            if (fault is not { } bad) return;
            (context.Response.StatusCode, text) = bad;
        }
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
    }

    static string Pack(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
}
