/*
 * Checks that the sea voyage stops for mini games and that their test buttons stay hidden from
 * ordinary players. The first test sails to a stop, sees the game's words and music, then closes
 * the dialog and expects the sea to take over again; the second opens each dialog with the test
 * switch off and then on.
 */
namespace Dragonship.Tests;

public sealed class GameStopTests
{
    [Theory]
    [InlineData(13, "三只碗")]
    [InlineData(14, "开捞")]
    [InlineData(18, "打乱，开始")]
    [InlineData(19, "开始救援")]
    public void The_ship_stops_for_a_game_and_the_sea_comes_back_after_it(int stop, string words)
    {
        using var screen = new MainScreen();
        screen.Arrive(stop);
        screen.Until(words, 5);
        // NeedsPlayer is true while a game is open and must fall back to false with it, just as
        // the music does.
        Assert.Equal(("Sound/MiniGame.mp3", true), (Sounds.Music, SeaGame.Manager.NeedsPlayer));
        DialogManager.Instance.DestroyAllDialog();
        screen.Wait(0.5f);
        Assert.NotEqual("Sound/MiniGame.mp3", Sounds.Music);
        Assert.False(SeaGame.Manager.NeedsPlayer);
    }

    [Theory]
    [InlineData(Constant.SanYuanGuiDongDialog, 13, "GM 加一局", "GM 重置次数")]
    [InlineData(Constant.HuangJinKuangGongDialog, 14, "GM 加钩子", "GM 获得一个钩子")]
    [InlineData(Constant.PuzzleDialog, 18, "GM 跳过", "GM 跳过小游戏")]
    public void Only_who_tests_the_game_has_a_button_that_helps(string dialog, int sailEvent, string button, string tip)
    {
        // The braces dispose of the player's screen before the tester's is opened, so the two do
        // not overlap.
        using (var player = new ScreenAtStop(dialog, sailEvent)) player.ExpectNot(button);
        using var tester = new ScreenAtStop(dialog, sailEvent, prepare: () => GameSettings.Instance.GM_TOOL_ENBALE = true);
        tester.Tap(button);
        Assert.True(tester.WasTold(tip));
    }
}
