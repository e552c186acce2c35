using System.Collections;

namespace Dragonship.Platform;

/// <summary>
/// What the game asks of the platform it runs on. Whatever a platform does not offer answers at once with a harmless default; no
/// operation throws.
/// </summary>
public abstract class SDKInterface
{
    /// <summary>Runs the routines of the platform.</summary>
    public SDKManager mCurMono = null!;

    /// <summary>Brings the platform up; the start waits for it.</summary>
    public abstract IEnumerator Init();

    public virtual void OnGameShow() => Log.Info("接口未实现：游戏进入前台");
    public virtual void OnGameHide() => Log.Info("接口未实现：游戏进入后台");
    public virtual void OnGameLoadingShow() => Log.Info("GameEvent: OnGameLoadingShow");
    public virtual void OnGameAppShow() => Log.Info("GameEvent: OnGameAppShow");
    public virtual void OnGameLevelStart(string levelId) => Log.Info("GameEvent: OnGameLevelStart=" + levelId);
    public virtual void OnGameLevelFinished(string levelId, int score) => Log.Info($"GameEvent: OnGameLevelFinished={levelId},{score}");
    public virtual void OnGameLevelFail(string levelId, int score) => Log.Info($"GameEvent: OnGameLevelFail={levelId},{score}");

    public virtual IEnumerator OnGameOnLineTime(long onLineTime)
    {
        Log.Info($"GameOnLineTime: {onLineTime}");
        yield break;
    }

    public virtual IEnumerator OnGamePlayAd(string adID)
    {
        Log.Info("OnGamePlayAd:" + adID);
        yield break;
    }

    public virtual void QuitGame()
    {
        Log.Info("退出游戏");
        AppEvents.Quit();
    }

    public virtual string AppVersion() => typeof(SDKInterface).Assembly.GetName().Version!.ToString(3);

    /// <summary>Made up once for each save, so that it says nothing about the machine.</summary>
    public virtual string GetUserID()
    {
        var id = PlayerPrefsEx.GetString(Constant.KEY_FAKE_DEVICE_ID);
        if (id.Length > 0) return id;
        id = Utils.RandomString(16);
        PlayerPrefsEx.SetString(Constant.KEY_FAKE_DEVICE_ID, id);
        Log.Info("随机生成设备ID字符串");
        return id;
    }

    public abstract bool OpenPersonalPrivacySettingWindow();
    public abstract bool OpenUserProtocol();
    public abstract void ReportEvent(string eventName, Dictionary<string, object> data);
    public virtual void ReportTrackingEvent(string eventId, Dictionary<string, object> data) => Log.Info("接口未实现：转化行为上报");

    public virtual string FetchAgeLimitTips()
    {
        Log.Info("当前平台不支持：适龄提示");
        return "";
    }

    public virtual void VerifySensitiveWords(string words, Action<bool>? callback) => Log.Info("接口未实现：敏感词检测");
    public virtual string FilterSensitiveWords(string words) => "";
    public abstract bool InAppRating();
    public virtual void Purchase(string productId, Action? success, Action? fail) => Log.Info("接口未实现：内购");

    /// <summary>Runs once a frame.</summary>
    public virtual void Update() { }

    public virtual void ShareAppMessage(Action<bool>? callBack)
    {
        Log.Info("接口未实现：主动分享");
        callBack?.Invoke(true);
    }

    public virtual void GetInviteInfo(Action<int>? callBack)
    {
        Log.Info("接口未实现：获取好友邀请数");
        callBack?.Invoke(0);
    }

    // ---- the save in the platform's cloud: a success with an empty text means that there is none

    public virtual void RequestGameData(Action<bool, string>? callback)
    {
        callback?.Invoke(true, "");
        Log.Info("接口未实现：获取存档");
    }

    public virtual void UploadGameData(string data, Action<bool>? callback)
    {
        callback?.Invoke(false);
        Log.Info("接口未实现：上传存档");
    }

    public virtual void DeleteGameData(Action<bool>? callback)
    {
        callback?.Invoke(false);
        Log.Info("接口未实现：删除存档");
    }
}
