/*
 * Checks the formation grid, the scene in which designers write formations, and the counter for
 * rows of hits, on templates that are created directly instead of through SeaGame. The test
 * framework makes a new instance for each case, so the constructor sets the asset folder before it
 * and Dispose resets the world after it.
 */
using System.Numerics;
using Dragonship.Sea;

namespace Dragonship.Tests;

public sealed class FormationTests : IDisposable
{
    public FormationTests() => Assets.Folders = GameTables.BuiltContent;

    public void Dispose() => World.Reset();

    /// <summary>
    /// Cells are the product of the two numbers, as 4;3 gives 12. The layout 5;5 is not known to
    /// the grid and leaves no cell on.
    /// </summary>
    [Theory]
    [InlineData("2;2", 4)]
    [InlineData("4;3", 12)]
    [InlineData("6;4", 24)]
    [InlineData("5;5", 0)]
    public void A_layout_switches_on_its_cells_only(string layout, int cells)
    {
        var grid = Templates.Create("Common/Piece/FormationGrid.prefab")!.GetComponent<BattlePositionGroupComponent>()!;
        // The full layout comes first, so the second call must also switch cells off: 2;2 has to
        // leave 4 of 24.
        grid.InitByBattleGrids("6;4");
        grid.InitByBattleGrids(layout);
        Assert.Equal(cells, grid.Object.GetComponentsInChildren<BattlePositionComponent>().Count(cell => cell.Object.ActiveSelf));
        if (cells == 0) return;
        var corner = grid.GetComByBasePos(new(2, 1, 0))!;
        // A point a little off the centre and at another depth still belongs to the cell.
        Assert.Same(corner, grid.GetComByWorldPos(corner.GetWorldPos() + new Vector3(0.1f, 0.1f, 7)));
        Assert.Null(grid.GetComByWorldPos(new(50, 0, 0)));
    }

    [Fact]
    public void What_designers_type_becomes_a_formation()
    {
        var desk = Templates.Create("Scene/FormationScene.scene")!;
        World.Run(0.1);
        desk.FindDeep("Cell10")!.GetComponent<InputField>()!.Value = "101";
        desk.FindDeep("Cell21")!.GetComponent<InputField>()!.Value = "3";
        new Driver().Tap("生成");
        // Each filled cell becomes column, row and number, joined by bars; Cell10 with 101 gives
        // 1&0&101.
        Assert.Equal("1&0&101|2&1&3", desk.FindDeep("Result")!.GetComponent<InputField>()!.Value);
        new Driver().Tap("清空").Tap("生成");
        Assert.Equal("", desk.FindDeep("Result")!.GetComponent<InputField>()!.Value);
    }

    [Theory]
    [InlineData(9, 1f, false)]
    [InlineData(10, 1.15f, false)]
    [InlineData(20, 1.3f, true)]
    public void A_row_of_hits_grows_and_wins_a_star(int hits, float scale, bool star)
    {
        using var player = new TestPlayer();
        var sea = Templates.Create("Scene/MainScene.scene")!;
        var banners = sea.GetComponentInChildren<BattleShowInfoManager>()!;
        banners.ChangeHitPaintNum(hits);
        var group = sea.FindDeep("Hits")!;
        Assert.Equal(scale, group.LocalScale.X, 3);
        Assert.Equal(star, group.Find("Star")!.ActiveSelf);
    }
}
