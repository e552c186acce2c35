using System.Reflection;

namespace Dragonship.Data;

/// <summary>The rows count up without a gap. If the table has a price, every step but the last costs something.</summary>
public sealed class LadderAttribute(string column, int first) : RowsRule
{
    /// <summary>The column that divides the table into ladders, whose rows stand together.</summary>
    public string? Of { get; init; }

    public override void Check(CheckedTable table)
    {
        var price = table.RowType.GetCustomAttribute<PriceAttribute>()?.Ids;
        foreach (var ladder in table.Rows.GroupBy(row => Of == null ? "" : row[Of]).Select(rows => rows.ToList()))
        {
            for (var i = 0; i < ladder.Count; i++)
            {
                var row = ladder[i];
                if (row[column] != (first + i).ToString()) table.Fault(row, column, $"{first + i} belongs here");
                else if (i > 0 && table.Rows[table.Rows.IndexOf(row) - 1] != ladder[i - 1]) table.Fault(row, Of!, "the rows must stand together");
                else if (price != null && i < ladder.Count - 1 && row[price] == "") table.Fault(row, price, "the next step has no price");
            }
        }
    }
}
