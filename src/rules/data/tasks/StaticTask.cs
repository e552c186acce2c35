namespace Dragonship.Data;

/// <summary>All tasks: the chain of the voyage, the seven days, fishing and time on board.</summary>
public sealed class StaticTask() : StaticMap<string, Static_Task_t>("Task", row => row.ID)
{
    const string Condition = "<CompleteCondition>", Number = "<CompleteNumber>";

    readonly Dictionary<string, string> mDataDes = [];
    List<Static_Task_t>? mAllMainTaskData;

    public override void DeInit()
    {
        base.DeInit();
        mDataDes.Clear();
        mAllMainTaskData = null;
    }

    public Static_Task_t? GetTask(string? ID) => Find(ID);
    public List<Static_Task_t> GetTasksByKind(int kind) => [.. Rows.Where(row => row.TaskKind == kind)];

    /// <summary>The challenge tasks of a round and a day, or of all its days for -1. The last round goes on for ever.</summary>
    public List<Static_Task_t> GetChallengeTaskByRound(int roundIndex, int dayIndex)
    {
        var tasks = GetTasksByKind((int)TaskKind.Challenge);
        if (tasks.Count == 0) return [];
        var round = Math.Min(roundIndex, RoundAndDay(tasks[^1]).Round);
        return tasks.FindAll(task => RoundAndDay(task) is var (r, day) && r == round && (dayIndex == -1 || day == dayIndex));
    }

    /// <summary>The text of a task with its names and numbers filled in.</summary>
    public string GetDiscription(string? taskID)
    {
        if (mDataDes.Count == 0) InitTaskDes();
        return taskID != null ? mDataDes.GetValueOrDefault(taskID, "") : "";
    }

    /// <summary>Writes all texts. They name things of other tables, so this waits until someone asks for the first one.</summary>
    public void InitTaskDes()
    {
        foreach (var task in Rows) mDataDes.TryAdd(task.ID, Describe(task));
    }

    /// <summary>Whether a finished task of the main chain comes before the current one.</summary>
    public bool JudgeMainTaskIsFinished(string curTaskId, string finshedTaskId)
    {
        if (Find(curTaskId) == null) return true;
        var chain = mAllMainTaskData ??= GetTasksByKind((int)TaskKind.Daily);
        return Place(finshedTaskId) < Place(curTaskId);

        int Place(string id) => chain.FindIndex(task => task.ID == id) is var at and >= 0 ? at + 1 : chain.Count;
    }

    static string Describe(Static_Task_t task)
    {
        var id = task.CompleteCondition;
        var type = (TaskType)task.TaskType;
        if (type == TaskType.GunTechnologyUplevelOnce) return task.Des;
        var name = type switch
        {
            TaskType.PropsCount => StaticDataInterface.Props.GetProps(id)?.Name,
            TaskType.HeroIDUpLevelID or TaskType.HeroIDUpStarID => StaticDataInterface.Hero.GetDataByTypeID(id)?.Name,
            TaskType.ShipBuildUpLv => StaticDataInterface.ShipBuild.GetShipBuildData(Utils.IntParseByString(id), 1)?.Name,
            TaskType.ShipStage => StaticDataInterface.ShipData.GetShipData(Utils.IntParseByString(id))?.Name,
            TaskType.TreasureIdUpStarID => StaticDataInterface.Treasure.GetTreasure(id)?.Name,
            TaskType.ReceiveShipBuildRewardOnce => StaticDataInterface.ShipBuild.GetDefaultShipBuildData(Utils.IntParseByString(id))?.Name,
            TaskType.ExtractXGun => StaticDataInterface.GunCardPool.GetGunCardData(Utils.IntParseByString(id))?.Name,
            TaskType.GunPowerUpXQuality => GameFunction.GetQualityStr((QualityType)Utils.IntParseByString(id)),
            _ => id,
        };
        var number = type switch
        {
            TaskType.GunPowerUpXQuality => StaticDataInterface.GunAptitudeScore.GetGunAptitudeScoreData(task.CompleteNumber)?.Name,
            TaskType.ShipBuildUpLv when name == null => null,
            _ => task.CompleteNumber.ToString(),
        };
        return task.Des.Replace(Condition, name ?? Condition).Replace(Number, number ?? Number);
    }

    // A challenge task is called "Challenge_round_nnn", where nnn is its day times 100 plus its place in the day.
    static (int Round, int Day) RoundAndDay(Static_Task_t task) =>
        task.ID.Split('_') is [_, var round, var day, ..] ? (Utils.IntParseByString(round), Utils.IntParseByString(day) / 100) : (-1, -1);
}
