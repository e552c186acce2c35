using System.Numerics;

namespace Zu.Combat;

/// <summary>The volume of a unit: a post with round ends, or a ball where it is no higher than wide.</summary>
public sealed class CapsuleVolume : Volume
{
    public float Radius = 0.5f;

    /// <summary>From end to end.</summary>
    public float Height;

    protected override (Vector3 Half, float Radius) Measure(Vector3 scale) =>
        (new(0, Math.Max(0, Height * scale.Y / 2 - Radius * scale.X), 0), Radius * scale.X);
}
