using System.Numerics;

namespace Dragonship.Engine;

/// <summary>The slanting band of light of a sweep: two strips that are brightest where they meet.</summary>
static class SweepBand
{
    public const int MostCorners = 8;

    // Of the width that it runs across; over the height it leans by twice as much.
    const float HalfWidth = 0.14f;

    /// <summary>
    /// The corners of the left (-1) or right (1) strip within a piece of the picture, each with its brightness as z; answers how many.
    /// </summary>
    public static int Cut(in SpriteEffects effects, Vector2 min, Vector2 max, int side, Span<Vector3> corners)
    {
        var area = effects.SweepArea == default ? new(min, max.X, max.Y) : effects.SweepArea;
        var middle = effects.Sweep * (1 + 4 * HalfWidth) - 2 * HalfWidth;
        ReadOnlySpan<Vector3> piece = [Corner(min.X, min.Y), Corner(max.X, min.Y), Corner(max.X, max.Y), Corner(min.X, max.Y)];
        Span<Vector3> lit = stackalloc Vector3[MostCorners];
        return Keep(lit[..Keep(piece, lit, 0, 1)], corners, 1, -1);

        Vector3 Corner(float x, float y)
        {
            var part = new Vector2((x - area.X) / (area.Z - area.X), (y - area.Y) / (area.W - area.Y));
            return new(x, y, 1 - side * (part.X - middle - (2 * part.Y - 1) * HalfWidth) / HalfWidth);
        }
    }

    /// <summary>Keeps of a shape what is brighter (1) or darker (-1) than a limit.</summary>
    static int Keep(ReadOnlySpan<Vector3> shape, Span<Vector3> into, float limit, int way)
    {
        var length = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            var (from, to) = (shape[i], shape[(i + 1) % shape.Length]);
            var (a, b) = ((from.Z - limit) * way, (to.Z - limit) * way);
            if (a >= 0) into[length++] = from;
            if (a >= 0 != b >= 0) into[length++] = Vector3.Lerp(from, to, a / (a - b));
        }
        return length;
    }
}
