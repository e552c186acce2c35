/*
 * Moves the tutorial hand: it taps on a spot, or repeats a drag from one point to another. Each
 * start method first calls EndGuide, which stops the last motion and hides everything, so a step
 * without what it needs simply shows no hand. For a tap on a step's target, OnFrame keeps the hand
 * on it.
 */
using System.Numerics;

namespace Dragonship.UI.Guide;

/// <summary>The hand that shows where to tap or how to drag.</summary>
public sealed class GuideHand : Component
{
    const float PressTime = 0.6f, RestTime = 0.2f, Speed = 1000;

    Figure mHandAnimator;
    SceneObject mHandObject, mDrawTarget;
    Sequence? mHandTween;
    SceneObject? followed;

    public void StartClickGuide(GuideItem step)
    {
        EndGuide();
        if (!step.mIsShowHand || step.mClickImage is not { Rect: { } target }) return;
        StartClickGuideByPos(new(target.WorldCenter, 0));
        // These two come after StartClickGuideByPos, which resets the rotation and, through
        // EndGuide, clears followed.
        Object.LocalRotation = step.mHandAngle;
        followed = step.mClickImage;
    }

    public void StartClickGuideByPos(Vector3 place)
    {
        EndGuide();
        Object.LocalRotation = 0;
        Object.Position = place;
        mHandObject.LocalPosition = default;
        Object.SetActive(true);
        mHandAnimator.Play("ClickLoop");
    }

    public void StartDrawGuide(GuideItem step)
    {
        EndGuide();
        if (step.mDrawStart is not { } start || step.mDrawEnd is not { } end) return;
        var way = end.Position - start.Position;
        Object.LocalRotation = 0;
        Object.Position = start.Position;
        // An earlier drag may have left the hand away from its parent's origin.
        mHandObject.LocalPosition = default;
        Object.SetActive(true);
        mDrawTarget.SetActive(true);
        mDrawTarget.Position = start.Position;
        // The trail starts at the first point, turned along the way and as long as it.
        mDrawTarget.LocalRotation = MathHelper.GetRotationByDirection(way);
        mDrawTarget.Rect!.Height = way.Length();
        mHandAnimator.Play("ClickOnce");
        mHandTween = new();
        // One round presses for 0.6 seconds, moves at 1000 units a second, rests for 0.2 and jumps
        // back: a way of 500 takes 1.3 seconds.
        mHandTween.Interval(PressTime).Append(mHandObject.TweenMove(end.Position, way.Length() / Speed)).Interval(RestTime).Call(() =>
        {
            mHandAnimator.Play("ClickOnce");
            mHandObject.Position = start.Position;
        }).Loops(-1, LoopKind.Restart);
    }

    public void EndGuide()
    {
        mHandTween?.Kill();
        mHandTween = null;
        // Stops OnFrame from pulling the hand back to the old target.
        followed = null;
        mDrawTarget.SetActive(false);
        Object.SetActive(false);
    }

    // The target may still be sliding in, or swim.
    protected override void OnFrame(float time)
    {
        if (followed is { Rect: { } target }) Object.Position = new(target.WorldCenter, 0);
    }
}
