using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Makes a picture ready for the graphics card: halved as often as needed, with a frame of one texel that repeats the outermost ones, so
/// that pictures that touch show no seam.
/// </summary>
sealed class PictureFraming
{
    const int LargeArea = 300_000; // texels

    uint[] halved = [], halvedBefore = [];

    /// <summary>Line by line with the frame; longer than needed.</summary>
    public uint[] Texels { get; private set; } = [];

    /// <summary>Without the frame.</summary>
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>What the picture really covers, in texels: a halved one may end within its last texel.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>See <see cref="PictureTexels.FindStrips"/>.</summary>
    public Vector4[]? Strips { get; private set; }

    /// <summary>Whether a picture takes long to make ready, and leaves a hole where it is missing.</summary>
    public static bool IsLarge(Sprite sprite) => sprite.Size.X * sprite.Size.Y > LargeArea;

    public PictureFraming Frame(Sprite sprite, PageTexels page, int halvings)
    {
        var picture = PictureTexels.Of(sprite, page);
        var size = new Vector2(picture.Width, picture.Height);
        for (; halvings > 0; halvings--)
        {
            picture = picture.Halve(ref halved);
            (halved, halvedBefore) = (halvedBefore, halved);
            size /= 2;
        }

        var framed = Reserve(picture.Width, picture.Height);
        var stride = picture.Width + 2;
        for (var y = -1; y <= picture.Height; y++)
        {
            var from = picture.Line(Math.Clamp(y, 0, picture.Height - 1));
            var to = framed.Slice((y + 1) * stride, stride);
            from.CopyTo(to[1..]);
            (to[0], to[^1]) = (from[0], from[^1]);
        }
        (Size, Strips) = (size, picture.FindStrips());
        return this;
    }

    /// <summary>The room for a picture of this size with its frame.</summary>
    public Span<uint> Reserve(int width, int height)
    {
        (Width, Height, Size, Strips) = (width, height, new(width, height), null);
        var size = (width + 2) * (height + 2);
        if (Texels.Length < size) Texels = new uint[size];
        return Texels.AsSpan(0, size);
    }
}
