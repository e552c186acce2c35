/*
 * Checks the seven-day challenge on its third day: the order of its tasks, the days that can be
 * chosen, the stamps and the present they earn. Third prepares the common state, with one task
 * received and one completed, and takes the stamps as a parameter. The tests then tap through the
 * dialog and compare both the rows and the player's data.
 */
using Dragonship.UI.Activities;

namespace Dragonship.Tests;

public sealed class SevenDayTests
{
    /// <summary>
    /// Changes a record that must already exist for the task; none is added here.
    /// </summary>
    static void Set(string task, TaskStatus status, long times)
    {
        var record = TestPlayer.Data.mAllChallengeTaskInfos[task];
        (record.taskStatus, record.times) = (status, times);
    }

    static OpenScreen Third(long points = 0) => new(Constant.SevenDayTaskDialog, prepare: () =>
    {
        TestPlayer.Data.mChallengeTaskDayIndex = 3;
        TestPlayer.Data.mProps[Constant.ChallengeTaskRewardPoint] = points;
        Set("Challenge_1_301", TaskStatus.Received, 1);
        Set("Challenge_1_303", TaskStatus.Completed, 5);
    });

    static string[] Tasks => [.. Scenes.Find("Rows")!.GetComponentsInChildren<SevenDayTaskItem>(false).Select(task => task.Object.FindDeep("Text")!.GetComponent<Text>()!.Value)];
    static string Text(string task) => StaticDataInterface.Task.GetDiscription(task);

    [Fact]
    public void The_days_open_one_by_one_and_list_first_what_can_be_collected()
    {
        using var screen = Third();
        // The completed task comes first, the unfinished ones follow in the order of their IDs,
        // and the received one goes last.
        Assert.Equal([Text("Challenge_1_303"), Text("Challenge_1_302"), Text("Challenge_1_304"), Text("Challenge_1_301")], Tasks);
        // The full bar belongs to the completed 303, the empty one to the untouched 302.
        Assert.Equal([1, 0], Scenes.Find("Rows")!.GetComponentsInChildren<SevenDayTaskItem>(false).Take(2).Select(task => task.Object.FindDeep("Bar")!.FindDeep("Fill")!.GetComponent<Image>()!.FillAmount));
        screen.Expect("Day3/Red").ExpectNot("Day2/Red").Tap("Day4").Until("未解锁");
        // A tap on the locked fourth day is only answered; the list still shows the third.
        Assert.Equal(Text("Challenge_1_303"), Tasks[0]);
        screen.Tap("Day1").Wait(0.2f);
        Assert.Equal(Text("Challenge_1_101"), Tasks[0]);
    }

    [Fact]
    public void A_task_earns_stamps_and_stamps_earn_a_present_once()
    {
        // 35 stamps are too few for the first present, so the first tap on it merely shows what it
        // holds. The task adds ten, and 45 make it ready.
        using var screen = Third(points: 35);
        var diamonds = TestPlayer.Data.mProps[Constant.Diamond_ID];
        screen.Tap("Present0").Until("PropMsgDialog").Wait(0.5f).Tap("PropMsgDialog/Card/Close").UntilGone("PropMsgDialog");

        screen.Tap("领取").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog");
        Assert.Equal(45, TestPlayer.Data.mProps[Constant.ChallengeTaskRewardPoint]);
        screen.ExpectNot("领取").ExpectNot("Day3/Red").Expect("Present0/Ready");

        screen.Tap("Present0").Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("ShowRewardPropsDialog").ExpectNot("Present0/Ready").Tap("Present0").Until("已经领取过奖励");
        // Measured after the last tap, so a present paid twice would show as more than 40.
        Assert.Equal(diamonds + 40, TestPlayer.Data.mProps[Constant.Diamond_ID]);
    }

    [Fact]
    public void The_way_to_a_task_leads_to_its_screen()
    {
        using var screen = Third();
        // Three tasks of the second day are set as received, so the button tapped next belongs to
        // one that is still open and leads to the shop.
        for (var done = 1; done < 4; done++) Set($"Challenge_1_20{done}", TaskStatus.Received, 1);
        screen.Tap("Day2").Wait(0.2f).Tap("这就去").Until("ShopDialog").UntilGone("SevenDayTaskDialog");
    }
}
