using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Takes the quads of a frame in drawing order. World drawables paint in world units, the user interface in screen units; the window
/// host gathers quads of one page into one draw call.
/// </summary>
public abstract class Painter
{
    /// <summary>
    /// Draws a part of a sprite. <paramref name="min"/> and <paramref name="max"/> are corners in the local space that
    /// <paramref name="toWorld"/> maps; <paramref name="part"/> is the part of the picture in fractions (left, bottom, right, top); parts
    /// are painted in picture pixels, so that the painter knows how finely they must be drawn.
    /// </summary>
    public abstract void Quad(Sprite sprite, in Matrix3x2 toWorld, Vector2 min, Vector2 max, Vector4 part, Color tint, in SpriteEffects effects = default);

    /// <summary>Draws a triangle of a sprite: three local places and the picture's fractions there, y up (radial fills).</summary>
    public abstract void Triangle(Sprite sprite, in Matrix3x2 toWorld, Vector2 a, Vector2 b, Vector2 c, Vector2 uvA, Vector2 uvB, Vector2 uvC, Color tint);

    /// <summary>Draws a quad without a picture.</summary>
    public abstract void Fill(in Matrix3x2 toWorld, Vector2 min, Vector2 max, Color color);

    /// <summary>Draws a laid-out text with its lower left corner at the local place.</summary>
    public abstract void Text(TextBlock text, in Matrix3x2 toWorld, Vector2 min, float alpha);

    /// <summary>Limits what follows to a rectangle in screen (or world) units, inside the present limit.</summary>
    public abstract void PushClip(Vector2 min, Vector2 max);
    public abstract void PopClip();

    public void Whole(Sprite sprite, in Matrix3x2 toWorld, Vector2 min, Vector2 max, Color tint, in SpriteEffects effects = default) =>
        Quad(sprite, toWorld, min, max, new(0, 0, 1, 1), tint, effects);
}
