using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Leaves one of two trails, one when its object is fast and the other when it is slow.</summary>
public sealed class CatTrailCtrl : Component
{
    const float LeastWay = 1e-5f, FastRate = 20, SlowRate = 30;

    public Particles mObj1 = null!, mObj2 = null!;

    /// <summary>Units a second above which it is fast.</summary>
    public float mSpeed = 10;

    Vector3 mLastPos;

    protected override void OnCreate() => mLastPos = Object.Position;

    protected override void OnFrame(float time)
    {
        var way = Vector3.Distance(Object.Position, mLastPos);
        if (way < LeastWay) return;
        var isFast = way > mSpeed * time;
        mObj1.PerDistance = isFast ? 0 : SlowRate;
        mObj2.PerDistance = isFast ? FastRate : 0;
        mLastPos = Object.Position;
    }
}
