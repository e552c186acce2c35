using System.Numerics;

namespace Zu.Combat;

/// <summary>The volume of a bullet, an area or a wall.</summary>
public sealed class BoxVolume : Volume
{
    public Vector3 Size = Vector3.One;

    protected override (Vector3 Half, float Radius) Measure(Vector3 scale) => (Vector3.Abs(Size) * scale / 2, 0);
}
