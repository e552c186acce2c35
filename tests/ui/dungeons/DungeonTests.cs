/*
 * Checks the dungeon dialogs, from the choice of a dungeon through its lists to the settling of a
 * run, and the limits on entries and rewards. Most tests call Open, which prepares TestPlayer.Data
 * and shows one dialog without a battle. Info and Own read the same data back after the taps. The
 * last two tests run a SeaGame instead, because they need real fights that begin, end and return
 * to the sea.
 */
using Dragonship.UI.Common;

namespace Dragonship.Tests;

public sealed class DungeonTests
{
    /// <summary>
    /// Cast to int because mDungeonInfos is keyed by number.
    /// </summary>
    const int Fleets = (int)DungeonsType.WavesType, Giant = (int)DungeonsType.DemageType;

    static DungeonInfo Info(int kind) => TestPlayer.Data.mDungeonInfos[kind];
    /// <summary>
    /// A prop that the player never had counts as 0.
    /// </summary>
    static long Own(string propID) => TestPlayer.Data.mProps.GetValueOrDefault(propID);

    /// <summary>
    /// The test's own preparation runs after the unlocked level is set, so it can replace that
    /// level, as the test of the closed card does.
    /// </summary>
    static ScreenAtStop Open(string dialog, Action? prepare = null, Dictionary<string, object>? parameters = null) => new(dialog, parameters: parameters, prepare: () =>
    {
        TestPlayer.Data.mUnlcokLevelID = 100401;
        prepare?.Invoke();
    });

    [Fact]
    public void The_cards_tell_how_far_the_ship_is_and_lead_to_the_lists_and_back()
    {
        using var screen = Open(Constant.DungeonsChooseDialog, () =>
        {
            (Info(Fleets).unlockDiff, Info(Fleets).maxWaveTimes) = (3, 4);
            TestPlayer.Data.StartDungeon(Giant);
        });
        // 24 is two full difficulties of ten waves and four waves of the third: 2 * 10 + 4. The
        // started run against the giant has used one of his two entries, which the last step sees
        // as 1/2.
        screen.Expect("24").Expect("1").Expect("Waves/Facts/Entries").Tap("Waves").Until("21-30").Wait(0.5f);
        Assert.False(Scenes.Find("DungeonsChooseDialog")!.FindDeep("Boss")!.ActiveInHierarchy);
        screen.Tap("DungeonsWaveDialog/Footer/Back").UntilGone("DungeonsWaveDialog").Tap("Boss").Until("DungeonsBossDialog").Wait(0.5f).Expect("1/2");
    }

    /// <summary>
    /// unlockDiff 11 lies past the tenth and last set of waves, so the card drops its count of
    /// entries. The giant's card keeps its own, whatever the waves say.
    /// </summary>
    [Theory]
    [InlineData(10, true)]
    [InlineData(11, false)]
    public void Who_has_beaten_all_waves_is_not_told_how_often_he_may_still_go(int difficulty, bool isTold)
    {
        using var screen = Open(Constant.DungeonsChooseDialog, () => (Info(Fleets).unlockDiff, Info(Giant).unlockDiff) = (difficulty, 9));
        Assert.Equal(isTold, ScreenReader.Find("Waves/Facts/Entries").Count == 1);
        screen.Expect("Boss/Facts/Entries");
    }

    [Fact]
    public void A_closed_card_says_what_opens_it()
    {
        using var screen = Open(Constant.DungeonsChooseDialog, () => TestPlayer.Data.mUnlcokLevelID = 100301);
        // The chapter's name comes from the table, so the test holds when the chapter is renamed.
        // The same level that keeps the giant closed still lets the player in to the waves.
        screen.Tap("Boss").Until($"通过{StaticDataInterface.Level.GetChapter(100301)!.Name}解锁").ExpectNot("DungeonsBossDialog").Tap("Waves").Until("DungeonsWaveDialog");
    }

    [Fact]
    public void Cleared_waves_pay_from_the_next_day_on_once_a_day()
    {
        // The flag true makes the reward of 1001 ready to collect, while 1002 with false has to
        // wait for the next day. That leaves just one button for the double reward.
        using var screen = Open(Constant.DungeonsWaveDialog, () =>
        {
            (Info(Fleets).unlockDiff, Info(Fleets).waveTimes) = (4, 7);
            (TestPlayer.Data.mDungeonRewardInfos[1001], TestPlayer.Data.mDungeonRewardInfos[1002]) = (true, false);
        });
        var row = StaticDataInterface.Dungeon.GetDungeonData(1001)!;
        var gold = StaticDataInterface.Dungeon.GetRewardInfos(row.ID)[0];
        screen.Expect("7/10").Expect("通过31-40解锁").Expect("全打退了！\n明天起天天有礼");
        Assert.Single(ScreenReader.Find("双份"));
        // The player may own gold already, so only the difference counts: twice the amount in the
        // table.
        var before = Own(gold.ID);
        screen.Tap("双份");
        screen.PutAwayRewards();
        Assert.Equal(before + 2 * gold.count, Own(gold.ID));
        screen.ExpectNot("双份").ExpectNot("收下");
        // Asks for the reward directly, since its buttons are gone by now; the refusal must not
        // depend on the dialog.
        ApiHelper.ReceiveDungeonReward(row.ID, 1, null);
        Assert.True(screen.WasTold("该奖励已经领取过了"));
    }

