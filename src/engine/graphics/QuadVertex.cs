using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>A corner as the graphics card gets it: its place (-1 to 1 over the window), its texel, and what the shader makes of that.</summary>
[StructLayout(LayoutKind.Sequential)]
struct QuadVertex : IVertexType
{
    /// <summary>x, y and u, v.</summary>
    public Vector4 Place;

    /// <summary>Eight numbers from -1 to 1: the factors of the texel, then the share of its opacity that is added to the colour.</summary>
    public Vector128<short> Mix;

    static readonly VertexDeclaration declaration = new(
        new VertexElement(0, VertexElementFormat.Vector4, VertexElementUsage.Position, 0),
        new VertexElement(16, VertexElementFormat.NormalizedShort4, VertexElementUsage.TextureCoordinate, 0),
        new VertexElement(24, VertexElementFormat.NormalizedShort4, VertexElementUsage.TextureCoordinate, 1));

    public static VertexDeclaration Declaration => declaration;
    readonly VertexDeclaration IVertexType.VertexDeclaration => declaration;

    public static Vector128<short> Pack(Vector4 factor, Vector4 added)
    {
        var most = new Vector4(short.MaxValue);
        var (low, high) = (Vector4.Clamp(factor, -Vector4.One, Vector4.One) * most, Vector4.Clamp(added, -Vector4.One, Vector4.One) * most);
        return Vector128.Narrow(Vector128.ConvertToInt32(low.AsVector128()), Vector128.ConvertToInt32(high.AsVector128()));
    }

    public static QuadVertex Lerp(in QuadVertex a, in QuadVertex b, float part)
    {
        var (lowA, highA) = Vector128.Widen(a.Mix);
        var (lowB, highB) = Vector128.Widen(b.Mix);
        return new() { Place = Vector4.Lerp(a.Place, b.Place, part), Mix = Vector128.Narrow(Between(lowA, lowB), Between(highA, highB)) };

        Vector128<int> Between(Vector128<int> from, Vector128<int> to) =>
            Vector128.ConvertToInt32(Vector128.ConvertToSingle(from) + Vector128.ConvertToSingle(to - from) * part);
    }
}
