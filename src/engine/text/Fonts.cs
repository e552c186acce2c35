using System.Numerics;

namespace Dragonship.Engine;

/// <summary>Lays out text. Works without a window too, with the same metrics.</summary>
public static class Fonts
{
    const float LineHeightInEm = 1.2f;

    // Chinese characters stand from -0.12 to 0.88 em about the base line: this puts them into the middle of the line.
    const float BaseLineInEm = 0.22f;

    static readonly List<MarkedRune> runes = [];
    static readonly List<float> pens = [];
    static readonly List<int> lines = [];
    static readonly List<TextGlyph> glyphs = [];
    static List<FontFace>? faces;
    static List<(string Path, int Face)> others = [];

    /// <summary>What to do, in Latin letters, where no font of the system writes Chinese; else null.</summary>
    public static string? Advice => WritesChinese(FaceOf('船')) ? null : FontFinder.Advice;

    /// <summary>
    /// Breaks a text into lines no wider than <paramref name="maxWidth"/> and colours its marked runs (&lt;color=#rrggbb&gt;…&lt;/color&gt;);
    /// marks that are not well formed are shown as they stand.
    /// </summary>
    public static TextBlock Layout(string text, in TextStyle style, float maxWidth = float.PositiveInfinity)
    {
        Read(text);
        return Build(style, style.Size, maxWidth);
    }

    /// <summary>
    /// Best fit: the largest size from <paramref name="leastSize"/> to the style's own at which the text fits the box. Without
    /// <paramref name="wrap"/> the text keeps its own lines.
    /// </summary>
    public static TextBlock Fit(string text, in TextStyle style, Vector2 box, float leastSize, bool wrap = true)
    {
        Read(text);
        var (fits, tooLarge) = (MathF.Min(leastSize, style.Size), style.Size + 1);
        while (tooLarge - fits > 1)
        {
            var size = MathF.Floor((fits + tooLarge) / 2);
            if (size <= fits) break;
            var (width, height) = Measure(size, style.LineSpacing, wrap ? box.X : float.PositiveInfinity);
            if (width <= box.X + 0.1f && height <= box.Y) fits = size;
            else tooLarge = size;
        }
        return Build(style, fits, wrap ? box.X : float.PositiveInfinity);
    }

    /// <summary>The distance from one base line to the next for an em size.</summary>
    public static float LineHeight(float size) => size * LineHeightInEm;

    /// <summary>Puts a font file before those of the system, for all that is laid out from now on; false (logged) when it cannot be read.</summary>
    public static bool Prefer(string path)
    {
        faces ??= LoadFirst();
        if (faces.Count > 0 && faces[0].Path == path) return true;
        others.Insert(0, (path, 0));
        if (LoadNext() is not { } face) return false;
        faces.Remove(face);
        faces.Insert(0, face);
        World.OnReset(() => faces.Remove(face));
        return true;
    }

    /// <summary>The first font that has the character; null when there is none at all.</summary>
    internal static FontFace? FaceOf(int character)
    {
        faces ??= LoadFirst();
        foreach (var face in faces)
            if (face.GlyphOf(character) != 0) return face;
        while (others.Count > 0)
            if (LoadNext() is { } next && next.GlyphOf(character) != 0) return next;
        return faces.Count > 0 ? faces[0] : null;
    }

    static List<FontFace> LoadFirst()
    {
        faces = [];
        others = FontFinder.Find();
        while (faces.Count == 0 && others.Count > 0) LoadNext();
        if (!WritesChinese(FaceOf('船')) && FontFinder.FindUnknown().Select(Load).FirstOrDefault(WritesChinese) is { } face) faces.Insert(0, face);
        return faces;
    }

    static bool WritesChinese(FontFace? face) => face?.GlyphOf('船') > 0;

    static FontFace? LoadNext()
    {
        var next = Load(others[0]);
        others.RemoveAt(0);
        if (next != null) faces!.Add(next);
        return next;
    }

    static FontFace? Load((string Path, int Face) font)
    {
        try
        {
            return new(font.Path, font.Face);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException) // the last for an empty file
        {
            Log.Warning($"A font is skipped: {e.Message}");
            return null;
        }
    }

    /// <summary>Fills <see cref="runes"/> and, in em, where the pen stands before each of them.</summary>
    static void Read(string text)
    {
        runes.Clear();
        pens.Clear();
        Markup.Read(text, runes);
        var pen = 0f;
        foreach (var rune in runes)
        {
            pens.Add(pen);
            if (rune.Character != '\n') pen += FaceOf(rune.Character)?.Advance(rune.Character) ?? 1;
        }
        pens.Add(pen);
    }

    static (float Width, float Height) Measure(float size, float spacing, float maxWidth)
    {
        lines.Clear();
        LineBreaks.Find(runes, pens, maxWidth / size, lines);
        var widest = 0f;
        for (var line = 0; line < lines.Count; line++) widest = MathF.Max(widest, WidthOf(line));
        return (widest * size, Height(size, spacing));
    }

    static float Height(float size, float spacing) => LineHeight(size) * (1 + (lines.Count - 1) * spacing);

    /// <summary>The character after the last visible one of a line.</summary>
    static int EndOf(int line)
    {
        var end = line + 1 < lines.Count ? lines[line + 1] : runes.Count;
        while (end > lines[line] && runes[end - 1].Character is ' ' or '\n') end--;
        return end;
    }

    static float WidthOf(int line) => pens[EndOf(line)] - pens[lines[line]];

    static TextBlock Build(in TextStyle style, float size, float maxWidth)
    {
        var (width, height) = Measure(size, style.LineSpacing, maxWidth);
        glyphs.Clear();
        for (var line = 0; line < lines.Count; line++)
        {
            var (start, end) = (lines[line], EndOf(line));
            var free = width - WidthOf(line) * size;
            var x = style.Align switch { TextAlign.Center => free / 2, TextAlign.Right => free, _ => 0 };
            var y = height - LineHeight(size) * (1 + line * style.LineSpacing) + size * BaseLineInEm;
            for (var i = start; i < end; i++)
                if (runes[i].Character != ' ' && runes[i].Color is not { A: 0 })
                    glyphs.Add(new(runes[i].Character, new(x + (pens[i] - pens[start]) * size, y), runes[i].Color));
        }
        return new([.. glyphs])
        {
            Size = new(width, height),
            LineCount = lines.Count,
            FontSize = size,
            Color = style.Color,
            Outline = style.Outline,
            OutlineColor = style.OutlineColor,
        };
    }
}
