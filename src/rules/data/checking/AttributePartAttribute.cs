namespace Dragonship.Data;

/// <summary>The number names one part of an attribute: the attribute × 100 + 1 base, 2 more, 3 percent, 4 late more, 5 late percent.</summary>
public sealed class AttributePartAttribute : EntryRule
{
    public static bool IsPart(string entry) => int.TryParse(entry, out var code) && code > 10100 && code % 100 is >= 1 and <= 5;

    protected override string? Fault(string entry, CheckedCell cell) =>
        IsPart(entry) ? null : $"{entry} is no part of an attribute, which ends with 01 to 05";
}
