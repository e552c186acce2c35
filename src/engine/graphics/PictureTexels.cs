using System.Numerics;
using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>The texels of one picture, line by line from the top.</summary>
readonly ref struct PictureTexels(ReadOnlySpan<uint> texels, int stride, int width, int height)
{
    const int LeastArea = 150_000, StripHeight = 32;

    readonly ReadOnlySpan<uint> texels = texels;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>The picture of a sprite on its unpacked page.</summary>
    public static PictureTexels Of(Sprite sprite, PageTexels page)
    {
        var (across, down) = (sprite.Page.Width, sprite.Page.Height);
        var (left, top) = ((int)MathF.Round(sprite.Uv.X * across), (int)MathF.Round(sprite.Uv.Y * down));
        var (right, bottom) = ((int)MathF.Round(sprite.Uv.Z * across), (int)MathF.Round(sprite.Uv.W * down));
        return new(MemoryMarshal.Cast<byte, uint>(page.Bytes)[(top * across + left)..], across, right - left, bottom - top);
    }

    public ReadOnlySpan<uint> Line(int y) => texels.Slice(y * stride, Width);

    /// <summary>Makes one texel of four; the last ones of an odd line count twice. The result lies in the buffer, which grows if need be.</summary>
    public PictureTexels Halve(ref uint[] buffer)
    {
        var (width, height) = ((Width + 1) / 2, (Height + 1) / 2);
        var needed = width * height + Width + 1;
        if (buffer.Length < needed) buffer = new uint[needed];
        var halved = buffer.AsSpan(0, width * height);
        var mixed = buffer.AsSpan(width * height, Width + 1);
        for (var y = 0; y < height; y++)
        {
            MixLines(Line(2 * y), Line(Math.Min(2 * y + 1, Height - 1)), mixed);
            mixed[Width] = mixed[Width - 1];
            var line = halved.Slice(y * width, width);
            // Rounded down here and up above, so that the picture keeps its brightness.
            for (var x = 0; x < line.Length; x++)
            {
                var (a, b) = (mixed[2 * x], mixed[2 * x + 1]);
                line[x] = (a & b) + (((a ^ b) & 0xfefefefe) >> 1);
            }
        }
        return new(halved, width, width, height);
    }

    /// <summary>
    /// The strips that cover everything visible of a large picture with much emptiness, as fractions from the left, bottom, right and top;
    /// null when the whole is as good. Drifting foam fills the screen but hardly has texels.
    /// </summary>
    public Vector4[]? FindStrips()
    {
        if (Width * Height < LeastArea) return null;
        var strips = new List<Vector4>();
        var covered = 0;
        for (var top = 0; top < Height; top += StripHeight)
        {
            var bottom = Math.Min(top + StripHeight, Height);
            for (var left = 0; left < Width;)
            {
                var right = left;
                while (right < Width && !IsEmpty(right, top, Math.Min(right + StripHeight, Width), bottom)) right = Math.Min(right + StripHeight, Width);
                if (right > left)
                {
                    strips.Add(new(left / (float)Width, 1 - bottom / (float)Height, right / (float)Width, 1 - top / (float)Height));
                    covered += (right - left) * (bottom - top);
                }
                left = right + StripHeight;
            }
        }
        return covered < Width * Height * 3 / 4 ? [.. strips] : null;
    }

    /// <summary>Whether nothing shows in an area, nor just beside it, from where it would be smoothed in.</summary>
    bool IsEmpty(int left, int top, int right, int bottom)
    {
        (left, top, right, bottom) = (Math.Max(left - 1, 0), Math.Max(top - 1, 0), Math.Min(right + 1, Width), Math.Min(bottom + 1, Height));
        for (var y = top; y < bottom; y++)
            if (Line(y)[left..right].ContainsAnyExcept(0u)) return false;
        return true;
    }

    /// <summary>The mean of two lines, four bytes of each texel at once.</summary>
    static void MixLines(ReadOnlySpan<uint> a, ReadOnlySpan<uint> b, Span<uint> into)
    {
        var x = 0;
        for (; x <= a.Length - Vector<uint>.Count; x += Vector<uint>.Count)
        {
            var (left, right) = (new Vector<uint>(a[x..]), new Vector<uint>(b[x..]));
            ((left | right) - (((left ^ right) & new Vector<uint>(0xfefefefe)) >> 1)).CopyTo(into[x..]);
        }
        for (; x < a.Length; x++) into[x] = (a[x] | b[x]) - (((a[x] ^ b[x]) & 0xfefefefe) >> 1);
    }
}
