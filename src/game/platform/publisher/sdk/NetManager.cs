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
    const string NetworkError = "1002";
    const int MostReplyBytes = 8 << 20;

    // A redirected request would carry the player's data to an address that nobody has checked.
    static readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = System.Threading.Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = MostReplyBytes };

    internal static readonly JsonSerializerOptions Json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    Component? host;
    Task lastRequest = Task.CompletedTask;

    static NetManager() => World.OnReset(() => instance = new());

    public static NetManager instance { get; private set; } = new();

    /// <summary>How long a server may be silent.</summary>
    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(30);

    /// <summary>Names the object that the requests belong to; they end with it.</summary>
    public void init(Component hostObject) => host = hostObject;

    public void sendPostJson(string url, JsonObject? dic, IEnumerable<(string Name, string Value)> headers, VNNetReqCallback callback)
    {
        if (!host.IsAlive())
        {
            VornLogUtil.logE(nameof(sendPostJson), NoHost);
            callback.fail?.Invoke(new("-1", NoHost));
            return;
        }
        var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new ByteArrayContent(dic == null ? [] : Encoding.UTF8.GetBytes(dic.ToJsonString(Json))) };
        request.Content.Headers.ContentType = new(contentType_json);
        foreach (var (name, value) in headers) request.Headers.TryAddWithoutValidation(name, value);
        var sender = host;
        lastRequest = Task.Run(async () =>
        {
            var (data, error) = await Send(request);
            World.Post(() =>
            {
                if (!sender.IsAlive()) return;
                if (data != null) callback.success?.Invoke(data);
                else callback.fail?.Invoke(error!);
            });
        });
    }

    /// <summary>Lets the last words of an ending program out, but does not hold the player up for long.</summary>
    public void finishSending() => lastRequest.Wait(TimeSpan.FromSeconds(1));

    async Task<(VNNetData?, VNErrorResp?)> Send(HttpRequestMessage request)
    {
        using var limit = new CancellationTokenSource(Timeout);
        try
        {
            using (request)
            {
                if (request.RequestUri is not { IsAbsoluteUri: true } address || !PublisherSettings.Allows(address)) return (null, new(NetworkError, "the address is not allowed"));
                using var reply = await client.SendAsync(request, limit.Token);
                var code = (int)reply.StatusCode;
                if (code != 200) return (null, new(code >= 400 ? NetworkError : code.ToString(CultureInfo.InvariantCulture), $"HTTP/{reply.Version} {code} {reply.ReasonPhrase}"));
                var text = Encoding.UTF8.GetString(await reply.Content.ReadAsByteArrayAsync(limit.Token));
                return (new(text, reply.Headers.Date?.UtcDateTime), null);
            }
        }
        catch (OperationCanceledException)
        {
            return (null, new(NetworkError, "Request timeout"));
        }
        catch (Exception e)
        {
            return (null, new(NetworkError, e.Message));
        }
    }
}
