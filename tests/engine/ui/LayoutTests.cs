/*
 * Checks where column, row and grid layouts put their children and when they do so. A layout runs
 * at once through Layouts.Rebuild or in the next World.Step after a change, and otherwise leaves
 * positions alone. Tests build boxes in a fresh UiWorld, trigger one of the two ways and compare
 * sizes and positions.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class LayoutTests : IDisposable
{
    readonly UiWorld ui = new();

    public void Dispose() => ui.Dispose();

    [Fact]
    public void A_fitted_column_has_its_height_right_after_the_rebuild_and_hidden_rows_take_no_place()
    {
        var column = ui.Box("Column", 0, 0, 200, 10);
        // The pivot at the top left makes the column grow downwards, so rows have negative
        // heights.
        column.Rect!.Pivot = new(0, 1);
        column.AddComponent<VerticalLayout>().Gap = 10;
        column.AddComponent<ContentFitter>();
        var rows = Enumerable.Range(0, 4).Select(i => ui.Box($"Row{i}", 0, 0, 200, 100, column)).ToList();
        rows[1].SetActive(false);

        Layouts.Rebuild(column);
        // Three visible rows and two gaps: 3 * 100 + 2 * 10 = 320. With the fourth row back it is
        // 430.
        Assert.Equal(320, column.Rect.Height);
        // A row's position is its lower edge; adding its height of 100 gives the upper one.
        Assert.Equal([0f, -110, -220], rows.Where(r => r.ActiveSelf).Select(r => r.LocalPosition.Y + 100));

        rows[1].SetActive(true);
        World.Step();
        Assert.Equal(430, column.Rect.Height);
        Assert.Equal(-430, rows[3].LocalPosition.Y);
    }

    [Fact]
    public void A_row_may_be_moved_by_a_tween_until_something_changes()
    {
        var line = ui.Box("Line", 0, 0, 500, 100);
        line.AddComponent<HorizontalLayout>();
        var first = ui.Box("First", 0, 0, 100, 100, line);
        var second = ui.Box("Second", 0, 0, 100, 100, line);
        World.Step();
        // Plays the part of a tween. The next step must keep this place, as nothing in the row has
        // changed; hiding First then pulls Second back to the start.
        second.LocalPosition = new(300, 20, 0);
        World.Step();
        Assert.Equal(new(300, 20, 0), second.LocalPosition);
        first.SetActive(false);
        World.Step();
        Assert.Equal(Vector3.Zero, second.LocalPosition);
    }

    /// <summary>
    /// Inside the padding 340 by 980 are left. Three cells need 320, so they share one line, whose
    /// y is 1020 - 20 - 100 = 900. With two columns the third cell drops by 110 to 790. Centred,
    /// the block of 210 by 210 starts at 20 + (340 - 210) / 2 = 85 and 20 + (980 - 210) / 2 = 405.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 20, 900)] // three fit into the width
    [InlineData(2, 0, 1, 20, 790)]
    [InlineData(2, 0.5f, 0.5f, 85, 405)]
    public void A_grid_breaks_its_lines_and_stands_where_it_is_aligned(int columns, float alignX, float alignY, float x, float y)
    {
        var grid = ui.Box("Grid", 0, 0, 380, 1020);
        var layout = grid.AddComponent<GridLayout>();
        (layout.Cell, layout.Gap, layout.Padding) = (new(100), new(10), new(20));
        (layout.Columns, layout.Align) = (columns, new(alignX, alignY));
        var cells = Enumerable.Range(0, 3).Select(i => ui.Box($"Cell{i}", 0, 0, 50, 50, grid)).ToList();
        World.Step();
        // The third cell shows both where a line starts and how many lines there are.
        Assert.Equal(new(columns == 0 ? x + 220 : x, y), new Vector2(cells[2].Position.X, cells[2].Position.Y));
        // The boxes were made 50 by 50, so the layout sets the size as well as the place.
        Assert.Equal(new(100), cells[2].Rect!.Size);
    }
}
