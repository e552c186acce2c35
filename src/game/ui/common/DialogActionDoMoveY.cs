namespace Dragonship.UI.Common;

/// <summary>Lets the parts of a screen slide in from beyond its edges, and out again before it closes.</summary>
public sealed class DialogActionDoMoveY : Component
{
    const float CloseTime = 0.25f;

    SceneObject[] mParts;

    /// <summary>How far above its place each part comes from; what comes from below has a negative number.</summary>
    float[] mFrom;
    SceneObject? mDownBgObj;

    /// <summary>Seconds for the way in.</summary>
    float mTimer = 0.25f;
    Ease mOutEase = Ease.OutCirc, mInEase = Ease.InCirc;

    float[] places = [];
    Sequence? slide;
    bool isLeaving;

    protected override void OnStart()
    {
        places = [.. mParts.Select(part => part.Rect!.AnchoredPosition.Y)];
        OpenAnim();
    }

    public void OpenAnim()
    {
        for (var i = 0; i < mParts.Length; i++) mParts[i].Rect!.AnchoredPosition = mParts[i].Rect!.AnchoredPosition with { Y = places[i] + mFrom[i] };
        Slide(i => places[i], mTimer, mOutEase);
    }

    /// <summary>Slides out and closes the screen. Its buttons are dead from now on.</summary>
    public void CloseAnim(BaseDialog baseDialog)
    {
        if (isLeaving) return;
        isLeaving = true;
        GetComponent<CanvasGroup>()!.Interactable = false;
        mDownBgObj?.SetActive(false);
        Slide(i => places[i] + mFrom[i], CloseTime, mInEase).Call(() => DialogManager.Instance.DestroyDialog(baseDialog));
    }

    Sequence Slide(Func<int, float> to, float seconds, Ease ease)
    {
        slide?.Kill();
        slide = new Sequence();
        for (var i = 0; i < mParts.Length; i++) slide.Insert(0, mParts[i].TweenAnchoredY(to(i), seconds).With(ease));
        return slide;
    }
}
