using System.Reflection;

namespace Dragonship.Tests;

/// <summary>
/// A player who does one thing, and all that comes of it in order: tips, messages, tasks that count, answers, reports, and at the end
/// what was gained and lost. The player has a hero, a first gun, and enough of everything.
/// </summary>
sealed class Deed : IMessageHandler, IDisposable
{
    // They come with every single item, or from the one who listens and not from the deed.
    static readonly string[] unheard = [Constant.MSG_UPDATE_PROPS, Constant.MSG_SAVE_DATA, Constant.MSG_NOTIFY_CHANGE_SHIP_ABILITY];

    readonly TestPlayer game;
    readonly List<string> told = [];
    readonly Dictionary<TaskType, TaskInfo> tasks = [];
    readonly Dictionary<string, long> before;
    bool taskIsDue;

    public Deed(Action? prepare = null)
    {
        game = new(prepare: () =>
        {
            TestPlayer.Unlock();
            prepare?.Invoke();
        });
        RunningManager.Instance.UserGroup = 1;
        foreach (var id in (string[])["Gold", "Wood", "Food", "Diamond", "TechnologyPoint", "HeroBadge", "SeaMap"]) Player.mProps[id] = 1000;

        // A task for every kind of deed, to see which ones count, and nothing else to be completed.
        Player.mMainTaskID = null;
        Player.mAllChallengeTaskInfos.Clear();
        foreach (var type in Enum.GetValues<TaskType>())
        {
            var id = "count" + type;
            var condition = type switch
            {
                TaskType.ReceiveShipBuildRewardOnce => "2001",
                TaskType.ShipBuildUpLv => "6",
                _ => "-1",
            };
            var number = type is TaskType.HeroIDUpLevelID or TaskType.HeroIDUpStarID ? 1 : int.MaxValue;
            StaticDataInterface.Task.mDatas[id] = new() { ID = id, TaskType = (int)type, CompleteCondition = condition, CompleteNumber = number };
            Player.mAllChallengeTaskInfos[id] = tasks[type] = new() { taskID = id, taskStatus = TaskStatus.Pending, times = -1 };
        }

        Hear();
        before = new(Player.mProps);
    }

    /// <summary>What of the story was logged as an error.</summary>
    public List<string> Errors { get; } = [];

    public UserModel Player => UserModel.Instance;
    public long Hero => Player.mMyHeroInfos.Keys.First();

    public void Answer(int code) => Tell($"{code}");
    public void Answer(int code, List<GoodsInfo>? goods) => Tell($"{code} {(goods == null ? "null" : string.Join(",", goods.Select(Name)))}".TrimEnd());
    public void Answer(string text) => Tell(text);
    public void Answer(int code, string text) => Tell($"{code} '{text}'");
    public void Answer(int code, BattleChapterData? fight) => Tell($"{code} {(fight == null ? "null" : "fight")}");

    public static void Twice(Action act)
    {
        act();
        act();
    }

    public static string Name(GoodsInfo good) => good.type switch
    {
        GoodsType.Props => $"{good.ID}{good.count:+0;-0}",
        GoodsType.Hero => ((HeroBaseInfo)good.parameters!["heroInfo"]).heroID,
        GoodsType.None => $"{good.ID} {good.count}",
        _ => $"{good.type} {good.ID}{good.count:+0;-0}",
    };

    /// <summary>Ends the deed and answers its story.</summary>
    public string End()
    {
        Settle();
        Assert.DoesNotContain(Player.mProps, held => held.Value < 0);
        var changes = Player.mProps.Select(held => (held.Key, Change: held.Value - before.GetValueOrDefault(held.Key))).Where(held => held.Change != 0);
        return string.Join("; ", told.Append(string.Join(" ", changes.Select(held => $"{held.Key}{held.Change:+0;-0}"))).Where(text => text.Length > 0));
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (route != Constant.MSG_NOTIFY_EXEC_TASK)
        {
            Tell(route.Replace("MSG_NOTIFY_", "").Replace("MSG_", ""));
            return;
        }
        Settle();
        taskIsDue = true;
    }

    public void Dispose()
    {
        Log.Written -= OnLog;
        TipComponent.Told -= Tell;
        game.Dispose();
    }

    void Hear()
    {
        foreach (var field in typeof(Constant).GetFields(BindingFlags.Public | BindingFlags.Static))
            if (field.Name.StartsWith("MSG_") && field.GetRawConstantValue() is string route && !unheard.Contains(route)) MessageManager.Instance.AddListener(route, this);
        Outside.ReportEvent = (name, _) =>
        {
            if (!name.StartsWith("custom_event_change_")) Tell(name.Replace("custom_event_", ""));
        };
        (Outside.ShowRewardEffect, Outside.GetInviteInfo) = (null, null);
        Outside.SailStart = () => Tell("sail");
        Outside.TriggerCommand = command => Tell($"guide {command}");
        Log.Written += OnLog;
        TipComponent.Told += Tell;
    }

    // What is only told for the record is no business of the player's.
    void OnLog(LogLevel level, string text)
    {
        if (level != LogLevel.Info) Tell(text);
        if (level == LogLevel.Error) Errors.Add(text);
    }

    void Tell(string text)
    {
        Settle();
        told.Add(text);
    }

    // A task counts only after its message, so it is looked up when the next thing happens.
    void Settle()
    {
        if (!taskIsDue) return;
        taskIsDue = false;
        foreach (var (type, task) in tasks)
        {
            if (task.times != -1 && type != TaskType.PropsCount) told.Add($"{type}");
            (task.times, task.taskStatus) = (-1, TaskStatus.Pending);
        }
    }
}
