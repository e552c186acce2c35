using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A drawn glyph: its texels and, in pixels, its lower left corner from the pen's place, y up.</summary>
readonly record struct GlyphPicture(Placement? Placement, Vector2 Corner, Vector2 Size);

/// <summary>Draws each glyph once for every size, outline and quarter of a pixel in which it is needed.</summary>
sealed class GlyphPictures(TextureSheet sheet)
{
    readonly record struct Key(int Character, float Size, float Outline, float Shift);

    readonly Dictionary<Key, GlyphPicture> pictures = [];
    byte[] plain = [], thick = [];
    int filling;

    public int Filling
    {
        get
        {
            if (filling != sheet.Filling) pictures.Clear();
            return filling = sheet.Filling;
        }
    }

    /// <summary>All lengths in pixels. An outline above 0 asks for the thickened shape that lies below the glyph.</summary>
    public GlyphPicture Find(int character, float size, float outline, float shift)
    {
        var key = new Key(character, MathF.Round(size * 4) / 4, MathF.Round(outline * 4) / 4, shift);
        if (!pictures.TryGetValue(key, out var picture)) pictures[key] = picture = Draw(key);
        return picture;
    }

    /// <summary>So many zeros in a buffer that is used again and again.</summary>
    public static Span<byte> Blank(ref byte[] buffer, int length)
    {
        if (buffer.Length < length) buffer = new byte[2 * length];
        Array.Clear(buffer, 0, length);
        return buffer.AsSpan(0, length);
    }

    GlyphPicture Draw(Key key)
    {
        if (Fonts.FaceOf(key.Character) is not { } face) return default;
        var coverage = face.Draw(key.Character, key.Size, key.Shift, ref plain, out var left, out var top, out var width, out var height);
        if (coverage.Length == 0) return default;
        if (key.Outline > 0)
        {
            var reach = (int)MathF.Ceiling(key.Outline);
            coverage = Thicken(coverage, width, height, key.Outline, reach);
            (left, top, width, height) = (left - reach, top - reach, width + 2 * reach, height + 2 * reach);
        }
        return new(sheet.Place(coverage, width, height), new(left, -top - height), new(width, height));
    }

    /// <summary>Every texel takes the strongest coverage within the radius, so that the shape grows evenly and its edge stays soft.</summary>
    Span<byte> Thicken(ReadOnlySpan<byte> shape, int width, int height, float radius, int reach)
    {
        var wide = width + 2 * reach;
        var grown = Blank(ref thick, wide * (height + 2 * reach));
        for (var dy = -reach; dy <= reach; dy++)
            for (var dx = -reach; dx <= reach; dx++)
            {
                var weight = (int)(256 * Math.Clamp(radius + 0.5f - MathF.Sqrt(dx * dx + dy * dy), 0, 1));
                if (weight == 0) continue;
                for (var y = 0; y < height; y++)
                {
                    var from = shape.Slice(y * width, width);
                    var to = grown.Slice((y + reach + dy) * wide + reach + dx, width);
                    for (var x = 0; x < from.Length; x++) to[x] = Math.Max(to[x], (byte)(from[x] * weight >> 8));
                }
            }
        return grown;
    }
}
