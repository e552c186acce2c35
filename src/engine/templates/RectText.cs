using System.Globalization;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Rectangles as templates write them. The anchor is also the pivot; all numbers are screen units, y up:
/// <list type="bullet">
/// <item><c>top-right x y width height</c>, one of nine places of the parent</item>
/// <item><c>stretch left bottom right top</c>, distances from the parent's edges; without numbers it fills the parent</item>
/// <item><c>top-stretch left y right height</c> (also middle-, bottom-), as wide as the parent</item>
/// <item><c>left-stretch x bottom width top</c> (also center-, right-), as high as the parent</item>
/// </list>
/// Numbers left out at the end are 0; a picture whose place has no size gets its own.
/// </summary>
static class RectText
{
    static readonly Dictionary<string, Vector2> places = new()
    {
        ["bottom-left"] = new(0, 0), ["bottom"] = new(0.5f, 0), ["bottom-right"] = new(1, 0),
        ["left"] = new(0, 0.5f), ["center"] = new(0.5f, 0.5f), ["right"] = new(1, 0.5f),
        ["top-left"] = new(0, 1), ["top"] = new(0.5f, 1), ["top-right"] = new(1, 1),
    };

    static readonly Dictionary<string, float> wide = new() { ["bottom-stretch"] = 0, ["middle-stretch"] = 0.5f, ["top-stretch"] = 1 };
    static readonly Dictionary<string, float> high = new() { ["left-stretch"] = 0, ["center-stretch"] = 0.5f, ["right-stretch"] = 1 };

    public static bool HasNoSize(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 and < 4 } words && places.ContainsKey(words[0]);

    /// <summary>Sets the rectangle; answers what is wrong with the text, or null.</summary>
    public static string? Apply(string text, UiRect rect)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0) return "an empty rectangle";
        if (words.Length > 5) return $"{words.Length - 1} numbers in a rectangle, it has only 4";
        Span<float> n = stackalloc float[4];
        for (var i = 1; i < words.Length; i++)
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out n[i - 1])) return $"\"{words[i]}\" is no number";

        if (places.TryGetValue(words[0], out var place))
        {
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = place;
            rect.AnchoredPosition = new(n[0], n[1]);
            rect.SizeDelta = new(n[2], n[3]);
        }
        else if (words[0] == "stretch")
        {
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.One, new(0.5f));
            rect.OffsetMin = new(n[0], n[1]);
            rect.OffsetMax = new(-n[2], -n[3]);
        }
        else if (wide.TryGetValue(words[0], out var y))
        {
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, y), new(1, y), new(0.5f, y));
            rect.SizeDelta = new(-n[0] - n[2], n[3]);
            rect.AnchoredPosition = new((n[0] - n[2]) / 2, n[1]);
        }
        else if (high.TryGetValue(words[0], out var x))
        {
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(x, 0), new(x, 1), new(x, 0.5f));
            rect.SizeDelta = new(n[2], -n[1] - n[3]);
            rect.AnchoredPosition = new(n[0], (n[1] - n[3]) / 2);
        }
        else
        {
            return $"unknown anchor \"{words[0]}\"{ContentFaults.DidYouMean(words[0], [.. places.Keys, "stretch", .. wide.Keys, .. high.Keys])}";
        }
        return null;
    }
}
