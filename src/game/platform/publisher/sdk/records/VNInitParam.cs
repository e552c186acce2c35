namespace VornSDK_Core;

public sealed class VNInitParam : VNParam<VNInitResp>
{
    public string appid = "", channel = "";

    /// <summary>Writes what the client does, or what it sends, into the log.</summary>
    public bool logDebug, netDebug;
}
