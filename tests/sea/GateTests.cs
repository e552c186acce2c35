/*
 * Crosses every state the ship can be in with every way to leave the sea, and checks that each
 * pair either begins properly or is refused without cost. The table of states puts a fresh Voyager
 * into a state, and the table of ways opens a screen and names its button and goal. Prepare opens
 * that screen and finds the button; ExpectRefusal or ExpectBeginning then presses it and judges
 * the result. A further test uses the same states to see when the manager needs the player.
 */
using Dragonship.Sea;

namespace Dragonship.Tests;

/// <summary>Every way to begin a fight or to leave the sea, tried whatever the ship is doing.</summary>
public sealed class GateTests
{
    /// <summary>
    /// These are constants because the attributes below are built from them. Each name must be a
    /// key of ways, and the separator must be the one the test splits on. The way called retry is
    /// in none of them, so it is expected to be refused everywhere but after a defeat.
    /// </summary>
    const string Levels = "map, task, boss", Outings = "waves, giant, fishing", Stops = "island, catch, garden";

    /// <summary>How the screen with the button is opened, the button's words, and the scene or kind of fight that it leads to.</summary>
    static readonly Dictionary<string, (Action Open, string Button, object Goal)> ways = new()
    {
        ["map"] = (() => Open(Constant.SeaMapDialog), "开战", BattleType.LevelId),
        ["task"] = (() => GameFunction.TaskJump("MainTask4", null), "开战", BattleType.LevelId),
        ["boss"] = (() => Open(Constant.ChallengeDialog, new() { ["chapterID"] = Voyager.Sea, ["challengeType"] = ChallengeType.BossChallenge }), "迎战", BattleType.LevelId),
        ["waves"] = (() => Open(Constant.DungeonsWaveDialog), "开打", BattleType.Dungeon),
        ["giant"] = (() => Open(Constant.DungeonsBossDialog), "去挠它", BattleType.Dungeon),
        ["fishing"] = (() => Open(Constant.DayFishDialog), "去钓鱼", Constant.FishScene),
        ["island"] = (() => Open(Constant.ChallengeDialog, new() { ["levelInfo"] = new LevelInfo { levelID = 100101 }, ["challengeType"] = ChallengeType.NormalChallenge }),
            "迎战", BattleType.Challenge),
        ["catch"] = (() => Open(Constant.SailEventEntryDialog, new() { ["eventID"] = 20 }), "动手", Constant.CatchMiniGameScene),
        ["garden"] = (() => Open(Constant.SailEventEntryDialog, new() { ["eventID"] = 21 }), "动手", Constant.SpiritPlantScene),
        ["retry"] = (() => Open(Constant.ChapterEndDialog, new() { ["chapterID"] = 100101, ["isWin"] = false }), "再打一次", BattleType.LevelId),
    };

