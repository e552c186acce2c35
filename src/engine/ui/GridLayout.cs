using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Children in equal cells, line by line from the upper left. They take the size of the cells.</summary>
public sealed class GridLayout : Layout
{
    [Content] public Vector2 Cell { get; set; } = new(100);
    [Content] public Vector2 Gap { get; set; }

    /// <summary>Cells in a line; 0 = as many as fit the width.</summary>
    [Content] public int Columns { get; set; }

    protected override int Settings => HashCode.Combine(Cell, Gap, Columns);

    protected override Vector2 Place(UiRect rect, bool moves)
    {
        var children = Object.Children;
        var count = 0;
        for (var i = 0; i < children.Count; i++)
            if (Visible(children[i]) != null) count++;
        if (count == 0) return Vector2.Zero;
        var columns = Columns > 0 ? Columns : Math.Max(1, (int)((rect.Size.X - Padding.X - Padding.Z + Gap.X + 0.01f) / (Cell.X + Gap.X)));
        var lines = (count + columns - 1) / columns;
        columns = Math.Min(columns, count);
        var needed = new Vector2(columns, lines) * (Cell + Gap) - Gap;
        if (!moves) return needed;
        var start = Start(rect, needed);
        var at = 0;
        for (var i = 0; i < children.Count; i++)
        {
            if (Visible(children[i]) is not { } child) continue;
            child.Size = Cell;
            Put(child, start + new Vector2(at % columns, at / columns) * (Cell + Gap));
            at++;
        }
        return needed;
    }
}
