/*
 * Checks the sign-in calendar against the player's data: which days carry a stamp, which is today,
 * what a day pays and what it tells when it cannot be claimed. The dialog reads the day of the
 * next claim and whether today's was made, so both are set before it opens. Marked then turns the
 * visible stamps or frames into day numbers starting at 1, while the objects' names, Day0 onwards,
 * start at 0.
 */
using Dragonship.UI.Activities;

namespace Dragonship.Tests;

public sealed class SignInTests
{
    /// <summary>The days whose stamp or frame can be seen, counted from the first one on the calendar.</summary>
    static int[] Marked(string mark) =>
        [.. Scenes.Find("SignInDialog")!.GetComponentsInChildren<SignInItem>(false).Select((day, i) => day.Object.FindDeep(mark)!.ActiveSelf ? i + 1 : 0).Where(i => i > 0)];

    /// <param name="next">The day of the next claim.</param>
    /// <param name="first">What lies on the calendar's first day.</param>
    [Theory]
    [InlineData(1, false, 0, 1, 1)]
    [InlineData(8, true, 7, 0, 1)]
    [InlineData(8, false, 0, 1, 8)]
    [InlineData(15, false, 0, 1, 8)]
    [InlineData(18, false, 3, 4, 8)]
    [InlineData(22, true, 7, 0, 8)]
    [InlineData(22, false, 0, 1, 8)]
    public void The_calendar_shows_two_weeks_and_then_the_second_again(int next, bool isTaken, int stamps, int today, int first)
    {
        using var screen = new OpenScreen(Constant.SignInDialog, prepare: () => (TestPlayer.Data.mSignInDayIndex, TestPlayer.Data.mIsSignIn) = (next, isTaken));
        // For a next claim on day 18, counting from day 8 gives 10 days, or one full week and 3
        // days: three stamps, with today as the fourth. With today's claim made, next is already 8
        // or 22, yet the finished week stays with its seven stamps.
        Assert.Equal(Enumerable.Range(1, stamps), Marked("Taken"));
        Assert.Equal(today == 0 ? [] : [today], Marked("Today"));
        // Tapped only when the first day is not today, since the tap would otherwise claim it. The
        // answer tells the weeks apart: gold lies on day 1, wood on day 8.
        if (today != 1) screen.Tap("Day0").Until(first == 1 ? "金币" : "木材");
    }

    [Fact]
    public void A_day_shows_the_amount_that_it_pays()
    {
        // Gold starts at zero, so the balance after the claim is exactly the amount paid.
        using var screen = new OpenScreen(Constant.SignInDialog, prepare: () => (TestPlayer.Data.mUnlockChapterID, TestPlayer.Data.mProps[Constant.Gold_ID]) = (2, 0));
        var shown = Scenes.Find("Day0")!.FindDeep("Count")!.GetComponent<Text>()!.Value;
        screen.Tap("Day0").Until("收进船舱");
        Assert.Equal(shown, $"{TestPlayer.Data.mProps[Constant.Gold_ID]}");
    }

    [Fact]
    public void Today_is_taken_once_and_the_other_days_tell_what_they_hold()
    {
        using var screen = new OpenScreen(Constant.SignInDialog, prepare: () => TestPlayer.Data.mSignInDayIndex = 3);
        var diamonds = TestPlayer.Data.mProps[Constant.Diamond_ID];
        // Day3 is the fourth day and still to come, so it shows its contents; Day2 is the third
        // day, today's.
        screen.Tap("Day3").Until("船员徽章").Wait(0.5f).Tap("PropMsgDialog/Card/Close").UntilGone("PropMsgDialog");
        screen.Tap("Day2").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal([1, 2, 3], Marked("Taken"));
        screen.Tap("Day2").Until("PropMsgDialog");
        Assert.Equal((diamonds + 40, 4), (TestPlayer.Data.mProps[Constant.Diamond_ID], TestPlayer.Data.mSignInDayIndex));
    }
}
