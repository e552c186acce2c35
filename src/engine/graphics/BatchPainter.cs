using System.Numerics;
using System.Runtime.Intrinsics;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>
/// Turns what is painted into quads of the window and hands them to the graphics card, as many as possible at once. Clipping cuts the
/// quads themselves, so that lists and masks do not break a batch.
/// </summary>
sealed class BatchPainter : Painter, IDisposable
{
    const int MostQuads = 8192;
    const float TexelsForHalf = 1.8f; // from so many texels for each pixel on, a picture of half the size serves better

    static readonly Vector4 whole = new(0, 0, 1, 1);
    static readonly Color warmWhite = new(1, 0.96f, 0.78f);
    static readonly short[] corners = MakeCorners();

    readonly GraphicsDevice device;
    readonly Effect effect;
    readonly TextureSheet sheet;
    readonly GlyphPictures glyphs;
    readonly QuadVertex[] vertices = new QuadVertex[MostQuads * 4];
    readonly Stack<Vector4> clips = [];
    int count;
    Texture2D? texture;

    // Units of what is painted now to -1…1 over the window, and how many pixels one of them has.
    Matrix3x2 view;
    float pixelsPerUnit;
    float usualTextScale;
    Vector2 windowSize;

    // Left, bottom, right, top of what may be seen, in -1…1.
    Vector4 seen;

    public BatchPainter(GraphicsDevice device)
    {
        this.device = device;
        effect = QuadShader.Create(device);
        sheet = new(device);
        glyphs = new(sheet);
    }

    /// <summary>Draw calls and quads of the present frame.</summary>
    public int DrawCalls { get; private set; }
    public int Quads { get; private set; }

    /// <summary>See <see cref="TextureSheet.IsPatient"/>.</summary>
    public bool IsPatient { set => sheet.IsPatient = value; }

    /// <summary>Takes down every sprite while it is set, for comparisons.</summary>
    public List<BatchComparison.Quad>? Record { get; set; }

    /// <summary>
    /// The copy of a sprite that suits the size at which it is drawn. Parts go by the native size whatever they are stretched to, so that
    /// the nine slices of a frame come from one copy.
    /// </summary>
    public Placement Find(Sprite sprite, in Matrix3x2 toWorld, Vector2 extent, Vector4 part)
    {
        if (part != whole) extent = sprite.Size;
        var texels = new Vector2((sprite.Uv.Z - sprite.Uv.X) * sprite.Page.Width, (sprite.Uv.W - sprite.Uv.Y) * sprite.Page.Height);
        var scale = new Vector2(toWorld.M11 * toWorld.M11 + toWorld.M12 * toWorld.M12, toWorld.M21 * toWorld.M21 + toWorld.M22 * toWorld.M22);
        var ratio = texels * texels / (extent * extent * scale * (pixelsPerUnit * pixelsPerUnit));
        var squared = MathF.Min(ratio.X, ratio.Y);
        var halvings = 0;
        for (var limit = TexelsForHalf * TexelsForHalf; squared > limit && halvings < 3; limit *= 4) halvings++;
        return sheet.Find(sprite, halvings);
    }

    public void BeginFrame(int width, int height)
    {
        windowSize = new(width, height);
        (DrawCalls, Quads, count, texture) = (0, 0, 0, null);
        sheet.BeginFrame();
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        effect.CurrentTechnique.Passes[0].Apply();
    }

    public void EndFrame() => Flush();

    /// <summary>Sets the units of what follows: <paramref name="origin"/> is the pixel of the place 0, 0, from the lower left corner.</summary>
    /// <param name="pixels">The pixels of one unit.</param>
    /// <param name="textScale">The scale at which texts usually stand in these units.</param>
    public void SetView(Vector2 origin, float pixels, float textScale)
    {
        pixelsPerUnit = pixels;
        usualTextScale = textScale;
        view = new(2 * pixels / windowSize.X, 0, 0, 2 * pixels / windowSize.Y, 2 * origin.X / windowSize.X - 1, 2 * origin.Y / windowSize.Y - 1);
        clips.Clear();
        seen = new(-1, -1, 1, 1);
    }

