using System.Text;

namespace Dragonship.Engine;

/// <summary>A character of a text with the colour of its run; null = the text's own.</summary>
readonly record struct MarkedRune(int Character, Color? Color);

/// <summary>
/// Reads &lt;color=#rrggbb&gt;…&lt;/color&gt;, and "red" by its name. A mark counts only with its partner; everything else stays what it is: text.
/// </summary>
static class Markup
{
    const string Opening = "<color=", Closing = "</color>";

    public static void Read(string text, List<MarkedRune> into)
    {
        if (!text.Contains(Closing, StringComparison.Ordinal))
        {
            AddRunes(text, null, into);
            return;
        }

        var marks = FindPairs(text);
        var colors = new Stack<Color?>([null]);
        var at = 0;
        foreach (var (start, length, color) in marks)
        {
            AddRunes(text.AsSpan(at, start - at), colors.Peek(), into);
            if (color != null) colors.Push(color);
            else colors.Pop();
            at = start + length;
        }
        AddRunes(text.AsSpan(at), null, into);
    }

    /// <summary>All marks that have a partner, in their order; a closing one has no colour.</summary>
    static List<(int Start, int Length, Color? Color)> FindPairs(string text)
    {
        var pairs = new List<(int Start, int Length, Color? Color)>();
        var open = new Stack<(int Start, int Length, Color? Color)>();
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            var rest = text.AsSpan(at);
            if (rest.StartsWith(Closing) && open.TryPop(out var opening))
            {
                pairs.Add(opening);
                pairs.Add((at, Closing.Length, null));
            }
            else if (rest.StartsWith(Opening) && rest.IndexOf('>') is > 0 and var end && TryReadColor(rest[Opening.Length..end].Trim('"'), out var color))
                open.Push((at, end + 1, color));
        }
        pairs.Sort(static (a, b) => a.Start.CompareTo(b.Start));
        return pairs;
    }

    static bool TryReadColor(ReadOnlySpan<char> name, out Color color) => Color.TryParse(name is "red" ? "#ff0000" : name, out color);

    static void AddRunes(ReadOnlySpan<char> text, Color? color, List<MarkedRune> into)
    {
        foreach (var rune in text.EnumerateRunes())
            if (rune.Value != '\r') into.Add(new(rune.Value, color));
    }
}
