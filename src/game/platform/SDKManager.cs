/*
 * Stands between the game and one SDKInterface, chosen when the manager is constructed. OnCreate
 * registers the instance and fills the hooks of Outside, through which other code reaches the
 * platform without naming this class. Init then brings the platform up, and OnFrame passes it each
 * frame. Most other methods hand their arguments on unchanged; those that return an IEnumerator on
 * the platform's side are started here as routines.
 */
using System.Collections;

namespace Dragonship.Platform;

/// <summary>The game's only way to the platform it runs on; passes every question to the platform's own <see cref="SDKInterface"/>.</summary>
public sealed partial class SDKManager : CustomBehaviour
{
    static SDKManager? instance;

    /// <summary>
    /// The setting is read once, at construction; changing it later does not swap the platform of
    /// an existing manager.
    /// </summary>
    public SDKInterface mSDKInterface = PublisherSettings.IsOn ? new SDKInterfaceVorn() : new SDKInterfaceDesktop();

    public static SDKManager Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        // Each hook is filled only while it is null, so a handler set earlier stays in force. The
        // method groups are bound to this manager, so a hook keeps calling the instance that
        // filled it.
        Outside.AppVersion ??= AppVersion;
        Outside.UserId ??= GetUserID;
        Outside.DeviceKind ??= PlatformHelper.GetDeviceKind;
        Outside.OpenUrl ??= PlatformHelper.OpenUrl;
        Outside.GetInviteInfo ??= GetInviteInfo;
        Outside.ReportEvent ??= ReportEvent;
        // AdManager.Instance is looked up when an advertisement is asked for, not while this
        // manager is being created.
        Outside.ShowRewardAd ??= static (position, callback) => AdManager.Instance.ShowRewardAd(position, callback);
        Outside.AdsShown ??= static () => AdManager.Instance.GetTotalShowAdsNum();
        // Only two steps of the start concern the platform: Open reports the loading screen and
        // EnterMain the main view. Other steps pass without a call.
        Outside.StartReached ??= step =>
        {
            if (step == DataGameInitSetp.Open) OnGameLoadingShow();
            if (step == DataGameInitSetp.EnterMain) OnGameAppShow();
        };
        Outside.LevelBegun ??= OnGameLevelStart;
        // Splits one ending into the platform's two events: a level won with score 30 goes to
        // OnGameLevelFinished, the same score in a lost one to OnGameLevelFail.
        Outside.LevelEnded ??= (levelId, isWin, score) =>
        {
            if (isWin) OnGameLevelFinished(levelId, score);
            else OnGameLevelFail(levelId, score);
        };
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        mSDKInterface.Update();
    }

    public IEnumerator Init()
    {
        // Set before the platform's Init, which may already need this component to run routines.
        mSDKInterface.mCurMono = this;
        // Yielding the inner routine makes the caller wait until the platform is up; StartScene
        // relies on this before it goes on.
        yield return mSDKInterface.Init();
    }

    public void OnGameShow()
    {
        Log.Info("游戏进入前台");
        mSDKInterface.OnGameShow();
    }

    public void OnGameHide()
    {
        Log.Info("游戏进入后台");
        mSDKInterface.OnGameHide();
    }

    public void OnGameLoadingShow()
    {
        Log.Info("打开App");
        mSDKInterface.OnGameLoadingShow();
    }

    public void OnGameAppShow()
    {
        Log.Info("进入主界面");
        mSDKInterface.OnGameAppShow();
    }

    public void OnGameLevelStart(string levelId)
    {
        Log.Info("战斗开始");
        mSDKInterface.OnGameLevelStart(levelId);
    }

    public void OnGameLevelFinished(string levelId, int score)
    {
        Log.Info("战斗胜利");
        mSDKInterface.OnGameLevelFinished(levelId, score);
    }

    public void OnGameLevelFail(string levelId, int score)
    {
        Log.Info("战斗失败");
        mSDKInterface.OnGameLevelFail(levelId, score);
    }

    /// <summary>
    /// The platform's method is an iterator, whose body runs only when stepped; calling it without
    /// StartRoutine would do nothing. The caller does not wait for its end.
    /// </summary>
    public void OnGameOnLineTime(long onLineTime) => StartRoutine(mSDKInterface.OnGameOnLineTime(onLineTime));
    public void OnGamePlayAd(string adID) => StartRoutine(mSDKInterface.OnGamePlayAd(adID));
    public void QuitGame() => mSDKInterface.QuitGame();
    public string AppVersion() => mSDKInterface.AppVersion();
    public string GetUserID() => mSDKInterface.GetUserID();
    public void ReportEvent(string eventName, Dictionary<string, object> data) => mSDKInterface.ReportEvent(eventName, data);
    public bool OpenPersonalPrivacySettingWindow() => mSDKInterface.OpenPersonalPrivacySettingWindow();
    public bool OpenUserProtocol() => mSDKInterface.OpenUserProtocol();
    public string FetchAgeLimitTips() => mSDKInterface.FetchAgeLimitTips();
    public void VerifySensitiveWords(string words, Action<bool>? callback) => mSDKInterface.VerifySensitiveWords(words, callback);
    public string FilterSensitiveWords(string words) => mSDKInterface.FilterSensitiveWords(words);
    public bool InAppRating() => mSDKInterface.InAppRating();
    public void Purchase(string productId, Action? success, Action? fail) => mSDKInterface.Purchase(productId, success, fail);
    /// <summary>
    /// A platform without invitations answers 0 before this call returns, so the callback must not
    /// count on code that follows the call.
    /// </summary>
    public void GetInviteInfo(Action<int>? callBack) => mSDKInterface.GetInviteInfo(callBack);
    public void ShareAppMessage(Action<bool>? callBack) => mSDKInterface.ShareAppMessage(callBack);
    /// <summary>
    /// The callback receives false where the platform keeps no saves; that is an ordinary answer,
    /// not an exception.
    /// </summary>
    public void UploadGameData(string data, Action<bool>? callback) => mSDKInterface.UploadGameData(data, callback);
    public void DeleteGameDdata(Action<bool>? callback) => mSDKInterface.DeleteGameData(callback);
}
