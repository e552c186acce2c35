using System.Numerics;

namespace Zu.Combat;

/// <summary>An upright box of the world and all that lies within a radius of it. A box has no radius; a capsule's box is a vertical line.</summary>
readonly record struct VolumeOutline(Vector3 Middle, Vector3 Forward, Vector3 Half, float Radius)
{
    Vector3 Right => new(Forward.Z, 0, -Forward.X);
    bool IsLine => Half is { X: 0, Z: 0 };

    public static bool Touch(in VolumeOutline a, in VolumeOutline b)
    {
        if (a.IsLine) return b.IsReachedBy(a);
        if (b.IsLine) return a.IsReachedBy(b);
        foreach (var axis in (ReadOnlySpan<Vector3>)[Vector3.UnitY, a.Right, a.Forward, b.Right, b.Forward])
            if (Math.Abs(Vector3.Dot(b.Middle - a.Middle, axis)) > a.Reach(axis) + b.Reach(axis)) return false;
        return true;
    }

    public Vector3 ToWorld(Vector3 local) => Middle + Right * local.X + Vector3.UnitY * local.Y + Forward * local.Z;

    public Vector3 Nearest(Vector3 place)
    {
        var core = NearestOfBox(place);
        var distance = Vector3.Distance(core, place);
        return distance <= Radius ? place : Vector3.Lerp(core, place, Radius / distance);
    }

    // Both stand upright, so the line comes nearest where it is most at the height of the middle.
    bool IsReachedBy(in VolumeOutline line)
    {
        var point = line.NearestOfBox(Middle);
        return Vector3.Distance(NearestOfBox(point), point) <= Radius + line.Radius;
    }

    Vector3 NearestOfBox(Vector3 place) => ToWorld(Vector3.Clamp(Turned(place - Middle), -Half, Half));

    float Reach(Vector3 axis) => Vector3.Dot(Vector3.Abs(Turned(axis)), Half);

    Vector3 Turned(Vector3 way) => new(Vector3.Dot(way, Right), way.Y, Vector3.Dot(way, Forward));
}
