namespace Dragonship.Data;

/// <summary>The number never falls from row to row.</summary>
public sealed class RisingAttribute : CellRule
{
    /// <summary>The column that divides the table into groups, each of which begins anew.</summary>
    public string? Of { get; init; }

    public override string? Fault(CheckedCell cell)
    {
        if (cell.Before is not { } before || Of != null && before[Of] != cell.Row[Of]) return null;
        return double.TryParse(cell.Text, out var now) && double.TryParse(before[cell.Column], out var last) && now < last ? $"falls below the {last} of the row before" : null;
    }
}
