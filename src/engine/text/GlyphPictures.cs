using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A drawn glyph: its texels and, in pixels, its lower left corner from the pen's place, y up.</summary>
readonly record struct GlyphPicture(Placement? Placement, Vector2 Corner, Vector2 Size);

/// <summary>Draws each glyph once for every size, outline and quarter of a pixel in which it is needed.</summary>
sealed class GlyphPictures(TextureSheet sheet)
{
    readonly record struct Key(int Character, float Size, float Outline, float Shift);

    readonly Dictionary<Key, GlyphPicture> pictures = [];
    readonly GlyphOutline outlines = new();
    byte[] plain = [];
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
            coverage = outlines.Draw(coverage, width, height, key.Outline, out var reach);
            (left, top, width, height) = (left - reach, top - reach, width + 2 * reach, height + 2 * reach);
        }
        return new(sheet.Place(coverage, width, height), new(left, -top - height), new(width, height));
    }
}