    public override void PushClip(Vector2 min, Vector2 max)
    {
        clips.Push(seen);
        Vector2 low = Vector2.Transform(min, view), high = Vector2.Transform(max, view);
        seen = new(MathF.Max(seen.X, low.X), MathF.Max(seen.Y, low.Y), MathF.Min(seen.Z, high.X), MathF.Min(seen.W, high.Y));
    }

    public override void PopClip() => seen = clips.Pop();

    public override void Quad(Sprite sprite, in Matrix3x2 toWorld, Vector2 min, Vector2 max, Vector4 part, Color tint, in SpriteEffects effects = default)
    {
        var place = toWorld * view;
        if (IsOutside(place, min, max))
        {
            sheet.Expect(sprite);
            return;
        }
        var placement = Find(sprite, toWorld, max - min, part);
        if (placement.Texture == null) return;
        Record?.Add(new(sprite, place * Matrix3x2.CreateTranslation(1, 1) * Matrix3x2.CreateScale(windowSize / 2), min, max, part, tint));
        Use(placement.Texture);
        var (texels, mix) = (PartOf(placement.Uv, part), Mix(tint, effects));
        // Turned strips would let single points of what lies behind shine through, where the end of one meets the side of another.
        if (placement.Strips != null && part == whole && place is { M12: 0, M21: 0 })
            foreach (var strip in placement.Strips)
                Add(place, min + (max - min) * new Vector2(strip.X, strip.Y), min + (max - min) * new Vector2(strip.Z, strip.W), PartOf(placement.Uv, strip), mix);
        else Add(place, min, max, texels, mix);
        if (effects.OutlineThickness > 0) AddRim(sprite, place, min, max, part, tint.A * (1 - effects.Fade), effects);
        if (effects.Sweep > 0) AddSweep(place, min, max, texels, tint.A * (1 - effects.Fade), effects);
    }

    public override void Triangle(Sprite sprite, in Matrix3x2 toWorld, Vector2 a, Vector2 b, Vector2 c, Vector2 uvA, Vector2 uvB, Vector2 uvC, Color tint)
    {
        var placement = Find(sprite, toWorld, sprite.Size, default);
        if (placement.Texture == null) return;
        Use(placement.Texture);
        var place = toWorld * view;
        var (uv, mix) = (placement.Uv, Mix(tint, default));
        Span<QuadVertex> shape = [Corner(a, uvA), Corner(b, uvB), Corner(c, uvC)];
        AddShape(shape);

        QuadVertex Corner(Vector2 at, Vector2 part) =>
            new() { Place = new(Vector2.Transform(at, place), uv.X + (uv.Z - uv.X) * part.X, uv.W - (uv.W - uv.Y) * part.Y), Mix = mix };
    }

    public override void Fill(in Matrix3x2 toWorld, Vector2 min, Vector2 max, Color color)
    {
        var place = toWorld * view;
        if (IsOutside(place, min, max)) return;
        // Any texture will do that has a white spot: the common sheet.
        Use(sheet.White.Texture!);
        Add(place, min, max, sheet.White.Uv, Mix(color, default));
    }

    public override void Text(TextBlock text, in Matrix3x2 toWorld, Vector2 min, float alpha)
    {
        var outer = Matrix3x2.CreateTranslation(min) * toWorld;
        if (IsOutside(outer * view, new(-text.Outline), text.Size + new Vector2(text.Outline))) return;

        var drawn = text.Drawn as DrawnText;
        if (drawn == null) text.Drawn = drawn = new(text);
        var corner = (Vector2.Transform(Vector2.Zero, outer * view) + Vector2.One) / 2 * windowSize;
        drawn.Update(text, glyphs, corner, new Vector2(outer.M11, outer.M12).Length() * pixelsPerUnit, usualTextScale);

        var place = Matrix3x2.CreateScale(1 / drawn.Scale) * outer * view;
        if (text.OutlineColor.A > 0)
            foreach (ref readonly var glyph in drawn.Outlines)
                AddGlyph(glyph, text.OutlineColor.WithAlpha(text.OutlineColor.A * (glyph.Color?.A ?? text.Color.A) * alpha));
        foreach (ref readonly var glyph in drawn.Shapes)
        {
            var color = glyph.Color is { } own ? own.WithAlpha(own.A * text.Color.A) : text.Color;
            AddGlyph(glyph, color.WithAlpha(color.A * alpha));
        }

        void AddGlyph(in DrawnText.Glyph glyph, Color color)
        {
            Use(glyph.Placement.Texture!);
            var uv = glyph.Placement.Uv;
            Add(place, glyph.Min, glyph.Max, new(uv.X, uv.W, uv.Z, uv.Y), Mix(color, default));
        }
    }

