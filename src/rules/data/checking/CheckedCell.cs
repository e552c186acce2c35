namespace Dragonship.Data;

/// <summary>A cell under test, with its surroundings.</summary>
public sealed record CheckedCell(CheckedTable Table, CSVRow Row, CSVRow? Before, string Column, bool IsList)
{
    public string Text => Row[Column];

    /// <summary>The entries of a list, or the cell as the only one.</summary>
    public string[] Entries { get; } = IsList ? CheckedTable.List(Row[Column]) : [Row[Column]];
}
