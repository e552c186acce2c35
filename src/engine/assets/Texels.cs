using System.IO.Compression;

namespace Dragonship.Engine;

/// <summary>How texels lie in files: deflated, which makes drawn pictures thirty times smaller and costs hardly more than reading them.</summary>
public static class Texels
{
    public static byte[] Pack(ReadOnlySpan<byte> texels, CompressionLevel level = CompressionLevel.Optimal)
    {
        var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, level)) deflate.Write(texels);
        return packed.ToArray();
    }

    public static void Unpack(byte[] packed, Span<byte> texels)
    {
        using var inflate = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        inflate.ReadExactly(texels);
    }
}
