/*
 * Receives each deed of the player through ExecTaskEvent and passes it to the main task and the
 * challenge tasks in UserModel. Progress travels in two ways: the ByTimes updates hand over an
 * increment, the ByCount updates a total measured from the player's present state. SetCount,
 * Measure and Count cover the common cases; the last two look up the task rows first, because the
 * result depends on each task's CompleteCondition. Since totals are read from UserModel, the
 * player's state must be changed before the event is sent.
 */
namespace Dragonship.Model;

// How the player's deeds reach the tasks.
public static partial class GameFunction
{
    /// <summary>The player did something that tasks may count. A count of 0 only looks at what is there already.</summary>
    public static void ExecTaskEvent(TaskType taskType, long times, string condition)
    {
        // Sent before the tasks are updated, and also for a type that has no case below.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_EXEC_TASK);
        var player = UserModel.Instance;
        // A pure look, with times 0, is no deed and must not reach the fishing activity.
        if (times != 0) player.UpdateActioveGoFishingTask(taskType);
        switch (taskType)
        {
            // Plain increments: the condition is handed on as it came, without comparing it to a
            // task row here.
            case TaskType.KillEnemyID or TaskType.PlayAdsOnce or TaskType.BattleOnce or TaskType.PropsCount or TaskType.HeroLevelUpOnce
                or TaskType.HeroStarUpOnce or TaskType.HeroRecruitOnce or TaskType.SeaMapOpenOnce or TaskType.SailDiastance
                or TaskType.CollectFoodCount or TaskType.CollectFishCount or TaskType.SellXGoodsCount or TaskType.SpecialEffectsCount
                or TaskType.UsingXCompasses:
                player.UpdateMainTaskByTimes(taskType, condition, times);
                player.UpdateChallengeTaskInfoByTimes(taskType, condition, times);
                break;
            case TaskType.ChapterID:
                player.UpdateMainTaskByGamelevel(taskType, player.mUnlockChapterID);
                // A chapter counts once the next one is unlocked: for condition 5,
                // mUnlockChapterID must be 6 or more. Challenges get 1 or 0, whereas the main task
                // gets the chapter number itself.
                MeasureChallenges(taskType, row => player.mUnlockChapterID > Utils.IntParseByString(row.CompleteCondition) ? 1 : 0);
                player.UpdateShipStageTaskByGamelevel(taskType);
                break;
            case TaskType.LoginDayCount: SetCount(taskType, condition, player.mLoginDayCount); break;
            case TaskType.HeroAllStarCount: SetCount(taskType, condition, player.mMyHeroInfos.Values.Sum(GetStar)); break;
            case TaskType.ShipStage: SetCount(taskType, condition, player.mShipStage); break;
            case TaskType.TreasureIdUpStarID: Measure(taskType, GetTreasureLevel); break;
            // The condition is the star threshold and the progress is how many heroes reach it:
            // stars 2, 3 and 5 with condition 3 give 2.
            case TaskType.HeroStarCount: Measure(taskType, row => player.mMyHeroInfos.Values.Count(hero => GetStar(hero) >= Utils.IntParseByString(row.CompleteCondition))); break;
            // With no matching hero the maximum is null and not an error, as it runs over nullable
            // values, and Measure then leaves the progress alone.
            case TaskType.HeroIDUpLevelID: Measure(taskType, row => GetBest(row, hero => hero.level)); break;
            case TaskType.HeroIDUpStarID: Measure(taskType, row => GetBest(row, GetStar)); break;
            case TaskType.ShipBuildUpLv:
                // A facility that is not there gives null, so its tasks keep their progress and
                // are not set to 0.
                Measure(taskType, row => player.mShipBuildInfos.GetValueOrDefault((ShipBuildType)Utils.IntParseByString(row.CompleteCondition))?.buildLevel);
                player.UpdateShipStageTaskByShipBuild(taskType);
                break;
            case TaskType.GunUpLvToLvCount: Measure(taskType, row => player.mGunSlotInfos.Values.Count(slot => slot.gunLevel >= Utils.IntParseByString(row.CompleteCondition))); break;
            // However many rewards are taken at once, the deed counts once; 0 stays 0. The
            // condition must match the task's as text.
            case TaskType.ReceiveShipBuildRewardOnce: Count(taskType, Math.Min(times, 1), row => row.CompleteCondition == condition); break;
            // The condition is a lower bound: a deed with 4 also counts for a task that asks for
            // 3, but not for one that asks for 5.
            case TaskType.ExtractXGun: Count(taskType, times, row => Utils.IntParseByString(condition) >= Utils.IntParseByString(row.CompleteCondition)); break;
            case TaskType.GunPowerUpXQuality:
                // CompleteNumber is the score that a single gun must reach, not a number of guns.
                // The main task is therefore set to the full number or to 0, with nothing in
                // between, while challenges get 1 or 0.
                if (GetMainTask(taskType) is { } main) player.UpdateMainTaskByCount(taskType, main.CompleteCondition, HasGun(main) ? main.CompleteNumber : 0);
                MeasureChallenges(taskType, row => HasGun(row) ? 1 : 0);
                break;
        }
    }

