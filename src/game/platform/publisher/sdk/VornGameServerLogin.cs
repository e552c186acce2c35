/*
 * Logs the device in and keeps uid, user id and token for the other services in a shared instance,
 * which World's reset replaces. A login picks the server path, describes the device and, once the
 * answer has been read in full, sets token, user id and login flag together. The services for mail
 * and game data call IsMissing first and then build their fields on Player.
 */
using System.Text.Json.Nodes;

namespace VornSDK_Core;

/// <summary>Logs this device in, anew in every run, and says who is playing.</summary>
public sealed class VornGameServerLogin
{
    string mUid = "", mUserId = "", mToken = "";
    bool isServerLogin;

    static VornGameServerLogin() => World.OnReset(() => instance = new());

    public static VornGameServerLogin instance { get; private set; } = new();

    /// <summary>
    /// Asks the device while no uid is known and keeps the answer; a login overwrites it.
    /// </summary>
    public string getUid() => string.IsNullOrWhiteSpace(mUid) ? mUid = DeviceInfo.getUid() : mUid;
    public string getLoginUserId() => mUserId;
    public string getLoginToken() => mToken;
    public bool isLogin() => isServerLogin;

    public void login(VNLoginParam param)
    {
        // Stored before the check in unifyLogin, so it stays even when that refuses the login.
        VornCore.instance.setCid(param.cid);
        unifyLogin(param.realname_type, param);
    }

    void unifyLogin(int realname_type, VNLoginParam param)
    {
        if (!VornCore.instance.isInitSDK())
        {
            VornLogUtil.logE(nameof(VornGameServerLogin), "login: sdk do not init");
            param.fail?.Invoke(new("-1", "sdk do not init"));
            return;
        }
        // Set before the request because Describe reads it.
        mUid = param.uid.Length > 0 ? param.uid : DeviceInfo.getUid();
        VornLogUtil.logI("isAttribution", param.isAttribution.ToString());
        // The first match wins: without isAttribution the token path is taken even if isUnion is
        // true. isUnion still decides the operation's name and whether realname_type is sent.
        var path = param switch
        {
            { isAttribution: false } => VornGameServerUrl.VORN_TOKEN_URL,
            { isUnion: true } => VornGameServerUrl.VORN_VN_LOGIN_URL,
            _ => VornGameServerUrl.VORN_LOGIN_URL,
        };
        VornLogUtil.logI("login url", path);
        VornRequest.Ask(param.isUnion ? "vnLogin" : "Login", path, Describe(param.isUnion ? null : $"{realname_type}"),
            reply => (Token: reply.Text("token"), Player: new VNLoginResp(reply.Text("userid"), reply.Number("cur_time"), reply.Number("create_time"), reply.Text("create_date"))),
            answer =>
            {
                (mToken, mUserId, isServerLogin) = (answer.Token, answer.Player.userId, true);
                // The login is stored by now, so the callback can already use the services that
                // need it.
                param.success?.Invoke(answer.Player);
                DeviceInfo.showTip("登录", $"{(param.isUnion ? "联运登录成功" : "普通登录成功")}\nuserId: {mUserId}");
            }, param.fail);
    }

    JsonObject Describe(string? realNameType)
    {
        var device = new JsonObject { ["uid"] = mUid, ["ua"] = DeviceInfo.getUserAgent(), ["model"] = DeviceInfo.getModel(), ["sysVersion"] = DeviceInfo.getOSVerison() };
        if (realNameType != null) device["realname_type"] = realNameType;
        // The fields below go out for Android only; imei, iccid and imsi are sent empty, not left
        // out.
        if (!Platforms.isAndroid()) return device;
        device["imei"] = "";
        device["oaid"] = DeviceInfo.getOaid();
        device["androidid"] = DeviceInfo.getAndroid();
        device["iccid"] = "";
        device["imsi"] = "";
        device["manufacturer"] = DeviceInfo.getManufacturer();
        device["brand"] = DeviceInfo.getBrand();
        return device;
    }

    // ---- for the services behind the login

    /// <summary>Who is playing, then what else a request says, in this order.</summary>
    internal JsonObject Player(params ReadOnlySpan<(string Name, string Value)> more)
    {
        // The uid is filled in even before a login, while user_id stays empty until one succeeds.
        var fields = new JsonObject { ["uid"] = getUid(), ["user_id"] = mUserId };
        // A name that is already there is replaced, so the last value counts.
        foreach (var (name, value) in more) fields[name] = value;
        return fields;
    }

    /// <summary>Whether a service has to wait for the login; says so in the log and to the caller.</summary>
    internal bool IsMissing(string service, string operation, Action<VNErrorResp>? fail = null)
    {
        // On true the caller must stop without reporting again, since fail has already been
        // called.
        if (isServerLogin) return false;
        VornLogUtil.logE(service, operation + ": user do not login");
        fail?.Invoke(new("1000", "user do not login"));
        return true;
    }
}
