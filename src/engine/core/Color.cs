/*
 * Holds a colour as four floats, with arithmetic and a parser for hexadecimal notation. Nothing
 * clamps the channels, so results may leave the range 0 to 1.
 */
using System.Globalization;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A colour with its opacity, 0 to 1 each, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White rather than black beneath the zero opacity, so that a blend from White to Clear fades
    /// without darkening.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    public static Color FromBytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);
    public Color WithAlpha(float alpha) => this with { A = alpha };
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Lerp(Color from, Color to, float part)
    {
        // A part outside 0 to 1 is not clamped and goes past the ends.
        var mixed = Vector4.Lerp(new(from.R, from.G, from.B, from.A), new(to.R, to.G, to.B, to.A), part);
        return new(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }

    /// <summary>Reads #rgb, #rrggbb or #rrggbbaa.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length == 0 || text[0] != '#') return false;
        text = text[1..];
        if (!uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)) return false;
        switch (text.Length)
        {
            // Times 17 doubles the hex digit: 8 becomes 136, which is 88 in hex, and f becomes
            // 255.
            case 3: color = FromBytes((int)(value >> 8 & 15) * 17, (int)(value >> 4 & 15) * 17, (int)(value & 15) * 17); return true;
            case 6: color = FromBytes((int)(value >> 16 & 255), (int)(value >> 8 & 255), (int)(value & 255)); return true;
            case 8: color = FromBytes((int)(value >> 24), (int)(value >> 16 & 255), (int)(value >> 8 & 255), (int)(value & 255)); return true;
            // Other lengths fail even if their digits are valid, and leave the colour white.
            default: return false;
        }
    }
}
