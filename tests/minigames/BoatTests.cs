using System.Numerics;

namespace Dragonship.Tests;

public sealed class BoatTests : IDisposable
{
    readonly Stop game = new(Constant.LogisticsDialog, 19);

    public void Dispose() => game.Dispose();

    static SceneObject Game => Scenes.Find("JiuYuanXiaoChuan")!;
    static int Number(SceneObject root, string name) => int.Parse(root.FindDeep(name)!.GetComponent<Text>()!.Value.TrimStart('x'));

    /// <summary>How far the halves of the narrowest obstacle are apart.</summary>
    static float Gap => new[] { "Rocks", "Claws", "Logs" }.Min(gate => Game.FindDeep(gate)!.FindDeep("Right")!.Position.X - Game.FindDeep(gate)!.FindDeep("Left")!.Position.X);

    /// <summary>Plays to the end: sends a boat when the way is open and not closing, or just before it shuts.</summary>
    void Play(bool isCareful)
    {
        game.Until("开始救援").Wait(0.2f).Tap("开始救援");
        for (var last = 0f; Scenes.Find("JYXCBoatGameOverDialog") == null; last = Gap)
            if (isCareful ? Gap >= 200 && Gap >= last : Gap < 80 && Gap < last) game.Tap(new Vector2(540, 1000)).Wait(0.3f);
            else game.Wait(0.03f);
        game.Wait(1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_rescued_boat_is_paid_once_and_the_ship_sails_on(bool isCareful)
    {
        var before = TestPlayer.Data.mProps.Values.Sum();
        Play(isCareful);
        var paid = TestPlayer.Data.mProps.Values.Sum() - before;
        var result = Scenes.Find("JYXCBoatGameOverDialog")!;
        var rows = Enumerable.Range(0, 4).Select(row => result.FindDeep($"Row{row}")!).ToList();
        Assert.Equal(isCareful, Number(Game, "Rescued") >= 8);
        Assert.Equal(Number(Game, "Rescued"), rows.Sum(row => Number(row, "Alive")));
        Assert.Equal(paid, rows.Sum(row => Number(row, "Amount")));
        Assert.Equal(isCareful, paid > 0);
        game.Tap("收下谢礼").UntilGone("JiuYuanXiaoChuan");
        Assert.Equal((1, false, before + paid), (Stop.Route.eventIndex, Stop.Route.isArrived, TestPlayer.Data.mProps.Values.Sum()));
    }
}
