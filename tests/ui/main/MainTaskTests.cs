using Dragonship.UI.Main;

namespace Dragonship.Tests;

public sealed class MainTaskTests
{
    [Fact]
    public void A_finished_task_pays_once_and_makes_way_for_the_next()
    {
        using var screen = new MainScreen();
        var data = TestPlayer.Data;
        var first = data.mMainTaskID!;
        var task = StaticDataInterface.Task.GetTask(first)!;
        screen.Tap("MainTask").Until("这就去").ExpectNot("领取");
        GameFunction.ExecTaskEvent((TaskType)task.TaskType, task.CompleteNumber, task.CompleteCondition);
        data.mMainTaskStatus = TaskStatus.Completed;

        screen.Wait(0.5f).Tap("Footer/BackButton").UntilGone("MainTaskDialog").Tap("MainTask").Until($"({task.CompleteNumber}/{task.CompleteNumber})").Wait(0.5f).Tap("领取");
        Assert.Equal(task.TaskNext, data.mMainTaskID);
        screen.Until(StaticDataInterface.Task.GetDiscription(task.TaskNext));
    }

    [Fact]
    public void The_last_task_closes_the_dialog_and_takes_the_bar_away()
    {
        using var screen = new MainScreen();
        screen.Tap("MainTask").Until("MainTaskDialog");
        TestPlayer.Data.mMainTaskID = "";
        DialogManager.Instance.GetComponentInChildren<MainTaskDialog>()!.Init();
        MainScreen.Send(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK);
        screen.UntilGone("MainTaskDialog").ExpectNot("MainTask");
    }
}
