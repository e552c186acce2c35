/*
 * Taps through three dialogs and controls what answers them from outside the game. The invitation
 * test holds back the platform's callback and delivers the number of friends itself. The star test
 * compares the two flags that each choice leaves behind. The letter test talks to a TestServer,
 * whose Reply is exchanged between attempts, so one letter passes through refusal, failure and
 * success in that order.
 */
namespace Dragonship.Tests;

/// <summary>Friends who are invited, letters to the makers, and stars.</summary>
public sealed class OpinionTests
{
    sealed class Friends : SDKInterfaceDefault
    {
        /// <summary>
        /// Keeps the callback instead of calling it, so the test decides when the count arrives. It
        /// is null until the dialog has asked.
        /// </summary>
        public Action<int>? Answer;
        public override void GetInviteInfo(Action<int>? callBack) => Answer = callBack;
    }

    [Fact]
    public void Friends_are_counted_by_the_platform_and_pay_once()
    {
        var platform = new Friends();
        using var screen = new ScreenAtStop(Constant.InvitationRewardDialog, prepare: () =>
        {
            SDKManager.Instance.mSDKInterface = platform;
            Outside.GetInviteInfo = answer => answer(4);
        });
        screen.ExpectNot("邀请1名好友");
        platform.Answer!(4);
        // Four friends fill the goal of three, shown as 3/3 and not 4/3, and leave the goal of
        // five at 4/5.
        screen.Wait(0.1f).Expect("3/3").Expect("4/5");
        Assert.Equal(2, ScreenReader.Find("收下").Count);
        screen.Tap("收下");
        screen.PutAwayRewards();
        Assert.Single(ScreenReader.Find("收下"));
        Assert.Single(TestPlayer.Data.mShareInviteRewardIDs);
    }

    [Theory]
    [InlineData("五颗星，顺风顺水", true, false)]
    [InlineData("我有话要说", false, true)]
    [InlineData("下回再说", false, false)]
    public void Five_stars_end_the_question_for_good(string choice, bool isOver, bool isWriting)
    {
        using var screen = new ScreenAtStop(Constant.FiveStarAppraiseDialog);
        screen.Tap(choice).UntilGone("FiveStarAppraiseDialog");
        // Whatever the choice, the question is marked as shown; only the five stars also mark it
        // as completed.
        Assert.Equal((true, isOver), (TestPlayer.Data.mIsShowFiveStar, TestPlayer.Data.mIsCompleteFiveStar));
        Assert.Equal(isWriting, DialogManager.Instance.IsDialogExist(Constant.AppraiseDialog));
    }

    [Fact]
    public void A_letter_stays_until_it_has_arrived()
    {
        // Declared before the game, so it is disposed after it and outlives whatever the game may
        // still send.
        using var server = new TestServer();
        using var game = new TestPlayer();
        var screen = new Driver();
        (GameSettings.Instance.HttpUrl, GameSettings.Instance.NetEnable) = (server.Url, true);
        Write("").Tap("寄出去").Until("请填写您的意见和建议");
        Letter().Value = new('好', 201);
        screen.Tap("寄出去").Until("字数过长，请适当精简");
        // An empty letter and one of 201 characters are refused before anything is sent; 200 is
        // the longest that goes out.
        Assert.Empty(server.Requests);

        // The HTTP status is fine here, but a code other than 0 in the body counts as not
        // delivered, and the text must stay in the field.
        server.Reply = _ => TestServer.Write("200 OK", """{"code":1}""");
        Letter().Value = new('好', 200);
        screen.Tap("寄出去");
        RealTime.RunUntil(() => ScreenReader.Find("信没送出去，先替您收着").Count > 0);
        Assert.Equal(200, Letter().Value.Length);

        server.Reply = _ => TestServer.Write("200 OK", """{"code":0}""");
        screen.Tap("寄出去");
        RealTime.RunUntil(() => !DialogManager.Instance.IsDialogExist(Constant.AppraiseDialog));
        screen.Until("提交成功，感谢您的宝贵意见~").UntilGone("AppraiseDialog");

        game.Away(59);
        Write("还有").Tap("寄出去").Until("请勿频繁提交");
        // 59 is still too soon and one more is enough. With the network off, the tap gets past the
        // refusal for frequent letters and fails only at the sending.
        game.Away(1);
        GameSettings.Instance.NetEnable = false;
        screen.Tap("寄出去").Until("信没送出去，先替您收着");

        static InputField Letter() => Scenes.Find("AppraiseDialog")!.GetComponentsInChildren<InputField>(false)[0];

        Driver Write(string words)
        {
            DialogManager.Instance.CreateDialog(Constant.AppraiseDialog);
            screen.Wait(0.5f);
            Letter().Value = words;
            return screen;
        }
    }
}
