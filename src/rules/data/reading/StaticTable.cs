namespace Dragonship.Data;

/// <summary>A design table. Its rows keep the order of the file, and nothing changes them after loading.</summary>
public abstract class StaticTable<TRow>(string name) : IStaticTable where TRow : class, new()
{
    public string Name => name;
    public Type RowType => typeof(TRow);

    /// <summary>All rows, in the order of the file.</summary>
    public abstract IReadOnlyList<TRow> Rows { get; }
    IReadOnlyList<object> IStaticTable.Rows => Rows;

    public int GetCount() => Rows.Count;

    /// <summary>Loads the table's file anew. What cannot be read is thrown as one list of places.</summary>
    public bool Init()
    {
        var faults = new ContentFaults();
        Load(faults);
        return faults.Found.Count == 0 ? true : throw new TableFaultException(faults);
    }

    public CSVReader Load(ContentFaults faults)
    {
        var reader = Read();
        Fill(reader, faults);
        return reader;
    }

    public abstract void DeInit();

    /// <summary>Replaces the rows by those of a text, such as a test's own small table.</summary>
    public void Load(string text)
    {
        var faults = new ContentFaults();
        var reader = new CSVReader($"CSV/{name}.csv");
        reader.LoadCSVFile(text);
        Fill(reader, faults);
        if (faults.Found.Count > 0) throw new TableFaultException(faults);
    }

    protected virtual CSVReader Read() => StaticDataInterface.LoadCSV(name);

    protected abstract string? Add(TRow row);

    void Fill(CSVReader reader, ContentFaults faults)
    {
        DeInit();
        foreach (var fault in reader.Faults) faults.Add(fault.File, fault.Line, fault.Column, fault.Text);
        if (reader.mCloumn == 0) return;
        var binder = new RowBinder<TRow>(reader, faults);
        for (var i = 0; i < reader.GetRowCount(); i++)
        {
            if (Add(binder.Read(reader.GetRow(i))) is { } fault) faults.Add(reader.File, reader.GetRow(i).Line, 1, fault);
        }
    }
}
