using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Lays out text. Works without a window too, with the same metrics.</summary>
public static partial class Fonts
{
    /// <summary>
    /// Breaks a text into lines no wider than <paramref name="maxWidth"/> and colours its marked runs (&lt;color=#rrggbb&gt;…&lt;/color&gt;);
    /// marks that are not well formed are shown as they stand.
    /// </summary>
    public static TextBlock Layout(string text, in TextStyle style, float maxWidth = float.PositiveInfinity) => throw new NotImplementedException();

    /// <summary>
    /// Best fit: the largest size from <paramref name="leastSize"/> to the style's own at which the text fits the box. Without
    /// <paramref name="wrap"/> the text keeps its own lines.
    /// </summary>
    public static TextBlock Fit(string text, in TextStyle style, Vector2 box, float leastSize, bool wrap = true) => throw new NotImplementedException();

    /// <summary>The distance from one base line to the next for an em size.</summary>
    public static float LineHeight(float size) => size * 1.2f;
}
