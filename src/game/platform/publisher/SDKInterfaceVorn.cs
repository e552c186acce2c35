using System.Collections;
using VornSDK_Core;

namespace Dragonship.Platform;

/// <summary>A platform with a publisher: the start goes through consent, real name and login before the game may begin.</summary>
public sealed partial class SDKInterfaceVorn : SDKInterface
{
    const int SilentRetries = 3;
    const float RetryDelay = 0.5f;

    static SDKInterfaceVorn() => World.OnReset(() => Analytics = null);

    public static IAnalytics? Analytics { get; set; }

    static PublisherSettings Settings => PublisherSettings.Instance;

    public override IEnumerator Init()
    {
        yield return InitSDK();
        if (GameSettings.Instance.AdShowType == AD_SHOW_TYPE.Real) AdManager.Instance.Init(new AdInterfaceVorn());
    }

    IEnumerator InitSDK()
    {
        if (!GameSettings.Instance.ABTestEnable) SetUserGroup(1);
        yield return AskConsent();
        yield return Insist("初始化", answer => VornSDK.instance.initSDK(mCurMono, new()
        {
            appid = Settings.AppKey,
            channel = Settings.Channel,
            logDebug = GameSettings.Instance.GM_TOOL_ENBALE,
            success = start =>
            {
                Log.Info("vorn 初始化成功 realNameType:" + start.realNameType);
                answer(null);
            },
            fail = answer,
        }));
        if (Settings.RealNameHost.Length > 0) yield return AskRealName();
        yield return Insist("登录", answer => VornSDK.instance.login(new()
        {
            realname_type = VornLoginType.REAL_NAME_AFTER,
            cid = Settings.Channel,
            isUnion = true,
            success = player =>
            {
                Log.Info($"vorn 登录成功:{player.userId}|{player.curTime}");
                answer(null);
            },
            fail = answer,
        }));
        CommonEvent.ActiveChanged += VornSDK.instance.gameActive;
        AppEvents.Quitting += VornSDK_Core.NetManager.instance.finishSending;

        Analytics?.Start(Settings.AnalyticsKey, Settings.AnalyticsUrl);
        Analytics?.SetCommon("channel", Settings.Channel);
        if (GameSettings.Instance.ABTestEnable) yield return AssignUserGroup();
    }

    /// <summary>Repeats a step until it succeeds: a few times quietly, then whenever the player says so.</summary>
    static IEnumerator Insist(string step, Action<Action<VNErrorResp?>> attempt)
    {
        for (var failures = 1; ; failures++)
        {
            var isAnswered = false;
            VNErrorResp? error = null;
            attempt(answer => (isAnswered, error) = (true, answer));
            while (!isAnswered) yield return null;
            if (error == null) yield break;
            Log.Warning($"vorn {step}失败:{error.errCode}|{error.errMsg}");
            if (failures <= SilentRetries)
            {
                yield return Wait.Seconds(RetryDelay);
                Log.Warning($"{step}失败，自动重试：{failures}");
                continue;
            }
            var isAgreed = false;
            DialogManager.Instance.AddPopDialog($"{step}失败，请确保应用已开启网络权限，点击重试", () => isAgreed = true);
            while (!isAgreed) yield return null;
        }
    }

    public override bool OpenPersonalPrivacySettingWindow() => OpenPage(Settings.PrivacyUrl);

    public override bool OpenUserProtocol()
    {
        Log.Info("打开用户协议");
        return OpenPage(Settings.AgreementUrl);
    }

    static bool OpenPage(string address)
    {
        GameFunction.OpenUrl(address);
        return address.Length > 0;
    }

    public override void ReportEvent(string eventName, Dictionary<string, object> data) => Analytics?.Track(eventName, data);
    public override string FetchAgeLimitTips() => "";
    public override void VerifySensitiveWords(string words, Action<bool>? callback) { }
    public override string FilterSensitiveWords(string words) => words;

    public override bool InAppRating()
    {
        Log.Info("当前平台不支持应用内评分");
        return false;
    }
}
