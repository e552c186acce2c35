/*
 * Draws a smooth line through points with one cubic piece between each two neighbours. The
 * constructor checks the points and works out a slope for each, Parse comes to the same
 * constructor from text, and At only reads the three arrays, which share one index.
 */
using System.Globalization;

namespace Dragonship.Engine;

/// <summary>A smooth line through points, written as "0 0, 0.4 1.2, 1 1" (place and height). Outside of its ends it stays level.</summary>
public sealed class Curve
{
    readonly float[] places, heights, slopes;

    public Curve(params ReadOnlySpan<(float Place, float Height)> points)
    {
        if (points.Length == 0) throw new ArgumentException("A curve needs a point.");
        places = new float[points.Length];
        heights = new float[points.Length];
        slopes = new float[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            (places[i], heights[i]) = points[i];
            // Equal places are refused too, since the slopes and At divide by the distance between
            // neighbours.
            if (i > 0 && places[i] <= places[i - 1]) throw new ArgumentException("The points of a curve must go from left to right.");
        }
        // An inner point takes the slope between its two neighbours: in "0 0, 0.5 1, 1 1" the
        // middle one gets (1 - 0) / (1 - 0) = 1.
        for (var i = 1; i < points.Length - 1; i++)
            slopes[i] = (heights[i + 1] - heights[i - 1]) / (places[i + 1] - places[i - 1]);
        if (points.Length < 2) return;
        // An end has one neighbour, so it takes the slope of the straight line to it; two points
        // thus give a straight line.
        slopes[0] = Slope(0);
        slopes[^1] = Slope(points.Length - 2);
    }

    /// <summary>Reads the written form; a malformed one throws <see cref="FormatException"/>.</summary>
    public static Curve Parse(string text)
    {
        var points = new List<(float, float)>();
        foreach (var point in text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var numbers = point.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (numbers.Length != 2) throw new FormatException($"\"{point}\" is no point of a curve; write \"0.5 1.2\"");
            points.Add((float.Parse(numbers[0], CultureInfo.InvariantCulture), float.Parse(numbers[1], CultureInfo.InvariantCulture)));
        }
        try
        {
            return new(points.ToArray());
        }
        catch (ArgumentException e)
        {
            // Callers meet one kind of exception for bad text, including text without points.
            throw new FormatException(e.Message);
        }
    }

    public float At(float place)
    {
        if (place <= places[0]) return heights[0];
        if (place >= places[^1]) return heights[^1];
        // The ends are dealt with above, so the walk stops at the last piece at the latest.
        var i = 0;
        while (place > places[i + 1]) i++;
        var width = places[i + 1] - places[i];
        var x = (place - places[i]) / width;
        var (x2, x3) = (x * x, x * x * x);
        // Slopes are per unit of place, hence the width. With the points "0 0, 0.5 1, 1 1", place
        // 0.25 gives x = 0.5 and 0.5 + (2 * 0.125 - 1 * 0.125) * 0.5 = 0.5625.
        return heights[i] * (2 * x3 - 3 * x2 + 1) + heights[i + 1] * (3 * x2 - 2 * x3)
            + (slopes[i] * (x3 - 2 * x2 + x) + slopes[i + 1] * (x3 - x2)) * width;
    }

    float Slope(int i) => (heights[i + 1] - heights[i]) / (places[i + 1] - places[i]);
}
