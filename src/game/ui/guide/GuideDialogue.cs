/*
 * Puts up a spoken line of the tutorial and takes it away with a short fade. Init shows the words
 * at once, and mIsVailed then tells GuideManager that a tap counts. Close may be called at any
 * time, also when nothing is shown.
 */
using System.Numerics;

namespace Dragonship.UI.Guide;

/// <summary>Somebody says something; a tap anywhere goes on.</summary>
public sealed class GuideDialogue : CustomBehaviour
{
    const float Dark = 0.5f, FadeTime = 0.2f, FadeDelay = 0.05f;

    Text mText;
    SceneObject mRootAnimator;
    Image mMask;
    Tween? mTween;

    /// <summary>The words are up and may be tapped away.</summary>
    public bool mIsVailed { get; private set; }

    public void Init(string text, Vector2 place, bool isMaskBlack)
    {
        // A fade still running from Close would switch the object off under the new words.
        mTween?.Kill();
        RemoveAllScheduler();
        Object.SetActive(true);
        Pointers.HasCome(Object);
        mIsVailed = true;
        mText.Value = text;
        mRootAnimator.Rect!.AnchoredPosition = place;
        mRootAnimator.SetActive(true);
        mMask.Color = Color.Black.WithAlpha(isMaskBlack ? Dark : 0);
    }

    public void Close()
    {
        if (!Object.ActiveSelf) return;
        mTween?.Kill();
        // Dropped before the fade, so a tap on the vanishing words ends nothing.
        mIsVailed = false;
        mRootAnimator.SetActive(false);
        mTween = mMask.TweenAlpha(0, FadeTime).Delay(FadeDelay).OnEnd(() => Object.SetActive(false));
    }
}
