using System.Numerics;
using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>Thickens the shape of a glyph, for the outline that lies below it.</summary>
sealed class GlyphOutline
{
    const int Full = 256;

    byte[] lines = [], faint = [], band = [], grown = [];

    /// <summary>
    /// Every texel takes the strongest coverage within the radius, so that the shape grows evenly and its edge stays soft. The result has
    /// <paramref name="reach"/> more texels on each side.
    /// </summary>
    public Span<byte> Draw(ReadOnlySpan<byte> shape, int width, int height, float radius, out int reach)
    {
        reach = (int)MathF.Ceiling(radius);
        // The lines are as long as those of the result, so that the whole shape can be moved by any way at once.
        var wide = width + 2 * reach;
        var lines = GlyphPictures.Blank(ref this.lines, wide * height - 2 * reach);
        for (var y = 0; y < height; y++) shape.Slice(y * width, width).CopyTo(lines[(y * wide)..]);
        var faint = GlyphPictures.Blank(ref this.faint, lines.Length);
        var band = GlyphPictures.Blank(ref this.band, wide * height);
        var grown = GlyphPictures.Blank(ref this.grown, wide * (height + 2 * reach));

        // The rows of the disc widen from its ends to its middle. So the shape, drawn out to a band as wide as the row, only ever grows, and
        // the work does not go by the square of the radius.
        var half = 0;
        for (var dy = reach; dy >= 0; dy--)
        {
            var above = grown[((reach - dy) * wide)..];
            var below = grown[((reach + dy) * wide)..];
            for (var dx = 0; dx <= reach; dx++)
            {
                var weight = (int)(Full * Math.Clamp(radius + 0.5f - MathF.Sqrt(dx * dx + dy * dy), 0, 1));
                if (weight == 0) break;
                if (weight < Full)
                {
                    Fade(lines, weight, faint);
                    Add(faint, above, reach, dx);
                    Add(faint, below, reach, dx);
                }
                else if (dx >= half)
                {
                    Add(lines, band, reach, dx);
                    half = dx + 1;
                }
            }
            Add(band, above);
            Add(band, below);
        }
        return grown;
    }

    /// <summary>Lays a shape over another, so far to the left and to the right of the middle.</summary>
    static void Add(ReadOnlySpan<byte> shape, Span<byte> to, int middle, int aside)
    {
        Add(shape, to[(middle - aside)..]);
        Add(shape, to[(middle + aside)..]);
    }

    /// <summary>Of each two texels the stronger one stays.</summary>
    static void Add(ReadOnlySpan<byte> shape, Span<byte> to)
    {
        var vectors = MemoryMarshal.Cast<byte, Vector<byte>>(shape);
        var results = MemoryMarshal.Cast<byte, Vector<byte>>(to);
        for (var i = 0; i < vectors.Length; i++) results[i] = Vector.Max(results[i], vectors[i]);
        for (var i = vectors.Length * Vector<byte>.Count; i < shape.Length; i++) to[i] = Math.Max(to[i], shape[i]);
    }

    static void Fade(ReadOnlySpan<byte> shape, int weight, Span<byte> to)
    {
        var vectors = MemoryMarshal.Cast<byte, Vector<byte>>(shape);
        var results = MemoryMarshal.Cast<byte, Vector<byte>>(to);
        for (var i = 0; i < vectors.Length; i++)
        {
            Vector.Widen(vectors[i], out var low, out var high);
            results[i] = Vector.Narrow((low * (ushort)weight) >> 8, (high * (ushort)weight) >> 8);
        }
        for (var i = vectors.Length * Vector<byte>.Count; i < shape.Length; i++) to[i] = (byte)(shape[i] * weight >> 8);
    }
}
