namespace Dragonship.UI.Voyage;

/// <summary>A place where the ship lies until the player sails on.</summary>
public abstract class StopDialog : BaseDialog
{
    protected static SailRouteEventInfo? CurrentStop
    {
        get
        {
            var route = RunningManager.Instance.mSailRouteInfo;
            return route.eventInfos.ElementAtOrDefault(route.eventIndex);
        }
    }

    /// <summary>Leaves the stop, and the ship sails on.</summary>
    public static void GoOnSail()
    {
        if (BattleManager.Instance.IsHeld) return;
        RunningManager.Instance.EndSailRouteEvent(null);
        Outside.SailStart?.Invoke();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
    }

    // A second tap while the dialog goes must not skip the next stop.
    protected void GoOn()
    {
        if (GetDestroy()) return;
        Close();
        GoOnSail();
    }

    /// <summary>The stop stays open; the main screen offers both to come back and to sail on.</summary>
    protected void Close() => DialogManager.Instance.DestroyDialog(this);
}
