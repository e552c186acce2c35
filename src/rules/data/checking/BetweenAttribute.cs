namespace Dragonship.Data;

/// <summary>The number lies between two others or is one of them.</summary>
public class BetweenAttribute(double least, double most) : EntryRule
{
    protected override string? Fault(string entry, CheckedCell cell)
    {
        if (!double.TryParse(entry, out var number)) return $"{entry} is no number";
        return number < least ? $"must be at least {least}" : number > most ? $"must be at most {most}" : null;
    }
}
