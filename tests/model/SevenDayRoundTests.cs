/*
 * Plays three rounds of seven challenge days on the loaded tables and checks that the tasks of
 * each day can be finished and their rewards taken. A day follows one path: Reach moves the ship
 * on, the purse is filled, WorkOn repeats the deed a task asks for until its record leaves
 * Pending, and the rewards are claimed before the clock moves to the next day. The helpers act on
 * the one UserModel singleton, so a test has to create its TestPlayer before it calls them. A
 * second, short test covers a star count that follows a new hero.
 */
namespace Dragonship.Tests;

/// <summary>The seven days as the tables have them, round after round.</summary>
public sealed class SevenDayRoundTests
{
    /// <summary>
    /// MostDeeds bounds the work on one task, so a task that cannot be finished ends in a failed
    /// assertion and not in an endless loop.
    /// </summary>
    const int Day = 86400, MostDeeds = 300;

    /// <summary>
    /// Looked up at each use, because a restart resets the world and a kept reference could belong
    /// to the player from before.
    /// </summary>
    static UserModel Player => TestPlayer.Data;

    // A new ship gains a sea a day, as it does in an hour's play; a finished one has nothing left to raise.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_task_can_be_finished_on_its_day(bool isFinished)
    {
        using var game = new TestPlayer();
        var lastSea = StaticDataInterface.Chapter.Rows[^1].Id;
        if (isFinished)
        {
            // The number lies one past the Id of the last row. Reach dereferences GetChapter for
            // it, so that lookup has to answer here too.
            Reach(lastSea + 1);
            Finish();
            game.Restart();
        }
        for (var days = 0; days < 3 * 7; days++)
        {
            // The loop counts from 0, the game from 1: days = 8 gives round 8 / 7 + 1 = 2 and day
            // 8 % 7 + 1 = 2.
            var (round, day) = (days / 7 + 1, days % 7 + 1);
            Assert.Equal((round, day), (Player.mChallengeTaskRoundIndex, Player.mChallengeTaskDayIndex));
            if (!isFinished) Reach(Math.Min(days + 2, lastSea));
            // Costs must not stop a deed. The reward point is left out, so the milestones below
            // have to be met with the points the game itself hands out.
            foreach (var item in StaticDataInterface.Props.Rows.Where(item => item.Id != Constant.ChallengeTaskRewardPoint)) Player.mProps[item.Id] = 1_000_000_000;
            foreach (var task in StaticDataInterface.Task.GetChallengeTaskByRound(round, day))
            {
                var record = Player.mAllChallengeTaskInfos[task.ID];
                for (var i = 0; i < MostDeeds && record.taskStatus == TaskStatus.Pending; i++) WorkOn(task);
                ApiHelper.ReceiveChallengeTaskReward(task.ID, null);
                Assert.True(record.taskStatus == TaskStatus.Received, $"round {round}: {task.ID} stands at {record.times} of {task.CompleteNumber}");
            }
            foreach (var milestone in Player.mChallengeTaskRoundRewards.Keys.ToArray()) ApiHelper.ReceiveChallengeTaskRoundReward(milestone, null);

            // Some midnights pass at sea, the others between two runs.
            if (days % 2 == 0) game.Restart(Day);
            else
            {
                game.Away(Day);
                game.Play(3);
            }
        }
    }

    [Fact]
    public void A_newcomer_brings_a_star_along()
    {
        using var game = new TestPlayer();
        // The new player already has one hero with one star, so the cook makes it two. The test
        // sends no task event: adding the hero has to bring the count to the task.
        Player.mMainTaskID = StaticDataInterface.Task.Rows.First(row => row.TaskType == (int)TaskType.HeroAllStarCount).ID;
        ApiHelper.AddMyHero("cook");
        Assert.Equal(2, Player.mMainTaskTimes);
    }

