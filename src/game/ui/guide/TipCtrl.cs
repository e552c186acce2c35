/*
 * Fades a line of text in at a given place and out again. Init and Close share one tween, and each
 * kills the other's before starting its own.
 */
using System.Numerics;

namespace Dragonship.UI.Guide;

/// <summary>The words beside a thing that is to be tapped.</summary>
public sealed class TipCtrl : Component
{
    const float FadeTime = 0.2f, FadeDelay = 0.05f;

    Text mText;
    CanvasGroup mBg;
    Tween? mTween;

    public bool mIsVailed { get; private set; }

    public void Init(string? tip, Vector2 place)
    {
        // A fade-out still running would switch the object off under the new words.
        mTween?.Kill();
        mIsVailed = !string.IsNullOrEmpty(tip);
        Object.SetActive(mIsVailed);
        if (!mIsVailed) return;
        mText.Value = tip!;
        Object.Rect!.AnchoredPosition = place;
        mTween = mBg.TweenAlpha(1, FadeTime);
    }

    public void Close()
    {
        mIsVailed = false;
        if (!Object.ActiveSelf) return;
        mTween?.Kill();
        // The object stays active until the fade ends, 0.25 seconds after the call, though
        // mIsVailed is false at once.
        mTween = mBg.TweenAlpha(0, FadeTime).Delay(FadeDelay).OnEnd(() => Object.SetActive(false));
    }
}
