/*
 * Checks how GameFunction.ExecTaskEvent and the player's own updates move the progress of main,
 * challenge, fishing and ship stage tasks. Most tests rewrite the table row of an existing task to
 * the type, condition and number they need, cause a deed and read times and status from the
 * player's record. Measure does this for a main and a challenge task at once, since both listen to
 * the same events but do not always store the same number. The rewritten rows last only until the
 * tables are loaded again, which happens at each restart and for each test.
 */
namespace Dragonship.Tests;

/// <summary>How deeds reach the main task, the seven days and the fishing days.</summary>
public sealed class TaskTests : IDisposable
{
    /// <summary>
    /// The preparation runs again at every restart, after the tables are loaded, so the unlocked
    /// function stays open throughout a test.
    /// </summary>
    readonly TestPlayer game = new(prepare: () => TestPlayer.Unlock("FunctionActive"));

    static UserModel Player => TestPlayer.Data;

    public void Dispose() => game.Dispose();

    // Makes the current main task and the first challenge task the same, and answers their progress.
    (long Main, long Challenge) Measure(TaskType type, string condition, int number, Action act)
    {
        var challenge = Player.mAllChallengeTaskInfos.Values.First();
        // The other challenge tasks are dropped, so the deed can reach only the one that is
        // measured.
        Player.mAllChallengeTaskInfos = new() { [challenge.taskID] = challenge };
        (challenge.times, challenge.taskStatus, Player.mMainTaskTimes, Player.mMainTaskStatus) = (0, TaskStatus.Pending, 0, TaskStatus.Pending);
        // Both rows get the same demand and both records start at 0 and Pending, so what is read
        // after the act comes from the act alone.
        foreach (var row in (Static_Task_t[])[StaticDataInterface.Task.GetTask(Player.mMainTaskID)!, StaticDataInterface.Task.GetTask(challenge.taskID)!])
            (row.TaskType, row.CompleteCondition, row.CompleteNumber, row.UnlockType) = ((int)type, condition, number, 0);
        act();
        return (Player.mMainTaskTimes, challenge.times);
    }

    /// <summary>
    /// The rows show how a type weighs an event. Wood adds its full amount but stops at the needed
    /// 10 of 40. A cabin reward counts 1 however large the amount, and 0 when the amount is 0; here
    /// a task asking for "-1" is not met by cabin 2001. A drawn gun counts when its quality is at
    /// least the one asked for: 3 satisfies 2, while 1 does not.
    /// </summary>
    [Theory]
    [InlineData(TaskType.PlayAdsOnce, "-1", "-1", 3, 3)]
    [InlineData(TaskType.PropsCount, "Wood", "Wood", 40, 10)]
    [InlineData(TaskType.PropsCount, "Wood", "Gold", 40, 0)]
    [InlineData(TaskType.ReceiveShipBuildRewardOnce, "2001", "2001", 5, 1)]
    [InlineData(TaskType.ReceiveShipBuildRewardOnce, "-1", "2001", 5, 0)]
    [InlineData(TaskType.ReceiveShipBuildRewardOnce, "2001", "2001", 0, 0)]
    [InlineData(TaskType.ExtractXGun, "2", "3", 1, 1)]
    [InlineData(TaskType.ExtractXGun, "2", "1", 1, 0)]
    public void Deeds_count_for_tasks_that_ask_for_them(TaskType type, string asked, string done, long times, long progress) =>
        Assert.Equal((progress, progress), Measure(type, asked, 10, () => GameFunction.ExecTaskEvent(type, times, done)));