    /// <summary>
    /// Puts the player at the last battle level of the sea, then raises the ship stage by stage.
    /// The row of the current stage decides whether it may go on, so the loop ends at the top stage
    /// or at the first row that asks for a later sea.
    /// </summary>
    static void Reach(int sea)
    {
        (Player.mUnlockChapterID, Player.mUnlcokLevelID) = (sea, Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(sea)!.BattleLevelID)[^1]);
        while (Player.mShipStage < StaticDataInterface.ShipData.GetMaxStage() && StaticDataInterface.ShipData.GetShipData(Player.mShipStage)!.UnlcokChapterID <= sea)
            Player.ShipUpStage();
    }

    static void Finish()
    {
        foreach (var (type, facility) in Player.mShipBuildInfos) facility.buildLevel = StaticDataInterface.ShipBuild.GetShipBuildMaxLevel((int)type);
        foreach (var slot in Player.mGunSlotInfos.Values) slot.gunLevel = StaticDataInterface.GunUpLevel.GetGunMaxLevel();
        foreach (var row in StaticDataInterface.Treasure.Rows) Player.mTreasureInfos[row.ID] = new() { ID = row.ID, level = StaticDataInterface.TreasureUpLevel.Rows[^1].LevelID };
        // Single throws unless there is exactly one hero, so Finish fits only a player who has not
        // recruited yet. The hero leaves the ship before the list is cleared, while the uid can
        // still be found.
        Player.ShipBuildOffWarHero(Player.mMyHeroInfos.Keys.Single());
        Player.mMyHeroInfos.Clear();
        foreach (var row in StaticDataInterface.Hero.Rows.Where(row => row.NextID == ""))
            Player.AddMyHero(new HeroBaseInfo { heroID = row.ID, level = StaticDataInterface.HeroUpLevel.GetMaxLv() });
    }

    // One deed through the rules, which may refuse it.
    static void WorkOn(Static_Task_t task)
    {
        var (type, condition) = ((TaskType)task.TaskType, Utils.IntParseByString(task.CompleteCondition));
        // A type without a case does nothing; its task then stays Pending and the assertion of the
        // caller names it.
        switch (type)
        {
            case TaskType.ShipBuildUpLv: Build((ShipBuildType)condition); break;
            case TaskType.ReceiveShipBuildRewardOnce: Harvest((ShipBuildType)condition); break;
            // The lowest slot goes first, so the levels rise evenly and tasks that count guns at a
            // level can be met.
            case TaskType.GunUpLvToLvCount: ApiHelper.UpLevelGunSlot(Player.mGunSlotInfos.Values.MinBy(slot => slot.gunLevel)!.gunSlot, null); break;
            case TaskType.ExtractXGun: ApiHelper.StartDrawGunCard(StaticDataInterface.Chapter.GetChapter(Player.mUnlockChapterID)!.GunTechnologyQuality, 0, false, null); break;
            case TaskType.HeroLevelUpOnce or TaskType.HeroIDUpLevelID: ApiHelper.UpLevelHero(Player.mMyHeroInfos.Values.MinBy(hero => hero.level)!.uid, null); break;
            case TaskType.HeroStarUpOnce or TaskType.HeroStarCount or TaskType.HeroAllStarCount:
                ApiHelper.OpenShopHeroBoxByGold(1, false, null);
                foreach (var uid in Player.mMyHeroInfos.Keys) ApiHelper.UpStarHero(uid, null);
                break;
            case TaskType.HeroRecruitOnce: ApiHelper.OpenShopHeroBoxByGold(1, false, null); break;
            case TaskType.SeaMapOpenOnce: ApiHelper.OpenSeaMap(null); break;
            case TaskType.TreasureIdUpStarID: ApiHelper.UpLevelTreasure(StaticDataInterface.Treasure.Rows[0].ID, null); break;
            case TaskType.CollectFishCount: ApiHelper.ExecFishing(default); break;
            case TaskType.CollectFoodCount: ApiHelper.ReceiveShipBuildReward(ShipBuildType.Food, "fish_blue", default, null); break;
            case TaskType.BattleOnce: ApiHelper.EndBattleChallage(Player.mUnlcokLevelID, false, 1, null); break;

            // The sea and its screens report these, and offer them without end.
            case TaskType.KillEnemyID or TaskType.SpecialEffectsCount or TaskType.UsingXCompasses or TaskType.SellXGoodsCount: GameFunction.ExecTaskEvent(type, 1, "-1"); break;
        }
    }

    static void Build(ShipBuildType type)
    {
        ApiHelper.StartUpLevelShipBuild(type, null);
        ApiHelper.UpLevelShipBuild(type, null);
    }

    /// <summary>
    /// Takes one production in slot 1 from start to end. The test clock stands still between the
    /// calls, so the production has to be sped up before it is ended.
    /// </summary>
    static void Harvest(ShipBuildType cabin)
    {
        Build(cabin);
        ApiHelper.ShipBuildOnWearCollectibles(cabin, 1, Player.AddCollections("animal_turtle", 1), null);
        ApiHelper.ShipBuildCollectiblesStartMake(cabin, 1, null);
        ApiHelper.ShipBuildCollectiblesAddSpeedMake(cabin, 1, null);
        ApiHelper.ShipBuildCollectiblesEndMake(cabin, 1, null);
    }
}
