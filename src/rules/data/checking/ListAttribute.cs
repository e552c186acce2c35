using System.Globalization;

namespace Dragonship.Data;

/// <summary>The cell holds a list, its entries divided by ";".</summary>
public sealed class ListAttribute<T> : EntryRule
{
    // The game reads list entries through a 32-bit float, which is exact only up to here.
    const int MaxInt = 1 << 24;

    protected override string? Fault(string entry, CheckedCell cell)
    {
        if (entry == "" || entry != entry.Trim()) return "has an empty entry or a space";
        if (typeof(T) == typeof(int) && !(int.TryParse(entry, NumberStyles.AllowLeadingSign, null, out var number) && Math.Abs(number) <= MaxInt))
            return $"{entry} is no whole number up to {MaxInt}";
        if (typeof(T) == typeof(long) && !long.TryParse(entry, NumberStyles.None, null, out _)) return $"{entry} is no count";
        if (typeof(T) == typeof(float) && !float.TryParse(entry, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, null, out _))
            return $"{entry} is no number";
        return null;
    }
}
