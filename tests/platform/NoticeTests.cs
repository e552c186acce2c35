/*
 * Opens single dialogs on a prepared screen and checks what they show, what a tap does and that
 * they go away again. ScreenAtStop carries most of the tests; the last one works without a screen
 * and hands messages straight to a TiktokController.
 */
namespace Dragonship.Tests;

/// <summary>Lines and buttons that only some publishers want.</summary>
public sealed class NoticeTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_players_group_shows_where_there_is_one(bool isOn)
    {
        // Number and key are filled in for both cases, so the switch alone decides whether the
        // button shows.
        using var screen = new ScreenAtStop(Constant.SettingDialog, prepare: () =>
            (GameSettings.Instance.QQEnable, GameSettings.Instance.QQNumAndroid, GameSettings.Instance.QQKeyAndroid) = (isOn, "123456", "k"));
        if (!isOn)
        {
            screen.ExpectNot("玩家群");
            return;
        }
        var links = new List<string>();
        PlatformHelper.Plugin = (_, operation, argument) => links.Add($"{operation} {argument}");
        screen.Tap("玩家群").Until("QQ群已复制");
        // One tap makes two plugin calls in this order: first the number is copied, then the link
        // is opened. %3D is an escaped equals sign, so the link ends with the key "k".
        Assert.Equal("CopyText 123456", links[0]);
        Assert.EndsWith("%3Dk", links[1]);
    }

    [Fact]
    public void A_shortcut_is_offered_with_its_gift()
    {
        using var screen = new ScreenAtStop(Constant.TikTokCreateShortcutDialog);
        screen.Expect("50").Tap("放上去").Wait(1).Tap("Back").UntilGone("TikTokCreateShortcutDialog");
    }

    [Theory]
    [InlineData(Constant.SuitableAgeDialog, "适合8周岁以上的船长")]
    [InlineData(Constant.TikTokSideBarDialog, "侧边栏")]
    public void A_notice_is_read_and_put_away(string dialog, string words)
    {
        using var screen = new ScreenAtStop(dialog);
        screen.Expect(words).Tap("知道了").UntilGone(words);
    }

    [Fact]
    public void The_button_for_a_shortcut_goes_once_there_is_one()
    {
        using var player = new TestPlayer();
        var (host, button) = (new SceneObject("Host").AddComponent<TiktokController>(), new SceneObject("Shortcut"));
        host.mButtonCreateShortcut = button;
        // The same message is sent before and after the shortcut is made; the button changes
        // because the handler looks at the player's data anew.
        host.MessageCallbackHandler(Constant.MSG_NOTIFY_UPRETA_SHORTCUT_TT, null);
        Assert.True(button.ActiveSelf);
        TestPlayer.Data.CreateShortcutByTiktok();
        host.MessageCallbackHandler(Constant.MSG_NOTIFY_UPRETA_SHORTCUT_TT, null);
        Assert.False(button.ActiveSelf);
    }
}