    [Fact]
    public void Tasks_about_what_the_player_has_look_at_it()
    {
        // The third row of the cook has three stars, which with the one star of the navigator
        // makes the 4 expected for all stars.
        Player.AddMyHero(StaticDataInterface.Hero.GetDataByHeroID("cook")[2].ID);
        // The number is added to the level: 1 + 8 = 9, the level looked for below.
        Player.UpLevelHero(Player.mMyHeroInfos.Keys.Last(), 8);
        Player.mGunSlotInfos[1].gunLevel = 5;
        Player.mGunSlotInfos[2].gunLevel = 2;
        Player.mShipBuildInfos[ShipBuildType.Hull].buildLevel = 3;
        Player.AddTreasure("best");
        Player.AddTreasure("t");
        Player.mTreasureInfos["best"].level = 3;

        // Look sends an amount of 0, so nothing is added and the progress can only come from what
        // the player has. The usual number of 20 is high enough not to cut a result off.
        Assert.Equal((1, 1), Look(TaskType.HeroStarCount, "3"));
        Assert.Equal((4, 4), Look(TaskType.HeroAllStarCount, "-1"));
        // The main task stops at its number, 5, while the challenge task keeps the full level, 9.
        Assert.Equal((5, 9), Look(TaskType.HeroIDUpLevelID, "cook", 5));
        Assert.Equal((1, 1), Look(TaskType.HeroIDUpLevelID, "navigator", 5));
        Assert.Equal((9, 9), Look(TaskType.HeroIDUpLevelID, "-1"));
        Assert.Equal((2, 3), Look(TaskType.HeroIDUpStarID, "-1", 2));
        Assert.Equal((1, 1), Look(TaskType.GunUpLvToLvCount, "3"));
        Assert.Equal((3, 3), Look(TaskType.ShipBuildUpLv, "2"));
        Assert.Equal((1, 1), Look(TaskType.TreasureIdUpStarID, "t"));
        // With "-1" the best treasure decides: levels 3 and 1 give 3, and not their sum.
        Assert.Equal((3, 3), Look(TaskType.TreasureIdUpStarID, "-1"));
        // An event for the treasure "t" with an amount of 1 does not add to that 3 either.
        Assert.Equal((3, 3), Measure(TaskType.TreasureIdUpStarID, "-1", 4, () => GameFunction.ExecTaskEvent(TaskType.TreasureIdUpStarID, 1, "t")));
        Assert.Equal((1, 1), Look(TaskType.ShipStage, "-1"));

        (long, long) Look(TaskType type, string condition, int number = 20) => Measure(type, condition, number, () => GameFunction.ExecTaskEvent(type, 0, condition));
    }

    // Older saves stand at 0 until somebody is there.
    [Fact]
    public void A_save_shows_at_once_how_far_the_best_of_the_crew_is_and_keeps_what_is_done()
    {
        // The number has to be above 9, so that a hero of level 2 leaves the task Pending.
        var main = StaticDataInterface.Task.Rows.First(row => row is { TaskType: (int)TaskType.HeroIDUpLevelID, CompleteNumber: > 9 });
        var week = Player.mAllChallengeTaskInfos["Challenge_1_103"];
        (Player.mMainTaskID, Player.mMainTaskTimes, Player.mMainTaskStatus) = (main.ID, 0, TaskStatus.Pending);
        (week.times, week.taskStatus) = (0, TaskStatus.Pending);
        Player.UpLevelHero(Player.mMyHeroInfos.Keys.First(), 1);
        // The restart has to recount, since both records were set to 0. It also loads new records,
        // which is why Week looks its task up again and does not use the variable from above.
        game.Restart();
        Assert.Equal((2, TaskStatus.Pending), (Player.mMainTaskTimes, Player.mMainTaskStatus));
        Assert.Equal((2, TaskStatus.Pending), Week());

        (Player.mMainTaskTimes, Player.mMainTaskStatus) = (main.CompleteNumber, TaskStatus.Completed);
        (Player.mAllChallengeTaskInfos["Challenge_1_103"].times, Player.mAllChallengeTaskInfos["Challenge_1_103"].taskStatus) = (3, TaskStatus.Received);
        // A recount would give 2 again; tasks that are Completed or Received have to keep their
        // old numbers.
        game.Restart();
        Assert.Equal((main.CompleteNumber, TaskStatus.Completed), (Player.mMainTaskTimes, Player.mMainTaskStatus));
        Assert.Equal((3, TaskStatus.Received), Week());

        static (long, TaskStatus) Week() => (Player.mAllChallengeTaskInfos["Challenge_1_103"].times, Player.mAllChallengeTaskInfos["Challenge_1_103"].taskStatus);
    }

