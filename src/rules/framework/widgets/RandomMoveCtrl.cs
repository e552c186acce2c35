/*
 * Moves the object in straight legs between random points of the rectangle that the four marker
 * points span. StartMove puts it outside and begins Wander, which calls itself again at the end of
 * a leg; StopMove puts one way out, with no follow-up, in place of the running leg. Both go
 * through MoveTo, so mSeq holds the latest tween and a new one ends the old.
 */
using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Lets its object come in from outside, wander about in a rectangle, and leave again.</summary>
public sealed class RandomMoveCtrl : Component
{
    /// <summary>Units a second.</summary>
    public float mSpeed = 40;

    SceneObject mLeftPoint, mRightPoint, mUpPoint, mDownPoint;
    Tween? mSeq;
    bool mIsMoving;

    public void StartMove()
    {
        if (mIsMoving) return;
        mIsMoving = true;
        Object.LocalPosition = OutsidePoint();
        Wander();
    }

    public void StopMove()
    {
        if (!mIsMoving) return;
        mIsMoving = false;
        MoveTo(OutsidePoint());
    }

    void Wander() => MoveTo(new(RandomX(), RandomY(), 0)).With(Ease.Linear).OnEnd(Wander);

    Tween MoveTo(Vector3 place)
    {
        mSeq?.Kill();
        // The time follows from the distance, so long and short legs have the same average pace:
        // 200 units at speed 40 take 5 seconds.
        return mSeq = Object.TweenLocalMove(place, Vector3.Distance(place, Object.LocalPosition) / mSpeed);
    }

    Vector3 OutsidePoint() => RandomHelper.RandomRange(0, 4) switch
    {
        0 => new(mLeftPoint.LocalPosition.X - 200, RandomY(), 0),
        1 => new(mRightPoint.LocalPosition.X + 200, RandomY(), 0),
        2 => new(RandomX(), mUpPoint.LocalPosition.Y + 300, 0),
        _ => new(RandomX(), mDownPoint.LocalPosition.Y - 300, 0),
    };

    float RandomX() => RandomHelper.RandomRange(mLeftPoint.LocalPosition.X, mRightPoint.LocalPosition.X);
    float RandomY() => RandomHelper.RandomRange(mDownPoint.LocalPosition.Y, mUpPoint.LocalPosition.Y);
}
