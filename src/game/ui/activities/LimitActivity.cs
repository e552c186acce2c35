namespace Dragonship.UI.Activities;

/// <summary>What the screens of the limited activities have in common.</summary>
static class LimitActivity
{
    /// <summary>How long it still runs. Before and after that there is nothing to count down.</summary>
    public static string TimeLeft(string activeID)
    {
        var time = GameFunction.GetActiveDuringDownTime(activeID);
        return RunningManager.Instance.IsDuringLimitActive(activeID) < 0 ? time : time + "后结束";
    }
}