    /// <summary>
    /// Null when the current main task is of another type, which lets callers skip it with one
    /// pattern check.
    /// </summary>
    static Static_Task_t? GetMainTask(TaskType taskType) =>
        StaticDataInterface.Task.GetTask(UserModel.Instance.mMainTaskID) is { } row && row.TaskType == (int)taskType ? row : null;

    /// <summary>
    /// The keys are walked lazily while callers update challenges inside their loops, so those
    /// updates must leave the set of keys alone.
    /// </summary>
    static IEnumerable<Static_Task_t> GetChallengeTasks(TaskType taskType)
    {
        foreach (var id in UserModel.Instance.mAllChallengeTaskInfos.Keys)
            if (StaticDataInterface.Task.GetTask(id) is { } row && row.TaskType == (int)taskType) yield return row;
    }

    /// <summary>
    /// For totals that are the same for every task of the type. The count is a total and replaces
    /// no increment, so repeating the event with the same state passes the same value again.
    /// </summary>
    static void SetCount(TaskType taskType, string condition, long count)
    {
        UserModel.Instance.UpdateMainTaskByCount(taskType, condition, count);
        UserModel.Instance.UpdateChallengeTaskInfoByCount(taskType, condition, count);
    }

    // Each task works out its own progress; null leaves it as it is.
    static void Measure(TaskType taskType, Func<Static_Task_t, long?> progress)
    {
        if (GetMainTask(taskType) is { } row && progress(row) is { } count) UserModel.Instance.UpdateMainTaskByCount(taskType, row.CompleteCondition, count);
        MeasureChallenges(taskType, progress);
    }

    static void MeasureChallenges(TaskType taskType, Func<Static_Task_t, long?> progress)
    {
        foreach (var row in GetChallengeTasks(taskType))
            if (progress(row) is { } count) UserModel.Instance.UpdateChallengeTaskInfoByCount(taskType, row.CompleteCondition, count);
    }

    // Each task decides for itself whether the deed counts.
    static void Count(TaskType taskType, long times, Func<Static_Task_t, bool> counts)
    {
        if (GetMainTask(taskType) is { } main && counts(main)) UserModel.Instance.UpdateMainTaskByTimes(taskType, main.CompleteCondition, times);
        // The update takes a condition and not a task id. Without Distinct, two challenges with
        // the same condition would lead to two identical calls for one deed.
        foreach (var condition in GetChallengeTasks(taskType).Where(counts).Select(row => row.CompleteCondition).Distinct())
            UserModel.Instance.UpdateChallengeTaskInfoByTimes(taskType, condition, times);
    }

    /// <summary>
    /// A hero without a row has 0 stars, which adds nothing to sums.
    /// </summary>
    static int GetStar(HeroBaseInfo hero) => StaticDataInterface.Hero.GetData(hero.heroID)?.Star ?? 0;

    // How far the best hero is, of the type that the task asks for.
    static long? GetBest(Static_Task_t row, Func<HeroBaseInfo, int> measure) => UserModel.Instance.mMyHeroInfos.Values
        .Where(hero => row.CompleteCondition == "-1" || StaticDataInterface.Hero.GetData(hero.heroID)?.HeroTypeID == row.CompleteCondition)
        .Max(hero => (long?)measure(hero));

    // A task that names no treasure is about the best one.
    static long? GetTreasureLevel(Static_Task_t row) =>
        UserModel.Instance.mTreasureInfos.Values.Where(treasure => row.CompleteCondition == "-1" || treasure.ID == row.CompleteCondition).Max(treasure => (long?)treasure.level);

    /// <summary>
    /// One and the same gun must have the exact quality and reach the score; two guns that each
    /// meet one half do not count. A gun without a type row has a null quality and does not match.
    /// </summary>
    static bool HasGun(Static_Task_t row) =>
        UserModel.Instance.mMyGunInfos.Values.Any(gun => StaticDataInterface.GunType.GetGunTypeData(gun.gunId)?.Quality == Utils.IntParseByString(row.CompleteCondition)
            && GetGunAptitudeScoreID(gun) >= row.CompleteNumber);
}
