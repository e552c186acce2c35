/*
 * Computes a checksum byte by byte through a 256-entry table, built once before first use and only
 * read afterwards.
 */
using System.Text;

namespace Dragonship.Framework;

/// <summary>The usual CRC-32 (polynomial 0xEDB88320, reflected).</summary>
public static class Crc32
{
    static readonly uint[] crcTable = MakeTable();

    public static uint GetCrc32(string text) => GetCrc32(Encoding.UTF8.GetBytes(text));

    public static uint GetCrc32(ReadOnlySpan<byte> bytes)
    {
        var crc = uint.MaxValue;
        // The shift binds tighter than the xor, so the remaining 24 bits move down before the
        // table entry is mixed in.
        foreach (var b in bytes) crc = crcTable[(byte)(crc ^ b)] ^ crc >> 8;
        // Empty input gives 0.
        return ~crc;
    }

    static uint[] MakeTable()
    {
        var made = new uint[256];
        for (uint i = 0; i < 256; i++)
        {
            var entry = i;
            for (var bit = 0; bit < 8; bit++) entry = (entry & 1) == 0 ? entry >> 1 : 0xEDB88320 ^ entry >> 1;
            made[i] = entry;
        }
        return made;
    }
}
