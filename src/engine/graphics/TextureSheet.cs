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
    const double SecondsBetweenFillings = 5; // of the world's time, like the pages

    static readonly Placement nothing = new();

    readonly GraphicsDevice device;
    readonly Texture2D texture;
    readonly Skyline skyline = new(Side);
    readonly List<Placement> alone = [];
    readonly UnpackedPages pages = new();
    readonly PictureFraming framing = new();
    readonly Dictionary<(Sprite, int), Task<PictureFraming>> underway = [];
    bool isFull, canRefill;
    double filledAt;
    long frame, waitedIn;

    public TextureSheet(GraphicsDevice device)
    {
        this.device = device;
        texture = new(device, Side, Side);
        White = PlaceWhite();
        Assets.PictureAsked = Expect;
    }

    /// <summary>A spot without a picture, for plain areas.</summary>
    public Placement White { get; private set; }

    /// <summary>Holds the game up until a new picture is there. Else it may show a few frames late, which nobody notices as much as a stutter.</summary>
    public bool IsPatient { get; set; }

    /// <summary>Rises when the sheet was emptied; what was placed before must be placed anew.</summary>
    public int Filling { get; private set; }

    /// <summary>Empties a full sheet once all that shows can be placed anew in the same frame, and drops what is out of use.</summary>
    public void BeginFrame()
    {
        frame++;
        if (canRefill && Math.Abs(World.Time - filledAt) > SecondsBetweenFillings)
        {
            (isFull, filledAt) = (false, World.Time);
            skyline.Clear();
            Filling++;
            White = PlaceWhite();
        }
        else pages.DropUnused();
        canRefill = isFull;
        if (frame % FramesKept == 0)
            foreach (var (key, work) in underway)
                if (work.IsCompleted) underway.Remove(key); // nobody wanted it any more
        for (var i = alone.Count - 1; i >= 0; i--)
        {
            if (frame - alone[i].LastFrame < FramesKept) continue;
            alone[i].Texture!.Dispose();
            alone[i].Texture = null;
            alone.RemoveAt(i);
        }
    }

    /// <summary>Tells that a picture may soon come into sight: it stays on the card, or its page is got ready.</summary>
    public void Expect(Sprite sprite)
    {
        foreach (var placement in sprite.Placements)
        {
            if (placement == null || !Holds(placement)) continue;
            Keep(placement, sprite);
            return;
        }
        pages.Begin(sprite.Page);
    }

    /// <summary>A picture, halved so many times. Small pictures would flicker if they were drawn from all their texels.</summary>
    public Placement Find(Sprite sprite, int halvings)
    {
        var placement = sprite.Placements[halvings];
        if (placement == null || !Holds(placement))
        {
            placement = IsPatient ? null : FindStandIn(sprite, halvings);
            if (placement == nothing && WasShowing(sprite)) Log.Error($"{sprite.Path} vanishes from the screen");
            if (placement == null) sprite.Placements[halvings] = placement = Place(sprite, halvings);
        }
        return Keep(placement, sprite);
    }

    /// <summary>The light along the inner edge of a picture.</summary>
    public Placement FindRim(Sprite sprite)
    {
        if (sprite.Rim is { } rim && Holds(rim)) return Keep(rim, sprite);
        if (!IsPatient && !pages.IsReady(sprite.Page)) return nothing;
        if (Unpack(sprite) is not { } page) return sprite.Rim = new() { IsMissing = true };
        var picture = PictureTexels.Of(sprite, page);
        return sprite.Rim = Place(RimLight.Draw(picture, picture.Width / sprite.Size.X), picture.Width, picture.Height);
    }

    /// <summary>Takes in a shape by how much it covers each texel.</summary>
    public Placement Place(ReadOnlySpan<byte> coverage, int width, int height)
    {
        var framed = framing.Reserve(width, height);
        framed.Clear();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                framed[(y + 1) * (width + 2) + x + 1] = coverage[y * width + x] * 0x01010101u;
        return Upload(framing);
    }

    public void Dispose()
    {
        Assets.PictureAsked = null;
        texture.Dispose();
        foreach (var placement in alone) placement.Texture!.Dispose();
    }

    /// <summary>Notes that a picture is in use. While the sheet is full, this also gets the pages ready from which it will be filled again.</summary>
    Placement Keep(Placement placement, Sprite sprite)
    {
        if (isFull && placement.Texture == texture) canRefill &= pages.IsReady(sprite.Page);
        placement.LastFrame = frame;
        return placement;
    }

    bool WasShowing(Sprite sprite) => sprite.Placements.Any(placement => placement?.LastFrame == frame - 1);

    bool Holds(Placement placement) => placement.IsMissing || placement.Texture != null && (placement.Texture != texture || placement.Filling == Filling);

    /// <summary>
    /// What to draw while a picture is made ready beside the game: the same one in another size, or nothing. One that shows for the first
    /// time is waited for if it is large, because without it there would be a hole, or if it is the first in its frame: mostly the others
    /// are there by then, so that a screen opens whole and a face keeps its eyes when they close.
    /// </summary>
    Placement? FindStandIn(Sprite sprite, int halvings)
    {
        Placement? other = null;
        foreach (var placement in sprite.Placements)
            if (placement is { Texture: not null } && Holds(placement)) other = placement;
        var isLarge = PictureFraming.IsLarge(sprite);
        if (!pages.IsReady(sprite.Page))
        {
            if (other != null) return other;
            if (!isLarge && waitedIn == frame) return nothing;
            waitedIn = frame;
            return null;
        }
        if (other == null || !isLarge) return null;

        if (!underway.TryGetValue((sprite, halvings), out var work))
        {
            if (Unpack(sprite) is not { } page) return other;
            underway.Add((sprite, halvings), work = page.UseAside(() => new PictureFraming().Frame(sprite, page, halvings)));
        }
        return work.IsCompleted ? null : other;
    }

    Placement Place(Sprite sprite, int halvings)
    {
        if (underway.Remove((sprite, halvings), out var work)) return Upload(work.GetAwaiter().GetResult());
        return Unpack(sprite) is { } page ? Upload(framing.Frame(sprite, page, halvings)) : new() { IsMissing = true };
    }

    PageTexels? Unpack(Sprite sprite)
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

    Placement Upload(PictureFraming picture)
    {
        var (width, height, size) = (picture.Width, picture.Height, picture.Size);
        var (x, y) = (0, 0);
        var isAlone = width * height > LargestArea;
        if (!isAlone && !skyline.TryPlace(width + 2, height + 2, out x, out y)) (isFull, isAlone, x, y) = (true, true, 0, 0);

        var target = isAlone ? new Texture2D(device, width + 2, height + 2) : texture;
        target.SetData(0, new(x, y, width + 2, height + 2), picture.Texels, 0, (width + 2) * (height + 2));
        float across = target.Width, down = target.Height;
        var placement = new Placement
        {
            Texture = target,
            Uv = new((x + 1) / across, (y + 1) / down, (x + 1 + size.X) / across, (y + 1 + size.Y) / down),
            Strips = picture.Strips,
            Filling = Filling,
            LastFrame = frame,
        };
        if (isAlone) alone.Add(placement);
        return placement;
    }
}
