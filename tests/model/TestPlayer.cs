namespace Dragonship.Tests;

/// <summary>A player on the headless game, with a clock that only runs when the test says so. 2 January 2026, 10 in the morning at UTC+8.</summary>
sealed class TestPlayer : IDisposable
{
    readonly Action? prepare;
    DateTime now = new(2026, 1, 2, 2, 0, 0, DateTimeKind.Utc);

    /// <summary>Starts a new player; the preparation may change tables and settings before that, and does so at every restart.</summary>
    public TestPlayer(int seed = 1, Action? prepare = null)
    {
        this.prepare = prepare;
        Dice.Seed(seed);
        Clock.Use(() => now);
        Log.Written += OnLog;
        World.Reset();
        Start();
        Heard.Clear();
        Events.Clear();
    }

    /// <summary>The player's data.</summary>
    public static UserModel Data => UserModel.Instance;

    /// <summary>All texts that the game wrote, tips among them.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The reported events by name.</summary>
    public List<string> Events { get; } = [];

    /// <summary>Changes a tuning value; the tables are fresh in every test.</summary>
    public static void Tune(string key, object value)
    {
        var rows = StaticDataInterface.Configs.mDatas;
        if (!rows.TryAdd(key, new() { Key = key, Value = $"{value}" })) rows[key].Value = $"{value}";
    }

    /// <summary>Opens functions from the start, or all of them.</summary>
    public static void Unlock(params string[] keys)
    {
        foreach (var row in StaticDataInterface.Unlock.Rows)
            if (keys.Length == 0 || keys.Contains(row.Key)) (row.Type, row.Parameter) = (3, "1");
    }

    /// <summary>Lets the game run.</summary>
    public void Play(int seconds)
    {
        for (var i = 0; i < seconds; i++)
        {
            now = now.AddSeconds(1);
            World.Run(1);
        }
    }

    /// <summary>Lets time pass while the game does not run.</summary>
    public void Away(double seconds) => now = now.AddSeconds(seconds);

    /// <summary>Saves, ends the program and starts it again after some seconds.</summary>
    public void Restart(double after = 0)
    {
        MessageManager.Instance.EmitMessage(Constant.MSG_SAVE_DATA);
        PlayerPrefsEx.KeepOver(World.Reset);
        Away(after);
        Start();
    }

    public void Dispose()
    {
        Log.Written -= OnLog;
        Clock.Use(null);
        World.Reset();
    }

    void Start()
    {
        GameTables.Load();
        GameSettings.Instance.GAME_GUIDE_OFF = true;
        prepare?.Invoke();
        Outside.ReportEvent = (name, _) => Events.Add(name);
        RunningManager.Instance.InitStaticData();
        Data.Init();
        RunningManager.Instance.Init();
        ReflashDataManager.Instance.Init();
    }

    void OnLog(LogLevel level, string text) => Heard.Add(text);
}
