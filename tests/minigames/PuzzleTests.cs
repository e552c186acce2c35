/*
 * Solves the picture puzzle by tapping tiles and checks when its reward is paid. Tiles lists the
 * pieces by their present place, and a tap on one place followed by a tap on a neighbour swaps the
 * two. Solve builds on this to finish a shuffled picture, after the shuffle has been given 7
 * seconds to end. Rewards are measured by the sum of all props.
 */
using Dragonship.MiniGames;

namespace Dragonship.Tests;

public sealed class PuzzleTests : IDisposable
{
    readonly ScreenAtStop game = new(Constant.PuzzleDialog, 18);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Sorted by puzzleIndex, the position in the list is the place on the 3 by 3 grid, 0 to 8 line
    /// by line. The list is built anew on each access, so it follows the swaps.
    /// </summary>
    static List<PuzzleItem> Tiles => [.. Scenes.Find("Grid")!.GetComponentsInChildren<PuzzleItem>(false).OrderBy(tile => tile.puzzleIndex)];

    static long Chests => TestPlayer.Data.mProps.Values.Sum();

    void Touch(int place)
    {
        game.Tap(new System.Numerics.Vector2(Tiles[place].Object.Position.X, Tiles[place].Object.Position.Y)).Wait(0.25f);
    }

    /// <summary>Brings every piece home line by line, as a patient child would.</summary>
    void Solve()
    {
        for (var home = 0; home < 9; home++)
            while (Tiles.FindIndex(tile => tile.mPuzzleData.ID == home + 1) is var at && at != home)
            {
                // The piece first goes sideways to its column, then up one line at a time. The
                // piece for place 1 found at 8 goes over 7 and 4 to 1. Places below home are never
                // touched, so pieces already set stay right.
                var next = at % 3 != home % 3 ? at + Math.Sign(home % 3 - at % 3) : at - 3;
                Touch(at);
                Touch(next);
            }
    }

    [Fact]
    public void A_whole_picture_pays_once_and_the_ship_sails_on()
    {
        var before = Chests;
        game.Tap("打乱，开始").Wait(7);
        Assert.Contains(Tiles, tile => !tile.IsRight);
        Solve();
        Assert.All(Tiles, tile => Assert.True(tile.IsRight));
        // The picture is whole, so neither the film button nor Close may change anything; the
        // dialog goes by itself without asking.
        game.Tap("请豆丁代劳").Tap("PuzzleDialog/Close").UntilGone("PuzzleDialog").ExpectNot("是否确定退出？");
        var paid = Chests;
        Assert.True(paid > before);
        game.PutAwayRewards();
        Assert.Equal((1, false, paid), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived, Chests));
    }

    [Fact]
    public void A_piece_can_be_moved_on_as_soon_as_it_has_come()
    {
        game.Tap("打乱，开始").Wait(7);
        var piece = Tiles[0];
        // The taps work in pairs, 0 with 1, 1 with 2, 2 with 5, and carry the same piece along.
        // The pause of 0.18 seconds is shorter than the one in Touch, so the piece is tapped again
        // very soon after it has come.
        foreach (var place in (int[])[0, 1, 1, 2, 2, 5])
        {
            var at = Tiles[place].Object.Position;
            game.Tap(new System.Numerics.Vector2(at.X, at.Y)).Wait(0.18f);
        }
        Assert.Same(piece, Tiles[5]);
    }

    [Fact]
    public void Who_closes_the_game_while_the_whole_picture_shines_has_won()
    {
        var before = Chests;
        game.Tap("打乱，开始").Wait(7);
        Solve();
        // The picture is complete but not yet paid for; quitting in this moment has to pay it.
        Assert.Equal(before, Chests);
        AppEvents.RaiseQuitting();
        var paid = Chests;
        // The waiting time gives a payment that was still due the chance to arrive, which would
        // then show as a second reward.
        game.Wait(3);
        Assert.True(paid > before);
        Assert.Equal(paid, Chests);
    }

    [Fact]
    public void A_film_pays_as_the_whole_picture_does()
    {
        var before = Chests;
        // The picture is left unsolved here, so the reward can only come from the film.
        game.Tap("打乱，开始").Wait(0.5f).Tap("请豆丁代劳").UntilGone("PuzzleDialog");
        game.PutAwayRewards();
        Assert.True(Chests > before);
        Assert.Equal((1, false), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived));
    }

    [Fact]
    public void Whoever_gives_up_sails_on_without_a_reward()
    {
        var before = Chests;
        // The first question is answered with cancel and must leave the game open, as Close can
        // then be tapped again; only the second answer ends it.
        game.Tap("PuzzleDialog/Close").Until("是否确定退出？").Wait(0.3f).Tap("取消").Wait(0.4f).Tap("PuzzleDialog/Close").Until("是否确定退出？").Wait(0.3f).Tap("确定").UntilGone("PuzzleDialog");
        Assert.Equal((1, false, before), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived, Chests));
    }
}
