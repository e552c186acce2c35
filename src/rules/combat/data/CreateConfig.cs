using System.Numerics;

namespace Zu.Combat;

/// <summary>Where and when a bullet comes into being.</summary>
public sealed class CreateConfig
{
    public float mOffsetAngel;
    public Vector3 mOffset;
    public float mDelayTime;
}
