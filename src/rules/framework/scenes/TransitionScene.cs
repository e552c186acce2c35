using System.Numerics;

namespace Dragonship.Framework;

/// <summary>Two waves that meet over the whole screen while what is behind them is exchanged.</summary>
public sealed class TransitionScene : Component
{
    const float CloseTime = 0.45f;
    const float OpenTime = 0.5f;
    const float FadeTime = 0.5f;
    const string Closing = "animation2", Opening = "animation";

    static TransitionScene? instance;

    readonly List<Action> whenMoved = [];
    SceneObject? mCover, mLeft, mRight;

    /// <summary>How far a wave stands aside while the cover is open.</summary>
    float mOpenDistance = 1100;

    // A picture over the waves and what holds it, for covers that begin with a fade.
    Image? mImage;
    SceneObject? mCutTranf;

    Sequence? mCurAnim;
    Tween? mTween;

    public static TransitionScene Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        Place(mLeft, -mOpenDistance);
        Place(mRight, mOpenDistance);
    }

    /// <summary>Covers the screen, which stays so until <see cref="ShowMaskOut"/>.</summary>
    public void ShowMask(Action? callBack = null) => PlayAnim(Closing, callBack);

    public void ShowMaskOut(Action? callBack = null) => PlayAnim(Opening, callBack);

    /// <summary>Covers the screen, runs the first action behind the cover, uncovers and runs the second.</summary>
    public void DoMaskOut(Action? pendCallBack, Action? completeCallBack = null) => ShowMask(() =>
    {
        try
        {
            pendCallBack?.Invoke();
        }
        finally
        {
            ShowMaskOut(completeCallBack);
        }
    });

    /// <summary>Covers the screen while the picture over the cover fades away.</summary>
    public void DoFadeOut()
    {
        Clear();
        ShowMask();
        mTween = mImage?.TweenAlpha(0, FadeTime).OnEnd(() => mCutTranf?.SetActive(false));
    }

    /// <summary>Stops the fade where it is.</summary>
    public void Clear() => mTween?.Kill();

    // Two movements at once both end with the next one that comes to its end, so nobody waits in vain.
    void PlayAnim(string animName, Action? callBack)
    {
        var isClosing = animName == Closing;
        if (callBack != null) whenMoved.Add(callBack);
        mCurAnim?.Kill();
        mCover?.SetActive(true);
        var (aside, time, ease) = isClosing ? (0, CloseTime, Ease.OutCubic) : (mOpenDistance, OpenTime, Ease.InCubic);
        mCurAnim = new Sequence().Interval(time);
        if (mLeft.IsAlive()) mCurAnim.Insert(0, mLeft.TweenAnchoredX(-aside, time).With(ease));
        if (mRight.IsAlive()) mCurAnim.Insert(0, mRight.TweenAnchoredX(aside, time).With(ease));
        mCurAnim.OnEnd(() =>
        {
            mCover?.SetActive(isClosing);
            var calls = whenMoved.ToArray();
            whenMoved.Clear();
            foreach (var call in calls) Run(call);
        });
    }

    static void Run(Action call)
    {
        try
        {
            call();
        }
        catch (Exception e)
        {
            Log.Error("What follows the cover failed", e);
        }
    }

    static void Place(SceneObject? wave, float x)
    {
        if (wave?.Rect is { } rect) rect.AnchoredPosition = new Vector2(x, rect.AnchoredPosition.Y);
    }
}
