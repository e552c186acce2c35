using System.Security.Cryptography;

namespace Dragonship.Framework;

public static class MD5Helper
{
    /// <summary>The digest of a whole file in lower-case letters.</summary>
    public static string FileMD5(string filePath)
    {
        using var file = File.OpenRead(filePath);
        return ByteHelper.ToHex(MD5.HashData(file), "x2");
    }
}
