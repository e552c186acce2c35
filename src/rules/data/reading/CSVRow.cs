namespace Dragonship.Data;

/// <summary>One row of a table's text.</summary>
public sealed class CSVRow(CSVReader table, int line, string[] cells)
{
    public int Line => line;
    public IReadOnlyList<string> Cells => cells;

    /// <summary>The cell of a column, exactly as it stands.</summary>
    public string this[string column] =>
        Array.IndexOf(table.mNameStr, column) is var at and >= 0 ? cells[at] : throw new KeyNotFoundException($"{table.File} has no column {column}");

    /// <summary>Where a cell begins in its line, counted from 1 as editors do.</summary>
    public int Place(int column) => 1 + cells.Take(column).Sum(cell => cell.Length + 1);
}
