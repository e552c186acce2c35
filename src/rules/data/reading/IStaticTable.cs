namespace Dragonship.Data;

/// <summary>What the registry and the content check need of every design table.</summary>
public interface IStaticTable
{
    string Name { get; }
    Type RowType { get; }
    IReadOnlyList<object> Rows { get; }

    /// <summary>Loads the table's file anew, reports what cannot be read and answers the text.</summary>
    CSVReader Load(ContentFaults faults);

    /// <summary>Replaces the rows by those of a text, such as a test's own small table.</summary>
    void Load(string text);

    void DeInit();
}