    /// <summary>
    /// Each action starts from a Voyager that has just been built and returns as soon as the state
    /// has begun, without waiting for it to pass. A new entry here also needs a row in the theory
    /// below and, if it needs the player, a place in the expected list.
    /// </summary>
    static readonly Dictionary<string, Action<Voyager>> states = new()
    {
        ["sailing"] = _ => { },
        ["on the way to a stop"] = _ => RunningManager.Instance.AddSailRoutEvent(Voyager.Pub),
        ["arriving"] = _ => Voyager.Approach(Voyager.WoodField),
        ["at a stop"] = game => game.Reach(Voyager.Tribe).Until("TribeDialog"),
        ["in a salvage run"] = game => game.Reach(Voyager.Wreck).Tap("动手"),
        ["changing ships"] = _ => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_EVOLUTION_SHIP),
        ["choosing a treasure"] = _ => Open(Constant.TreasureChooseOnceDialog),
        ["going to a fight"] = _ => SeaGame.Manager.BeginFightCovered(GameFunction.GetBattleData(100101, BattleType.LevelId)),
        ["going fishing"] = _ => SeaGame.Manager.TryLeaveFor(Constant.FishScene, Venture.Outing),
        ["fighting"] = _ => SeaGame.Fight(100101),
        ["victorious"] = _ => Finish(isFlee: false),
        ["beaten"] = _ => Finish(isFlee: true),
    };

    static void Open(string dialog, Dictionary<string, object>? parameters = null) => DialogManager.Instance.ReplaceDialog(dialog, parameters ?? []);

    /// <summary>
    /// The fight is ended right after it began. Fleeing counts as a defeat, which is how the beaten
    /// state is reached.
    /// </summary>
    static void Finish(bool isFlee)
    {
        SeaGame.Fight(100101);
        SeaGame.Manager.GameFinish(isFlee, false);
    }

    [Theory]
    [InlineData("sailing", $"{Levels}, {Outings}")]
    [InlineData("on the way to a stop", Outings)]
    [InlineData("arriving", Outings)]
    [InlineData("at a stop", $"{Outings}, {Stops}")]
    [InlineData("in a salvage run", "")]
    [InlineData("changing ships", "")]
    [InlineData("choosing a treasure", "")]
    [InlineData("going to a fight", "")]
    [InlineData("going fishing", "")]
    [InlineData("fighting", "")]
    [InlineData("victorious", "")]
    [InlineData("beaten", "retry")]
    public void It_begins_cleanly_or_is_refused_and_costs_nothing(string state, string allowed)
    {
        // An empty string must give no ways at all; without the option it would give one empty
        // name, which is not a key of ways.
        var open = allowed.Split(", ", StringSplitOptions.RemoveEmptyEntries);
        using (var game = new Voyager())
        {
            states[state](game);
            // All refusals share one game, because a refusal must leave everything as it was. One
            // that changes the state would also spoil the ways after it.
            foreach (var way in ways.Keys.Except(open)) ExpectRefusal(game, way);
        }
        foreach (var way in open)
        {
            // A beginning leaves the state behind, so each way gets a game of its own.
            using var game = new Voyager();
            // A dialog is already open before the state is set up, so the check that none is left
            // covers more than the screen of the way itself.
            Open(Constant.SignInDialog);
            states[state](game);
            ExpectBeginning(game, way);
        }
    }

    [Fact]
    public void Only_what_would_be_lost_waits_while_the_window_is_minimised()
    {
        // The query is lazy: the games are built one after another while Assert.Equal walks
        // through it. The expected names stand in the order of the table, since the order is
        // compared too.
        var waiting = states.Keys.Where(state =>
        {
            using var game = new Voyager();
            states[state](game);
            return SeaGame.Manager.NeedsPlayer;
        });
        Assert.Equal(["in a salvage run", "going to a fight", "fighting", "victorious", "beaten"], waiting);
    }

    static void ExpectRefusal(Voyager game, string way)
    {
        var button = Prepare(way);
        // Taken after the screen has opened and before the press, so only what the press itself
        // does is compared.
        var (before, told) = (Snapshot(), game.Heard.Count);
        button.Click!.Invoke(button.Object);
        // The way is part of both sides only so that a failure tells which one it was.
        Assert.Equal((way, before), (way, Snapshot()));
        // A refusal must say exactly one new thing, and that text must be on the tip. Silence or
        // two messages both fail.
        var tip = Assert.Single(game.Heard.Skip(told));
        Assert.Contains(TipComponent.GetInstance().Object.GetComponentsInChildren<Text>(), text => text.Value == tip);
        // The screen is closed again so that the next way does not start on top of it.
        DialogManager.Instance.DestroyDialog(button.Object.GetComponentInParent<BaseDialog>());

        // What a press could cost or set going: dungeon entries used, films shown, the chosen
        // battle and a departure. The tuple is compared by value, so two calls are equal when all
        // four parts are.
        object Snapshot() => (TestPlayer.Data.mDungeonInfos.Values.Sum(dungeon => dungeon.entryTimes), game.Films, SeaGame.Manager.mCurBattleChapterData, SeaGame.Manager.IsLeaving);
    }

    static void ExpectBeginning(Voyager game, string way)
    {
        var button = Prepare(way);
        button.Click!.Invoke(button.Object);
        game.Wait(1.5f);
        // The goal is either the name of a scene or a kind of fight. A fight must also reach its
        // first wave, so one that is set up but never gets going does not pass.
        if (ways[way].Goal is string scene) Assert.Equal(scene, Scenes.Current);
        else
        {
            Assert.Equal((way, ways[way].Goal, false), (way, SeaGame.Manager.mCurBattleChapterData?.battleType, SeaGame.Manager.mIsSail));
            SeaGame.Until(() => SeaGame.Manager.mCurWave > 0, 10);
        }
        Assert.False(DialogManager.Instance.IsDialogExist(), $"{way}: {ScreenReader.Describe()}");
    }

    // Most of these buttons lie under a cover or another screen at that moment, so they are pressed without a finger.
    static Button Prepare(string way)
    {
        // The step gives the new dialog a frame to build itself. The last child is the one opened
        // last, so a button with the same words on an older screen is not taken.
        ways[way].Open();
        World.Step();
        var dialog = DialogManager.Instance.Object.Children[^1];
        return dialog.GetComponentsInChildren<Text>(false).First(text => text.Value == ways[way].Button).Object.GetComponentInParent<Button>()!;
    }
}
