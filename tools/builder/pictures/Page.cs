using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>A page as planned: which cells lie where on it.</summary>
sealed class Page(string path, int width, int height, int gutter, List<(Cell Cell, int X, int Y)> places)
{
    public TexturePage Texture { get; } = new(path, width, height);
    public IReadOnlyList<(Cell Cell, int X, int Y)> Places => places;

    /// <summary>Changes with everything that shows on the page.</summary>
    public string Signature => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(
        $"{width} {height} {gutter} {string.Join(' ', places.Select(place => $"{place.X},{place.Y},{place.Cell.Hash}"))}")));

    public byte[] Pack()
    {
        if (gutter == 0) return places[0].Cell.Packed; // a large picture that stands alone
        var texels = new uint[width * height];
        foreach (var (cell, x, y) in places) Copy(cell, texels, x, y);
        return Texels.Pack(MemoryMarshal.AsBytes<uint>(texels));
    }

    /// <summary>Copies a cell and draws its edge out into the gutter, so that neighbours that touch on the screen show no seam.</summary>
    void Copy(Cell cell, uint[] texels, int left, int top)
    {
        var source = cell.Unpack();
        for (var y = -gutter; y < cell.Height + gutter; y++)
        {
            var from = source.AsSpan(Math.Clamp(y, 0, cell.Height - 1) * cell.Width, cell.Width);
            var to = texels.AsSpan((top + y) * width + left - gutter, cell.Width + 2 * gutter);
            to[..gutter].Fill(from[0]);
            from.CopyTo(to[gutter..]);
            to[^gutter..].Fill(from[^1]);
        }
    }
}
