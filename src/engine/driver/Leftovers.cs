using System.Text.RegularExpressions;

namespace Dragonship.Engine;

/// <summary>What gets into words only by mistake: a placeholder, a mark that nobody read, a number that is none, a float's tail.</summary>
static partial class Leftovers
{
    [GeneratedRegex(@"\{\w+([:,][^{}]*)?\}|</?[A-Za-z][^<>]*>|</?color|NaN|Infinity|\d+\.\d{4,}|\d+E[+-]\d+")]
    private static partial Regex Leftover { get; }

    /// <summary>The first one in the words as they are drawn, or null.</summary>
    public static string? Find(string words)
    {
        if (!Leftover.IsMatch(words)) return null;
        var drawn = new List<MarkedRune>();
        Markup.Read(words, drawn);
        return Leftover.Match(string.Concat(drawn.Select(rune => char.ConvertFromUtf32(rune.Character)))) is { Success: true } match ? match.Value : null;
    }
}
