using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Lets a dialog pop up over a darkening ground, and go the same way.</summary>
public sealed class DialogActionComponent : Component
{
    const float MaskAlpha = 0.65f;
    const float FadeTime = 0.3f;
    const float ScaleTime = 0.2f;
    const float BusyDelay = 2;

    Image? mMaskImage;
    SceneObject? mActionNode;
    Tween? mDOFade, mDOScale;
    LoadingCricleComponent? busySign;
    bool isLeaving;

    // A dialog may be closed before its first frame.
    protected override void OnStart()
    {
        if (mMaskImage.IsAlive() && Outside.UnsafeHeight > 0)
        {
            // The dark ground reaches under the notch, of which the dialog keeps clear.
            mMaskImage.Rect.OffsetMin -= new Vector2(0, 50);
            mMaskImage.Rect.OffsetMax += new Vector2(0, 70);
        }
        if (!isLeaving) DialogIn();
    }

    protected override void OnDestroy() => ClearTween();

    public void DialogIn()
    {
        ClearTween();
        if (mMaskImage.IsAlive())
        {
            mMaskImage.Color = Color.Black.WithAlpha(0);
            mDOFade = mMaskImage.TweenAlpha(MaskAlpha, FadeTime);
        }
        if (!mActionNode.IsAlive()) return;
        mActionNode.LocalScale = new(0.4f);
        mDOScale = mActionNode.TweenScale(1, ScaleTime).With(Ease.OutBack);
    }

    /// <summary>Nothing can be touched until the panel is gone, so the second half of a double tap hits nothing below it.</summary>
    public void DialogOut(Action cb)
    {
        ClearTween();
        isLeaving = true;
        busySign = LoadingCricleComponent.GetInstance();
        busySign.AddLoadingCricle(BusyDelay);
        if (mMaskImage.IsAlive()) mDOFade = mMaskImage.TweenAlpha(0, FadeTime).OnEnd(Finish);
        if (mActionNode.IsAlive()) mDOScale = mActionNode.TweenScale(0, ScaleTime).With(Ease.InBack).OnEnd(mDOFade == null ? Finish : AllowTouch);
        else if (mDOFade == null) Finish();

        void Finish()
        {
            AllowTouch();
            cb();
        }
    }

    // Only once: by then the busy sign may be somebody else's.
    void AllowTouch()
    {
        if (busySign.IsAlive()) busySign.RemoveLoadingCricle();
        busySign = null;
    }

    void ClearTween()
    {
        mDOFade?.Kill();
        mDOScale?.Kill();
        mDOFade = mDOScale = null;
        AllowTouch();
    }
}
