namespace Dragonship.Data;

/// <summary>What must hold between the rows of different tables, by subject.</summary>
abstract class TableRules
{
    CheckedTables tables;

    public void Check(CheckedTables all)
    {
        tables = all;
        Check();
    }

    protected abstract void Check();

    /// <summary>Reports a cell unless something holds.</summary>
    protected void Must(bool holds, object row, string column, string fault)
    {
        if (!holds) tables.Fault(row, column, fault);
    }

    /// <summary>Reports a table as a whole, for a row that is not there.</summary>
    protected void Must(bool holds, IStaticTable table, string fault)
    {
        if (!holds) tables[table.Name].Fault(fault);
    }

    /// <summary>The rows that the game asks for by name.</summary>
    protected void MustHave(IStaticTable table, string column, string ids)
    {
        var known = tables.Values($"{table.Name}.{column}");
        foreach (var id in ids.Split(' ')) Must(known.Contains(id), table, $"row {id} is missing");
    }

    /// <summary>Reports a whole file.</summary>
    protected void Fault(string file, string fault) => tables.Faults.Add(file, 0, 0, fault);

    protected CheckedJson? Open(string file) => CheckedJson.Open(file, tables.Faults);

    protected static string[] Texts(string cell) => CheckedTable.List(cell);
    protected static List<int> Ints(string cell) => Utils.ParseIntStrings(cell);

    /// <summary>Two numbers, the first not above the second.</summary>
    protected static bool IsRange(string cell) => Utils.ParseFloatStrings(cell) is [var from, var to] && from <= to;

    protected static bool IsRising(IEnumerable<int> numbers) => numbers.Zip(numbers.Skip(1)).All(pair => pair.First < pair.Second);
}
