/*
 * Plays short scenes with a scripted finger and checks that hasty taps do no harm. One group plays
 * a scene with and without a second tap and compares the outcomes; the others tap while something
 * new appears, or while a game ends. The scenes come from small factories that build a fresh
 * player, so runs can be compared with each other. Places to tap are often looked up beforehand,
 * because the finger must land on the same spot whatever lies there by then.
 */
using Dragonship.Engine;
using Dragonship.Framework;
using Dragonship.Model;
using Dragonship.UI.Crew;

namespace Dragonship.Tests;

/// <summary>Somebody who taps twice everywhere: what the first tap brings is not touched by the second one.</summary>
public sealed class DoubleTapTests
{
    /// <summary>Where it is played, and what is tapped on the way; the last of these twice.</summary>
    static readonly Dictionary<string, (Func<IDisposable> Begin, string[] Taps)> cases = new()
    {
        ["buys no gun level"] = (Sea, ["Tabs/Guns"]),
        ["leaves the crew open"] = (Sea, ["Tabs/Crew"]),
        ["leaves the calendar open"] = (Sea, ["签到"]),
        ["leaves the films open"] = (Sea, ["远航助力"]),
        ["opens nothing below the crew"] = (Sea, ["Tabs/Crew", "Roster/Footer/Back"]),
        ["hurries no production"] = (Cabins, ["Line0/Rooms/Room0", "开工"]),
        ["sees the prizes"] = (() => new ScreenAtStop(Constant.SanYuanGuiDongDialog, 13), ["来一局"]),
        ["keeps the hook"] = (() => new ScreenAtStop(Constant.HuangJinKuangGongDialog, 14), ["开捞"]),
        ["keeps the net"] = (() => new SceneStop(Constant.CatchMiniGameScene, 20), ["开始撒网"]),
        ["starts no film"] = (() => new ScreenAtStop(Constant.PuzzleDialog, 18), ["打乱，开始"]),
        ["pays once for new plans"] = (() => new OpenScreen(Constant.BuyGunDialog), ["Enter", "Redraw"]),
        ["sends one of the crew home"] = (Crew, ["DeckPlaces/Place0"]),
        ["puts a part together and keeps the rest"] = (Parts, ["船尾", "100000/1", "拼起来"]),
        ["hears the second words"] = (() => new NewPlayer(), ["Guide/Dialogue/Dark"]),
    };

    /// <summary>
    /// Hands over just the names; the test looks up the factory and the taps by name.
    /// </summary>
    public static TheoryData<string> Cases => [.. cases.Keys];

    [Theory]
    [MemberData(nameof(Cases))]
    public void Who_taps_twice(string outcome)
    {
        var once = Play(cases[outcome], null);
        // The gaps run from the start of the first tap to the start of the second.
        foreach (var gap in (float[])[0.1f, 0.25f, 0.45f]) Assert.Equal(once, Play(cases[outcome], gap));
    }

    /// <summary>Plays it with or without the second tap; answers what the screen says then and what the player owns.</summary>
    static string Play((Func<IDisposable> Begin, string[] Taps) game, float? gap)
    {
        // A tap is reckoned as two frames, and the waits below subtract it so that both ways of
        // playing last equally long.
        const float tap = 2 * World.FrameTime, rest = 3;
        using var begun = game.Begin();
        var screen = new Driver().Wait(1);
        foreach (var step in game.Taps[..^1]) screen.Tap(step).Wait(rest);
        // Looked up before the first tap, so the second hits the same spot even when the button
        // has gone or is covered.
        var place = ScreenReader.Reach(ScreenReader.Find(game.Taps[^1])[^1])!.Value;
        screen.Tap(place);
        // With a gap of 0.25 the waits and two taps add up to 3 seconds, just as one tap and its
        // rest do, so clocks and production on the screen read the same in both runs.
        if (gap is { } pause) screen.Wait(pause - tap).Tap(place).Wait(rest - pause - tap);
        else screen.Wait(rest - tap);
        // Texts are sorted, so their order on the screen does not count; the goods show a price
        // that was paid twice.
        return string.Join('\n', [.. ScreenReader.VisibleTexts().Order(), .. TestPlayer.Data.mProps.Select(prop => $"{prop.Key} {prop.Value}")]);
    }

