/*
 * Turns the text rows of a table into typed records by reflection. The constructor matches fields
 * to columns once and reports missing or doubled columns; Read then uses that match for every row
 * and lets Parse convert the cells. Both report to the same ContentFaults and carry on, so one
 * load gathers many faults, while a field type that Parse does not know throws.
 */
using System.Globalization;
using System.Reflection;

namespace Dragonship.Data;

/// <summary>Fills row records: each public field takes the cell of the column with its name. Columns without a field are ignored.</summary>
sealed class RowBinder<TRow> where TRow : class, new()
{
    static readonly FieldInfo[] fields = typeof(TRow).GetFields();

    readonly CSVReader table;
    readonly ContentFaults faults;
    readonly int[] columns;

    public RowBinder(CSVReader table, ContentFaults faults)
    {
        (this.table, this.faults) = (table, faults);
        // Holds at each field's index the column to read, -1 if missing; of two columns with one
        // name the first is read.
        columns = [.. fields.Select(field => Array.IndexOf(table.mNameStr, field.Name))];
        for (var i = 0; i < fields.Length; i++)
        {
            if (columns[i] < 0)
                faults.Add(table.File, table.NameLine, 1, $"column {fields[i].Name} is missing{ContentFaults.DidYouMean(fields[i].Name, table.mNameStr)}");
        }
        foreach (var name in table.mNameStr.Where(n => n != "").GroupBy(n => n).Where(n => n.Count() > 1))
            faults.Add(table.File, table.NameLine, 1, $"column {name.Key} stands here {name.Count()} times");
    }

    public TRow Read(CSVRow row)
    {
        var record = new TRow();
        for (var i = 0; i < fields.Length; i++)
        {
            if (columns[i] < 0) continue;
            var cell = row.Cells[columns[i]];
            // Null from Parse means an unreadable cell: the fault is noted and the field keeps its
            // default.
            if (Parse(cell, fields[i].FieldType) is { } value) fields[i].SetValue(record, value);
            else faults.Add(table.File, row.Line, row.Place(columns[i]), $"{fields[i].Name}: \"{cell}\" is no {Word(fields[i].FieldType)}");
        }
        return record;
    }

    // Numbers read the same in every country; an empty cell is 0.
    static object? Parse(string cell, Type type)
    {
        var culture = CultureInfo.InvariantCulture;
        if (type == typeof(string)) return cell;
        // Any other text, even an empty cell, is false and reports no fault.
        if (type == typeof(bool)) return cell.ToUpperInvariant() == "TRUE";
        if (type == typeof(int)) return cell == "" ? 0 : int.TryParse(cell, NumberStyles.Integer, culture, out var whole) ? whole : null;
        if (type == typeof(float))
            return cell == "" ? 0f : float.TryParse(cell, NumberStyles.Float | NumberStyles.AllowThousands, culture, out var number) ? number : null;
        if (type != typeof(long)) throw new NotSupportedException($"{typeof(TRow).Name}: no cell can hold a {type.Name}");
        if (cell == "") return 0L;
        if (long.TryParse(cell, NumberStyles.Integer, culture, out var count)) return count;
        // Text that is no plain integer gets a second try: "1.5E3" gives 1500, and "2.9" gives 2
        // because the cast drops the fraction. Beyond the range of long the answer is null.
        return decimal.TryParse(cell, NumberStyles.Any, culture, out var exact) && Math.Abs(exact) < long.MaxValue ? (long)exact : null;
    }

    static string Word(Type type) => type == typeof(float) ? "number" : "whole number";
}
