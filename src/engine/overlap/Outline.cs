using System.Numerics;

namespace Dragonship.Engine;

/// <summary>A circle (with a radius) or a turned box (with half of its width and height as directions).</summary>
readonly struct Outline
{
    readonly Vector2 center, right, up;
    readonly float radius;

    public Outline(Vector2 center, float radius)
    {
        (this.center, this.radius) = (center, radius);
        Reach = new(radius);
    }

    public Outline(Vector2 center, Vector2 right, Vector2 up)
    {
        (this.center, this.right, this.up) = (center, right, up);
        Reach = Vector2.Abs(right) + Vector2.Abs(up);
    }

    /// <summary>How far it goes from its middle to each side.</summary>
    public Vector2 Reach { get; }
    public float Left => center.X - Reach.X;
    public float Right => center.X + Reach.X;

    public static bool Touch(in Outline a, in Outline b)
    {
        var apart = b.center - a.center;
        var reach = a.Reach + b.Reach;
        if (Math.Abs(apart.X) > reach.X || Math.Abs(apart.Y) > reach.Y) return false;
        if (a.IsRound && b.IsRound) return apart.LengthSquared() <= (a.radius + b.radius) * (a.radius + b.radius);
        if (a.IsRound) return b.TouchesCircle(-apart, a.radius);
        if (b.IsRound) return a.TouchesCircle(apart, b.radius);
        return !Parted(apart, a.right, b) && !Parted(apart, a.up, b) && !Parted(apart, b.right, a) && !Parted(apart, b.up, a);
    }

    public Vector2 Nearest(Vector2 place)
    {
        var away = place - center;
        if (IsRound) return away.Length() <= radius ? place : center + Vector2.Normalize(away) * radius;
        return center + Along(away, right) + Along(away, up);
    }

    bool IsRound => right == default && up == default;

    // From the box's own view: how far the circle's middle lies outside of it.
    bool TouchesCircle(Vector2 place, float circle)
    {
        var (width, height) = (right.Length(), up.Length());
        var x = width == 0 ? 0 : Math.Max(0, Math.Abs(Vector2.Dot(place, right)) / width - width);
        var y = height == 0 ? 0 : Math.Max(0, Math.Abs(Vector2.Dot(place, up)) / height - height);
        return x * x + y * y <= circle * circle;
    }

    // The part of a way that goes along a side, no farther than its end.
    static Vector2 Along(Vector2 way, Vector2 side) =>
        side == default ? default : side * Math.Clamp(Vector2.Dot(way, side) / side.LengthSquared(), -1, 1);

    // Whether a box's side, given by the direction to it, lies wholly before the other box.
    static bool Parted(Vector2 apart, Vector2 side, in Outline other) =>
        Math.Abs(Vector2.Dot(apart, side)) > side.LengthSquared() + Math.Abs(Vector2.Dot(other.right, side)) + Math.Abs(Vector2.Dot(other.up, side));
}