    [Fact]
    public void Who_upgrades_fast_is_not_held_up()
    {
        // The gun starts at level 1: one tap here and eight in the loop make nine upgrades, so a
        // single swallowed tap leaves it below 10.
        const int levels = 10;
        using var yard = new OpenScreen(Constant.GunDialog, prepare: () => (OpenScreen.Slot(1).gunLevel, TestPlayer.Data.mUnlockChapterID) = (1, 9));
        yard.Tap("升级");
        var place = ScreenReader.Reach(ScreenReader.Find("升级")[^1])!.Value;
        for (var level = 2; level < levels; level++) yard.Wait(0.1f).Tap(place);
        Assert.Equal(levels, OpenScreen.Slot(1).gunLevel);
    }

    /// <summary>The finger was on its way to something else when they came. What he opens himself, or waits for, does not keep him longer.</summary>
    [Theory]
    [InlineData("the night market", "Cell1/Buy", 0.3f)]
    [InlineData("the night market while he sees to his crew", "Cell1/Buy", 0.8f)]
    [InlineData("something on board", "Decline", 0.8f)]
    [InlineData("something on board that he looks at", "Decline", 0.3f)]
    [InlineData("a question", "取消", 0.3f)]
    public void Nobody_answers_what_he_has_not_seen(string newcomer, string button, float unseen)
    {
        const float frames = 0.05f, tap = 0.1f;
        const int market = 5;
        using var screen = new MainScreen();
        OpenScreen.Give(1000);
        screen.Wait(1.1f); // the day begins with a point or two
        // Counts the last of the question's callbacks; the other one does nothing, so a wrong
        // answer would leave the count as it was.
        var answers = 0;
        switch (newcomer)
        {
            case "the night market": screen.Arrive(market); break;
            case "the night market while he sees to his crew":
                DialogManager.Instance.CreateDialog(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Normal });
                screen.Until("MyHerosDialog");
                screen.Arrive(market);
                break;
            case "something on board": TestPlayer.Data.AddTrainEvent(); break;
            case "something on board that he looks at":
                TestPlayer.Data.AddTrainEvent();
                // He has seen the event, gone back and opened it again himself, which is why his
                // row expects 0.3 and not 0.8 seconds.
                screen.Until("EventDialog").Wait(1).Tap("EventDialog/Panel/BackButton").UntilGone("EventDialog").Tap("OnBoard/Events");
                break;
            default: DialogManager.Instance.AddPopDialog("?", () => { }, () => answers++); break;
        }
        screen.Until(button);
        var before = Owned();
        var start = World.Time;
        // Taps until just before the button may answer: for 0.3 that is 0.25 seconds. Nothing
        // owned may change by then.
        while (World.Time - start < unseen - frames)
        {
            // Steps the world when the button is out of reach, for otherwise time would stand
            // still and the loop would not end.
            if (ScreenReader.Find(button) is [.., var target] && ScreenReader.Reach(target) is { } place) screen.Tap(place);
            else World.Step();
        }
        Assert.Equal(before, Owned());
        screen.Tap(button);
        // For 0.3 the tap must be over between 0.25 and 0.4 seconds after the button came, and the
        // last check shows that it was heard. A button that stays deaf too long fails as well.
        Assert.InRange(World.Time - start, unseen - frames, unseen + tap);
        screen.Wait(1);
        Assert.NotEqual(before, Owned());

