using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>A drawn piece of a picture: the whole, a frame, a tile or a part of a figure. Left and top tell where it lies in the drawing.</summary>
sealed record Cell(string Name, int Left, int Top, int Width, int Height, string Hash, byte[] Packed)
{
    /// <summary>Takes a rectangle out of a drawing of the given width.</summary>
    public static Cell Cut(string name, ReadOnlySpan<uint> drawing, int drawingWidth, int left, int top, int width, int height)
    {
        var texels = new uint[width * height];
        for (var y = 0; y < height; y++) drawing.Slice((top + y) * drawingWidth + left, width).CopyTo(texels.AsSpan(y * width));
        var bytes = MemoryMarshal.AsBytes<uint>(texels);
        return new(name, left, top, width, height, $"{width}x{height}-{Convert.ToHexString(MD5.HashData(bytes))}", Texels.Pack(bytes));
    }

    public uint[] Unpack()
    {
        var texels = new uint[Width * Height];
        Texels.Unpack(Packed, MemoryMarshal.AsBytes(texels.AsSpan()));
        return texels;
    }

    public static void Save(string file, IReadOnlyCollection<Cell> cells)
    {
        using (var writer = new BinaryWriter(File.Create(file + ".new")))
        {
            writer.Write(cells.Count);
            foreach (var cell in cells)
            {
                writer.Write(cell.Name);
                writer.Write(cell.Left); writer.Write(cell.Top); writer.Write(cell.Width); writer.Write(cell.Height);
                writer.Write(cell.Hash);
                writer.Write(cell.Packed.Length); writer.Write(cell.Packed);
            }
        }
        File.Move(file + ".new", file, overwrite: true); // whoever is interrupted leaves no half file
    }

    public static Cell[] Load(string file)
    {
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)));
        var cells = new Cell[reader.ReadInt32()];
        for (var i = 0; i < cells.Length; i++)
            cells[i] = new(reader.ReadString(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadString(), reader.ReadBytes(reader.ReadInt32()));
        return cells;
    }
}
