using Dragonship.UI.Crew;

namespace Dragonship.Tests;

/// <summary>Somebody who starts the game for the first time, at sea, with the tutorial on.</summary>
sealed class NewPlayer : Driver, IDisposable
{
    readonly TestPlayer player = new(prepare: () =>
    {
        Assets.Folders = [GameTables.ContentFolder, Path.Combine(GameTables.ContentFolder, "../build/content")];
        GameSettings.Instance.GAME_GUIDE_OFF = false;
    });

    public NewPlayer() => GoToSea();

    public static GuideManager Guide => GuideManager.Instance!;
    public static bool HasSave => PlayerPrefsEx.HasKey(Constant.KEY_USER_SAVE_DATA);

    /// <summary>Hears the two first lines and builds the rudder.</summary>
    public NewPlayer BuildRudder()
    {
        Tap("Guide/Dialogue/Dark").Until("先给老船装上舵").Tap("Guide/Dialogue/Dark");
        Until("看看缺哪儿补哪儿").Wait(0.5f).Tap("FastBuild").Until("就是它，船舵！").Tap("建造");
        return this;
    }

    /// <summary>Ends the program and starts it again.</summary>
    public NewPlayer Restart()
    {
        player.Restart();
        GoToSea();
        return this;
    }

    public void Dispose() => player.Dispose();

    static void GoToSea()
    {
        _ = DialogManager.Instance;
        Templates.Create("Scene/MainScene.scene");
        World.Run(1.5);
    }
}
