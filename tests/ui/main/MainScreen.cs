using Dragonship.UI.Main;

namespace Dragonship.Tests;

/// <summary>A player on the main screen, without a sea below it.</summary>
sealed class MainScreen : Driver, IDisposable
{
    public MainScreen(Action? prepare = null)
    {
        Player = new(prepare: prepare);
        var ui = new SceneObject("MainUi");
        ui.AddComponent<Canvas>();
        Main = Templates.Create("Dialog/MainDialog/MainDialog.prefab", ui)!.GetComponent<MainDialog>()!;
        World.Step();
    }

    public TestPlayer Player { get; }
    public MainDialog Main { get; }
    public static SailRouteInfo Route => RunningManager.Instance.mSailRouteInfo;

    /// <summary>Lets the ship reach a stop; the sea announces it.</summary>
    public void Arrive(int sailEvent)
    {
        RunningManager.Instance.AddSailRoutEvent(sailEvent);
        RunningManager.Instance.UpdteSailRouteDistance(1000);
        Send(Constant.MSG_NOTIFY_OPEN_SAIL_ROUTE_EVENT_UI);
    }

    public static void Send(string route, object? msg = null) => MessageManager.Instance.EmitMessage(route, msg);

    /// <summary>Whether the game wanted to open this dialog, be it there or not.</summary>
    public bool Wanted(string dialog) => Player.Heard.Exists(text => text.EndsWith(dialog, StringComparison.Ordinal));

    public void Dispose() => Player.Dispose();
}
