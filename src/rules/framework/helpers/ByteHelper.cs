/*
 * Converts byte arrays to hex or text and writes integers into a buffer the caller owns. No state
 * is kept: the readers return new strings, while the writers change the given array in place and
 * throw when too few bytes remain after the offset.
 */
using System.Buffers.Binary;
using System.Text;

namespace Dragonship.Framework;

public static class ByteHelper
{
    public static string ToHex(byte b) => b.ToString("X2");
    public static string ToHex(byte[] bytes) => Convert.ToHexString(bytes);
    public static string ToHex(byte[] bytes, int offset, int count) => Convert.ToHexString(bytes, offset, count);
    /// <summary>
    /// Formats byte by byte, so the format must carry its own width: 10 gives "0a" with "x2" but
    /// only "a" with "x", which would blur the borders between bytes.
    /// </summary>
    public static string ToHex(byte[] bytes, string format) => string.Concat(bytes.Select(b => b.ToString(format)));

    public static string ToStr(byte[] bytes) => Encoding.Default.GetString(bytes);
    public static string ToStr(byte[] bytes, int index, int count) => Encoding.Default.GetString(bytes, index, count);
    public static string Utf8ToStr(byte[] bytes) => Encoding.UTF8.GetString(bytes);
    public static string Utf8ToStr(byte[] bytes, int index, int count) => Encoding.UTF8.GetString(bytes, index, count);

    // Least significant byte first.
    public static void WriteTo(byte[] bytes, int offset, uint number) => BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(offset), number);
    /// <summary>
    /// Negative numbers go out in two's complement: -2 becomes FE FF FF FF.
    /// </summary>
    public static void WriteTo(byte[] bytes, int offset, int number) => BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(offset), number);
    public static void WriteTo(byte[] bytes, int offset, ushort number) => BinaryPrimitives.WriteUInt16LittleEndian(bytes.AsSpan(offset), number);
    public static void WriteTo(byte[] bytes, int offset, short number) => BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(offset), number);
    public static void WriteTo(byte[] bytes, int offset, byte number) => bytes[offset] = number;
}
