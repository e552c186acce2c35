using SkiaSharp;
using Svg.Skia;

namespace Dragonship.Builder;

/// <summary>Draws the icon of the window once more, in all sizes and in one file, as Windows wants it inside the program.</summary>
static class ProgramIcon
{
    const string Picture = "Common/Frame/window_icon.svg";
    const int HeaderLength = 6, EntryLength = 16;

    static readonly int[] sizes = [16, 24, 32, 48, 64, 128, 256];

    public static int Write(string contentFolder, string file)
    {
        using var drawing = new SKSvg();
        if (drawing.Load(Path.Combine(contentFolder, Picture)) is not { } whole) throw new IOException($"{Picture} cannot be drawn");
        var pictures = sizes.Select(size => Draw(drawing, size / whole.CullRect.Width)).ToList();

        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var icon = new BinaryWriter(File.Create(file));
        foreach (var word in (ushort[])[0, 1, (ushort)sizes.Length]) icon.Write(word); // 1 = an icon, no pointer
        var place = HeaderLength + EntryLength * sizes.Length;
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            foreach (var part in (byte[])[(byte)size, (byte)size, 0, 0]) icon.Write(part); // 256 is written as 0
            foreach (var word in (ushort[])[1, 32]) icon.Write(word); // one plane, bits of a texel
            icon.Write(picture.Length);
            icon.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures) icon.Write(picture);
        return 0;
    }

    static byte[] Draw(SKSvg drawing, float scale)
    {
        using var png = new MemoryStream();
        drawing.Save(png, SKColors.Transparent, SKEncodedImageFormat.Png, 100, scale, scale);
        return png.ToArray();
    }
}
