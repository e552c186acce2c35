namespace Dragonship.Tests;

public sealed class FightEndTests : IDisposable
{
    readonly SeaGame game = new();
    readonly Driver screen = new();
    readonly int level = TestPlayer.Data.mUnlcokLevelID;
    int videos;

    public FightEndTests() => Outside.ShowRewardAd = (_, answer) =>
    {
        videos++;
        answer(Platform.AdCloseType.FINISHED);
    };

    public void Dispose() => game.Dispose();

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
        End(isWin: true);
        var before = TestPlayer.Data.mTotalProps.GetValueOrDefault(reward.ID);
        screen.Tap(choice).Until("SeaMapDialog", 30);
        Assert.Equal(times * reward.count, TestPlayer.Data.mTotalProps.GetValueOrDefault(reward.ID) - before);
        Assert.Equal(times == 1 ? 0 : 1, videos);
    }

    [Fact]
    public void A_lost_fight_can_be_fought_again_at_once()
    {
        End(isWin: false);
        screen.Tap("再打一次").UntilGone("ChapterEndDialog").Wait(1);
        Assert.False(SeaGame.Manager.mIsSail);
        Assert.True(SeaGame.Ship.GetCurHp() > 1);
        SeaGame.Until(() => SeaGame.Manager.mCurWave > 0 && !SeaGame.Manager.mIsWaitFightStart);
    }

    [Fact]
    public void A_lost_fight_leads_back_to_the_map()
    {
        End(isWin: false);
        screen.Tap("先回海上").Until("SeaMapDialog").UntilGone("ChapterEndDialog");
        Assert.True(SeaGame.Manager.mIsSail);
        Assert.Equal(level, TestPlayer.Data.mUnlcokLevelID);
    }
}
