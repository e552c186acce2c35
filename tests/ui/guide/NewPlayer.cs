using Dragonship.UI.Guide;

namespace Dragonship.Tests;

/// <summary>Somebody who starts the game for the first time, at sea, with the tutorial on.</summary>
sealed class NewPlayer : Driver, IDisposable
{
    static readonly string[] Answers = ["收进船舱", "领取", "这就去"];

    readonly TestPlayer player = new(prepare: () =>
    {
        Assets.Folders = GameTables.BuiltContent;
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

    /// <summary>Does for so long what the screen asks for: follows the hand, collects what is there, and goes where the task leads.</summary>
    public NewPlayer Follow(float seconds)
    {
        for (; seconds > 0; seconds -= 0.5f)
        {
            Wait(0.5f);
            if (Guide.mCurGuide is { } step)
            {
                if (step.mGuideType == GuideType.Dialogue) Tap(Screen.Size / 2);
                else if (step.mClickImage!.Rect is { } target) Tap(target.WorldCenter);
            }
            else if (Answers.FirstOrDefault(answer => ScreenReader.Find(answer).Exists(found => ScreenReader.Reach(found) != null)) is { } answer) Tap(answer);
        }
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
