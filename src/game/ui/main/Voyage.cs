namespace Dragonship.UI.Main;

/// <summary>What all stops of the route have in common.</summary>
public static class Voyage
{
    /// <summary>Leaves the stop, and the ship sails on.</summary>
    public static void GoOnSail()
    {
        RunningManager.Instance.EndSailRouteEvent(null);
        Outside.SailStart?.Invoke();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
    }
}
