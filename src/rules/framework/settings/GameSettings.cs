using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Dragonship.Framework;

/// <summary>
/// The switches of this build. The values here are those of the shipped desktop game; a file "GameSettingsObject.json" in the content
/// changes those that it names.
/// </summary>
public sealed partial class GameSettings
{
    public const string GameSetingsObjectName = "GameSettingsObject.json";

    /// <summary>Where there is such a file it counts instead, on every platform.</summary>
    public const string GameSetingsObjectNameAndroid = "GameSetingsObjectAndroid.json";

    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectNullableAnnotations = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver(),
    };

    static GameSettings? _instance;

    // With a slip in the file nobody knows whose build this is, and whether players may begin without a publisher.
    bool isFaulty;

    static GameSettings() => World.OnReset(() => _instance = null);

    public static GameSettings Instance => _instance ??= Load() ?? new() { isFaulty = true };

    static GameSettings? Load()
    {
        if (Assets.HasText(GameSetingsObjectNameAndroid)) return Read<GameSettings>(GameSetingsObjectNameAndroid);
        if (Assets.HasText(GameSetingsObjectName)) Log.Warning("使用默认配置文件");
        return Read<GameSettings>(GameSetingsObjectName);
    }

    // ---- log and debug tools

    public bool LOG_ENALE = true;
    public LogLevel LOG_TYPE = LogLevel.Info;
    public bool SHOW_FPS;

#if DEBUG
    /// <summary>The debug buttons and the simulated offline time. Release builds do not have them.</summary>
    public bool GM_TOOL_ENBALE;

    /// <summary>The log on the screen, behind a small button.</summary>
    public bool DEBUGGER_ENALE;
#else
    public bool GM_TOOL_ENBALE => false;
    public bool DEBUGGER_ENALE => false;
