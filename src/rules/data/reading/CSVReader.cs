namespace Dragonship.Data;

/// <summary>
/// The text of a design table, cut into rows and cells: line 2 names the columns, lines 1 and 3 belong to the authors, rows follow. A comma
/// always ends a cell; nothing quotes it.
/// </summary>
public sealed class CSVReader(string file = "")
{
    public string File => file;

    public List<CSVRow> mDataArr { get; } = [];
    public string[] mNameStr { get; private set; } = [];
    public int mCloumn => mNameStr.Length;

    /// <summary>The line of the column names in the file.</summary>
    public int NameLine { get; private set; }

    /// <summary>What is wrong with the text's form, for the table to report.</summary>
    public List<ContentFault> Faults { get; } = [];

    public int GetRowCount() => mDataArr.Count;
    public CSVRow GetRow(int iIndex) => mDataArr[iIndex];

    /// <summary>Reads a table; false for an empty text. A row with too few or too many cells is left out.</summary>
    public bool LoadCSVFile(string? text)
    {
        if (string.IsNullOrEmpty(text)) return false;
        var lines = Lines(text);
        if (lines.Count < 2)
        {
            Faults.Add(new(file, 1, 1, "the second line must name the columns"));
            return true;
        }
        NameLine = lines[1].Number;
        ParseColumnName(lines[1].Text);
        for (var i = 3; i < lines.Count; i++) ParseRowData(lines[i].Text, lines[i].Number);
        return true;
    }

    void ParseColumnName(string line) => mNameStr = line.Split(',');

    void ParseRowData(string line, int number)
    {
        var cells = line.Split(',');
        if (cells.Length == mCloumn) mDataArr.Add(new(this, number, cells));
        else Faults.Add(new(file, number, 1, $"load csv file error: {cells.Length} cells, but {mCloumn} columns"));
    }

    // Empty lines do not count for the form of the table, but an author's editor counts them.
    static List<(int Number, string Text)> Lines(string text)
    {
        var lines = new List<(int, string)>();
        int start = 0, number = 1;
        for (var i = 0; i <= text.Length; i++)
        {
            if (i < text.Length && text[i] is not ('\r' or '\n')) continue;
            if (i > start) lines.Add((number, text[start..i]));
            start = i + 1;
            if (i < text.Length && !(text[i] == '\r' && i + 1 < text.Length && text[i + 1] == '\n')) number++;
        }
        return lines;
    }
}
