/*
 * Follows each way by which the rules put something before the player. A_task_leads_to_its_screen
 * rewrites one task row for each type and compares the code given back, the open dialog and the
 * spoken tip. The reward test uses a real main screen, because the order of the follow-ups shows
 * only when pop-ups are tapped away. The last one replaces the call to the outside with a
 * recorder.
 */
namespace Dragonship.Tests;

/// <summary>What the rules open for the player: the screen of a task, the pop-up of a reward, a web page.</summary>
public sealed class OpeningTests
{
    /// <summary>
    /// Stays in place when TaskJump never calls back, which is what types 25 and 29 must do.
    /// </summary>
    const string NoAnswer = "no answer";

    /// <summary>
    /// After the types and the condition come the results for an advanced and for a new player. A
    /// name ending in .prefab means that this dialog opens and code 0 comes back, and anything else
    /// is the code itself with no dialog. For type 21 a new player gets the quick build dialog and
    /// a later one the gun dialog. A null skips the new player.
    /// </summary>
    [Theory]
    [InlineData("1 2 4 23", "-1", Constant.SeaMapDialog, "10")]
    [InlineData("3", "-1", Constant.ShopDialog, Constant.ShopDialog)]
    [InlineData("7 8 9 10 12 13", "-1", Constant.MyHerosDialog, "10")]
    [InlineData("11", "-1", Constant.ShopDialog, "10")]
    [InlineData("14", "6", Constant.BuildShipDialog, Constant.QuickBuildDialog)]
    [InlineData("14", "2001", Constant.CabinBuildOneDialog, null)]
    [InlineData("15", "-1", Constant.BuildShipDialog, Constant.BuildShipDialog)]
    [InlineData("16 17", "-1", Constant.TreasureDialog, "10")]
    [InlineData("21", "1", Constant.GunDialog, Constant.QuickBuildDialog)]
    [InlineData("26", "2001", Constant.CabinBuildOneDialog, "10")]
    [InlineData("27 28", "1", Constant.BuyGunDialog, "10")]
    [InlineData("5 6 18 19 20 22", "-1", "0", "0")]
    [InlineData("24", "-1", "0", "10")]
    [InlineData("25 29", "-1", NoAnswer, NoAnswer)]
    public void A_task_leads_to_its_screen_or_says_why_not(string types, string condition, string whenOpen, string? forNewPlayer)
    {
        using var game = new TestPlayer();
        // This has to come first, since the next two calls open things up for good on the same
        // player.
        if (forNewPlayer != null) Jump(forNewPlayer);
        TestPlayer.Unlock();
        TestPlayer.Data.ShipUpStage();
        Jump(whenOpen);

        void Jump(string expected)
        {
            var row = StaticDataInterface.Task.GetTask("MainTask104")!;
            foreach (var type in types.Split(' '))
            {
                (row.TaskType, row.CompleteCondition) = (int.Parse(type), condition);
                var answer = NoAnswer;
                game.Heard.Clear();
                GameFunction.TaskJump(row.ID, code => answer = $"{code}");
                World.Run(0.1);

                var isDialog = expected.EndsWith(".prefab");
                // The type stands on both sides only so that a failure names it.
                Assert.Equal((type, isDialog ? "0" : expected), (type, answer));
                Assert.True(isDialog ? DialogManager.Instance.IsDialogExist(expected) : !DialogManager.Instance.IsDialogExist(), $"type {type}");
                // Code 10 alone goes with a tip that something is still locked.
                Assert.Equal(expected == "10", game.Heard.Exists(text => text.EndsWith("解锁")));
                // An open dialog would spoil the check of the next type.
                DialogManager.Instance.DestroyAllDialog();
                World.Run(0.5);
            }
        }
    }

    [Fact]
    public void What_waits_for_a_replaced_reward_runs_once_when_the_new_one_is_put_away()
    {
        using var screen = new MainScreen();
        var ran = "";
        // The second pop-up takes the place of the first before anyone has tapped. Neither
        // follow-up may run yet, and neither may be lost.
        Reward(() => ran += "a");
        Reward(() =>
        {
            ran += "b";
            GameFunction.OpenRewardDialog([new(GoodsType.Props, Constant.Food_ID, 1)], () => ran += "c");
        });
        Assert.Equal("", ran);
        // Waiting for the button to vanish would fail here, because b opens a third pop-up with
        // the same button. Its c runs only after a tap of its own.
        screen.Tap("收进船舱").Wait(1);
        Assert.Equal("ab", ran);
        screen.Tap("收进船舱").UntilGone("收进船舱");
        Assert.Equal("abc", ran);

        void Reward(Action then)
        {
            GameFunction.OpenRewardDialog([new(GoodsType.Props, Constant.Gold_ID, 1)], then);
            screen.Wait(1);
        }
    }

    /// <summary>
    /// Only http and https get through. The accepted addresses are written in the form AbsoluteUri
    /// returns, so they can be compared unchanged.
    /// </summary>
    [Theory]
    [InlineData("https://example.invalid/group?id=1", true)]
    [InlineData("http://example.invalid/", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("calc.exe", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void Only_web_addresses_are_opened(string? url, bool isOpened)
    {
        using var game = new TestPlayer();
        string? opened = null;
        Outside.OpenUrl = address => opened = address.AbsoluteUri;
        GameFunction.OpenUrl(url);
        Assert.Equal(isOpened ? url : null, opened);
    }
}