#endif

    /// <summary>Debug tools only: the save is deleted after so many hours without a start; -1 = never.</summary>
    public int GM_TOOL_CLEAR_TIME = -1;

    // ---- the game

    /// <summary>No tutorial steps; the player's data is saved from the first minute on.</summary>
    public bool GAME_GUIDE_OFF;

    /// <summary>Shows the temporary click areas of the tutorial in black.</summary>
    public bool GAME_GUIDE_SHOW_TEMPAREA;

    public LANGUAGE Language = LANGUAGE.CN;

    /// <summary>The most pictures drawn in a second; the world makes its sixty steps all the same.</summary>
    public int GAME_FRAME = 60;

    /// <summary>2: a shortage opens the guide to where the missing thing can be had; 1: it only shows a tip.</summary>
    public int USER_GROUP = 2;

    public bool SHOW_PERSONALPRIVACY;
    public bool FIVE_START_ENABLED;

    /// <summary>The line with the filing number on the loading screen.</summary>
    public bool ICPShow;
    public string ICPNumber = "";
    public string ICPCompany = "";

    // ---- platform and servers; an empty address switches its feature off

    public PUBLISHER_MODE PUBLISHER_MODE = PUBLISHER_MODE.Offline;
    public AD_SHOW_TYPE AdShowType = AD_SHOW_TYPE.Real;
    public string AdId_Android = "";

    /// <summary>Remote configuration and feedback.</summary>
    public bool NetEnable;

    /// <summary>The game's own server, ending in "/".</summary>
    public string HttpUrl = "";

    /// <summary>The players' group, where the remote configuration names no other.</summary>
    public bool QQEnable;
    public string QQNumAndroid = "";
    public string QQKeyAndroid = "";
    public string QQJoinHost = "";

    public ABTestGroup DefaultABTestGroup = ABTestGroup.Default;
    public bool ABTestEnable;

    public bool LotteryEnable = true;
    public string LotteryStartTime = "2023-06-16";
    public string LotteryEndTime = "2023-06-22";

    // ---- resources and time

    public RES_LOAD_MODE ResLoadMode = RES_LOAD_MODE.Resources;

    /// <summary>Loads from the catalogue complete within the call.</summary>
    public bool SYNC_LOAD_RES = true;

    /// <summary>Drops what was not used for <see cref="ResCacheTime"/> seconds.</summary>
    public bool AutoReleaseResEnable;
    public float ResCacheTime = 180;

    /// <summary>What bears the labels "preload" and "predownload" in the catalogue.</summary>
    public List<string> mPreloadFileList = ["Scene/MainScene.scene"], mPreloadFolderList = ["Common"];
    public List<string> mPredownloadFileList = [], mPredownloadFolderList = [];

    /// <summary>Asks time servers, so that a changed device clock gains nothing. Without internet no countdown would run.</summary>
    public bool NTP_CHECK_ENABLE;
    public List<string> NTP_SERVERS = ["0.pool.ntp.org", "1.pool.ntp.org", "2.pool.ntp.org"];
    public int TIMEZONE_OFFSET_HOUR = 8;

    /// <summary>Puts the settings into force; called once at start-up, when the save is open. False when the game must not begin with them.</summary>
    public bool Init()
    {
        if (isFaulty) return false;
        PictureRate.Most = GAME_FRAME;
        Log.Least = LOG_ENALE ? LOG_TYPE : LogLevel.Error + 1;
        if (DEBUGGER_ENALE) DebugConsole.Create();
        if (GM_TOOL_ENBALE) CheckGM();
        ABTestManager.Instance.Init(DefaultABTestGroup);
        return true;
    }

    /// <summary>Whether something is meant for the platform whose settings these are.</summary>
    public static bool IsPlatfromEnable(ENGINE_PLATFROM flags) => flags.HasFlag(ENGINE_PLATFROM.ANDROID);

    // Keeps builds that were handed to testers from being played on, and their saves from outliving the test.
    void CheckGM()
    {
        const string lastLoginKey = "GM_TOOL_Last_Login_Time";
        if (GM_TOOL_CLEAR_TIME <= 0)
        {
            DialogManager.Instance.AddPopDialog("当前版本为内部测试版本，<color=red>不可作为上线版本!!!</color>");
            return;
        }
        var now = Utils.TimestampNow();
        var last = Utils.LongParseByString(PlayerPrefsEx.GetString(lastLoginKey));
        if (last > 0 && now - last > GM_TOOL_CLEAR_TIME * 3_600_000L)
        {
            PlayerPrefsEx.DeleteAll();
            DialogManager.Instance.AddPopDialog("当前版本为内部测试版本，<color=red>不可作为上线版本</color>!!!已达清档时间，<color=red>存档已被清除</color>)");
        }
        else DialogManager.Instance.AddPopDialog($"当前版本为内部测试版本，<color=red>不可作为上线版本!!!</color>({GM_TOOL_CLEAR_TIME}小时<color=red>定时清档</color>)");
        PlayerPrefsEx.SetString(lastLoginKey, now.ToString());
    }

    /// <summary>Reads settings from a file of the content; without one they are those of the code, and a faulty one is null (logged).</summary>
    public static T? Read<T>(string path) where T : class, new()
    {
        var faults = new ContentFaults();
        var settings = Read<T>(path, faults);
        foreach (var fault in faults.Found) Log.Error(fault.ToString());
        return settings;
    }

    /// <summary>The same for who gathers the faults.</summary>
    public static T? Read<T>(string path, ContentFaults faults) where T : class, new()
    {
        if (!Assets.HasText(path)) return new();
        var text = Encoding.UTF8.GetBytes(Assets.LoadText(path)!);
        try
        {
            var known = options.GetTypeInfo(typeof(T)).Properties.Select(member => member.Name).ToHashSet();
            return HasOnly(known, path, text, faults) ? JsonSerializer.Deserialize<T>(text, options) ?? new() : null;
        }
        catch (JsonException e)
        {
            faults.Add(path, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1, e.Message);
            return null;
        }
    }

    // The serialiser would stop at the first unknown name, and behind it.
    static bool HasOnly(HashSet<string> known, string path, byte[] text, ContentFaults faults)
    {
        var json = new Utf8JsonReader(text, new() { CommentHandling = options.ReadCommentHandling, AllowTrailingCommas = options.AllowTrailingCommas });
        var isSound = true;
        while (json.Read())
        {
            if (json.TokenType != JsonTokenType.PropertyName || json.CurrentDepth != 1 || json.ValueIsEscaped) continue;
            var name = Encoding.UTF8.GetString(json.ValueSpan);
            if (known.Contains(name)) continue;
            faults.Add(path, text, json.TokenStartIndex, $"unknown field \"{name}\"{ContentFaults.DidYouMean(name, known)}");
            isSound = false;
        }
        return isSound;
    }
}