    public void Dispose()
    {
        sheet.Dispose();
        effect.Dispose();
    }

    /// <summary>What the shader does to the texels. Everything is worked out here, once for each sprite.</summary>
    static Vector128<short> Mix(Color tint, in SpriteEffects effects)
    {
        var alpha = tint.A * (1 - effects.Fade);
        var factor = new Vector4(tint.R, tint.G, tint.B, 1) * alpha;
        var added = Vector4.Zero;
        if (effects.Flash > 0)
        {
            var flash = effects.FlashColor;
            factor = new(factor.AsVector3() * (1 - effects.Flash), factor.W);
            added = new Vector4(flash.R, flash.G, flash.B, 0) * (alpha * effects.Flash);
        }
        if (effects.Negative > 0)
        {
            var turned = 1 - 2 * effects.Negative;
            factor = new(factor.AsVector3() * turned, factor.W);
            added = new(added.AsVector3() * turned + new Vector3(alpha * effects.Negative), 0);
        }
        factor.W *= 1 - effects.Light;
        return QuadVertex.Pack(factor, added);
    }

    /// <summary>The texels of a part: those of left, bottom, right and top.</summary>
    static Vector4 PartOf(Vector4 uv, Vector4 part)
    {
        var size = new Vector2(uv.Z - uv.X, uv.W - uv.Y);
        return new(uv.X + size.X * part.X, uv.W - size.Y * part.Y, uv.X + size.X * part.Z, uv.W - size.Y * part.W);
    }

    void AddRim(Sprite sprite, in Matrix3x2 place, Vector2 min, Vector2 max, Vector4 part, float alpha, in SpriteEffects effects)
    {
        if (sheet.FindRim(sprite) is not { Texture: { } rimTexture } rim) return;
        Use(rimTexture);
        var color = effects.OutlineColor == default ? warmWhite : effects.OutlineColor;
        var strength = MathF.Min(1, effects.OutlineThickness / 3 * (1 + effects.OutlineGlow * 0.4f));
        Add(place, min, max, PartOf(rim.Uv, part), Mix(color.WithAlpha(alpha * strength), new() { Light = 0.6f }));
    }

    void AddSweep(in Matrix3x2 place, Vector2 min, Vector2 max, Vector4 texels, float alpha, in SpriteEffects effects)
    {
        var light = new Vector4(0.85f, 0.85f, 0.75f, 0) * alpha;
        Span<Vector3> strip = stackalloc Vector3[SweepBand.MostCorners];
        for (var side = -1; side <= 1; side += 2)
            for (var last = SweepBand.Cut(effects, min, max, side, strip) - 1; last >= 2; last--)
                AddShape([Corner(place, strip[0]), Corner(place, strip[last - 1]), Corner(place, strip[last])]);

        QuadVertex Corner(in Matrix3x2 place, Vector3 corner)
        {
            var at = new Vector2(corner.X, corner.Y);
            var part = (at - min) / (max - min);
            return new()
            {
                Place = new(Vector2.Transform(at, place), float.Lerp(texels.X, texels.Z, part.X), float.Lerp(texels.Y, texels.W, part.Y)),
                Mix = QuadVertex.Pack(default, light * corner.Z),
            };
        }
    }

    bool IsOutside(in Matrix3x2 place, Vector2 min, Vector2 max)
    {
        var middle = Vector2.Transform((min + max) / 2, place);
        var half = (max - min) / 2;
        var reachX = MathF.Abs(place.M11 * half.X) + MathF.Abs(place.M21 * half.Y);
        var reachY = MathF.Abs(place.M12 * half.X) + MathF.Abs(place.M22 * half.Y);
        return middle.X + reachX <= seen.X || middle.X - reachX >= seen.Z || middle.Y + reachY <= seen.Y || middle.Y - reachY >= seen.W;
    }

