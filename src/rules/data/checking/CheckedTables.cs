namespace Dragonship.Data;

/// <summary>All design tables under test, loaded anew.</summary>
public sealed class CheckedTables
{
    readonly Dictionary<string, CheckedTable> tables = [];
    readonly Dictionary<object, (CheckedTable Table, CSVRow Row)> places = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<string, HashSet<string>> columns = [];

    public CheckedTables(ContentFaults faults)
    {
        Faults = faults;
        foreach (var table in StaticDataInterface.Tables)
        {
            var before = faults.Found.Count;
            var text = table.Load(faults);
            if (!Assets.HasText($"CSV/{table.Name}.csv")) faults.Add($"CSV/{table.Name}.csv", 0, 0, "the table is missing");
            var check = tables[table.Name] = new(this, text, table.RowType);
            AreReadable &= faults.Found.Count == before;
            foreach (var (row, line) in table.Rows.Zip(text.mDataArr)) places[row] = (check, line);
        }
    }

    public ContentFaults Faults { get; }

    /// <summary>Whether the game could start with these tables, which all rules take for granted.</summary>
    public bool AreReadable { get; } = true;

    public IEnumerable<CheckedTable> Tables => tables.Values;
    public CheckedTable this[string table] => tables[table];

    /// <summary>Reports a cell of a row record.</summary>
    public void Fault(object row, string column, string fault) => places[row].Table.Fault(places[row].Row, column, fault);

    /// <summary>All values of a column, which is named as in "Hero.HeroTypeID".</summary>
    public HashSet<string> Values(string column)
    {
        if (columns.TryGetValue(column, out var values)) return values;
        var at = column.IndexOf('.');
        return columns[column] = [.. tables[column[..at]].Rows.Select(row => row[column[(at + 1)..]])];
    }
}
