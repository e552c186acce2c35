using System.Globalization;

namespace Dragonship.Framework;

/// <summary>The band around a <see cref="RadarChart"/>; templates write "5 #ff0000".</summary>
public readonly record struct OutlineData(float width, Color color)
{
    public static OutlineData? Read(string text) =>
        text.Split(' ') is [var number, var tint] && float.TryParse(number, CultureInfo.InvariantCulture, out var width) && Color.TryParse(tint, out var color)
            ? new(width, color)
            : null;
}
