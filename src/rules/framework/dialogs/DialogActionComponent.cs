using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Lets a dialog pop up over a darkening ground, and go the same way.</summary>
public sealed class DialogActionComponent : Component
{
    const float MaskAlpha = 0.65f;
    const float FadeTime = 0.3f;
    const float ScaleTime = 0.2f;

    Image? mMaskImage;
    SceneObject? mActionNode;
    Tween? mDOFade, mDOScale;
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
            mMaskImage.Color = mMaskImage.Color.WithAlpha(0);
            mDOFade = mMaskImage.TweenAlpha(MaskAlpha, FadeTime);
        }
        if (!mActionNode.IsAlive()) return;
        mActionNode.LocalScale = new(0.4f);
        mDOScale = mActionNode.TweenScale(1, ScaleTime).With(Ease.OutBack);
    }

    public void DialogOut(Action cb)
    {
        isLeaving = true;
        ClearTween();
        if (mActionNode.IsAlive()) mDOScale = mActionNode.TweenScale(0, ScaleTime).With(Ease.InBack);
        if (mMaskImage.IsAlive()) mDOFade = mMaskImage.TweenAlpha(0, FadeTime);
        if ((mDOFade ?? mDOScale) is { } last) last.OnEnd(cb);
        else cb();
    }

    void ClearTween()
    {
        mDOFade?.Kill();
        mDOScale?.Kill();
        mDOFade = mDOScale = null;
    }
}
