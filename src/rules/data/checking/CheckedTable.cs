using System.Reflection;

namespace Dragonship.Data;

/// <summary>A design table under test: its cells as the author wrote them, and a finger to point at each.</summary>
public sealed class CheckedTable(CheckedTables all, CSVReader text, Type rowType)
{
    public CheckedTables All => all;
    public Type RowType => rowType;
    public List<CSVRow> Rows => text.mDataArr;

    public static string[] List(string cell) => cell == "" ? [] : cell.Split(';');

    /// <summary>Reports a cell.</summary>
    public void Fault(CSVRow row, string column, string fault) =>
        all.Faults.Add(text.File, row.Line, row.Place(Array.IndexOf(text.mNameStr, column)), $"{column} \"{row[column]}\": {fault}");

    /// <summary>Reports the table as a whole, for a row that is not there.</summary>
    public void Fault(string fault) => all.Faults.Add(text.File, 0, 0, fault);

    /// <summary>Tries the rules that stand at the columns and at the table.</summary>
    public void Check()
    {
        foreach (var field in rowType.GetFields())
        {
            var rules = field.GetCustomAttributes<CellRule>().ToList();
            if (rules.Count == 0) continue;
            var isList = rules.Exists(rule => rule.GetType().IsGenericType);
            var orNone = field.IsDefined(typeof(OrNoneAttribute));
            for (var i = 0; i < Rows.Count; i++) Check(new(this, Rows[i], i > 0 ? Rows[i - 1] : null, field.Name, isList), rules, orNone);
        }
        foreach (var rule in rowType.GetCustomAttributes<RowsRule>()) rule.Check(this);
    }

    void Check(CheckedCell cell, List<CellRule> rules, bool orNone)
    {
        var isNone = orNone && cell.Text is "" or "0" or "-1";
        if (cell.Text == "" && !orNone) Fault(cell.Row, cell.Column, "must not be empty");
        else if (rules.Select(rule => isNone && rule is EntryRule ? null : rule.Fault(cell)).FirstOrDefault(fault => fault != null) is { } fault)
            Fault(cell.Row, cell.Column, fault);
    }
}
