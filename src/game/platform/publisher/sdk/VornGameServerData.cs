/*
 * Asks the publisher's server for the start values, reports how long the player plays, and
 * uploads, fetches or deletes the player's save. VornCore drives the start: getConfig first, and
 * getParam once the keys are stored. Play time and saves need a login; without one gameActive
 * reports nothing, while the save methods fail through IsMissing. The save methods take their
 * fields from Login.Player and let Address overwrite whose save is meant.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>What the publisher keeps for the game and for each player: start parameters, the time of play, and one save.</summary>
public sealed class VornGameServerData
{
    /// <summary>
    /// True while no time of play is being counted. The next gameActive(true) then starts one; a
    /// repeated true leaves the running start alone.
    /// </summary>
    bool isRefresh = true;
    /// <summary>
    /// Start of the current time of play in seconds. It begins at creation, so a first
    /// gameActive(false) counts from there.
    /// </summary>
    long inAppTime = Now;

    static VornGameServerData() => World.OnReset(() => instance = new());

    public static VornGameServerData instance { get; private set; } = new();

    static VornGameServerLogin Login => VornGameServerLogin.instance;
    /// <summary>
    /// Whole seconds; the division drops the rest, so 1999 milliseconds give 1.
    /// </summary>
    static long Now => Clock.Milliseconds / 1000;

    // ---- the start

    /// <summary>Asks for the keys; the only request that travels without the envelope, because there is no key yet.</summary>
    internal void getConfig(VNConfigParam param) =>
        VornRequest.Post("getConfig", VornGameServerUrl.VORN_HOST_URL + VornGameServerUrl.VORN_CONFIG_URL, [], VornHttpParams.PlainHeaders(), data =>
        {
            var keys = VornRequest.Accepted("getConfig", data).Part("data");
            var config = new VNConfigResp(Decode(keys.Text("key")), Decode(keys.Text("xml_key")));
            EncryptUtil.RSAEncrypt(VornHttpParams.GetAesKey(), config.xml_key); // a bad key must not take the place of a good one
            return config;
        }, param.success, param.fail);

    internal void getParam(VNInitParam param) =>
        VornRequest.Ask("getParam", VornGameServerUrl.VORN_PARAMS_URL, new() { ["channel"] = VornCore.instance.getChannel() }, reply =>
        {
            var answer = new VNInitResp((int)reply.Number("realname_type"), (int)reply.Number("isShowPay"));
            // May be missing, unlike the two numbers above, whose absence throws. ToString makes
            // the JSON value true and the text "true" count alike.
            if (reply["isShowDebugger"] is { } isShown) DeviceInfo.isShowDebugger(isShown.ToString() == "true");
            return answer;
        }, answer =>
        {
            DeviceInfo.showTip("初始化", $"初始化配置成功\nappid: {VornCore.instance.getAppid()}\nchannel: {VornCore.instance.getChannel()}\nversion: {SDKManager.Instance.AppVersion()}");
            param.success?.Invoke(answer);
        }, param.fail);

    /// <summary>
    /// Text that is not Base64 throws a FormatException, so getConfig hands on no half-read keys.
    /// </summary>
    static string Decode(string text) => Encoding.UTF8.GetString(Convert.FromBase64String(text));

    // ---- the time of play

    /// <summary>The player looks at the game, or away from it, which ends and reports a time of play.</summary>
    public void gameActive(bool isActive)
    {
        if (isActive)
        {
            if (isRefresh) (isRefresh, inAppTime) = (false, Now);
            return;
        }
        // Leaves before isRefresh is touched, so a time begun before the login runs on into the
        // first report after it.
        if (!Login.isLogin()) return;
        isRefresh = true;
        var length = Now - inAppTime;
        // A start at 100 and an end at 160 send "60"; a look that ends within the same second
        // sends nothing.
        if (length > 0) userOnline(length.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Both callbacks are null, so the game does not hear whether the report arrived.
    /// </summary>
    void userOnline(string seconds) => VornRequest.Tell("userOnline", VornGameServerUrl.VORN_ONLINE_URL, Login.Player(("length", seconds)), null, null);

    // ---- the save

    public void uploadGameData(VNUploadDataParam param)
    {
        if (Login.IsMissing(nameof(VornGameServerData), nameof(uploadGameData), param.fail)) return;
        var fields = Login.Player(("data", param.gameData), ("ver", Or(param.version, SDKManager.Instance.AppVersion())));
        // Address changes fields as well as returning the user id, so it must run before the
        // request is sent.
        var userId = Address(fields, param.uid, param.userId);
        VornRequest.Ask(nameof(uploadGameData), VornGameServerUrl.VORN_SAVE_FILE_URL, fields, reply => new VNUploadDataResp(reply.Number("last_time"), reply.Number("cur_time")), answer =>
        {
            param.success?.Invoke(answer);
            DeviceInfo.showTip("存档", "存档成功\nuserId: " + userId);
        }, param.fail);
    }

    public void requestGameData(VNRequestDataParam param)
    {
        if (Login.IsMissing(nameof(VornGameServerData), nameof(requestGameData), param.fail)) return;
        var fields = Login.Player();
        var userId = Address(fields, param.uid, param.userId);
        VornRequest.Ask(nameof(requestGameData), VornGameServerUrl.VORN_GET_FILE_URL, fields,
            reply => new VNRequestDataResp(reply.Text("data"), reply.Text("ver"), reply.Number("last_time"), reply.Number("cur_time")), answer =>
            {
                param.success?.Invoke(answer);
                DeviceInfo.showTip("取档", "取档成功\nuserId: " + userId);
            }, param.fail);
    }

    public void deleteGameData(VNDeleteDataParam param)
    {
        if (Login.IsMissing(nameof(VornGameServerData), nameof(deleteGameData), param.fail)) return;
        var fields = Login.Player();
        var userId = Address(fields, param.uid, param.userId);
        VornRequest.Tell(nameof(deleteGameData), VornGameServerUrl.VORN_DELETE_FILE_URL, fields, () =>
        {
            DeviceInfo.showTip("删档", "删档成功\nuserId: " + userId);
            param.success?.Invoke();
        }, param.fail);
    }

    /// <summary>Puts in whose save is meant, where it is not that of the login.</summary>
    static string Address(JsonObject fields, string uid, string userId)
    {
        // Player has already put in both ids; the indexer replaces them. With uid "" and userId
        // "42" the login's uid stays and user_id becomes "42".
        fields["uid"] = Or(uid, Login.getUid());
        fields["user_id"] = userId = Or(userId, Login.getLoginUserId());
        return userId;
    }

    /// <summary>
    /// Only an empty text gives way; a blank one counts as given, and null is not expected.
    /// </summary>
    static string Or(string text, string fallback) => text.Length > 0 ? text : fallback;
}
