using System.Collections;

namespace Dragonship.Framework;

/// <summary>
/// The time that the rules of the game trust: the device's clock, corrected by time servers, so that changing the device's clock gains
/// nothing. Moments are milliseconds since 1970 UTC.
/// </summary>
public sealed class WorldTimeManager : CustomBehaviour, IMessageHandler
{
    const float CycleTimeout = 10;

    // Smaller differences are the way of the answer, not a wrong clock.
    const long Tolerance = 30_000;

    static WorldTimeManager? instance;

    bool mWorldTimeValid, isCycleRunning, mIsGetNetworkSuccess;
    int cycle;

    /// <summary>How many servers of this cycle may still answer.</summary>
    int mGetingNetTimeCount;
    long mOffsetTime, mTimeoutAction = -1;
    int _addGMOffLineTime;

    public static WorldTimeManager Instance => Managers.Get(ref instance);

    static bool mIsNTPEnable => GameSettings.Instance.NTP_CHECK_ENABLE;
    static List<string> NTP_SERVER_URL_LIST => GameSettings.Instance.NTP_SERVERS;

    /// <summary>Now, whether it can be trusted or not.</summary>
    public long TimestampNow() =>
        Clock.Milliseconds + mOffsetTime + (GameSettings.Instance.GM_TOOL_ENBALE ? _addGMOffLineTime * 1000L : 0);

    /// <summary>Whether a time server confirmed the time, or none is asked. What must not run on a wrong clock waits for it.</summary>
    public bool IsWorldTimeSafe() => mWorldTimeValid || !mIsNTPEnable;

    /// <summary>Debug tool: lets so many seconds pass at once.</summary>
    public void AddGMOffLineTime(int offLine)
    {
        _addGMOffLineTime += offLine;
        PlayerPrefsEx.SetObject(Constant.KEY_GM_OFFLINE_TIME, _addGMOffLineTime);
    }

    public int GetGMOffLineTime() => _addGMOffLineTime;

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        if (GameSettings.Instance.GM_TOOL_ENBALE) _addGMOffLineTime = PlayerPrefsEx.GetObject<int>(Constant.KEY_GM_OFFLINE_TIME);
    }

    protected override void OnStart()
    {
        MessageManager.Instance.AddListener(CommonEventType.COMMON_EVENT_TYPE_GAME_SHOW, this);
        if (!mIsNTPEnable) return;
        StartRoutine(GetWorldTime());
        StartScheduler(() =>
        {
            if (!isCycleRunning && !mWorldTimeValid) StartRoutine(GetWorldTime());
        }, 1, -1);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        // While the player was away, the device's clock may have been changed.
        mWorldTimeValid = false;
        Log.Info("非安全时间");
    }

    /// <summary>Asks all time servers once; calls back with the trusted now, or with 0 when none answered in time.</summary>
    public IEnumerator GetWorldTime(Action<long>? callback = null)
    {
        if (isCycleRunning)
        {
            Log.Warning("当前正在更新世界时间，无法重复获取");
            yield break;
        }
        if (!mIsNTPEnable)
        {
            (mOffsetTime, mWorldTimeValid) = (0, true);
            callback?.Invoke(TimestampNow());
            yield break;
        }
        isCycleRunning = true;
        mIsGetNetworkSuccess = false;
        cycle++;
        mGetingNetTimeCount = NTP_SERVER_URL_LIST.Count;
        NTP_SERVER_URL_LIST.ForEach(GetNetworkTime);

        mTimeoutAction = StartSchedulerOnce(ThreadTimeout, CycleTimeout);
        while (!mIsGetNetworkSuccess && mGetingNetTimeCount > 0) yield return null;
        RemoveScheduler(mTimeoutAction);
        isCycleRunning = false;
        mWorldTimeValid |= mIsGetNetworkSuccess;
        if (mIsGetNetworkSuccess)
        {
            Log.Info($"获取时间成功：{Utils.TimestampToDateTime(TimestampNow(), GameSettings.Instance.TIMEZONE_OFFSET_HOUR):yyyy-MM-dd HH:mm:ss}");
            Log.Info($"误差值：{mOffsetTime}");
        }
        else Log.Info("获取时间失败");
        callback?.Invoke(mIsGetNetworkSuccess ? TimestampNow() : 0);
    }

    /// <summary>The first answer of a cycle counts; one that comes after its cycle changes nothing.</summary>
    void GetNetworkTime(string server)
    {
        var number = cycle;
        TimeServer.Ask(server, difference =>
        {
            if (number != cycle || !isCycleRunning || mIsGetNetworkSuccess) return;
            mGetingNetTimeCount--;
            if (difference is not { } found) return;
            if (Math.Abs(found - mOffsetTime) > Tolerance) mOffsetTime = found;
            mIsGetNetworkSuccess = true;
        });
    }

    void ThreadTimeout() => mGetingNetTimeCount = 0;

    /// <summary>Asks until the time is confirmed; after each failure the player decides when to try again.</summary>
    public IEnumerator UpdateWorldTime()
    {
        while (true)
        {
            Log.Info("UpdateWorldTime");
            while (isCycleRunning) yield return null;
            yield return GetWorldTime();
            if (IsWorldTimeSafe()) yield break;
            var goesOn = false;
            DialogManager.Instance.AddPopDialog("连接超时，请检查网络后重试", () => goesOn = true);
            while (!goesOn) yield return null;
        }
    }
}
