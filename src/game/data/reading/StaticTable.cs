namespace Dragonship.Data;

/// <summary>A design table. Its rows keep the order of the file, and nothing changes them after loading.</summary>
public abstract class StaticTable<TRow>(string name) : IStaticTable where TRow : class, new()
{
    public string Name => name;

    /// <summary>All rows, in the order of the file.</summary>
    public abstract IReadOnlyList<TRow> Rows { get; }

    public int GetCount() => Rows.Count;

    /// <summary>Loads the table's file anew. What cannot be read is thrown as one list of places.</summary>
    public bool Init()
    {
        var faults = new ContentFaults();
        Load(faults);
        return faults.Found.Count == 0 ? true : throw new TableFaultException(faults);
    }

    public void Load(ContentFaults faults)
    {
        try
        {
            Fill(Read(), faults);
        }
        catch (FormatException e)
        {
            faults.Add($"CSV/{name}.csv", 1, 1, e.Message);
        }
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
        var binder = new RowBinder<TRow>(reader, faults);
        for (var i = 0; i < reader.GetRowCount(); i++)
        {
            if (Add(binder.Read(reader.GetRow(i))) is { } fault) faults.Add(reader.File, reader.GetRow(i).Line, 1, fault);
        }
    }
}
