using Dragonship.UI.Main;

namespace Dragonship.Tests;

public sealed class MainTaskTests
{
    [Fact]
    public void A_finished_task_pays_once_and_makes_way_for_the_next()
    {
        using var screen = new MainScreen(() => TestPlayer.Data.mMainTaskID = "MainTask2");
        var data = TestPlayer.Data;
        var task = StaticDataInterface.Task.GetTask(data.mMainTaskID)!;
        screen.Tap("MainTask").Until("这就去").Wait(0.5f).ExpectNot("领取");

        // The crew finishes what it builds while the player reads.
        data.StartUpLevelShipBuild(ShipBuildType.SalvageGun);
        ApiHelper.UpLevelShipBuild(ShipBuildType.SalvageGun, null);
        screen.Until("领取").ExpectNot("这就去").Expect($"({task.CompleteNumber}/{task.CompleteNumber})").Wait(0.5f);
        Assert.All(ScreenReader.Find("Bar/Fill").FindAll(bar => !bar.Path.Contains("SailRoute")), bar => Assert.Equal(1, bar.GetComponent<Image>()!.FillAmount));
        screen.Tap("领取");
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
