using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>
/// One large texture that takes in every picture and glyph when it is first drawn, whatever page it comes from. So a whole frame is
/// nearly always a single draw call. Very large pictures get textures of their own.
/// </summary>
sealed class TextureSheet : IDisposable
{
    const int Side = 4096;
    const int LargestArea = 1_500_000; // texels
    const long FramesKept = 60 * 20;   // for large pictures that nobody draws
    const long FramesBetweenFillings = 300;

    readonly GraphicsDevice device;
    readonly Texture2D texture;
    readonly Skyline skyline = new(Side);
    readonly List<Placement> alone = [];
    readonly UnpackedPages pages = new();
    uint[] buffer = [], halved = [], halvedBefore = [];
    bool isFull;
    long frame, filledAt;

    public TextureSheet(GraphicsDevice device)
    {
        this.device = device;
        texture = new(device, Side, Side);
        White = PlaceWhite();
    }

    /// <summary>A spot without a picture, for plain areas.</summary>
    public Placement White { get; private set; }

    /// <summary>Rises when the sheet was emptied; what was placed before must be placed anew.</summary>
    public int Filling { get; private set; }

    /// <summary>Makes room if the last frame found none, and drops large pictures that are out of use.</summary>
    public void BeginFrame()
    {
        frame++;
        pages.BeginFrame();
        if (isFull && frame - filledAt > FramesBetweenFillings)
        {
            (isFull, filledAt) = (false, frame);
            skyline.Clear();
            Filling++;
            White = PlaceWhite();
        }
        for (var i = alone.Count - 1; i >= 0; i--)
        {
            if (frame - alone[i].LastFrame < FramesKept) continue;
            alone[i].Texture!.Dispose();
            alone[i].Texture = null;
            alone.RemoveAt(i);
        }
    }

    /// <summary>Tells that a picture may soon come into sight.</summary>
    public void Expect(Sprite sprite) => pages.Begin(sprite);

    /// <summary>A picture, halved so many times. Small pictures would flicker if they were drawn from all their texels.</summary>
    public Placement Find(Sprite sprite, int halvings)
    {
        ref var placement = ref sprite.Placements[halvings];
        if (placement == null || !Holds(placement)) placement = Place(sprite, halvings);
        placement.LastFrame = frame;
        return placement;
    }

    /// <summary>The light along the inner edge of a picture.</summary>
    public Placement FindRim(Sprite sprite)
    {
        if (sprite.Rim is { } rim && Holds(rim)) return rim;
        if (Unpack(sprite) is not { } page) return sprite.Rim = new() { IsMissing = true };
        var picture = PictureTexels.Of(sprite, page);
        return sprite.Rim = Place(RimLight.Draw(picture), picture.Width, picture.Height);
    }

    /// <summary>Takes in a shape by how much it covers each texel.</summary>
    public Placement Place(ReadOnlySpan<byte> coverage, int width, int height)
    {
        var framed = Reserve(width, height);
        framed.Clear();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                framed[(y + 1) * (width + 2) + x + 1] = coverage[y * width + x] * 0x01010101u;
        return Upload(width, height, new(width, height));
    }

    public void Dispose()
    {
        pages.Dispose();
        texture.Dispose();
        foreach (var placement in alone) placement.Texture!.Dispose();
    }

    bool Holds(Placement placement) => placement.IsMissing || placement.Texture != null && (placement.Texture != texture || placement.Filling == Filling);

    Placement Place(Sprite sprite, int halvings)
    {
        if (Unpack(sprite) is not { } page) return new() { IsMissing = true };

        var picture = PictureTexels.Of(sprite, page);
        var size = new Vector2(picture.Width, picture.Height);
        for (; halvings > 0; halvings--)
        {
            picture = picture.Halve(ref halved);
            (halved, halvedBefore) = (halvedBefore, halved);
            size /= 2;
        }

        // The frame repeats the outermost texels, so that pictures that touch show no seam.
        var framed = Reserve(picture.Width, picture.Height);
        var stride = picture.Width + 2;
        for (var y = -1; y <= picture.Height; y++)
        {
            var from = picture.Line(Math.Clamp(y, 0, picture.Height - 1));
            var to = framed.Slice((y + 1) * stride, stride);
            from.CopyTo(to[1..]);
            (to[0], to[^1]) = (from[0], from[^1]);
        }
        var placement = Upload(picture.Width, picture.Height, size);
        placement.Strips = picture.FindStrips();
        return placement;
    }

    byte[]? Unpack(Sprite sprite)
    {
        try
        {
            return pages.Read(sprite.Page);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Error($"{sprite.Path}: {e.Message}");
            return null;
        }
    }

    Placement PlaceWhite()
    {
        var white = Place([255, 255, 255, 255], 2, 2);
        var (x, y) = ((white.Uv.X + white.Uv.Z) / 2, (white.Uv.Y + white.Uv.W) / 2);
        white.Uv = new(x, y, x, y);
        return white;
    }

    /// <summary>The buffer for a picture with a frame of one texel around it.</summary>
    Span<uint> Reserve(int width, int height)
    {
        var size = (width + 2) * (height + 2);
        if (buffer.Length < size) buffer = new uint[Math.Max(size, 1 << 18)];
        return buffer.AsSpan(0, size);
    }

    /// <summary>Puts the buffer on the card. <paramref name="size"/> is what the picture really covers of it, in texels.</summary>
    Placement Upload(int width, int height, Vector2 size)
    {
        var (x, y) = (0, 0);
        var isAlone = width * height > LargestArea;
        if (!isAlone && !skyline.TryPlace(width + 2, height + 2, out x, out y)) (isFull, isAlone, x, y) = (true, true, 0, 0);

        var target = isAlone ? new Texture2D(device, width + 2, height + 2) : texture;
        target.SetData(0, new(x, y, width + 2, height + 2), buffer, 0, (width + 2) * (height + 2));
        float across = target.Width, down = target.Height;
        var placement = new Placement
        {
            Texture = target,
            Uv = new((x + 1) / across, (y + 1) / down, (x + 1 + size.X) / across, (y + 1 + size.Y) / down),
            Filling = Filling,
            LastFrame = frame,
        };
        if (isAlone) alone.Add(placement);
        return placement;
    }
}
