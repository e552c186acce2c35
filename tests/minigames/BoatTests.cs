/*
 * Plays the boat rescue from its start button to the result dialog and compares boats, rewards and
 * the player's goods. One test shortens the games and removes the obstacles to see which table row
 * pays; the other steers by the width of the gaps, once with care and once as badly as it can.
 * Both read their numbers from the texts on the screen.
 */
using System.Numerics;

namespace Dragonship.Tests;

public sealed class BoatTests : IDisposable
{
    readonly ScreenAtStop game = new(Constant.LogisticsDialog, 19);

    public void Dispose() => game.Dispose();

    static SceneObject Game => Scenes.Find("JiuYuanXiaoChuan")!;
    /// <summary>
    /// Amounts may be written as "x12", so a leading x goes before parsing; any other text makes
    /// the test fail with an exception.
    /// </summary>
    static int Number(SceneObject root, string name) => int.Parse(root.FindDeep(name)!.GetComponent<Text>()!.Value.TrimStart('x'));

    /// <summary>How far the halves of the narrowest obstacle are apart.</summary>
    static float Gap => new[] { "Rocks", "Claws", "Logs" }.Min(gate => Game.FindDeep(gate)!.FindDeep("Right")!.Position.X - Game.FindDeep(gate)!.FindDeep("Left")!.Position.X);

    /// <summary>Plays to the end: sends a boat when the way is open and not closing, or just before it shuts.</summary>
    void Play(bool isCareful)
    {
        // Comparing the gap with the one from the pass before tells opening from closing. A
        // careful player sends at 200 or more while it is not shrinking, a careless one below 80
        // while it is.
        game.Until("开始救援").Wait(0.2f).Tap("开始救援");
        for (var last = 0f; Scenes.Find("JYXCBoatGameOverDialog") == null; last = Gap)
            if (isCareful ? Gap >= 200 && Gap >= last : Gap < 80 && Gap < last) game.Tap(new Vector2(540, 1000)).Wait(0.3f);
            else game.Wait(0.03f);
        game.Wait(1);
    }

    [Fact]
    public void The_thanks_are_those_of_the_game_that_was_played_for_the_boats_that_came_in_time()
    {
        // The clock tells which row is played: a boat pays as many diamonds as the game has seconds.
        foreach (var row in StaticDataInterface.Logistics.Rows)
        {
            // Row 1 gets 3 seconds and the counts "3;3;3;3", so a reward taken from the wrong row
            // gives a wrong total.
            row.GameTime = 2 + row.ID;
            (row.RewardIDs, row.RewardCounts) = ("Diamond;Diamond;Diamond;Diamond", string.Join(';', Enumerable.Repeat(row.GameTime, 4)));
        }
        for (var round = 0; round < 6; round++)
        {
            // Each round needs a new dialog, for the row is settled by the time its clock is
            // shown.
            DialogManager.Instance.DestroyAllDialog();
            game.Wait(0.1f);
            DialogManager.Instance.CreateDialog(Constant.LogisticsDialog);
            game.Until("开始救援").Wait(0.2f);
            var (seconds, before) = (ScreenReader.Find("00:00:03").Count > 0 ? 3 : 4, TestPlayer.Data.mProps.GetValueOrDefault(Constant.Diamond_ID));
            // With the obstacles gone the number of rescued boats depends on time alone.
            foreach (var gate in new[] { "Rocks", "Claws", "Logs" }) Game.FindDeep(gate)!.SetActive(false);

            game.Tap("开始救援").Wait(1.1f).Expect($"00:00:0{seconds - 1}");
            while (Scenes.Find("JYXCBoatGameOverDialog") == null) game.Tap(new Vector2(540, 1000)).Wait(0.3f);
            game.Wait(2);
            // Five boats in a game of 4 seconds must bring 20 diamonds. The difference is used
            // because diamonds from earlier rounds stay.
            Assert.Equal(Number(Game, "Rescued") * seconds, TestPlayer.Data.mProps[Constant.Diamond_ID] - before);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_rescued_boat_is_paid_once_and_the_ship_sails_on(bool isCareful)
    {
        // Summing up all goods makes the check independent of which kinds are paid.
        var before = TestPlayer.Data.mProps.Values.Sum();
        Play(isCareful);
        var paid = TestPlayer.Data.mProps.Values.Sum() - before;
        var result = Scenes.Find("JYXCBoatGameOverDialog")!;
        var rows = Array.ConvertAll(["Gold", "Ingot", "Wood", "Food"], row => result.FindDeep(row)!);
        // Eight boats separate the two ways of playing, so the careless case really does fail.
        Assert.Equal(isCareful, Number(Game, "Rescued") >= 8);
        Assert.Equal(Number(Game, "Rescued"), rows.Sum(row => Number(row, "Alive")));
        Assert.Equal(paid, rows.Sum(row => Number(row, "Amount")));
        // The careless player gets nothing at all, even if a few boats came through.
        Assert.Equal(isCareful, paid > 0);
        game.Tap("回船上").UntilGone("JiuYuanXiaoChuan");
        // The total is taken again after the return to the ship, so a second payment on closing
        // would be noticed.
        Assert.Equal((1, false, before + paid), (ScreenAtStop.Route.eventIndex, ScreenAtStop.Route.isArrived, TestPlayer.Data.mProps.Values.Sum()));
    }
}
