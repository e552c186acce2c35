namespace Dragonship.Data;

/// <summary>The list has as many entries as another of the same row.</summary>
public sealed class SameLengthAttribute(string column) : CellRule
{
    public override string? Fault(CheckedCell cell) =>
        CheckedTable.List(cell.Row[column]).Length is var length && cell.Entries.Length != length ? $"{column} has {length} entries" : null;
}
