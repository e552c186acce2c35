using System.Runtime.InteropServices;
using Dragonship.Engine;
using SkiaSharp;
using Svg;
using Svg.Skia;

namespace Dragonship.Builder;

/// <summary>Turns SVGs into texels, one for each pixel of the drawing.</summary>
static class PictureDrawer
{
    /// <summary>Rises whenever pictures come out differently, so that all are drawn anew.</summary>
    public const int Version = 2;

    // On several threads of one process the library now and then draws a wrong picture without a word; several processes are fine.
    static readonly Lock oneAtATime = new();

    /// <summary>The picture's cells: "" is the whole, frames and tiles count from 1, parts of figures bear their names.</summary>
    public static List<Cell> Draw(string folder, PictureSource source)
    {
        lock (oneAtATime)
        {
            var svg = SvgDocument.Open<SvgDocument>(Path.Combine(folder, source.Path));
            using var bitmap = new SKBitmap(new SKImageInfo(source.Width, source.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var canvas = new SKCanvas(bitmap);
            var (width, height) = (bitmap.Width, bitmap.Height);
            var cells = new List<Cell>();

            var whole = DrawOn(canvas, bitmap, svg);
            if (source.Frames == 1) cells.Add(Cell.Cut("", whole, width, 0, 0, width, height));
            else CutGrid(source.Frames, 1);
            if (source.Tiles.Columns > 0) CutGrid(source.Tiles.Columns, source.Tiles.Rows);
            if (source.IsFigure) DrawParts();
            return cells;

            void CutGrid(int columns, int rows)
            {
                var texels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
                var (w, h) = (width / columns, height / rows);
                for (var i = 0; i < columns * rows; i++) cells.Add(Cell.Cut($"{i + 1}", texels, width, i % columns * w, i / columns * h, w, h));
            }

            void DrawParts()
            {
                var groups = svg.Children.OfType<SvgGroup>().Where(group => group.ID != null).ToDictionary(group => group.ID);
                foreach (var group in groups.Values) svg.Children.Remove(group); // hidden ones would cost as much as the visible one
                foreach (var part in source.Groups.Where(part => !part.Empty))
                {
                    var group = groups[part.Id];
                    group.Display = "inline";
                    svg.Children.Add(group);
                    var texels = DrawOn(canvas, bitmap, svg);
                    svg.Children.Remove(group);
                    if (FindInk(texels, width) is { Width: > 0 } ink) cells.Add(Cell.Cut(part.Id, texels, width, ink.Left, ink.Top, ink.Width, ink.Height));
                }
            }
        }
    }

    static ReadOnlySpan<uint> DrawOn(SKCanvas canvas, SKBitmap bitmap, SvgDocument svg)
    {
        canvas.Clear();
        using var picture = new SKSvg();
        if (picture.FromSvgDocument(svg) is { } drawing) canvas.DrawPicture(drawing);
        canvas.Flush();
        return MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
    }

    /// <summary>What is not empty, and a line around it so that its edge stays soft when it is turned.</summary>
    static SKRectI FindInk(ReadOnlySpan<uint> texels, int width)
    {
        var height = texels.Length / width;
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var y = 0; y < height; y++)
        {
            var line = texels.Slice(y * width, width);
            var first = line.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, line.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        return right == 0 ? default : new(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(width, right + 1), Math.Min(height, bottom + 1));
    }
}
