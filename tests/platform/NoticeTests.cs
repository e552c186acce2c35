namespace Dragonship.Tests;

/// <summary>Lines and buttons that only some publishers want.</summary>
public sealed class NoticeTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_players_group_shows_where_there_is_one(bool isOn)
    {
        using var screen = new Stop(Constant.SettingDialog, prepare: () =>
            (GameSettings.Instance.QQEnable, GameSettings.Instance.QQNumAndroid, GameSettings.Instance.QQKeyAndroid) = (isOn, "123456", "k"));
        if (!isOn)
        {
            screen.ExpectNot("玩家群");
            return;
        }
        var links = new List<string>();
        PlatformHelper.Plugin = (_, operation, argument) => links.Add($"{operation} {argument}");
        screen.Tap("玩家群").Until("QQ群已复制");
        Assert.Equal("CopyText 123456", links[0]);
        Assert.EndsWith("%3Dk", links[1]);
    }

    [Fact]
    public void A_shortcut_is_offered_with_its_gift()
    {
        using var screen = new Stop(Constant.TikTokCreateShortcutDialog);
        screen.Expect("50").Tap("放上去").Wait(1).Tap("Back").UntilGone("TikTokCreateShortcutDialog");
    }
}
