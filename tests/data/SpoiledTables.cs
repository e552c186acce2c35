namespace Dragonship.Tests;

/// <summary>
/// The tables of the game with faults put into them. Each line spoils one cell and says what the check must report of it:
/// "Table row.Column = cell → fault". A row is named by how its line begins; without a column the row is taken out. A line
/// without a fault only prepares another.
/// </summary>
sealed class SpoiledTables : IDisposable
{
    readonly ContentFolder content = new();
    readonly Dictionary<string, string[]> tables = [];
    readonly List<(string File, int Line, int Column, string Fault)> expected = [];
    readonly List<string> otherFaults = [];

    public SpoiledTables(string samples = "")
    {
        foreach (var sample in samples.Split('\n', StringSplitOptions.RemoveEmptyEntries)) Spoil(sample);
        foreach (var (file, lines) in tables) content.Write(file, string.Join('\n', lines));
        Assets.Folders = [.. Assets.Folders, .. GameTables.BuiltContent];
    }

    /// <summary>Spoils parts of another content file, each with what the check must report of it.</summary>
    public void Replace(string file, params (string Part, string By, string Fault)[] samples)
    {
        var text = File.ReadAllText(Path.Combine(GameTables.ContentFolder, file));
        foreach (var (part, by, fault) in samples)
        {
            Assert.Contains(part, text);
            text = text.Replace(part, by);
            otherFaults.Add(file + fault);
        }
        content.Write(file, text);
    }

    public List<string> Check()
    {
        var faults = new ContentFaults();
        new TableCheck().Check(faults);
        return [.. faults.Found.Select(fault => fault.ToString())];
    }

    /// <summary>The check reports every fault, at its very cell.</summary>
    public void AssertFound()
    {
        var found = Check();
        var missed = expected.Select(Report).Concat(otherFaults).Where(fault => !found.Exists(line => line.StartsWith(fault))).ToList();
        Assert.True(missed.Count == 0, $"Not found:\n{string.Join('\n', missed)}\n\nFound:\n{string.Join('\n', found)}");
    }

    public void Dispose() => content.Dispose();

    void Spoil(string sample)
    {
        var (change, fault) = Halves(sample, " → ");
        var (table, place) = Halves(change, " ");
        var (cell, value) = Halves(place, " = ");
        var (row, column) = Halves(cell, ".");
        var file = $"CSV/{table}.csv";
        if (!tables.TryGetValue(file, out var lines)) tables[file] = lines = File.ReadAllLines(Path.Combine(GameTables.ContentFolder, file));
        var line = Array.FindIndex(lines, text => text.StartsWith(row + ","));
        var at = Array.IndexOf(lines[1].Split(','), column);
        Assert.True(line >= 3 && at >= 0 == column.Length > 0, $"There is no {table} {row}.{column}");

        var cells = lines[line].Split(',');
        if (at >= 0) cells[at] = value;
        lines[line] = at >= 0 ? string.Join(',', cells) : "";
        if (fault != "") expected.Add((file, line, at, fault));
    }

    string Report((string File, int Line, int Column, string Fault) sample)
    {
        if (sample.Column < 0) return $"{sample.File}: {sample.Fault}";
        var (names, cells) = (tables[sample.File][1].Split(','), tables[sample.File][sample.Line].Split(','));
        var place = 1 + cells.Take(sample.Column).Sum(cell => cell.Length + 1);
        return $"{sample.File}({sample.Line + 1},{place}): {names[sample.Column]} \"{cells[sample.Column]}\": {sample.Fault}";
    }

    static (string, string) Halves(string text, string border) => text.Split(border, 2) is [var first, var second] ? (first, second) : (text, "");
}
