/*
 * Times one list of painted quads through two paths and gives the ratio of their medians, so 2
 * means that our painter takes twice as long. Run first turns the quads into plain sprite batch
 * calls, so this work stays outside the measured time. Each round then times both painters one
 * after the other, on the same cleared back buffer.
 */
using System.Diagnostics;
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>Draws the same sprites with our painter and with the library's own sprite batch, to see what our effects cost.</summary>
sealed class BatchComparison(GraphicsDevice device, BatchPainter painter)
{
    /// <summary>A sprite as it was painted, with its place in pixels.</summary>
    public readonly record struct Quad(Sprite Sprite, Matrix3x2 ToPixels, Vector2 Min, Vector2 Max, Vector4 Part, Color Tint);

    /// <summary>
    /// Place is the upper left corner in pixels with y down, Turn is in radians, and Scale is
    /// screen pixels per texel.
    /// </summary>
    readonly record struct Bare(Texture2D Texture, Vector2 Place, Microsoft.Xna.Framework.Rectangle Texels, Microsoft.Xna.Framework.Color Tint, float Turn, Vector2 Scale);

    readonly SpriteBatch batch = new(device);
    readonly Microsoft.Xna.Framework.Color[] one = new Microsoft.Xna.Framework.Color[1];

    /// <summary>Our time divided by the library's, from the medians of so many rounds each.</summary>
    public double Run(List<Quad> quads, int rounds)
    {
        var size = new Vector2(device.PresentationParameters.BackBufferWidth, device.PresentationParameters.BackBufferHeight);
        painter.SetView(Vector2.Zero, 1, 1);
        var bare = quads.ConvertAll(quad => ToBare(quad, size.Y));
        double[] ours = new double[rounds], theirs = new double[rounds];
        // Rounds -5 to -1 are drawn but not stored, so both arrays hold only the rounds from 0 on.
        for (var round = -5; round < rounds; round++)
        {
            var (own, other) = (Time(() => DrawOurs(quads, size)), Time(() => DrawBare(bare)));
            if (round >= 0) (ours[round], theirs[round]) = (own, other); // the first rounds warm up
        }
        // With an even number of rounds this takes the upper of the two middle times: index 2 of
        // 4. It needs at least one round, since ElementAt throws on an empty array.
        return ours.Order().ElementAt(rounds / 2) / theirs.Order().ElementAt(rounds / 2);
    }

    double Time(Action draw)
    {
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        var start = Stopwatch.GetTimestamp();
        draw();
        // Reading a pixel back makes the processor wait for the card, so the time includes the
        // drawing itself and not only the handing over of commands.
        device.GetBackBufferData(new Microsoft.Xna.Framework.Rectangle(0, 0, 1, 1), one, 0, 1);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    void DrawOurs(List<Quad> quads, Vector2 size)
    {
        painter.BeginFrame((int)size.X, (int)size.Y);
        painter.SetView(Vector2.Zero, 1, 1);
        foreach (var (sprite, place, min, max, part, tint) in quads) painter.Quad(sprite, place, min, max, part, tint);
        painter.EndFrame();
    }

    void DrawBare(List<Bare> quads)
    {
        // Deferred keeps the order of the list, on which overlapping sprites depend.
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp, DepthStencilState.None, RasterizerState.CullNone);
        foreach (var (texture, place, texels, tint, turn, scale) in quads)
            batch.Draw(texture, new(place.X, place.Y), texels, tint, turn, default, new Microsoft.Xna.Framework.Vector2(scale.X, scale.Y), Microsoft.Xna.Framework.Graphics.SpriteEffects.None, 0);
        batch.End();
    }

    /// <summary>The library wants the upper left corner, y down, and no mirrored places; the sprite covers the same pixels.</summary>
    Bare ToBare(Quad quad, float height)
    {
        var placement = painter.Find(quad.Sprite, quad.ToPixels, quad.Max - quad.Min, quad.Part);
        var texture = placement.Texture!;
        var (uv, part) = (placement.Uv, quad.Part);
        var span = new Vector2(uv.Z - uv.X, uv.W - uv.Y);
        var left = (int)((uv.X + span.X * part.X) * texture.Width);
        // Part counts y upwards but texels count downwards, so the top comes from part.W: with
        // uv.Y 0, uv.W 0.5 and part.W 1 it is texel 0.
        var top = (int)((uv.W - span.Y * part.W) * texture.Height);
        // At least one texel each way, because the scale below divides by these sizes.
        var texels = new Microsoft.Xna.Framework.Rectangle(left, top, Math.Max(1, (int)(span.X * (part.Z - part.X) * texture.Width)), Math.Max(1, (int)(span.Y * (part.W - part.Y) * texture.Height)));
        var across = new Vector2(quad.ToPixels.M11, quad.ToPixels.M12);
        var up = new Vector2(quad.ToPixels.M21, quad.ToPixels.M22);
        // In a mirrored quad the local right edge lies on the left of the screen, so the corner is
        // taken from Max.X.
        var corner = Vector2.Transform(new(across.X < 0 ? quad.Max.X : quad.Min.X, quad.Max.Y), quad.ToPixels);
        var extent = quad.Max - quad.Min;
        // BlendState.AlphaBlend expects colours already multiplied by their alpha.
        var tint = new Microsoft.Xna.Framework.Color(quad.Tint.R * quad.Tint.A, quad.Tint.G * quad.Tint.A, quad.Tint.B * quad.Tint.A, quad.Tint.A);
        return new(texture, new(corner.X, height - corner.Y), texels, tint, -MathF.Atan2(MathF.Abs(across.X) < 1e-4f ? 0 : across.Y, MathF.Abs(across.X)),
            new(across.Length() * extent.X / texels.Width, up.Length() * extent.Y / texels.Height));
    }
}
