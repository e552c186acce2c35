using System.Net.Http.Headers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Dragonship.Framework;

/// <summary>Speaks JSON with the game's own server. Each request ends in exactly one of its two callbacks, in a later frame.</summary>
public sealed class NetManager : CustomBehaviour
{
    /// <summary>Seconds that a request may take.</summary>
    public const int Timeout = 10;

    const int MostReplyBytes = 8 << 20;

    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(Timeout), MaxResponseContentBufferSize = MostReplyBytes };
    static readonly JsonSerializerOptions options = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static NetManager? instance;

    public static NetManager Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>The reply may be any JSON value; null when it is none.</summary>
    public void Get(string url, Action<JsonNode?>? success, Action<string>? fail = null) =>
        Send(HttpMethod.Get, url, new ByteArrayContent([]) { Headers = { ContentType = new("application/json") } }, success, fail);

    /// <summary>Sends an object as JSON text; the reply is an object, or null when it is something else.</summary>
    public void Post(string url, object body, Action<JsonObject?>? success, Action<string>? fail = null)
    {
        // What is sent may be personal, so the log gets its size only.
        var text = JsonSerializer.SerializeToUtf8Bytes(body, options);
        Log.Info("请求地址:" + url);
        Log.Info($"请求的数据：{text.Length}b");
        var content = new ByteArrayContent(text) { Headers = { ContentType = new MediaTypeHeaderValue("application/json") { CharSet = "utf-8" } } };
        Send(HttpMethod.Post, url, content, node => success?.Invoke(node as JsonObject), fail);
    }

    void Send(HttpMethod method, string url, HttpContent content, Action<JsonNode?>? success, Action<string>? fail) => Task.Run(async () =>
    {
        string? error = null;
        var text = "";
        try
        {
            // Over an open line anyone could change what the game is told; only this machine's own test servers may use one.
            if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != "https" && !address.IsLoopback)
                throw new HttpRequestException("only https addresses are asked");
            using var request = new HttpRequestMessage(method, address) { Content = content };
            using var reply = await client.SendAsync(request);
            text = Encoding.UTF8.GetString(await reply.Content.ReadAsByteArrayAsync());
            if ((int)reply.StatusCode >= 400) error = $"HTTP/{reply.Version} {(int)reply.StatusCode} {reply.ReasonPhrase}";
        }
        catch (TaskCanceledException)
        {
            error = "Request timeout";
        }
        catch (Exception e)
        {
            error = e.Message;
        }
        World.Post(() => Finish(text, error, success, fail));
    });

    void Finish(string text, string? error, Action<JsonNode?>? success, Action<string>? fail)
    {
        if (!this.IsAlive()) return;
        if (error != null)
        {
            Log.Error(error + "\n" + text);
            fail?.Invoke(error);
            return;
        }
        Log.Info($"返回数据：{Encoding.UTF8.GetByteCount(text)}b");
        JsonNode? node = null;
        try
        {
            var parsed = JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false });
            _ = parsed?.ToJsonString(); // texts are decoded late: a broken one would throw in the middle of the callback
            node = parsed;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Log.Warning(e.Message);
        }
        if (node == null) Log.Warning("数据为空");
        success?.Invoke(node);
    }
}
