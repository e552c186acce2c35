/*
 * Fetches a key-value configuration from the server and works out from it whether the lottery is
 * open. Init starts a routine that tries a few times, stores the answer in mNetConfig and then
 * updates the lottery state, whether or not loading succeeded. The getters look into that map
 * first and fall back to GameSettings, so they can be called before the answer arrives.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace Dragonship.Framework;

/// <summary>What the server may say differently from the settings: the players' group and the time of the lottery.</summary>
public sealed class NetConfigManager : CustomBehaviour
{
    const int MostTries = 3;

    static NetConfigManager? instance;
    Dictionary<string, string> mNetConfig = [];

    public static NetConfigManager Instance => Managers.Get(ref instance);

    public bool mIsLotteryActiveOpen { get; private set; }
    public DateTime mStartTime { get; private set; }
    public DateTime mEndTime { get; private set; }

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>Starts to load the remote configuration, if there is a server to ask; nobody waits for it.</summary>
    public void Init()
    {
        if (GameSettings.Instance.NetEnable) StartRoutine(LoadNetConfig());
    }

    public string GetQQKey() => Get("androidQQKey", GameSettings.Instance.QQKeyAndroid);
    public string GetQQNum() => Get("androidQQNum", GameSettings.Instance.QQNumAndroid);
    public string GetLotteryActiveTime() => $"{mStartTime:yyyy年MM月dd日}-{mEndTime:yyyy年MM月dd日}";

    IEnumerator LoadNetConfig()
    {
        for (var tries = 1; tries <= MostTries; tries++)
        {
            Log.Info("加载服务器配置:" + tries);
            JsonNode? config = null;
            // Three states: null while the request is pending, then true or false from one of the
            // callbacks. The routine yields until it is set.
            bool? isLoaded = null;
            NetAPI.LoadConfig(answer => (config, isLoaded) = (answer, true), () => isLoaded = false);
            while (isLoaded == null) yield return null;
            if (isLoaded == true)
            {
                Log.Info("加载服务器配置：成功");
                // An answer that is not a JSON object counts as loaded but gives an empty map; a
                // null value becomes "".
                mNetConfig = (config as JsonObject ?? []).ToDictionary(pair => pair.Key, pair => pair.Value?.ToString() ?? "");
                break;
            }
            Log.Warning("加载服务器配置：失败");
            // No pause after the last try, since nothing follows it but the update.
            if (tries < MostTries) yield return Wait.Seconds(1);
        }
        // After three failures the map is unchanged; if still empty, "lotteryEnable" is missing
        // and the lottery is closed.
        OnNetConfigLoaded();
    }

    public void OnNetConfigLoaded() => UpdateLotteryActiveOpenStatus();

    public void UpdateLotteryActiveOpenStatus()
    {
        var settings = GameSettings.Instance;
        if (!settings.LotteryEnable) return;
        if (Get("lotteryEnable", "") != "true")
        {
            mIsLotteryActiveOpen = false;
            Log.Info("抽奖活动未开启");
            return;
        }
        Log.Info("抽奖活动开启");
        var (start, end) = (Get("lotteryStartTime", settings.LotteryStartTime), Get("lotteryEndTime", settings.LotteryEndTime));
        Log.Info($"抽奖活动时间：{start}——{end}");
        // Both days must be readable before anything is assigned. The last day counts in full: an
        // end of 2024-05-03 becomes 23:59:59 on that day.
        if (!TryReadDay(start, out var first) || !TryReadDay(end, out var last)) return;
        (mStartTime, mEndTime) = (first, last.AddDays(1).AddSeconds(-1));
        var now = WorldTimeManager.Instance.TimestampNow();
        // The dates are taken as UTC+8, and both ends are exclusive.
        mIsLotteryActiveOpen = Utils.DateTimeToTimestamp(mStartTime, 8) < now && now < Utils.DateTimeToTimestamp(mEndTime, 8);
    }

    /// <summary>
    /// The fallback serves only missing keys; one present with an empty value yields "".
    /// </summary>
    string Get(string key, string fallback) => mNetConfig.GetValueOrDefault(key, fallback);

    static bool TryReadDay(string text, out DateTime day)
    {
        day = default;
        var parts = Utils.ParseIntStrings(text, '-');
        // The month is checked before DaysInMonth, which throws outside 1 to 12. Years stop at
        // 9998 so that adding a day to the end can't pass DateTime's limit.
        if (parts.Count != 3 || parts[0] is < 1 or > 9998 || parts[1] is < 1 or > 12 || parts[2] < 1 || parts[2] > DateTime.DaysInMonth(parts[0], parts[1])) return false;
        day = new(parts[0], parts[1], parts[2]);
        return true;
    }
}
