namespace Dragonship.Data;

/// <summary>No two rows agree in all of these columns.</summary>
public sealed class UniqueAttribute(params string[] columns) : RowsRule
{
    public override void Check(CheckedTable table)
    {
        foreach (var same in table.Rows.GroupBy(row => string.Join(" ", columns.Select(column => row[column]))))
            foreach (var row in same.Skip(1)) table.Fault(row, columns[^1], $"line {same.First().Line} says the same of {same.Key}");
    }
}
