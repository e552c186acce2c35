using Dragonship.Platform;

namespace Dragonship.Tests;

/// <summary>A player whose ship lies at a stop while he plays its game in a scene of its own. Films run to their end at once.</summary>
sealed class SceneStop : Driver, IDisposable
{
    readonly TestPlayer player;

    public SceneStop(string scene, int sailEvent, Action? prepare = null)
    {
        player = new(prepare: () =>
        {
            Assets.Folders = GameTables.BuiltContent;
            prepare?.Invoke();
        });
        Outside.ShowRewardAd = (_, callback) => callback(AdCloseType.FINISHED);
        foreach (var facility in TestPlayer.Data.mShipBuildInfos.Values) facility.buildLevel = 1; // without a rudder no ship sails
        RunningManager.Instance.AddSailRoutEvent(sailEvent);
        RunningManager.Instance.UpdteSailRouteDistance(1000);
        Enter(scene);
    }

    public static SailRouteInfo Route => RunningManager.Instance.mSailRouteInfo;

    public static long Count(string prop) => TestPlayer.Data.mProps.GetValueOrDefault(prop);

    public bool WasTold(string tip) => player.Heard.Contains(tip);

    public SceneStop Enter(string scene)
    {
        Scenes.LoadAsync(scene);
        return (SceneStop)Wait(0.5f);
    }

    /// <summary>Takes what the game brought, and sees the ship leave for the next stop.</summary>
    public void ReturnToSea()
    {
        Assert.True(SeaGame.Manager.NeedsPlayer);
        Tap("带回船上").Wait(2.5f);
        foreach (var answer in (string[])["留在船上", "收进船舱"])
        {
            if (!World.Roots.Any(root => root.GetComponentsInChildren<Text>().Exists(text => text.Value == answer && text.Object.ActiveInHierarchy))) continue;
            Tap(answer).UntilGone(answer);
            Wait(0.5f);
        }
        Wait(2);
        Assert.Equal((Constant.MainScene, 1, false), (Scenes.Current, Route.eventIndex, Route.isArrived));
        Assert.False(SeaGame.Manager.NeedsPlayer);
        var way = Route.distance;
        Wait(3);
        Assert.True(Route.distance > way);
    }

    public void Dispose() => player.Dispose();
}
