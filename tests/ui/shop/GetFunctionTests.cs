/*
 * Checks the guide that opens when something is missing and names places to get it. Open rewrites
 * the table row for gold, so each test chooses its own places and ids before the dialog reads
 * them. The tests then look at which places are shown and follow their Go buttons, Place0 being
 * the first one shown.
 */
namespace Dragonship.Tests;

public sealed class GetFunctionTests
{
    /// <summary>Short of gold, which is to be had at these places.</summary>
    static ScreenAtStop Open(string places, string ids, Action? prepare = null) => new(Constant.GetFunctionDialog, parameters: new() { ["getPropType"] = GetPropType.Gold }, prepare: () =>
    {
        // Places and ids are two lists split by semicolons and matched by position. The row is
        // changed before prepare runs, so prepare can still lock places or move the player on.
        var row = StaticDataInterface.GetFunction.GetFunctionData((int)GetPropType.Gold)!;
        (row.GetType, row.GetTypeID) = (places, ids);
        prepare?.Invoke();
    });

    /// <summary>
    /// Changes the condition in the unlock table so that the test player does not meet it, which
    /// takes place 1 out of the guide.
    /// </summary>
    static void LockCompass()
    {
        var row = StaticDataInterface.Unlock.GetUnlockValue("FunctionCompass")!;
        (row.Type, row.Parameter) = (3, "9");
    }

    [Fact]
    public void The_last_three_open_places_are_shown_each_with_its_own_id()
    {
        // Of five open places the last three remain, 7, 1 and 1. The two ones keep their own ids,
        // 4 and 6, and so bear different names.
        using (var stop = Open("5;6;7;1;1", "-1;-1;-1;4;6"))
            stop.Expect("船舱").Expect("两清货栈").Expect(StaticDataInterface.SailEvent.GetSailEvent(6)!.EventName).ExpectNot("商城").ExpectNot("打捞");
        // Place 1 is locked and drops out before the last three are counted, so 2 and 5 remain
        // with the ids 2 and -1.
        using (var stop = Open("1;2;5", "4;2;-1", LockCompass)) stop.Expect("大个子海沟").Expect("商城").ExpectNot("两清货栈");
        // Without an id the place is still shown, under its general name.
        using (var stop = Open("1", "", null)) stop.Expect("探索");
        using (var stop = Open("1", "", LockCompass)) stop.Expect("眼下没有别的门路");
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void An_island_is_named_only_in_a_sea_whose_compass_finds_it(int sea, bool isNamed)
    {
        using var stop = Open("1;6", "20;-1", () => TestPlayer.Data.mUnlockChapterID = sea);
        stop.Expect("打捞");
        if (isNamed) stop.Expect("爪印岛");
        else stop.ExpectNot("爪印岛");
    }

    [Theory]
    [InlineData("MainTask16", true)]
    [InlineData("MainTask18", false)]
    public void The_main_task_is_named_while_one_of_those_ahead_pays_what_is_missing(string task, bool isNamed)
    {
        // The task differs, the missing thing does not: from MainTask16 on there is still one that
        // pays rare animals, from MainTask18 on there is none.
        using var stop = new ScreenAtStop(Constant.GetFunctionDialog, parameters: new() { ["getPropType"] = GetPropType.RareAnimals }, prepare: () => TestPlayer.Data.mMainTaskID = task);
        stop.Expect("GetFunctionDialog");
        if (isNamed) stop.Expect("主线任务");
        else stop.ExpectNot("主线任务");
    }

    [Fact]
    public void A_place_that_cannot_be_reached_yet_says_so_and_the_guide_stays()
    {
        using var stop = Open("2", "2");
        // The way is closed, so the tap only tells which level opens it, and the guide must still
        // be there after the wait.
        stop.Tap("挑战").Wait(0.5f).Expect("GetFunctionDialog");
        Assert.True(stop.WasTold($"通过{StaticDataInterface.Level.GetChapter(100301)!.Name}解锁"));
    }

    [Theory]
    [InlineData("5", "ShopDialog")]
    [InlineData("7", "CabinBuildOneDialog")]
    [InlineData("8", "请上船")]
    public void The_guide_leads_to_the_screen_of_a_place(string place, string target)
    {
        using var stop = Open(place, "-1");
        stop.Tap("Place0/Go").Until(target).UntilGone("GetFunctionDialog");
    }

    [Fact]
    public void A_shortage_opens_the_guide_and_the_guide_leads_away()
    {
        using var stop = Open("3;4;6", "-1;-1;-1");
        stop.Tap("Place1/Go").UntilGone("GetFunctionDialog");
        // A price of a million is more than the player has, so the check fails, and with true as
        // the last argument it opens the guide by itself.
        Assert.False(ApiHelper.PropsIsEnough(Constant.Gold_ID, -1_000_000, true));
        stop.Until("GetFunctionDialog").Wait(0.5f).Tap("Place0/Go").Until("MainTaskDialog").UntilGone("GetFunctionDialog");
    }

    [Fact]
    public void The_guide_leads_to_what_is_happening_on_board()
    {
        // With an event waiting on board, place 4 leads to EventDialog.
        using var stop = Open("4", "-1", () => TestPlayer.Data.AddTrainEvent());
        stop.Tap("Place0/Go").UntilGone("GetFunctionDialog").Expect("EventDialog");
    }
}
