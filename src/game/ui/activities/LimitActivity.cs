namespace Dragonship.UI.Activities;

/// <summary>The clock on the screen of a limited activity. When the time is up nothing there can be done any more, so the screen closes.</summary>
sealed class LimitActivity(string activeID, BaseDialog screen, Text timeLeft)
{
    bool wasRunning;

    /// <summary>Shows how long the activity still runs. Before and after that there is nothing to count down.</summary>
    public void ShowTime()
    {
        var isRunning = RunningManager.Instance.IsDuringLimitActive(activeID) >= 0;
        timeLeft.Value = GameFunction.GetActiveDuringDownTime(activeID) + (isRunning ? "后结束" : "");
        if (wasRunning && !isRunning)
        {
            DialogManager.Instance.AddTipDialog("活动已结束");
            DialogManager.Instance.DestroyDialog(screen);
        }
        wasRunning = isRunning;
    }
}
