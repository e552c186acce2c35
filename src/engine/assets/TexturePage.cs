using Microsoft.Win32.SafeHandles;

namespace Dragonship.Engine;

/// <summary>
/// A page of pictures: a file of texels, four bytes each (red, green, blue, alpha, the colours multiplied by alpha), line by line from the
/// top. The window reads from it what it first draws; headless runs never do.
/// </summary>
public sealed class TexturePage(string path, int width, int height)
{
    const int TexelSize = 4;

    SafeFileHandle? file;

    public string Path { get; } = path;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Copies a rectangle of texels. Each line begins <paramref name="stride"/> bytes after the one before it.</summary>
    public void Read(int left, int top, int columns, int lines, Span<byte> into, int stride)
    {
        file ??= File.OpenHandle(Assets.FindFile(Path) ?? throw new FileNotFoundException($"no page \"{Path}\": build the content"));
        for (var line = 0; line < lines; line++)
        {
            var at = ((top + line) * (long)Width + left) * TexelSize;
            if (RandomAccess.Read(file, into.Slice(line * stride, columns * TexelSize), at) < columns * TexelSize)
                throw new EndOfStreamException($"page \"{Path}\" is cut off: build the content");
        }
    }
}
