using Dragonship.Platform;

namespace Dragonship.Tests;

/// <summary>A player whose ship lies at a stop while he plays its game in a scene of its own. Films run to their end at once.</summary>
sealed class SceneStop : Driver, IDisposable
{
    readonly TestPlayer player;

    public SceneStop(string scene, int sailEvent, Action? prepare = null)
    {
        player = new(prepare: prepare);
        Outside.ShowRewardAd = (_, callback) => callback(AdCloseType.FINISHED);
        RunningManager.Instance.AddSailRoutEvent(sailEvent);
        RunningManager.Instance.UpdteSailRouteDistance(1000);
        Enter(scene);
    }

    public static SailRouteInfo Route => RunningManager.Instance.mSailRouteInfo;

    /// <summary>Whether the ship left the stop for the next one.</summary>
    public static bool HasSailedOn => (Route.eventIndex, Route.isArrived) == (1, false);

    public static long Count(string prop) => TestPlayer.Data.mProps.GetValueOrDefault(prop);

    public bool WasTold(string tip) => player.Heard.Contains(tip);

    public SceneStop Enter(string scene)
    {
        Scenes.LoadAsync(scene);
        return (SceneStop)Wait(0.5f);
    }

    public void Dispose() => player.Dispose();
}
