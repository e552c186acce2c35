using System.IO.MemoryMappedFiles;
using static StbTrueTypeSharp.StbTrueType;

namespace Dragonship.Engine;

/// <summary>One face of a font file. The file stays mapped, so only the glyphs that are used are ever read.</summary>
sealed unsafe class FontFace
{
    const float NotAsked = -1;
    const int WeightAt = 4, Light = 300;

    readonly stbtt_fontinfo info = new();
    readonly float[] advances = new float[char.MaxValue + 1];
    readonly bool isThin;

    public FontFace(string path, int face)
    {
        Path = path;
        var view = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read).CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* data = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref data);
        var offset = stbtt_GetFontOffsetForIndex(data, face);
        if (offset < 0 || stbtt_InitFont(info, data, offset) == 0) throw new InvalidDataException($"{path}: face {face} is not a readable font");
        var style = stbtt__find_table(data, (uint)offset, "OS/2");
        isThin = style > 0 && ttUSHORT(data + style + WeightAt) <= Light;
        Array.Fill(advances, NotAsked);
    }

    public string Path { get; }

    /// <summary>0 when the face does not have the character.</summary>
    public int GlyphOf(int character) => stbtt_FindGlyphIndex(info, character);

    /// <summary>How far the pen moves, in em.</summary>
    public float Advance(int character)
    {
        if (character >= advances.Length) return ReadAdvance(character);
        ref var advance = ref advances[character];
        if (advance == NotAsked) advance = ReadAdvance(character);
        return advance;
    }

    /// <summary>
    /// The coverage of a glyph at an em size in pixels, moved right by a part of a pixel, and its upper left corner from the pen's place,
    /// y down. It lies in the buffer, which grows if need be.
    /// </summary>
    public Span<byte> Draw(int character, float size, float shift, ref byte[] buffer, out int left, out int top, out int width, out int height)
    {
        var glyph = GlyphOf(character);
        var scale = stbtt_ScaleForMappingEmToPixels(info, size);
        int x0, y0, x1, y1;
        stbtt_GetGlyphBitmapBoxSubpixel(info, glyph, scale, scale, shift, 0, &x0, &y0, &x1, &y1);
        (left, top, width, height) = (x0, y0, x1 - x0, y1 - y0);
        if (width <= 0 || height <= 0) return [];
        var pixels = GlyphPictures.Blank(ref buffer, width * height);
        fixed (byte* into = pixels) stbtt_MakeGlyphBitmapSubpixel(info, into, width, height, width, scale, scale, shift, 0, glyph);
        // A font file with many weights shows its thinnest, whose strokes are hardly more than a shadow on most screens.
        if (isThin)
            foreach (ref var pixel in pixels) pixel = (byte)Math.Min(3 * pixel, byte.MaxValue);
        return pixels;
    }

    float ReadAdvance(int character)
    {
        int advance, bearing;
        stbtt_GetGlyphHMetrics(info, GlyphOf(character), &advance, &bearing);
        return advance * stbtt_ScaleForMappingEmToPixels(info, 1);
    }
}
