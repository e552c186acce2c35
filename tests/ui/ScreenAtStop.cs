namespace Dragonship.Tests;

/// <summary>
/// A player whose ship lies at a stop of the route, with one screen open: that of the stop or any other. Films run to their end at once.
/// </summary>
sealed class ScreenAtStop : Driver, IDisposable
{
    const int AnySailEvent = 7;

    readonly TestPlayer player;

    public ScreenAtStop(string dialog, int sailEvent = AnySailEvent, Dictionary<string, object>? parameters = null, Action? prepare = null)
    {
        player = new(prepare: () => TestPlayer.Unlock());
        Outside.ShowRewardAd = (_, callback) => callback(AdCloseType.FINISHED);
        RunningManager.Instance.AddSailRoutEvent(sailEvent);
        RunningManager.Instance.UpdteSailRouteDistance(1000);
        prepare?.Invoke();
        DialogManager.Instance.CreateDialog(dialog, parameters);
        Wait(0.5f);
    }

    public static SailRouteInfo Route => RunningManager.Instance.mSailRouteInfo;
    public static SailRouteEventInfo Here => Route.eventInfos[Route.eventIndex];

    public bool WasTold(string tip) => player.Heard.Contains(tip);
    public ScreenAtStop PutAwayRewards() => (ScreenAtStop)Until("收进船舱").Wait(0.5f).Tap("收进船舱").UntilGone("收进船舱");

    public void Dispose() => player.Dispose();
}
