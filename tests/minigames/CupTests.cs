/*
 * Plays the three-cup game in its dialog, from the shuffle to the prize and the offer of a second
 * cup. Shuffle starts the round and reads which cups are full while the prizes can still be seen,
 * so the tests can then choose a winning or an empty cup on purpose. What was won is measured by
 * the sum of all props, taken before and after.
 */
using System.Numerics;
using Dragonship.MiniGames;
using Dragonship.Platform;

namespace Dragonship.Tests;

public sealed class CupTests : IDisposable
{
    readonly ScreenAtStop game = new(Constant.SanYuanGuiDongDialog, 13);

    static Vector2 Middle => new(Cup(1).Position.X, Cup(1).Position.Y);

    public void Dispose() => game.Dispose();

    static SceneObject Cup(int index) => Scenes.Find("SanYuanGuiDongDialog")!.FindDeep($"Cup{index}")!;

    /// <summary>Plays until the octopus asks, and answers which cups hold a prize and which does not.</summary>
    (List<int> Full, int Empty) Shuffle()
    {
        game.Tap("来一局").Until("记住了").Wait(0.5f);
        // This must be read before the cups are covered, since the visible Prize is what tells
        // full from empty. The cup objects keep their index through the shuffle, so the answer
        // still holds afterwards.
        var full = Enumerable.Range(0, 3).Where(cup => Cup(cup).FindDeep("Prize")!.ActiveInHierarchy).ToList();
        game.Tap("记住了").Wait(0.2f).Tap(Middle).Until("要开哪一个？", 30); // too early a tap changes nothing
        // Single demands exactly one empty cup, so two of the three are full; the film test needs
        // both.
        return (full, Enumerable.Range(0, 3).Except(full).Single());
    }

    [Fact]
    public void Whoever_follows_the_cup_wins_what_lay_under_it_once()
    {
        var before = TestPlayer.Data.mProps.Values.Sum();
        var (full, _) = Shuffle();
        // Close is tapped only half a second after the cup, while it is still opening, and must be
        // refused with a message.
        game.Tap($"Cup{full[0]}/Touch").Wait(0.5f).Tap("Close").Wait(0.2f);
        Assert.True(game.WasTold("正在开碗中"));
        game.PutAwayRewards().Expect("观看广告，再开一次~");
        var won = TestPlayer.Data.mProps.Values.Sum();
        Assert.True(won > before);
        // Declining the film ends the game for this stop: a new round is refused, and the final
        // sum must still equal what was won once.
        game.Tap("见好就收").Expect("下回见~").Tap("来一局");
        Assert.True(game.WasTold("次数已用尽"));
        game.Tap("继续航行").UntilGone("SanYuanGuiDongDialog");
        Assert.Equal((1, false, won), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived, TestPlayer.Data.mProps.Values.Sum()));
    }

    [Fact]
    public void Who_closes_the_game_on_the_octopus_word_has_won()
    {
        var before = TestPlayer.Data.mProps.Values.Sum();
        var (full, _) = Shuffle();
        game.Tap($"Cup{full[0]}/Touch").Until("眼力不错嘛，它是你的了。");
        // The octopus has spoken but nothing is credited yet. Quitting at this point has to pay
        // the prize that was still waiting.
        Assert.Equal(before, TestPlayer.Data.mProps.Values.Sum());
        AppEvents.RaiseQuitting();
        Assert.True(TestPlayer.Data.mProps.Values.Sum() > before);
    }

    [Fact]
    public void A_film_opens_a_second_cup_unless_it_is_left_early()
    {
        var ending = AdCloseType.CLOSE;
        // The lambda reads the variable when a film ends, so assigning ending later changes the
        // outcome of the next film without a new setup.
        TestFilms.End(() => ending);
        var (full, empty) = Shuffle();
        // The film for this cup is broken off, so the cup stays shut and the offer must still
        // stand.
        game.Tap($"Cup{empty}/Touch").Until("观看广告，再开一次~").Tap($"Cup{full[0]}/Touch").Wait(2.5f).Expect("观看广告，再开一次~");
        ending = AdCloseType.FINISHED;
        game.Tap($"Cup{full[1]}/Touch");
        game.PutAwayRewards().Expect("下回见~");
    }

    [Fact]
    public void Every_kind_of_prize_has_its_card_and_tells_about_itself()
    {
        game.Tap("来一局").Until("记住了").Wait(0.5f);
        var card = Scenes.Find("SanYuanGuiDongDialog")!.GetComponentsInChildren<GoodsReward>(includeInactive: false)[0];
        var cook = TestPlayer.Data.mMyHeroInfos[TestPlayer.Data.AddMyHero("cook_1")];
        (GoodsType Type, string ID)[] prizes =
        [
            (GoodsType.Hero, "cook_1"), (GoodsType.Collection, "animal_fox"), (GoodsType.ShipPart, "part_gull_tail"),
            (GoodsType.Treasure, StaticDataInterface.Treasure.Rows[0].ID), (GoodsType.Salvage, "10001"),
        ];
        foreach (var (type, id) in prizes)
        {
            // The same card is filled again for each kind. The hero's data goes along as a
            // parameter every time, though only the Hero kind shows the Hero picture; the others
            // show Icon.
            card.Init(new(type, id, 1) { parameters = new() { ["heroInfo"] = cook } }, true);
            game.Wait(0.1f);
            Assert.Equal((type == GoodsType.Hero, type != GoodsType.Hero), (card.Object.FindDeep("Hero")!.ActiveSelf, card.Object.FindDeep("Icon")!.ActiveSelf));
            var place = ScreenReader.Reach(card.Object)!.Value;
            game.Tap(place).Wait(0.5f);
            // Reach finds a point where the card can be touched. After the tap it finds none,
            // because the window that tells about the prize now covers the card.
            Assert.Null(ScreenReader.Reach(card.Object));
            // The cup dialog is named as the one to keep, since the card lives in it and is needed
            // for the next prize.
            DialogManager.Instance.DestroyAllDialog([Constant.SanYuanGuiDongDialog]);
            game.Wait(0.5f);
        }
    }
}
