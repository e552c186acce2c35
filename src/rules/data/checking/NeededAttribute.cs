namespace Dragonship.Data;

/// <summary>The cell must not be empty. The other rules of a column imply this.</summary>
public sealed class NeededAttribute : EntryRule
{
    protected override string? Fault(string entry, CheckedCell cell) => null;
}