        // Puts the answers, the events on board and the goods into one text, so that a single
        // comparison serves all the newcomers.
        string Owned() => $"{answers} {TestPlayer.Data.mTrainEventInfos.Count} {string.Join(' ', TestPlayer.Data.mProps)}";
    }

    /// <summary>A game that ends by itself puts its result, or a question, where he taps all the time.</summary>
    [Theory]
    [InlineData("the wreck", "SalvageClearDialog/Panel/Main", 0.6f)]
    [InlineData("the boats", "JYXCBoatGameOverDialog/Content/Main", 0.4f)]
    [InlineData("the jetty", "确定", 0.55f)]
    public void Who_taps_until_the_end_sees_it(string game, string answer, float pause)
    {
        const float longest = 70, reaction = 0.7f;
        System.Numerics.Vector2 place;
        // The first run is left alone to the end, just to learn where the button of the result
        // will be.
        using (Begin(game))
        {
            new Driver().Until(answer, longest).Wait(1);
            place = ScreenReader.Reach(ScreenReader.Find(answer)[^1])!.Value;
        }
        using (Begin(game))
        {
            var screen = new Driver();
            var (next, end) = (World.Time, World.Time + longest);
            var hasCome = false;
            while (World.Time < end)
            {
                if (World.Time < next) World.Step();
                else
                {
                    screen.Tap(place);
                    // Counts from the planned time and not from now, so the length of a tap does
                    // not slow the rhythm.
                    next += pause;
                }
                // When the answer first shows, the end moves to 0.7 seconds later. The pauses are
                // shorter than that, so at least one more tap falls due on the new screen; hasCome
                // keeps the end from moving again.
                if (hasCome || ScreenReader.Find(answer).Count == 0) continue;
                (hasCome, end) = (true, World.Time + reaction);
            }
            // Still there a second later, so none of those taps has closed it. If it never came
            // within the 70 seconds, this fails too.
            screen.Wait(1).Expect(answer);
        }
    }

    static IDisposable Begin(string game)
    {
        switch (game)
        {
            case "the wreck":
                var sea = new SeaGame();
                SeaGame.Manager.StartSalvage();
                return sea;
            case "the boats":
                var boats = new ScreenAtStop(Constant.LogisticsDialog, 19);
                boats.Until("开始救援").Wait(0.2f).Tap("开始救援");
                return boats;
            default:
                // Tuned in the prepare step of the scene, while the rod is given after it has
                // begun but before the line is cast.
                var jetty = new SceneStop(Constant.FishScene, 6, () => TestPlayer.Tune("FishWaterIntervalTime", "1000;1000"));
                TestPlayer.Data.mProps[Constant.FishingRod] = 1;
                jetty.Tap("下竿").Wait(0.6f);
                return jetty;
        }
    }

    static SeaGame Sea()
    {
        var game = new SeaGame();
        TestPlayer.Unlock("FunctionDownWidget", "FunctionCrew", "FunctionGun", "FunctionSignIn", "FunctionAdsAssistance", "FunctionWarehouse", "FunctionAutomaticSalvage");
        OpenScreen.Give(100_000);
        SeaGame.Enter();
        return game;
    }

    static OpenScreen Cabins() => new(Constant.CabinBuildOneDialog, prepare: () =>
    {
        TestPlayer.Data.mUnlockChapterID = 9;
        while (TestPlayer.Data.mShipStage < 4) TestPlayer.Data.ShipUpStage();
        // Must follow the stages above, since the level that BuildAll gives depends on the stage
        // of the ship.
        OpenScreen.BuildAll();
        TestPlayer.Data.AddCollections("animal_fox", 1);
    });

    static OpenScreen Crew() => new(Constant.MyHerosDialog, new() { ["Type"] = EntryType.Normal }, () =>
    {
        while (TestPlayer.Data.mShipStage < 4) TestPlayer.Data.ShipUpStage();
        // The list is changed in place and not written back, so this relies on it being the
        // player's own.
        var deck = GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck);
        deck.Clear();
        foreach (var hero in (string[])["gunner_1", "cook_1", "carpenter_1"]) deck.Add(TestPlayer.Data.AddMyHero(hero));
    });

    static OpenScreen Parts() => new(Constant.BuildShipDialog, prepare: () =>
    {
        while (TestPlayer.Data.mShipStage < StaticDataInterface.ShipData.GetMaxStage()) TestPlayer.Data.ShipUpStage();
    });
}
