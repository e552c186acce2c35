/*
 * Checks that the dialog offers one gift for each of the two unlocked chapters and that a gift
 * once taken stays taken after a restart.
 */
namespace Dragonship.Tests;

public sealed class SeaGiftTests
{
    [Fact]
    public void Each_sea_that_was_reached_gives_its_gift_once()
    {
        using var player = new TestPlayer();
        TestPlayer.Data.mUnlockChapterID = 2;
        var screen = Open();
        Assert.Equal(2, ScreenReader.Find("收下").Count);
        screen.Expect("第2章-晚炊海").Tap("收下").Until("满载而归").Wait(0.5f).Tap("收进船舱").UntilGone("满载而归");
        Assert.Single(TestPlayer.Data.mChapterProcessRewardIDs);

        player.Restart();
        // The dialog is opened anew, and one button is left of the two.
        Open();
        Assert.Single(ScreenReader.Find("收下"));
    }

    static Driver Open()
    {
        DialogManager.Instance.CreateDialog(Constant.ChapterProcessRewardDialog);
        return new Driver().Wait(0.5f);
    }
}
