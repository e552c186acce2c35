using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// The glyph pictures of a text block for one size on the window. A text at rest gets glyphs of exactly its size on whole pixels; while it
/// moves or grows, those that it has are drawn as they come, for new ones every frame would cost too much.
/// </summary>
sealed class DrawnText
{
    /// <summary>A glyph in pixels from the block's lower left corner.</summary>
    public readonly record struct Glyph(Placement Placement, Vector2 Min, Vector2 Max, Color? Color);

    const int FirstWideCharacter = 0x2e80;

    // Glyphs that are enlarged by more than this look blurred even in motion.
    const float MostStretch = 1.25f;

    readonly Glyph[] shapes, outlines;
    float scale;
    Vector2 fraction;
    int filling = -1;
    (Vector2 Place, float Scale) last;

    public DrawnText(TextBlock block)
    {
        shapes = new Glyph[block.Glyphs.Length];
        outlines = block.Outline > 0 ? new Glyph[shapes.Length] : [];
    }

    public ReadOnlySpan<Glyph> Shapes => shapes.AsSpan(0, Count);
    public ReadOnlySpan<Glyph> Outlines => outlines.AsSpan(0, Math.Min(Count, outlines.Length));

    /// <summary>Pixels for each unit of the block.</summary>
    public float Scale => scale;
    int Count { get; set; }

    /// <summary>Chooses the glyphs for a block whose lower left corner stands on <paramref name="place"/> of the window, in pixels.</summary>
    public void Update(TextBlock block, GlyphPictures pictures, Vector2 place, float wanted, float usual)
    {
        var rests = last == (place, wanted);
        last = (place, wanted);
        var isNew = filling != pictures.Filling;
        if (!isNew && wanted <= scale * MostStretch && (!rests || scale == wanted && fraction == Fraction(place))) return;

        // A dialog that pops up starts tiny: draw it at the size that it will have.
        scale = !isNew || MathF.Abs(wanted / usual - 1) < 0.01f ? wanted : MathF.Max(wanted, usual);
        fraction = Fraction(place);
        filling = pictures.Filling;
        Count = 0;
        foreach (var glyph in block.Glyphs)
        {
            var pen = glyph.Pen * scale + fraction;
            var wide = glyph.Character >= FirstWideCharacter;
            var x = wide ? MathF.Round(pen.X) : MathF.Floor(pen.X);
            var shift = wide ? 0 : MathF.Floor((pen.X - x) * 4) / 4;
            var corner = new Vector2(x, MathF.Round(pen.Y)) - fraction;
            var shape = pictures.Find(glyph.Character, block.FontSize * scale, 0, shift);
            if (shape.Placement == null) continue;
            if (outlines.Length > 0) outlines[Count] = Place(pictures.Find(glyph.Character, block.FontSize * scale, block.Outline * scale, shift));
            shapes[Count++] = Place(shape);

            Glyph Place(GlyphPicture picture) => new(picture.Placement!, corner + picture.Corner, corner + picture.Corner + picture.Size, glyph.Color);
        }
    }

    static Vector2 Fraction(Vector2 place) => new(place.X - MathF.Floor(place.X), place.Y - MathF.Floor(place.Y));
}
