/*
 * Holds text pairs in memory and writes the whole dictionary to PlayerPrefsEx at each set; flags
 * and integers pass through the same text. Init has to come first: a set before it would replace
 * the stored pairs with a nearly empty dictionary. From then on a repeating check compares the
 * time of the previous check with now.
 */
using System.Globalization;

namespace Dragonship.Framework;

/// <summary>Keeps facts that hold for one calendar day, such as "already done today". A new day at UTC+8 empties it.</summary>
public sealed class ReflashDataManager : CustomBehaviour
{
    public const string REFLASH_DATA_KEY = nameof(REFLASH_DATA_KEY);
    public const string LASH_LOGIN_TIME_KYE = nameof(LASH_LOGIN_TIME_KYE);
    const float CheckInterval = 60;

    static ReflashDataManager? instance;
    Dictionary<string, string> datas = [];

    public static ReflashDataManager Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>Loads the day's facts; called at start-up, once the save is open.</summary>
    public void Init()
    {
        StartScheduler(CkeckReflash, CheckInterval, -1);
        datas = PlayerPrefsEx.GetObject<Dictionary<string, string>>(REFLASH_DATA_KEY) ?? [];
        CkeckReflash();
    }

    public void CkeckReflash()
    {
        // While the world time is not safe the stored time stays untouched, so a later check still
        // notices the new day.
        if (!WorldTimeManager.Instance.IsWorldTimeSafe()) return;
        var now = WorldTimeManager.Instance.TimestampNow();
        var last = Utils.LongParseByString(PlayerPrefsEx.GetString(LASH_LOGIN_TIME_KYE));
        // Zero means no earlier check is known, so nothing is cleared then.
        if (last != 0 && Utils.GetLocalDaysInterval(now, last) > 0) ResetData();
        PlayerPrefsEx.SetString(LASH_LOGIN_TIME_KYE, now.ToString(CultureInfo.InvariantCulture));
    }

    public bool GetBool(string key) => GetString(key) == "1";
    public void SetBool(string key, bool value) => SetString(key, value ? "1" : "0");
    public int GetInt(string key) => int.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : 0;
    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));
    public string? GetString(string key) => datas.GetValueOrDefault(key);

    public void SetString(string key, string value)
    {
        datas[key] = value;
        SaveData();
    }

    public void SaveData() => PlayerPrefsEx.SetObject(REFLASH_DATA_KEY, datas);

    public void ResetData()
    {
        datas.Clear();
        PlayerPrefsEx.DeleteKey(REFLASH_DATA_KEY);
        // Comes after the clearing, so a listener that reads here gets null, 0 or false.
        MessageManager.Instance.EmitMessage(CommonEventType.COMMON_EVENT_REFLASH_DATA);
        Log.Info("清除昨日数据");
    }
}
