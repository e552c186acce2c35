using System.Text.RegularExpressions;

namespace Dragonship.Data;

/// <summary>The player reads this text, in full-width punctuation and no longer than its place on the screen.</summary>
public sealed partial class ShownAttribute(int width = int.MaxValue) : EntryRule
{
    /// <summary>The first half-width sign among Chinese words, or null.</summary>
    public static string? HalfWidth(string text) => Sign().Match(text) is { Success: true } found ? found.Value : null;

    protected override string? Fault(string entry, CheckedCell cell)
    {
        if (entry.Length > width) return $"is {entry.Length} signs long, {width} fit";
        return HalfWidth(entry) is { } sign ? $"half-width \"{sign}\"" : null;
    }

    [GeneratedRegex("""[一-龥”]\s*[!?;:()]|[!?;:()]\s*[一-龥]|[一-龥]\.|\.\.\.|["']""")]
    private static partial Regex Sign();
}