    void Use(Texture2D wanted)
    {
        if (texture == wanted) return;
        Flush();
        texture = wanted;
    }

    /// <summary>Adds a quad; the texels are those of left, bottom, right and top.</summary>
    void Add(in Matrix3x2 place, Vector2 min, Vector2 max, Vector4 texels, Vector128<short> mix)
    {
        var (low, high) = (Vector2.Transform(min, place), Vector2.Transform(max, place));
        var across = new Vector2(place.M11, place.M12) * (max.X - min.X);
        var (lowerRight, upperLeft) = (low + across, high - across);
        if (count == MostQuads) Flush();
        var at = vertices.AsSpan(count * 4, 4);
        at[0].Place = new(low, texels.X, texels.Y);
        at[1].Place = new(lowerRight, texels.Z, texels.Y);
        at[2].Place = new(high, texels.Z, texels.W);
        at[3].Place = new(upperLeft, texels.X, texels.W);
        at[0].Mix = at[1].Mix = at[2].Mix = at[3].Mix = mix;
        if (clips.Count > 0 && !IsInside(at))
        {
            Span<QuadVertex> shape = [at[0], at[1], at[2], at[3]];
            AddShape(shape);
        }
        else count++;
    }

    bool IsInside(ReadOnlySpan<QuadVertex> shape)
    {
        foreach (ref readonly var corner in shape)
            if (corner.Place.X < seen.X || corner.Place.X > seen.Z || corner.Place.Y < seen.Y || corner.Place.Y > seen.W) return false;
        return true;
    }

    /// <summary>Adds a convex shape of up to four corners, cut to what may be seen.</summary>
    void AddShape(ReadOnlySpan<QuadVertex> shape)
    {
        Span<QuadVertex> cut = stackalloc QuadVertex[8], other = stackalloc QuadVertex[8];
        shape.CopyTo(cut);
        var length = shape.Length;
        if (!IsInside(shape))
            for (var side = 0; side < 4 && length > 0; side++)
            {
                length = Cut(cut[..length], other, side);
                var swap = cut;
                cut = other;
                other = swap;
            }
        // A fan of quads; the last one may have two corners in one place.
        for (var i = 1; i < length - 1; i += 2)
        {
            if (count == MostQuads) Flush();
            var at = vertices.AsSpan(count++ * 4, 4);
            (at[0], at[1], at[2], at[3]) = (cut[0], cut[i], cut[i + 1], cut[Math.Min(i + 2, length - 1)]);
        }
    }

    /// <summary>Keeps what lies on the inner side of one border and returns how many corners that has.</summary>
    int Cut(ReadOnlySpan<QuadVertex> shape, Span<QuadVertex> into, int side)
    {
        var length = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            ref readonly var from = ref shape[i];
            ref readonly var to = ref shape[(i + 1) % shape.Length];
            var (a, b) = (Depth(from.Place), Depth(to.Place));
            if (a >= 0) into[length++] = from;
            if (a >= 0 != b >= 0) into[length++] = QuadVertex.Lerp(from, to, a / (a - b));
        }
        return length;

        float Depth(Vector4 place) => side switch
        {
            0 => place.X - seen.X,
            1 => seen.Z - place.X,
            2 => place.Y - seen.Y,
            _ => seen.W - place.Y,
        };
    }

    void Flush()
    {
        if (count == 0) return;
        device.Textures[0] = null; // or the library may believe that the texture is bound which uploads have unbound
        device.Textures[0] = texture;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, count * 4, corners, 0, count * 2, QuadVertex.Declaration);
        DrawCalls++;
        Quads += count;
        count = 0;
    }

    static short[] MakeCorners()
    {
        var corners = new short[MostQuads * 6];
        for (var i = 0; i < MostQuads; i++)
            for (var k = 0; k < 6; k++)
                corners[i * 6 + k] = (short)(i * 4 + (k < 3 ? k : k == 3 ? 0 : k - 2)); // 0 1 2, 0 2 3
        return corners;
    }
}
