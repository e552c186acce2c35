/*
 * Checks the screens of two timed activities, rewards for time online and a day of fishing, by
 * setting the player's data and reading what the dialog then shows. The prepare action runs before
 * the dialog is created, so what must count for the first drawing is set there. Later changes go
 * straight into TestPlayer.Data while the screen is open, and the test waits for the screen to
 * follow. Tasks reads the rows in displayed order and Text looks up a task's description, so order
 * is compared by words, not by IDs.
 */
using Dragonship.UI.Activities;

namespace Dragonship.Tests;

public sealed class ActivityTests
{
    static long Own(string propID) => TestPlayer.Data.mProps.GetValueOrDefault(propID);

    static string[] Tasks => [.. Scenes.Find("Rows")!.GetComponentsInChildren<TaskItem>(false).Select(task => task.Object.FindDeep("Text")!.GetComponent<Text>()!.Value)];
    static string Text(string task) => StaticDataInterface.Task.GetDiscription(task);

    static ScreenAtStop Online(int seconds, long points = 0) => new(Constant.OnlineRewardDialog, prepare: () =>
    {
        TestPlayer.Data.mActiveDayOnLineTime = seconds;
        TestPlayer.Data.mProps[Constant.OnlineTimePoint] = points;
        // Online_1 counts as already collected, which is why the tests expect Online_2 in the
        // first row and Online_1 in the last.
        TestPlayer.Data.mReceiveActiveDayOnLineTaskReward.Add("Online_1");
    });

    /// <summary>
    /// 598 seconds are nine whole minutes and 58 seconds, so the bar says 9/10 and nothing can be
    /// collected; 600 fill the tenth minute. The half second that the constructor waits does not
    /// carry 598 over the edge.
    /// </summary>
    [Theory]
    [InlineData(598, "9/10", "Online_2", 0)]
    [InlineData(600, "10/10", "Online_2", 1)]
    public void Whole_minutes_on_board_count(int seconds, string progress, string first, int ready)
    {
        using var screen = Online(seconds);
        screen.Expect(progress).Expect("00:").Expect("后结束");
        Assert.Equal((Text(first), Text("Online_1")), (Tasks[0], Tasks[^1]));
        Assert.Equal(ready, ScreenReader.Find("领取").Count);
    }

    [Fact]
    public void A_task_can_be_collected_as_soon_as_its_last_minute_is_full()
    {
        using var screen = Online(0);
        var order = Tasks;
        screen.Wait(2); // the activity's first seconds
        // 597 is three seconds short of ten minutes, so the game's own clock has to bring the
        // change from 9/10 to 10/10 while the screen stays open.
        TestPlayer.Data.mActiveDayOnLineTime = 597;
        screen.Until("9/10").ExpectNot("领取").Until("10/10").Tap("领取");
        screen.PutAwayRewards();
        Assert.Equal(order, Tasks);
    }

    [Fact]
    public void Time_on_board_earns_points_and_points_a_present()
    {
        using var screen = Online(3600, points: 100);
        var order = Tasks;
        screen.Expect("100").Tap("领取");
        screen.PutAwayRewards().Expect("110");
        Assert.Equal(order, Tasks);
        screen.Tap("Present0");
        screen.PutAwayRewards().Tap("Present0").Until("已经领取过奖励");
        // One entry after two taps shows that the second tap on the present was only answered, not
        // paid.
        Assert.Equal(["deck1_1"], TestPlayer.Data.mReceiveActiveDayOnLinePointReward);
    }

    [Fact]
    public void A_day_of_fishing_begins_with_rods()
    {
        using var screen = new ScreenAtStop(Constant.DayFishDialog, prepare: () =>
        {
            TestPlayer.Data.InitActiveGoFishingTask();
            TestPlayer.Data.mProps[Constant.GoFishingTaskPoint] = 75;
        });
        // Read after the screen has opened, so the difference of ten checked below comes from the
        // collected task alone.
        var rods = Own(Constant.FishingRod);
        screen.Expect("35").Expect("后结束");
        Assert.Equal(Text("Fish_1"), Tasks[0]);
        screen.Tap("领取");
        screen.PutAwayRewards();
        Assert.Equal($"{rods + 10}", Assert.Single(ScreenReader.Find("Rods/Count")).GetComponent<Text>()!.Value);
        // Unlike the online list, which keeps its order after a claim, this one moves the
        // collected task from the first row to the last.
        Assert.Equal((rods + 10, Text("Fish_1")), (Own(Constant.FishingRod), Tasks[^1]));
        screen.Tap("Present0");
        screen.PutAwayRewards().Tap("Present0").Until("已经领取过奖励");
        Assert.Single(TestPlayer.Data.mReceiveActiveGoFishingPointReward);
        screen.Tap("Rules").Until("可获得钻石、金币、科技点等");
    }

    [Theory]
    [InlineData("OnlineRewardDialog/OnlineRewardDialog.prefab", "Online_2")]
    [InlineData("FishDialog/DayFishDialog.prefab", "Fish_1")]
    public void Outside_its_days_an_activity_neither_counts_down_nor_pays(string dialog, string task)
    {
        using var screen = new ScreenAtStop("Dialog/" + dialog, prepare: () => RunningManager.Instance.FunctionActiveIsOpen = false);
        screen.Expect("未开启").ExpectNot("后结束").Expect(Text(task));
    }

    [Theory]
    [InlineData(Constant.OnlineRewardDialog)]
    [InlineData(Constant.DayFishDialog)]
    public void The_screen_of_an_activity_closes_when_its_days_end(string dialog)
    {
        using var screen = new ScreenAtStop(dialog);
        screen.Wait(2).Expect("后结束");
        // Moving the start back by six days and one second has the effect of that time having
        // passed; the fishing activity needs three more days before it is over. The open screen
        // must notice this by itself.
        TestPlayer.Data.mActiveStartTimestampNow -= 6 * 86_400_000 + 1000;
        if (dialog == Constant.DayFishDialog) TestPlayer.Data.mActiveStartTimestampNow -= 3 * 86_400_000;
        // The dialog's object carries the name of its prefab file, so folder and extension are cut
        // off before the search.
        screen.UntilGone(Path.GetFileNameWithoutExtension(dialog));
        Assert.True(screen.WasTold("活动已结束"));
    }
}
