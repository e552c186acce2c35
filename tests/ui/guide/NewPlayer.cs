using Dragonship.Sea;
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
            if (Guide.mCurGuide is { } step) Obey(step);
            else if (Answers.FirstOrDefault(CanTap) is { } answer) Tap(answer);
        }
        return this;
    }

    /// <summary>Obeys every lesson, after it was heard, and then presses the same buttons in turn, over and over, until the fight begins.</summary>
    public void PressOnTo(int level, string[] buttons, Action<GuideItem> hear)
    {
        const int minutes = 15;
        GuideItem? heard = null;
        var next = 0;
        for (var turns = minutes * 120; BattleManager.Instance is not { mIsSail: false, mCurBattleChapterData: { } fight } || fight.levelID != level; turns--)
        {
            Assert.True(turns > 0, $"{level} is still to come. {ScreenReader.Describe()}");
            Wait(0.5f);
            if (Guide.mCurGuide is not { } step)
            {
                var button = buttons[next++ % buttons.Length];
                if (CanTap(button)) Tap(button);
            }
            else if (ScreenReader.Find(step.Data!.Tip).Count > 0)
            {
                if (heard != step) hear(heard = step);
                Obey(step);
                next = 0;
            }
        }
    }

    static bool CanTap(string what) => ScreenReader.Find(what).Exists(found => ScreenReader.Reach(found) != null);

    void Obey(GuideItem step)
    {
        if (step.mGuideType == GuideType.Dialogue) Tap(Screen.Size / 2);
        else if (step.mClickImage!.Rect is { } target) Tap(target.WorldCenter);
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
