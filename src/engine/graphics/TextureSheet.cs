using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>A page whose texels lie ready in memory.</summary>
sealed record UnpackedPage(TexturePage Page, byte[] Texels)
{
    public long LastFrame { get; set; }
}

/// <summary>
/// One large texture that takes in every picture and glyph when it is first drawn, whatever page it comes from. So a whole frame is
/// nearly always a single draw call. Very large pictures get textures of their own.
/// </summary>
sealed class TextureSheet : IDisposable
{
    const int Side = 4096;
    const int LargestArea = 1_500_000; // texels
    const int TexelSize = 4;
    const long FramesKept = 60 * 20;     // for large pictures that nobody draws
    const long FramesUnpacked = 60 * 10; // for the texels of pages from which nobody takes any more
    const long FramesBetweenFillings = 300;

    readonly GraphicsDevice device;
    readonly Texture2D texture;
    readonly Skyline skyline = new(Side);
    readonly List<Placement> alone = [];
    readonly List<UnpackedPage> pages = [];
    byte[] buffer = [];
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
        for (var i = pages.Count - 1; i >= 0; i--)
        {
            if (frame - pages[i].LastFrame < FramesUnpacked) continue;
            pages[i].Page.Handle = null;
            pages.RemoveAt(i);
        }
    }

    /// <summary>Whether a placement still holds.</summary>
    public bool Holds(Placement placement) => placement.Texture != null && (placement.Texture != texture || placement.Filling == Filling);

    /// <summary>A picture, halved so many times. Small pictures would flicker if they were drawn from all their texels.</summary>
    public Placement Find(Sprite sprite, int halvings)
    {
        ref var placement = ref sprite.Placements[halvings];
        if (placement == null || !placement.IsMissing && !Holds(placement)) placement = Place(sprite, halvings);
        placement.LastFrame = frame;
        return placement;
    }

    /// <summary>The light along the inner edge of a picture.</summary>
    public Placement FindRim(Sprite sprite)
    {
        if (sprite.Rim is { } rim && (rim.IsMissing || Holds(rim))) return rim;
        if (Unpack(sprite) is not { } source) return sprite.Rim = new() { IsMissing = true };
        var (left, top, width, height) = AreaOf(sprite);
        var stride = sprite.Page.Width * TexelSize;
        return sprite.Rim = Place(RimLight.Draw(source.AsSpan(top * stride + left * TexelSize), stride, width, height), width, height);
    }

    /// <summary>Takes in a shape by how much it covers each texel.</summary>
    public Placement Place(ReadOnlySpan<byte> coverage, int width, int height)
    {
        var stride = (width + 2) * TexelSize;
        var texels = Reserve(width, height);
        texels.Clear();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                texels.Slice((y + 1) * stride + (x + 1) * TexelSize, TexelSize).Fill(coverage[y * width + x]);
        return Upload(width, height, new(width, height));
    }

    public void Dispose()
    {
        texture.Dispose();
        foreach (var placement in alone) placement.Texture!.Dispose();
    }

    Placement Place(Sprite sprite, int halvings)
    {
        if (Unpack(sprite) is not { } source) return new() { IsMissing = true };

        var (left, top, width, height) = AreaOf(sprite);
        var sourceStride = sprite.Page.Width * TexelSize;
        var texels = source.AsSpan(top * sourceStride + left * TexelSize);
        var size = new Vector2(width, height);
        for (; halvings > 0; halvings--)
        {
            texels = Halve(texels, sourceStride, width, height);
            (width, height, size) = ((width + 1) / 2, (height + 1) / 2, size / 2);
            sourceStride = width * TexelSize;
        }

        var stride = (width + 2) * TexelSize;
        var framed = Reserve(width, height);
        for (var line = 0; line < height; line++) texels.Slice(line * sourceStride, width * TexelSize).CopyTo(framed[((line + 1) * stride + TexelSize)..]);
        RepeatEdges(framed, stride, height);
        return Upload(width, height, size);
    }

    /// <summary>Makes one texel of four; the last ones of an odd line count twice.</summary>
    static Span<byte> Halve(ReadOnlySpan<byte> texels, int stride, int width, int height)
    {
        var halved = new byte[(width + 1) / 2 * ((height + 1) / 2) * TexelSize];
        var to = 0;
        for (var y = 0; y < height; y += 2)
        {
            var upper = texels.Slice(y * stride, width * TexelSize);
            var lower = texels.Slice(Math.Min(y + 1, height - 1) * stride, width * TexelSize);
            for (var x = 0; x < upper.Length; x += 2 * TexelSize)
            {
                var next = x + TexelSize < upper.Length ? x + TexelSize : x;
                for (var i = 0; i < TexelSize; i++) halved[to++] = (byte)((upper[x + i] + upper[next + i] + lower[x + i] + lower[next + i] + 2) >> 2);
            }
        }
        return halved;
    }

    static (int Left, int Top, int Width, int Height) AreaOf(Sprite sprite)
    {
        var (across, down) = (sprite.Page.Width, sprite.Page.Height);
        var (left, top) = ((int)MathF.Round(sprite.Uv.X * across), (int)MathF.Round(sprite.Uv.Y * down));
        return (left, top, (int)MathF.Round(sprite.Uv.Z * across) - left, (int)MathF.Round(sprite.Uv.W * down) - top);
    }

    /// <summary>The texels of a picture's page. They stay for a while, for where one picture is needed, others soon follow.</summary>
    byte[]? Unpack(Sprite sprite)
    {
        var page = sprite.Page;
        if (page.Handle is not UnpackedPage unpacked)
        {
            try
            {
                page.Handle = unpacked = new(page, page.ReadTexels());
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                Log.Error($"{sprite.Path}: {e.Message}");
                return null;
            }
            pages.Add(unpacked);
        }
        unpacked.LastFrame = frame;
        return unpacked.Texels;
    }

    Placement PlaceWhite()
    {
        var white = Place([255, 255, 255, 255], 2, 2);
        var (x, y) = ((white.Uv.X + white.Uv.Z) / 2, (white.Uv.Y + white.Uv.W) / 2);
        white.Uv = new(x, y, x, y);
        return white;
    }

    /// <summary>The buffer for a picture with a frame of one texel around it.</summary>
    Span<byte> Reserve(int width, int height)
    {
        var size = (width + 2) * (height + 2) * TexelSize;
        if (buffer.Length < size) buffer = new byte[Math.Max(size, 1 << 20)];
        return buffer.AsSpan(0, size);
    }

    /// <summary>Fills the frame with the picture's outermost texels, so that pictures that touch show no seam.</summary>
    static void RepeatEdges(Span<byte> texels, int stride, int height)
    {
        for (var line = 1; line <= height; line++)
        {
            var row = texels.Slice(line * stride, stride);
            row.Slice(TexelSize, TexelSize).CopyTo(row);
            row[^(2 * TexelSize)..^TexelSize].CopyTo(row[^TexelSize..]);
        }
        texels.Slice(stride, stride).CopyTo(texels);
        texels.Slice(height * stride, stride).CopyTo(texels[((height + 1) * stride)..]);
    }

    /// <summary>Puts the buffer on the card. <paramref name="size"/> is what the picture really covers of it, in texels.</summary>
    Placement Upload(int width, int height, Vector2 size)
    {
        var (x, y) = (0, 0);
        var isAlone = width * height > LargestArea;
        if (!isAlone && !skyline.TryPlace(width + 2, height + 2, out x, out y)) isFull = isAlone = true;

        var target = isAlone ? new Texture2D(device, width + 2, height + 2) : texture;
        target.SetData(0, new(x, y, width + 2, height + 2), buffer, 0, (width + 2) * (height + 2) * TexelSize);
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
