/*
 * Turns a rectangle, a sprite and a fill amount into the quads and triangles that Image.Paint
 * needs. KeepAspect and Cut only compute a smaller rectangle; Slices, Tiles and Radial draw
 * through the painter. Corners stay in the object's local units, with y upwards, and the matrix
 * goes along to the painter unchanged. Nothing is kept between calls.
 */
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>The ways in which an image covers its rectangle.</summary>
static class ImageShapes
{
    public static (Vector2 Min, Vector2 Max) KeepAspect(Vector2 min, Vector2 max, Vector2 picture)
    {
        // The smaller ratio wins so that both sides fit: a 50 x 50 picture in 200 x 100 gets scale
        // 2 and stands centred as 100 x 100.
        var scale = Math.Min((max.X - min.X) / picture.X, (max.Y - min.Y) / picture.Y);
        var (middle, half) = ((min + max) / 2, picture * scale / 2);
        return (middle - half, middle + half);
    }

    /// <summary>The part of a rectangle that a straight fill covers.</summary>
    public static (Vector2 Min, Vector2 Max) Cut(Vector2 min, Vector2 max, FillMethod method, FillOrigin origin, float amount)
    {
        var size = max - min;
        // A radial method matches no case, so the rectangle comes back whole.
        switch (method)
        {
            case FillMethod.Horizontal when origin == FillOrigin.Right: min.X = max.X - size.X * amount; break;
            case FillMethod.Horizontal: max.X = min.X + size.X * amount; break;
            case FillMethod.Vertical when origin == FillOrigin.Top: min.Y = max.Y - size.Y * amount; break;
            case FillMethod.Vertical: max.Y = min.Y + size.Y * amount; break;
        }
        return (min, max);
    }

    public static void Slices(Painter painter, Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, FillMethod method, FillOrigin origin,
        float amount, Color tint, in SpriteEffects effects)
    {
        var border = sprite.Border;
        if (amount <= 0) return;
        if (amount < 1)
        {
            // The ends of a bar stay round: it grows from its two borders on.
            var size = max - min;
            // The share of the length that both borders take: borders of 20 and 20 on a width of
            // 200 give 0.2, so an amount of 0.05 still shows 0.2.
            var least = method == FillMethod.Vertical ? (border.Y + border.W) / size.Y : (border.X + border.Z) / size.X;
            (min, max) = Cut(min, max, method, origin, Math.Max(amount, Math.Min(least, 1)));
        }
        // Borders that do not fit shrink together.
        var shrink = Math.Min(1, Math.Min((max.X - min.X) / Math.Max(border.X + border.Z, 1e-3f), (max.Y - min.Y) / Math.Max(border.Y + border.W, 1e-3f)));
        Span<float> xs = [min.X, min.X + border.X * shrink, max.X - border.Z * shrink, max.X];
        Span<float> ys = [min.Y, min.Y + border.Y * shrink, max.Y - border.W * shrink, max.Y];
        // Texture cuts use the unshrunk borders, so a corner that lacks room is squeezed, not
        // cropped.
        Span<float> us = [0, border.X / sprite.Size.X, 1 - border.Z / sprite.Size.X, 1];
        Span<float> vs = [0, border.Y / sprite.Size.Y, 1 - border.W / sprite.Size.Y, 1];
        for (var y = 0; y < 3; y++)
        {
            // Rows and columns without extent, such as the middle when the borders meet, draw
            // nothing.
            if (ys[y + 1] - ys[y] < 1e-3f) continue;
            for (var x = 0; x < 3; x++)
                if (xs[x + 1] - xs[x] >= 1e-3f)
                    painter.Quad(sprite, place, new(xs[x], ys[y]), new(xs[x + 1], ys[y + 1]), new(us[x], vs[y], us[x + 1], vs[y + 1]), tint, effects);
        }
    }

    public static void Tiles(Painter painter, Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, Color tint, in SpriteEffects effects)
    {
        var tile = sprite.Size;
        for (var y = min.Y; y < max.Y; y += tile.Y)
            for (var x = min.X; x < max.X; x += tile.X)
            {
                var from = new Vector2(x, y);
                // The last tile is cut, not squeezed: 250 units with tiles of 100 end in one of 50
                // that shows half the picture.
                var size = Vector2.Min(tile, max - from);
                painter.Quad(sprite, place, from, from + size, new(0, 0, size.X / tile.X, size.Y / tile.Y), tint, effects);
            }
    }

    /// <summary>A pie of the picture, measured on its square so that the corners come at odd eighths whatever the shape.</summary>
    public static void Radial(Painter painter, Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, FillOrigin origin, bool clockwise, float amount, Color tint)
    {
        // Angles are in turns, counterclockwise from the right.
        var start = origin switch { FillOrigin.Right => 0f, FillOrigin.Left => 0.5f, FillOrigin.Bottom => 0.75f, _ => 0.25f };
        var turn = clockwise ? -1 : 1;
        var middle = new Vector2(0.5f);
        for (var at = 0f; at < amount;)
        {
            // Each wedge ends at the next corner, because a triangle across one would cut it off:
            // 0.3 gives 0 to 0.125 and 0.125 to 0.3. The small addend keeps rounding at a corner
            // from yielding the same place again, which would never end the loop.
            var next = Math.Min(amount, (MathF.Floor((at + 0.125f) * 4 + 1e-4f) + 1) / 4 - 0.125f);
            Vector2 a = OnEdge(start + turn * at), b = OnEdge(start + turn * next);
            painter.Triangle(sprite, place, Place(middle), Place(a), Place(b), middle, a, b, tint);
            at = next;
        }

        Vector2 Place(Vector2 part) => min + (max - min) * part;

        static Vector2 OnEdge(float turns)
        {
            var (sin, cos) = MathF.SinCos(turns * MathF.Tau);
            // Dividing by the longer component pushes the circle out to the square: an eighth of a
            // turn lands on (1, 1).
            return new Vector2(cos, sin) * (0.5f / Math.Max(Math.Abs(cos), Math.Abs(sin))) + new Vector2(0.5f);
        }
    }
}