    /// <param name="stage">How far the ship came.</param>
    /// <param name="paid">The cells of what is paid now; the first two waves had paid before, and what two stages pay shares a cell.</param>
    [Theory]
    [InlineData(1001, 6, "6/10", 4, 1)]
    [InlineData(1001, 10, "10/10", 7, 2)]
    [InlineData(1001, 1, "1/10", 0, 1)]
    [InlineData(2001, 3, "3", 3, 1)]
    [InlineData(2001, 9, "9", 8, 1)]
    [InlineData(2001, 0, "0", 0, 1)]
    [InlineData(1001, null, "-1/10", 0, 1)]
    public void The_result_settles_the_run_and_pays_new_stages(int dungeon, int? stage, string shown, int paid, int difficulty)
    {
        var parameters = new Dictionary<string, object> { ["dungonsID"] = dungeon, ["isWin"] = false };
        if (stage != null) parameters["rewardStage"] = stage;
        // Two waves were paid before. Stage 6 therefore pays 3 to 6, four cells, while stage 10
        // pays eight stages in seven cells and opens difficulty 2. The giant's rows start from
        // nothing, so stage 3 pays three.
        using var screen = Open(Constant.DungeonsOverDialog, () => Info(Fleets).waveTimes = 2, parameters);
        screen.Wait(1).Expect(shown);
        Assert.Equal(paid, Scenes.Find("DungeonsOverDialog")!.GetComponentsInChildren<GoodsItem>(false).Count);
        Assert.Equal(paid == 0, ScreenReader.Find("Nothing").Count == 1);
        Assert.Equal(difficulty, Info(Fleets).unlockDiff);
        // A poorer run must not lower the two waves already reached. This is only asked while the
        // difficulty stays at 1.
        Assert.True(difficulty > 1 || Info(Fleets).waveTimes >= 2);
        screen.Tap("Main").Until(dungeon == 1001 ? "DungeonsWaveDialog" : "DungeonsBossDialog");
    }

    [Fact]
    public void The_giant_is_fought_twice_a_day()
    {
        using var game = new SeaGame(stage: 3);
        TestPlayer.Data.mUnlcokLevelID = 100401;
        var screen = new Driver();
        // The count shown before each fight is 3 - visit: 2/2 at first, then 1/2.
        for (var visit = 1; visit <= 2; visit++)
        {
            DialogManager.Instance.CreateDialog(Constant.DungeonsBossDialog);
            screen.Wait(0.5f).Expect($"{3 - visit}/2").Tap("去挠它").UntilGone("DungeonsBossDialog").Wait(6);
            Assert.Equal((2001, false), (SeaGame.Manager.mCurBattleChapterData!.levelID, SeaGame.Manager.mIsSail));
            // Ends the fight at once instead of waiting for it to be decided; the result dialog
            // then leads back to the giant and the ship sails again.
            SeaGame.Manager.GameFinish(true, false);
            screen.Until("伤害阶段:").Wait(1).Tap("Main").Until("DungeonsBossDialog").Wait(1);
            Assert.True(SeaGame.Manager.mIsSail && SeaGame.Scene.mSeaSceneObject.ActiveSelf);
            DialogManager.Instance.DestroyAllDialog();
            screen.Wait(0.5f);
        }
        DialogManager.Instance.CreateDialog(Constant.DungeonsBossDialog);
        screen.Wait(0.5f).Tap("去挠它").Until("该副本今日次数已用完").Expect("DungeonsBossDialog").Expect("0/2");

        DialogManager.Instance.DestroyAllDialog();
        // A whole day of 86400 seconds passes, which gives both entries back.
        game.Away(24 * 3600);
        screen.Wait(2);
        DialogManager.Instance.CreateDialog(Constant.DungeonsBossDialog);
        screen.Wait(0.5f).Expect("2/2").Tap("去挠它").UntilGone("DungeonsBossDialog");
    }

    [Fact]
    public void The_wave_in_which_the_ship_is_beaten_does_not_count()
    {
        using var game = new SeaGame(stage: 3);
        SeaGame.Fight(1001, BattleType.Dungeon);
        SeaGame.Until(() => SeaGame.Manager.mCurWave == 2, patience: 120);
        // The ship sinks in the second wave, so only the first is counted.
        SeaGame.Ship.Dead();
        new Driver().Until("DungeonsOverDialog").Wait(1).Expect("1/10");
        Assert.Equal(1, Info(Fleets).waveTimes);
    }
}
