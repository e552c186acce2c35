/*
 * Plays fights to a forced result and checks where each button of the result screen leads and what
 * it pays. Most tests share one path: End starts the fight, sets the outcome and waits for the
 * result, then the driver taps a choice and waits for the next screen. Reward videos are replaced
 * by a delegate that counts them and reports them as finished, so a test can tell whether one was
 * asked for. The game is created before the driver and is disposed after each test.
 */
namespace Dragonship.Tests;

public sealed class FightEndTests : IDisposable
{
    readonly SeaGame game = new();
    readonly Driver screen = new();
    /// <summary>
    /// Not readonly, because the test of the last victory picks another level before it calls End.
    /// </summary>
    int level = TestPlayer.Data.mUnlcokLevelID;
    int videos;

    /// <summary>
    /// Answers within the same call, so a choice that needs a video goes on without waiting, and
    /// videos holds how many were asked for.
    /// </summary>
    public FightEndTests() => Outside.ShowRewardAd = (_, answer) =>
    {
        videos++;
        answer(AdCloseType.FINISHED);
    };

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The outcome is written before GameFinish, which is called without the waves being fought
    /// out. Returns only when the title of the victory or the defeat has been seen.
    /// </summary>
    void End(bool isWin)
    {
        SeaGame.Fight(level);
        World.Run(1);
        SeaGame.Manager.mBattleResult = isWin ? 1 : 0;
        SeaGame.Manager.GameFinish(false, false);
        screen.Until(isWin ? "大获全胜" : "惜败一阵").Wait(1);
    }

    [Theory]
    [InlineData("收下返航", 1)]
    [InlineData("看一段，拿三倍", 3)]
    public void A_victory_is_paid_when_the_ship_has_left(string choice, int times)
    {
        var row = StaticDataInterface.Level.GetChapter(level)!;
        var reward = GameFunction.GetGoodsInfo(row.FirstRewardTypes, row.FirstRewardIDs, row.FirstRewardCounts)[0];
        SeaGame.Manager.IsFastFight = true;
        End(isWin: true);
        Assert.Equal((2, "Sound/BattleBgm.mp3"), (SeaGame.Manager.BattleTimeRate, Sounds.Music));
        // Counted after the fight and before the choice, so the difference below holds just the
        // payment: reward.count for sailing home, three times that for the video.
        var before = TestPlayer.Data.mTotalProps.GetValueOrDefault(reward.ID);
        screen.Tap(choice).Until("SeaMapDialog", 30);
        Assert.Equal((1, "Sound/SailBgm.mp3"), (SeaGame.Manager.BattleTimeRate, Sounds.Music));
        Assert.Equal(times * reward.count, TestPlayer.Data.mTotalProps.GetValueOrDefault(reward.ID) - before);
        Assert.DoesNotContain(ShowRewardComponent.Instance.Object.Children, one => one.ActiveSelf && one.Name.EndsWith("Icon")); // the map has no counters to fly to
        Assert.Equal(times == 1 ? 0 : 1, videos);
    }

