/*
 * Draws the dark cover of a tutorial step and closes its hole around the step's target. Init binds
 * the step and opens the hole wide; from then on OnFrame calls Follow for the target's current
 * place and size and lets Approach shrink the hole towards it. Since the target is measured each
 * frame, the hole keeps up with things that move or grow.
 */
using System.Numerics;

namespace Dragonship.UI.Guide;

/// <summary>Darkens the screen but for a hole that closes around one thing and goes with it. Only there touches come through.</summary>
public sealed class GuidanceCut : Component
{
    const float StartSize = 1500, Near = 0.5f;

    HoleMask mBg;
    SceneObject mMaskImage;
    float mShrinkTime = 0.3f;

    [SetByCode] GuideItem step;
    Vector2 mTargetSize;
    float shrinkVelocityX, shrinkVelocityY;

    public void Init(GuideItem step, bool isShowMask)
    {
        this.step = step;
        mBg.Color = Color.Black.WithAlpha(isShowMask ? 0.6f : 0);
        mBg.Target = step.mClickImage;
        mMaskImage.SetActive(step.mClickImage != null);
        mMaskImage.Rect!.Size = new(StartSize);
        // Otherwise the speed left from the last step would carry into this one.
        shrinkVelocityX = shrinkVelocityY = 0;
        Follow();
    }

    protected override void OnFrame(float time)
    {
        if (step.mClickImage == null) return;
        Follow();
        var hole = mMaskImage.Rect!;
        hole.Size = new(Approach(hole.Width, mTargetSize.X, ref shrinkVelocityX, time), Approach(hole.Height, mTargetSize.Y, ref shrinkVelocityY, time));
    }

    void Follow()
    {
        if (step.mClickImage is not { Rect: { } target }) return;
        // Comes first, because the place and size read below are those of the area that Cover has
        // just moved.
        if (step is { mIsTempArea: true, mSceneFixSpriteRenderer: { } sprite }) Cover(target, sprite);
        mMaskImage.Position = new(target.WorldCenter, 0);
        // A mirrored target has a negative scale: 100 × 50 scaled by (-2, 1) must give 200 × 50. A
        // circle then takes the longer side, 200 × 200.
        var scale = target.Object.WorldScale;
        mTargetSize = target.Size * new Vector2(Math.Abs(scale.X), Math.Abs(scale.Y));
        if (step.mGuideShape == GuideShape.Circle) mTargetSize = new(Math.Max(mTargetSize.X, mTargetSize.Y));
    }

    /// <summary>Lays an area of the screen over something at sea.</summary>
    static void Cover(UiRect area, SpriteRenderer sprite)
    {
        if (Camera.Main is not { } camera) return;
        var scale = sprite.Object.WorldScale;
        // The sprite's own size wins; otherwise its picture's pixels are turned into world units,
        // and without a picture the size is zero.
        var size = sprite.Size != default ? sprite.Size : (sprite.Sprite?.Size ?? default) / SpriteRenderer.PixelsPerUnit;
        area.Object.Position = new(camera.WorldToScreen(sprite.Object.Position), 0);
        // The camera sees twice its half height: at 5 on a screen of 1000 pixels, one unit covers
        // 100.
        area.Size = size * new Vector2(scale.X, scale.Y) * Screen.Height / (2 * camera.HalfHeight);
    }

    /// <summary>
    /// Within half a unit it jumps to the goal, so the spring does not creep on forever.
    /// </summary>
    float Approach(float from, float to, ref float speed, float time) =>
        Math.Abs(to - from) < Near ? to : Spring.Draw(from, to, ref speed, mShrinkTime, time);
}
