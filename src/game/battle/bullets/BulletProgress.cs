using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Everything that changes while a bullet is on its way. Bullets are used again, and each new flight begins with an empty one.</summary>
struct BulletProgress
{
    /// <summary>Seconds since it appeared, without and with the present frame.</summary>
    public float Age, ActiveTime;
    public bool HasBegun;

    public float OrbitDir, SmallOrbitDir, OrbitGrowth;
    public float? OrbitRange;
    public Vector2 GainedSpeed;
    public Vector3? LastGoal;

    public float DelayTimer, IntervalTimer;
    public bool HasGoneOff;
    public int Hits;

    /// <summary>How many leaps it is away from the bullet that was fired.</summary>
    public int Generation;
    public float SendTimer;

    /// <summary>Others look at it as their sender or share its victims, so that it must not be used again.</summary>
    public bool IsParent;
}