    /// <summary>The skills lie where the buttons of the result come, and nobody stops tapping in the very moment.</summary>
    [Theory]
    [InlineData(true, 0, 0.15f)]
    [InlineData(true, 3, 0.3f)]
    [InlineData(true, 0, 0.37f)]
    [InlineData(true, 1, 0.45f)]
    [InlineData(true, 2, 0.55f)]
    [InlineData(true, 3, 0.65f)]
    [InlineData(false, 0, 0.3f)]
    [InlineData(false, 3, 0.15f)]
    [InlineData(false, 3, 0.37f)]
    [InlineData(false, 2, 0.45f)]
    [InlineData(false, 1, 0.55f)]
    [InlineData(false, 0, 0.65f)]
    public void Who_taps_a_skill_until_the_fight_is_over_answers_nothing(bool isWin, int skill, float pause)
    {
        // The finger goes on for this long after the end. A pause of 0.15 gives up to five taps,
        // at 0, 0.15, 0.3, 0.45 and 0.6, while 0.65 gives up to two.
        const float reaction = 0.7f;
        TestPlayer.Unlock("FunctionBattleSkill");
        while (TestPlayer.Data.mShipStage < 4) TestPlayer.Data.ShipUpStage();
        var deck = GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck);
        // The list is changed in place and not handed back, so this relies on it being the one the
        // game itself uses. Four heroes are put in, as the cases tap Skill0 to Skill3.
        deck.Clear();
        deck.AddRange(from hero in (string[])["gunner_1", "cook_1", "carpenter_1", "navigator_1"] select TestPlayer.Data.AddMyHero(hero));
        SeaGame.Enter();
        SeaGame.Fight(level);
        SeaGame.Until(() => SeaGame.Manager.mCurWave > 0 && !SeaGame.Manager.mIsWaitFightStart);
        screen.Until($"Skill{skill}");
        // Taken once while the skill can still be reached. Later taps hit the same point, whatever
        // lies there by then.
        var place = ScreenReader.Reach(ScreenReader.Find($"Skill{skill}").Single())!.Value;
        screen.Tap(place).Wait(pause);
        SeaGame.Manager.mBattleResult = isWin ? 1 : 0;
        SeaGame.Manager.GameFinish(false, false);
        for (var end = World.Time; World.Time < end + reaction;) screen.Tap(place).Wait(pause);
        // The result must still be waiting for an answer. A tap that got through would have closed
        // it or started a video.
        screen.Wait(1).Expect(isWin ? "收下返航" : "再打一次");
        Assert.Equal(0, videos);
    }

    [Fact]
    public void A_dungeon_that_is_left_from_here_is_settled_and_leads_back_to_its_list()
    {
        var dungeon = StaticDataInterface.Dungeon.Rows.First(row => row.Type == (int)DungeonsType.WavesType).ID;
        SeaGame.Fight(dungeon, BattleType.Dungeon);
        // Opened directly, without GameFinish, so the settlement checked below has to come from
        // the "Leave" button.
        DialogManager.Instance.CreateDialog(Constant.ChapterEndDialog, new() { ["chapterID"] = dungeon, ["isWin"] = false });
        screen.Wait(0.5f);
        // Set when the dialog is already open, so the wave at the time of leaving counts. With 3
        // here, waveTimes is expected to be 2, one less than the current wave.
        SeaGame.Manager.mCurWave = 3;
        Scenes.Find("ChapterEndDialog")!.GetComponent<UI.Results.ChapterEndDialog>()!.ButtonClick("Leave");
        screen.Until("DungeonsWaveDialog");
        Assert.Equal(2, TestPlayer.Data.mDungeonInfos[(int)DungeonsType.WavesType].waveTimes);
    }

    [Fact]
    public void A_lost_fight_can_be_fought_again_at_once()
    {
        End(isWin: false);
        screen.Tap("再打一次").UntilGone("ChapterEndDialog").Wait(1);
        // The fight starts again in place: the ship is not sailing and the camera is at height 0.
        // The lines below check that the ship has its strength back and that a wave really comes.
        Assert.Equal((false, 0), (SeaGame.Manager.mIsSail, Camera.Main!.Object.Position.Y));
        Assert.True(SeaGame.Ship.GetCurHp() > 1);
        SeaGame.Until(() => SeaGame.Manager.mCurWave > 0 && !SeaGame.Manager.mIsWaitFightStart);
    }

    [Fact]
    public void A_lost_fight_leads_back_to_the_map()
    {
        End(isWin: false);
        screen.Tap("先回海上").Until("SeaMapDialog").UntilGone("ChapterEndDialog").Wait(0.5f);
        Assert.Equal((true, 0), (SeaGame.Manager.mIsSail, Camera.Main!.Object.Position.Y));
        // A defeat must not unlock the next level.
        Assert.Equal(level, TestPlayer.Data.mUnlcokLevelID);
    }

    [Theory]
    [InlineData("强化火炮", "GunDialog")]
    [InlineData("加固船壳", "BuildShipDialog")]
    [InlineData("训练船员", "MyHerosDialog")]
    [InlineData("出海寻宝", "TreasureDialog")]
    [InlineData("研发新炮", "BuyGunDialog")]
    [InlineData("换套船饰", "ShipPartItem")]
    public void A_way_to_grow_stronger_ends_the_lost_fight_and_passes_the_map_by(string way, string target)
    {
        TestPlayer.Unlock();
        // This way is tried at the highest ship stage, the others at the stage that Unlock leaves.
        if (way == "换套船饰") TestPlayer.Data.mShipStage = StaticDataInterface.ShipData.GetMaxStage();
        End(isWin: false);
        screen.Tap(way).Until(target).UntilGone("ChapterEndDialog").Wait(1);
        // The ship sails again, yet the map must not have been opened on the way to the target.
        Assert.False(DialogManager.Instance.IsDialogExist(Constant.SeaMapDialog));
        Assert.True(SeaGame.Manager.mIsSail);
        Assert.Equal(level, TestPlayer.Data.mUnlcokLevelID);
    }

    [Fact]
    public void The_last_victory_of_a_sea_leads_into_the_next_one()
    {
        const string taskBanner = "完成主线";
        var data = TestPlayer.Data;
        data.mUnlockChapterID = 1;
        // The last ID in the chapter's list is its final level. It goes to both places, since End
        // fights the field while the player's data decides what is unlocked.
        level = data.mUnlcokLevelID = Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(1)!.BattleLevelID)[^1];
        (data.mMainTaskID, data.mMainTaskStatus) = (StaticDataInterface.Task.Rows.First(row => row.TaskType == (int)TaskType.ChapterID).ID, TaskStatus.Pending);
        End(isWin: true);
        // The finished task may not announce itself over the map. Its banner is awaited only after
        // the compass has closed the map.
        screen.Tap("收下返航").Until("海面太平了", 30).ExpectNot(taskBanner).Until("点罗盘，驶向新海域").ExpectNot(taskBanner).Tap("Compass").UntilGone("SeaMapDialog");
        screen.Until(taskBanner).UntilGone(taskBanner);
        // The next chapter is already unlocked, but its state stays WaitEnd until the discoveries
        // have been put away below.
        Assert.Equal((2, ChapterState.WaitEnd), (data.mUnlockChapterID, data.mChapterState));

        screen.Until("NewDiscoveriesDialog", 120).Tap("打开看看").Tap("带上出发").UntilGone("NewDiscoveriesDialog").Wait(1);
        Assert.Equal((ChapterState.None, false), (data.mChapterState, SeaGame.Route.isArrived));
        Assert.True(Scenes.Find("MainDialog")!.FindDeep("Normal")!.ActiveSelf);
    }
}
