/*
 * Follows fights met on the voyage, from the challenge panel through the battle and back to the
 * sea. Voyager brings the ship to a stop, and Fight taps the button, ends the battle by a direct
 * call and waits until the ship sails again. The tests then compare the route, the rewards and the
 * unlocked level.
 */
namespace Dragonship.Tests;

public sealed class ChallengeTests : IDisposable
{
    const string FightButton = "ChallengeDialog/Panel/Footer/Main";

    readonly Voyager game = new();

    public void Dispose() => game.Dispose();

    void Fight(bool isWin)
    {
        game.Wait(0.5f).Tap("迎战");
        SeaGame.Until(() => SeaGame.Manager.GetBattleEnemyNum() > 0, 20);
        Assert.False(DialogManager.Instance.IsDialogExist());
        // The first argument is true for a defeat, hence the negation. The button that leads home
        // differs as well.
        SeaGame.Manager.GameFinish(!isWin, false);
        game.Wait(1).Tap(isWin ? "收下返航" : "先回海上");
        SeaGame.Until(() => SeaGame.Manager.mIsSail, 10);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_fight_at_an_island_the_route_goes_on_and_the_compass_is_free(bool isWin)
    {
        // With all events turned into battles, whatever the compass finds at the first point is a
        // fight.
        StaticDataInterface.SailEvent.Rows.ToList().ForEach(row => row.EventTypeId = (int)SailRouteEventType.Battle);
        game.Tap("Explore").Wait(8).Tap("Point0").Tap("SignIn").Until("ChallengeDialog", 10);
        var level = StaticDataInterface.Level.GetChapter(SeaGame.Route.eventInfos[0].levelInfo!.levelID)!;
        var reward = GameFunction.GetGoodsInfo(level.FirstRewardTypes, level.FirstRewardIDs, level.FirstRewardCounts)[0];
        var (before, uses) = (TestPlayer.Data.mTotalProps.GetValueOrDefault(reward.ID), TestPlayer.Data.mShipCompassTimes);
        Fight(isWin);
        Assert.Equal(isWin ? reward.count : 0, TestPlayer.Data.mTotalProps.GetValueOrDefault(reward.ID) - before);
        // A fight at an island moves the route on by one stop, won or lost, but leaves the
        // unlocked level at the boss.
        Assert.Equal((1, false, Voyager.Boss), (SeaGame.Route.eventIndex, SeaGame.Route.isArrived, TestPlayer.Data.mUnlcokLevelID));
        game.Tap("Explore");
        Assert.Equal(uses - 1, TestPlayer.Data.mShipCompassTimes);
    }

    [Theory]
    [InlineData(1, "不是来问路的")]
    [InlineData(1.2f, "不好打")]
    [InlineData(2, "多半要沉船")]
    public void The_words_before_a_fight_tell_how_strong_the_raiders_are(float strength, string words)
    {
        // The demand is the ship's own power times the strength, so the words depend on the ratio
        // alone. It must be set before the stop is reached.
        foreach (var level in StaticDataInterface.Level.Rows) level.TargetAttributeScore = (long)(RunningManager.Instance.CurFightPower * strength);
        game.Reach(Voyager.Raiders).Expect(words);
    }

    [Fact]
    public void What_fills_the_screen_hides_the_challenge_below_it()
    {
        game.Reach(Voyager.Raiders);
        DialogManager.Instance.CreateDialog(Constant.TreasureDialog);
        game.Wait(1);
        Assert.False(Scenes.Find("ChallengeDialog")!.ActiveInHierarchy);
    }

    [Fact]
    public void The_boss_is_challenged_from_the_route_bar_when_his_turn_has_come()
    {
        game.Reach(Voyager.Raiders).Tap("ChallengeDialog/Panel/Footer/Back").Tap("挑战首领").Until("先点“继续航行”").Wait(1).ExpectNot("迎战").Tap("继续航行");
        // One level back, the boss's turn has not come and the button is grey. Raising the level
        // while the panel is open must wake the button without reopening it.
        TestPlayer.Data.mUnlcokLevelID--;
        game.Tap("挑战首领").Wait(0.5f);
        Assert.True(FilmTests.IsGrey(FightButton));
        game.Tap("迎战").Until("请先挑战前面的关卡");
        TestPlayer.Data.mUnlcokLevelID++;
        game.Wait(0.1f);
        Assert.False(FilmTests.IsGrey(FightButton));
        Fight(isWin: true);
        Assert.Equal(Voyager.Sea + 1, TestPlayer.Data.mUnlockChapterID);
        game.Until("海面太平了");
    }
}
