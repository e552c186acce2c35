using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>Carries requests to the publisher and their replies back to the main thread.</summary>
public sealed class NetManager
{
    public const string contentType_json = "application/json";
    public const string contentType_from = "application/x-www-form-urlencoded";

    const string NoHost = "the host object must not be null";
    const int Accepted = 200;
    const int NetworkError = 1002, OtherError = 1001;
    const int MostReplyBytes = 8 << 20;

    // A redirected request would carry the player's data to an address that nobody has checked.
    static readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
    {
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = MostReplyBytes,
    };

    internal static readonly JsonSerializerOptions Json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    Component? host;
    Task lastRequest = Task.CompletedTask;

    static NetManager() => World.OnReset(() => instance = new());

    public static NetManager instance { get; private set; } = new();

    /// <summary>How long a server may be silent.</summary>
    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(30);

    /// <summary>Names the object that the requests belong to; they end with it.</summary>
    public void init(Component hostObject) => host = hostObject;

    /// <summary>The one that every service uses. The content type is always that of the body.</summary>
    public void sendPostJson(string url, JsonObject? dic, IEnumerable<(string Name, string Value)> headers, VNNetReqCallback callback) =>
        Send(nameof(sendPostJson), HttpMethod.Post, url, JsonBody(dic), headers, reply =>
        {
            if (reply.Status == Accepted) callback.success?.Invoke(new(reply.Text, reply.Date));
            else callback.fail?.Invoke(new(reply.IsBroken ? $"{NetworkError}" : reply.Status.ToString(CultureInfo.InvariantCulture), reply.Text));
        });

    public void sendGet(string url, Action<NetData> callback) =>
        Send(nameof(sendGet), HttpMethod.Get, url, JsonBody(null), [], reply => callback(Simplify("doGet", reply, NetworkError, OtherError)));

    public void sendPostForm(string url, IEnumerable<KeyValuePair<string, string>> dic, IEnumerable<(string Name, string Value)> headers, Action<NetData> callback) =>
        Send(nameof(sendPostForm), HttpMethod.Post, url, new FormUrlEncodedContent(dic), headers, reply => callback(Simplify("doPostForm", reply, 1, 2)));

    public void sendGetJson(string url, JsonObject dic, IEnumerable<(string Name, string Value)> headers, Action<NetData> callback) =>
        Send(nameof(sendGetJson), HttpMethod.Get, url, JsonBody(dic), headers, reply => callback(Simplify("doGetJson", reply, NetworkError, OtherError)));

    /// <summary>Lets the last words of an ending program out, but does not hold the player up for long.</summary>
    public void finishSending() => lastRequest.Wait(TimeSpan.FromSeconds(1));

    static ByteArrayContent JsonBody(JsonObject? fields) =>
        new(fields == null ? [] : Encoding.UTF8.GetBytes(fields.ToJsonString(Json))) { Headers = { ContentType = new(contentType_json) } };

    static NetData Simplify(string tag, Answer reply, int broken, int other)
    {
        if (reply.Status == Accepted) return new(0, reply.Text, "");
        VornLogUtil.logE(tag, "NetManagerUtil error: " + reply.Text);
        return new(reply.IsBroken ? broken : other, "", reply.Text);
    }

    void Send(string operation, HttpMethod method, string url, HttpContent body, IEnumerable<(string Name, string Value)> headers, Action<Answer> callback)
    {
        if (host is not { } sender || !sender.IsAlive())
        {
            VornLogUtil.logE(operation, NoHost);
            callback(new(0, NoHost));
            return;
        }
        var request = Uri.TryCreate(url, UriKind.Absolute, out var address) && PublisherSettings.Allows(address) ? new HttpRequestMessage(method, address) { Content = body } : null;
        foreach (var (name, value) in headers) request?.Headers.TryAddWithoutValidation(name, value);
        lastRequest = Task.Run(async () =>
        {
            var reply = request == null ? new(0, "the address is not allowed") : await Exchange(request);
            World.Post(() =>
            {
                if (sender.IsAlive()) callback(reply);
            });
        });
    }

    async Task<Answer> Exchange(HttpRequestMessage request)
    {
        using var limit = new CancellationTokenSource(Timeout);
        try
        {
            using (request)
            {
                using var reply = await client.SendAsync(request, limit.Token);
                var status = (int)reply.StatusCode;
                return status == Accepted
                    ? new(status, Encoding.UTF8.GetString(await reply.Content.ReadAsByteArrayAsync(limit.Token)), reply.Headers.Date?.UtcDateTime)
                    : new(status, $"HTTP/{reply.Version} {status} {reply.ReasonPhrase}");
            }
        }
        catch (OperationCanceledException)
        {
            return new(0, "Request timeout");
        }
        catch (Exception e)
        {
            return new(0, e.Message);
        }
    }

    /// <summary>What the simpler requests answer: 0 and the reply, or another status and the reason.</summary>
    public sealed record NetData(int status, string text, string errMsg);

    /// <summary>The reply, or why there is none; without a connection the status is 0.</summary>
    readonly record struct Answer(int Status, string Text, DateTime? Date = null)
    {
        public bool IsBroken => Status is 0 or >= 400;
    }
}
