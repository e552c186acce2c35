namespace Dragonship.Framework;

/// <summary>Tells the game when the player looks at it, looks away or ends it, and counts how long it was played.</summary>
public sealed class CommonEvent : CustomBehaviour
{
    public const string SaveKey_Total_Game_Time = nameof(SaveKey_Total_Game_Time);
    const int CountingStep = 10;

    static CommonEvent? instance;
    int mTotalGameTime;

    public static CommonEvent Instance => Managers.Get(ref instance);

    /// <summary>Whether the player looks at the game. For services that outlive a screen, such as online-time reports.</summary>
    public static event Action<bool>? ActiveChanged;

    static CommonEvent() => World.OnReset(() => ActiveChanged = null);

    /// <summary>Seconds of play over all runs, in steps of ten.</summary>
    public float GetTotalGameTime() => mTotalGameTime;

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        AppEvents.Focus += OnFocus;
        AppEvents.Quitting += OnGameQuit;
    }

    protected override void OnStart()
    {
        mTotalGameTime = PlayerPrefsEx.GetInt(SaveKey_Total_Game_Time, 0);
        StartScheduler(CountTime, CountingStep, -1);
    }

    protected override void OnDestroy()
    {
        AppEvents.Focus -= OnFocus;
        AppEvents.Quitting -= OnGameQuit;
    }

    void CountTime()
    {
        mTotalGameTime += CountingStep;
        PlayerPrefsEx.SetInt(SaveKey_Total_Game_Time, mTotalGameTime);
    }

    void OnFocus(bool hasFocus)
    {
        if (hasFocus) OnGameShow();
        else OnGameHide();
    }

    public void OnGameShow() => Announce("游戏进入前台", CommonEventType.COMMON_EVENT_TYPE_GAME_SHOW, true);

    public void OnGameHide() => Announce("游戏进入后台", CommonEventType.COMMON_EVENT_TYPE_GAME_HIDE, false);

    public void OnGameQuit()
    {
        Announce("游戏进入后台", CommonEventType.COMMON_EVENT_TYPE_GAME_QUIT, false);
        if (!PlayerPrefsEx.Save()) Log.Error("The last changes could not be saved");
    }

    static void Announce(string log, string route, bool isActive)
    {
        Log.Info(log);
        MessageManager.Instance.EmitMessage(route);
        ActiveChanged?.Invoke(isActive);
    }
}
