/*
 * Tests the main task from the bar on the main screen to its dialog and the banner that reports it
 * done. The first two tests change the task in the player's data and expect an open dialog to
 * follow, be it to the next task or to its own end. The last one opens other dialogs at several
 * screen heights and checks when the banner waits, shows, is sent away and counts as seen.
 */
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
        // The upgrade has to be started before it can be finished. The dialog stays open meanwhile
        // and must change its button and count by itself.
        ApiHelper.UpLevelShipBuild(ShipBuildType.SalvageGun, null);
        screen.Until("领取").ExpectNot("这就去").Expect($"({task.CompleteNumber}/{task.CompleteNumber})").Wait(0.5f);
        // The route has a bar of the same name that shows the explored share, so it is left out.
        // The bars of the task must be full.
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
        // Dialog and bar are refreshed separately: Init lets the open dialog see that no task is
        // left, and the message does the same for the bar.
        DialogManager.Instance.GetComponentInChildren<MainTaskDialog>()!.Init();
        MainScreen.Send(Constant.MSG_NOTIFY_REFRESH_MAIN_TASK);
        screen.UntilGone("MainTaskDialog").ExpectNot("MainTask");
    }

    /// <summary>What is open when the task is done, and whether its title stands where the banner comes.</summary>
    [Theory]
    [InlineData(Constant.GunDialog, Screen.LeastHeight, false)]
    [InlineData(Constant.MainTaskDialog, Screen.LeastHeight, false)]
    [InlineData(Constant.SettingDialog, Screen.LeastHeight, true)]
    [InlineData(Constant.SettingDialog, Screen.MostHeight, false)]
    [InlineData(Constant.SevenDayTaskDialog, Screen.MostHeight, true)]
    public void A_banner_covers_no_title_and_comes_once(string dialog, float height, bool isHeld)
    {
        const string banner = "完成主线";
        // The height is set in prepare, so that the dialog is laid out for it from the start.
        using var screen = new OpenScreen(dialog, prepare: () => Screen.SetHeight(height));
        TestPlayer.Data.ShowMainTaskCompleteEffect();
        screen.Wait(1);
        // A held banner must not use up its time: after 1 + 3 seconds behind the dialog it still
        // has to come once the dialogs are gone.
        if (isHeld) screen.ExpectNot(banner).Wait(3);
        else screen.Expect(banner);

        // A title that comes to its place sends it away before it can be read.
        DialogManager.Instance.DestroyAllDialog();
        Screen.SetHeight(Screen.LeastHeight);
        screen.Until(banner);
        DialogManager.Instance.CreateDialog(Constant.SignInDialog);
        screen.Wait(1).ExpectNot(banner);
        DialogManager.Instance.DestroyAllDialog();
        // The banner has now stood for 1.6 seconds and counts as read. Sent away by the same
        // dialog as before, it must not come back this time.
        screen.Until(banner).Wait(1.6f);
        DialogManager.Instance.CreateDialog(Constant.SignInDialog);
        screen.UntilGone(banner);
        DialogManager.Instance.DestroyAllDialog();
        screen.Wait(2).ExpectNot(banner);
    }
}
