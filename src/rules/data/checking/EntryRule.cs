namespace Dragonship.Data;

/// <summary>What must hold for each entry of a list cell, or for the cell itself in a column without lists.</summary>
public abstract class EntryRule : CellRule
{
    public override string? Fault(CheckedCell cell) => cell.Entries.Select(entry => Fault(entry, cell)).FirstOrDefault(fault => fault != null);

    protected abstract string? Fault(string entry, CheckedCell cell);
}
