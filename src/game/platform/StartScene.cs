using System.Collections;

namespace Dragonship.Platform;

/// <summary>Leads from the start of the program to the sea, in one fixed order of steps. Outlives the start scene.</summary>
public sealed class StartScene : CustomBehaviour
{
    static readonly string[] sayings =
    [
        "厨子说：锅比帆重要，锅在人就在。", "鼓手说：听不见就是我还没敲。", "舵手说：迷路也是一种航线。", "桅顶说：看见岛了！……是云。",
        "木匠说：船没有洞，只有窗。", "账房说：金币会游走，要数两遍。", "海鸥说：你的饼干，我的饼干。", "外婆说：起锚前先吃饱。",
    ];

    bool mIsStartGame, isReady;

    /// <summary>Reads the pictures of the title while the window opens.</summary>
    public static void ReadAhead()
    {
        foreach (var page in Assets.LoadFigure("Scene/StartScene/Image/title")?.Slots.Select(slot => slot.Look?.Page).Distinct() ?? []) page?.ReadAhead();
    }

    /// <summary>Sends every start through the start scene; scenes for trying things out stay where they are.</summary>
    public static void Initialize()
    {
        if (Scenes.Current != Constant.StartScene && !Scenes.Current.Contains("demo", StringComparison.OrdinalIgnoreCase)) Scenes.LoadAsync(Constant.StartScene);
    }

    protected override void OnCreate()
    {
        Scenes.Keep(Object);
        LoadingComponent.Instance.Show();
        LoadingComponent.Instance.SetTip(RandomHelper.RandomItem(sayings)!);
        AudioManager.Instance.PlayBgMusic("Sound/Title.mp3");
        StartRoutine(Run());
    }

    // A step that fails ends the steps; the player must not look at a bar that stands still.
    IEnumerator Run()
    {
        yield return StartRoutine(StartInit());
        if (!isReady) DialogManager.Instance.AddPopDialog("游戏启动失败，请重新启动游戏。", SDKManager.Instance.QuitGame);
    }

    IEnumerator StartInit()
    {
        var loading = LoadingComponent.Instance;
        loading.SetProgress(0.03f);
        yield return Wait.Seconds(0.01f);

        if (!GameSettings.Instance.Init()) yield break;
        yield return SDKManager.Instance.Init();

        DataAnalyticsManager.OnGameInit(DataGameInitSetp.Open);
        loading.Init();
        yield return Wait.Seconds(0.01f);

        loading.SetProgress(0.06f);
        DataAnalyticsManager.OnGameInit(DataGameInitSetp.InitTime);
        loading.SetProgress(0.1f);
        NetConfigManager.Instance.Init();
        DataAnalyticsManager.OnGameInit(DataGameInitSetp.LoadRes);
        Log.Least = LogLevel.Info;
        yield return PredownloadRes();
        yield return PreloadRes();

        Log.Least = GameSettings.Instance.LOG_ENALE ? GameSettings.Instance.LOG_TYPE : LogLevel.Error + 1;
        while (FindTableFaults() is { } faults) yield return Ask("数据表有误，修正后点击确定重试。\n" + faults);
        DataAnalyticsManager.OnGameInit(DataGameInitSetp.LoadData);
        loading.SetProgress(1);
        yield return null;

        yield return SDKManager.Instance.ExecRequestGameData();
        yield return CheckSave();
        InitUserData();
        DataAnalyticsManager.OnGameInit(DataGameInitSetp.LoadSaveData);
        loading.LoadFinish(EntryGame);
        PlatformHelper.OnAfterGameInited();
        isReady = true;
    }

    static IEnumerator PredownloadRes()
    {
        if (GameSettings.Instance.ResLoadMode == RES_LOAD_MODE.Resources) yield break;
        while (true)
        {
            bool? isComplete = null;
            yield return ResourceManager.DownloadDependenciesAsync([ResourceManager.PreloadLabel, ResourceManager.PredownloadLabel], part =>
            {
                Log.Info($"下载进度:{part}");
                LoadingComponent.Instance.SetProgress(0.1f + 0.3f * part);
            }, success => isComplete = success);
            while (isComplete == null) yield return null;
            if (isComplete == true) break;
            yield return Ask("资源下载失败，请检查网络状态，点击重试");
        }
        Log.Info("资源下载完成");
    }

