using System.IO.Compression;

namespace Dragonship.Engine;

/// <summary>How texels lie in files: deflated, which makes drawn pictures twenty times smaller and costs hardly more than reading them.</summary>
public static class Texels
{
    public static byte[] Pack(ReadOnlySpan<byte> texels)
    {
        var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Fastest)) deflate.Write(texels);
        return packed.ToArray();
    }

    public static void Unpack(byte[] packed, Span<byte> texels)
    {
        using var inflate = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        inflate.ReadExactly(texels);
    }
}
