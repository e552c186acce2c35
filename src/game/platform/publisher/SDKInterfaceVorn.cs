using System.Collections;
using VornSDK_Core;

namespace Dragonship.Platform;

/// <summary>A platform with a publisher: the start goes through consent, real name and login before the game may begin.</summary>
public sealed partial class SDKInterfaceVorn : SDKInterface
{
    const int SilentRetries = 3;
    const float RetryDelay = 0.5f;

    static SDKInterfaceVorn() => World.OnReset(() => (Analytics, AdPackage) = (null, new CardAdPackage()));

    public static IAnalytics? Analytics { get; set; }

    /// <summary>Where the videos come from; a build with a real network puts its own here.</summary>
    public static IAdPackage AdPackage { get; set; } = new CardAdPackage();

    static PublisherSettings Settings => PublisherSettings.Instance;

    public override IEnumerator Init()
    {
        yield return InitSDK();
        if (GameSettings.Instance.AdShowType == AD_SHOW_TYPE.Real) AdManager.Instance.Init(new AdInterfaceVorn(AdPackage));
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
                Log.Info(VornLogUtil.Conceal($"vorn 登录成功:{player.userId}|{player.curTime}"));
                answer(null);
            },
            fail = answer,
        }));
        CommonEvent.ActiveChanged += VornSDK.instance.gameActive;
        AppEvents.Quitting += VornSDK_Core.NetManager.instance.finishSending;

        AdPackage.Init(new(Settings.AdAppId, Settings.AdAppName));
        AdPackage.Start(SdkInitCallback);

        Analytics?.Start(Settings.AnalyticsKey, Settings.AnalyticsUrl);
        Analytics?.SetCommon("channel", Settings.Channel);
        Analytics?.TrackAutomatically();
        if (GameSettings.Instance.ABTestEnable) yield return AssignUserGroup();
    }

    /// <summary>Nobody waits for the videos to be ready: they are asked for again and again.</summary>
    public static void SdkInitCallback(bool success, string message) => Log.Info($"广告初始化：{success} {message}");

    /// <summary>The hours of children are kept by the real-name step, so there is nothing left to do for a platform that asks.</summary>
    public void AntiAddiction() { }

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
            Log.Warning(VornLogUtil.Conceal($"vorn {step}失败:{error.errCode}|{error.errMsg}"));
            if (failures <= SilentRetries)
            {
                yield return Wait.Seconds(RetryDelay);
                Log.Warning($"{step}失败，自动重试：{failures}");
            }
            else
            {
                var isAgreed = false;
                DialogManager.Instance.AddPopDialog($"{step}失败，请确保应用已开启网络权限，点击重试", () => isAgreed = true);
                while (!isAgreed) yield return null;
            }
            Log.Warning($"vornSDK{step}失败，重试");
        }
    }

    public override bool OpenPersonalPrivacySettingWindow() => OpenPage(Settings.PrivacyUrl, "隐私政策", "Dialog/PrivacyDialog/privacy.txt");

    public override bool OpenUserProtocol()
    {
        Log.Info("打开用户协议");
        return OpenPage(Settings.AgreementUrl, "用户协议", "Dialog/PrivacyDialog/agreement.txt");
    }

    /// <summary>The publisher's page in the browser, or else the text that comes with the game.</summary>
    static bool OpenPage(string address, string title, string ownText)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme == Uri.UriSchemeHttps) GameFunction.OpenUrl(address);
        else if (!DialogManager.Instance.IsDialogExist(Constant.TermsDialog))
            DialogManager.Instance.CreateDialog(Constant.TermsDialog, new() { ["title"] = title, ["text"] = ResourceManager.LoadResourceEditText(ownText).TrimEnd() });
        return true;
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
