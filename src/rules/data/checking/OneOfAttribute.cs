namespace Dragonship.Data;

/// <summary>The value stands in a column of another table, such as "Hero.HeroTypeID".</summary>
public sealed class OneOfAttribute(string column) : EntryRule
{
    protected override string? Fault(string entry, CheckedCell cell) =>
        cell.Table.All.Values(column) is var known && known.Contains(entry) ? null : $"{column} has no {entry}{ContentFaults.DidYouMean(entry, known)}";
}