    static IEnumerator PreloadRes()
    {
        var start = GameSettings.Instance.ResLoadMode == RES_LOAD_MODE.Resources ? 0.1f : 0.4f;
        while (true)
        {
            int? failed = null;
            yield return ResourceManager.LoadResourcesByLabels([ResourceManager.PreloadLabel],
                part => LoadingComponent.Instance.SetProgress(start + (1 - start) * part), count => failed = count);
            while (failed == null) yield return null;
            if (failed <= 0) break;
            yield return Ask("资源加载失败，点击重试");
        }
        Log.Info("资源加载完成");
    }

    /// <summary>Loads the design tables and answers the places that cannot be read.</summary>
    static string? FindTableFaults()
    {
        const int mostShown = 3;
        try
        {
            StaticDataInterface.Init();
            return null;
        }
        catch (TableFaultException e)
        {
            Log.Error(e.Message);
            return string.Join("\n", e.Faults.Take(mostShown)) + (e.Faults.Count > mostShown ? $"\n……共{e.Faults.Count}处" : "");
        }
    }

    /// <summary>A voyage that cannot be read begins anew only if the player wants that; who says no is asked again next time.</summary>
    static IEnumerator CheckSave()
    {
        _ = UserModel.Instance; // shows whether the save can be read; a new player is not written before the first step
        if (!PlayerPrefsEx.IsLost(Constant.KEY_USER_SAVE_DATA)) yield break;
        while (PlayerPrefsEx.TakeTrouble() is { } trouble) Log.Error(trouble);
        yield return Ask("存档文件已损坏，无法读取。损坏的文件会另外保留。\n要重新开始吗？", SDKManager.Instance.QuitGame);
        PlayerPrefsEx.GiveUp(Constant.KEY_USER_SAVE_DATA);
    }

    static void InitUserData()
    {
        RunningManager.Instance.InitStaticData();
        UserModel.Instance.Init();
        RunningManager.Instance.Init();
        RemoteDataManager.Instance.Init();
        ReflashDataManager.Instance.Init();
    }

    /// <summary>Waits until the player says OK; with an action for "cancel" there is a choice.</summary>
    static IEnumerator Ask(string text, Action? whenCancelled = null)
    {
        var isAnswered = false;
        DialogManager.Instance.AddPopDialog(text, () => isAnswered = true, whenCancelled);
        while (!isAnswered) yield return null;
    }

    void EntryGame()
    {
        if (mIsStartGame) return;
        mIsStartGame = true;
        DataAnalyticsManager.OnGameInit(DataGameInitSetp.EnterMain);
        if (GameSettings.Instance is { GM_TOOL_ENBALE: true, ABTestEnable: true }) DialogManager.Instance.AddTipDialog(RunningManager.Instance.UserGroup switch
        {
            1 => "我是A组数据",
            2 => "我是B组数据",
            3 => "我是C组数据",
            _ => "我是异常数据",
        });
        DataAnalyticsManager.OnLoginEvent();
        BattleManager.Instance.OpenBattleScene();
        StartRoutine(LeaveTitle());
    }

    /// <summary>The title goes as soon as the sea lies behind the cover; were it later, the opening cover would show it again.</summary>
    static IEnumerator LeaveTitle()
    {
        while (Scenes.Current != Constant.MainScene) yield return null;
        LoadingComponent.Instance.Hide();
    }

    /// <summary>Chooses the language: that of the settings, else the player's, else the system's.</summary>
    public static void CheckLanguage()
    {
        var system = PlatformHelper.GetSystemLanguage();
        Log.Info("当前设备语言： " + system);
        if (GameSettings.Instance.Language != LANGUAGE.Default)
        {
            Constant.VersionLanguage = GameSettings.Instance.Language;
            return;
        }
        if (!Enum.TryParse<LANGUAGE>(PlayerPrefsEx.GetString(Constant.KEY_VERSION_LANGUARE), out var language) || !Enum.IsDefined(language) || language == LANGUAGE.Default)
            language = system switch
            {
                "zh_TW" or "zh_HK" or "zh_MO" => LANGUAGE.TW,
                _ => system.StartsWith("en", StringComparison.Ordinal) ? LANGUAGE.EN : LANGUAGE.CN,
            };
        Constant.VersionLanguage = language;
        PlayerPrefsEx.SetString(Constant.KEY_VERSION_LANGUARE, language.ToString());
    }
}