    [Fact]
    public void A_finished_main_task_waits_and_the_next_one_counts_what_is_there()
    {
        var banners = new List<string>();
        Outside.ShowFinished = banners.Add;
        // The next task now asks for a cabin that already has its level, so it is complete the
        // moment it becomes the main task.
        StaticDataInterface.Task.GetTask("MainTask2")!.CompleteCondition = "6";
        Player.mShipBuildInfos[ShipBuildType.Rudder].buildLevel = 1;

        GameFunction.ExecTaskEvent(TaskType.ShipBuildUpLv, 1, "-1");
        // The second event meets a task that is already Completed and must not show another
        // banner.
        GameFunction.ExecTaskEvent(TaskType.ShipBuildUpLv, 1, "-1");
        Assert.Equal((TaskStatus.Completed, 1), (Player.mMainTaskStatus, banners.Count));
        // Only taking the reward moves on to the next task, which is checked at once and brings
        // the second banner.
        Player.ReceiveMainTaskReward();

        Assert.Equal(("MainTask2", TaskStatus.Completed, 2), (Player.mMainTaskID, Player.mMainTaskStatus, banners.Count));
        Assert.StartsWith("完成主线：", banners[0]);
    }

    [Fact]
    public void A_challenge_task_counts_from_its_day_on()
    {
        // The last part of an id starts with the day, so "_30" finds a task of the third day.
        var id = Player.mAllChallengeTaskInfos.Keys.First(task => task.Contains("_30"));
        var row = StaticDataInterface.Task.GetTask(id)!;
        (row.TaskType, row.CompleteCondition, row.CompleteNumber, row.UnlockType) = ((int)TaskType.BattleOnce, "-1", 2, 1);

        GameFunction.ExecTaskEvent(TaskType.BattleOnce, 1, "-1");
        Assert.Equal(0, Player.mAllChallengeTaskInfos[id].times);
        Player.mChallengeTaskDayIndex = 3;
        // On day 3 five battles count, but the record stops at the needed 2. The battle of the
        // first day has left no trace.
        GameFunction.ExecTaskEvent(TaskType.BattleOnce, 5, "-1");

        Assert.Equal((2, TaskStatus.Completed), (Player.mAllChallengeTaskInfos[id].times, Player.mAllChallengeTaskInfos[id].taskStatus));
    }

    [Fact]
    public void Fishing_days_count_deeds_and_not_looks()
    {
        var active = StaticDataInterface.LimitActive.GetActiveData(Constant.Active_GoFishing)!;
        (active.StartCD, active.KeepTime) = (0, 9);
        // The fishing tasks exist only once the activity has begun, so the game has to run a
        // second after the table is changed.
        game.Play(1);
        var task = Player.mGoFishingTaskInfos.Values.Last();
        var row = StaticDataInterface.Task.GetTask(task.taskID)!;
        (row.TaskType, row.CompleteNumber) = ((int)TaskType.SellXGoodsCount, 2);

        GameFunction.ExecTaskEvent(TaskType.SellXGoodsCount, 0, "-1");
        Assert.Equal(0, task.times);
        // One sale of 50 is one deed: the record goes to 1 of 2, and only another sale completes
        // it.
        GameFunction.ExecTaskEvent(TaskType.SellXGoodsCount, 50, "-1");
        Assert.Equal((1, TaskStatus.Pending), (task.times, task.taskStatus));
        GameFunction.ExecTaskEvent(TaskType.SellXGoodsCount, 1, "-1");
        Assert.Equal(TaskStatus.Completed, task.taskStatus);
    }

    [Theory]
    [InlineData(false, "1", 0, TaskStatus.Completed)]
    [InlineData(false, "2", 0, TaskStatus.Pending)]
    [InlineData(true, "deck", 3, TaskStatus.Completed)]
    [InlineData(true, "deck", 4, TaskStatus.Pending)]
    public void A_task_of_the_ships_stage_is_done_when_the_sea_or_the_level_is_reached(bool isBuilding, string condition, int number, TaskStatus status)
    {
        // The type of the borrowed row is left as it is and handed to the update, so the two match
        // whatever the row holds.
        var row = StaticDataInterface.Task.Rows[^1];
        (row.CompleteCondition, row.CompleteNumber) = (isBuilding ? $"{(int)ShipBuildType.Deck}" : condition, number);
        Player.mShipBuildInfos[ShipBuildType.Deck].buildLevel = 3;
        var task = Player.mShipUpStageTaskInfo[row.ID] = new() { taskID = row.ID, taskStatus = TaskStatus.Pending };
        if (isBuilding) Player.UpdateShipStageTaskByShipBuild((TaskType)row.TaskType);
        else Player.UpdateShipStageTaskByGamelevel((TaskType)row.TaskType);
        Assert.Equal(status, task.taskStatus);
    }
}
