using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>
/// The envelope of a request: the parameters are encrypted with a key made for this request alone, and the key with that of the server.
/// The reply comes back under the same key.
/// </summary>
public static class VornHttpParams
{
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    // Never written into a log, whoever asks for it.
    static readonly string[] secrets = ["uid", "user_id", "userid", "code", "data", "key", "token", "name", "idcard", "sign", "X-VORN-AUTH"];

    static string mMethod = "";

    static VornHttpParams() => World.OnReset(() => LOGGER = false);

    /// <summary>Whether what is sent goes into the log.</summary>
    public static bool LOGGER { get; private set; }

    public static void setLogger(bool isOn) => LOGGER = isOn;

    public static List<(string Name, string Value)> getHeaders(string label, string key, string iv)
    {
        mMethod = label;
        List<(string Name, string Value)> headers = [.. PlainHeaders(), ("X-VORN-CID", VornCore.instance.getCid()), ("X-VORN-AUTH", GetAuthParam(key, iv))];
        if (LOGGER) log("header", new JsonObject(headers.Select(header => KeyValuePair.Create(header.Name, (JsonNode?)header.Value))));
        return headers;
    }

    /// <summary>Those that need no key yet. The content type is that of the body.</summary>
    internal static List<(string Name, string Value)> PlainHeaders() => [("X-VORN-APP-ID", VornCore.instance.getAppid()), ("X-VORN-VERSION", SDKManager.Instance.AppVersion())];

    public static JsonObject getBody(JsonObject parameters, string key, string iv)
    {
        log("body", parameters);
        return new() { ["encrypted_data"] = EncryptUtil.AESCBCEncrypt(parameters.ToJsonString(NetManager.Json), key, iv) };
    }

    public static string decryptData(JsonObject reply, string key, string iv)
    {
        var text = EncryptUtil.AESCBCDecrypt(reply.Part("data").Text("encrypted_data"), key, iv);
        if (LOGGER) log("decryptData", Reply.Parse(text));
        return text;
    }

    public static string GetAuthParam(string key, string iv) =>
        EncryptUtil.RSAEncrypt(key, VornCore.instance.getConfigXmlKey()) + "__" + Convert.ToBase64String(Encoding.UTF8.GetBytes(iv));

    public static string GetAesKey() => CreatRandomString(32);
    public static string GetIv() => CreatRandomString(16);

    // The game's own dice could be guessed.
    public static string CreatRandomString(int length) => RandomNumberGenerator.GetString(Letters, length);

    public static void log(string tag, JsonObject value)
    {
        if (LOGGER) Log.Info(VornLogUtil.Conceal($"Begin VornGameSDK------------>>>>>>>>>>{mMethod} {tag}\n{Masked(value)}\n<<<<<<<<<<--------------------End"));
    }

    /// <summary>A request or reply as a log may show it.</summary>
    internal static string Masked(JsonObject value)
    {
        var shown = (JsonObject)value.DeepClone();
        foreach (var secret in secrets)
            if (shown.ContainsKey(secret)) shown[secret] = "***";
        return shown.ToJsonString(NetManager.Json);
    }
}
