/*
 * Takes the place of a real painter in tests: each drawing call adds one to a count, and quads,
 * fills and triangles also add their area. Quad goes through Fill, so it is counted once there,
 * and then leaves its corners and part in Parts. Transforms and clips are ignored, so Area is in
 * the caller's own units.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

/// <summary>Counts what is painted and keeps the area that it covers.</summary>
sealed class RecordingPainter : Painter
{
    public int Quads { get; private set; }
    public float Area { get; private set; }
    public List<(Vector2 Min, Vector2 Max, Vector4 Part)> Parts { get; } = new(64);

    public void Clear()
    {
        (Quads, Area) = (0, 0);
        Parts.Clear();
    }

    public override void Quad(Sprite sprite, in Matrix3x2 toWorld, Vector2 min, Vector2 max, Vector4 part, Color tint, in SpriteEffects effects = default)
    {
        Fill(toWorld, min, max, tint);
        Parts.Add((min, max, part));
    }

    public override void Triangle(Sprite sprite, in Matrix3x2 toWorld, Vector2 a, Vector2 b, Vector2 c, Vector2 uvA, Vector2 uvB, Vector2 uvC, Color tint)
    {
        Quads++;
        Vector2 ab = b - a, ac = c - a;
        // Half the cross product of two edges: (0,0), (4,0), (0,3) gives 4 * 3 / 2 = 6, whichever
        // way round.
        Area += Math.Abs(ab.X * ac.Y - ab.Y * ac.X) / 2;
    }

    public override void Fill(in Matrix3x2 toWorld, Vector2 min, Vector2 max, Color color)
    {
        Quads++;
        Area += (max.X - min.X) * (max.Y - min.Y);
    }

    public override void Text(TextBlock text, in Matrix3x2 toWorld, Vector2 min, float alpha) => Quads++;
    public override void PushClip(Vector2 min, Vector2 max) { }
    public override void PopClip() { }
}
