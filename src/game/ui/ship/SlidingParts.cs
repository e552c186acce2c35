namespace Dragonship.UI.Ship;

/// <summary>Lets the parts of a screen slide in from beyond its edges, and out again before it closes.</summary>
public sealed class SlidingParts : Component
{
    const float Seconds = 0.25f;

    SceneObject[] mParts;

    /// <summary>How far above its place each part comes from; what comes from below has a negative number.</summary>
    float[] mFrom;
    SceneObject? mBackdrop;

    float[] places = [];
    Sequence? slide;
    bool isLeaving;

    protected override void OnStart()
    {
        places = [.. mParts.Select(part => part.Rect!.AnchoredPosition.Y)];
        for (var i = 0; i < mParts.Length; i++) mParts[i].Rect!.AnchoredPosition += new System.Numerics.Vector2(0, mFrom[i]);
        Slide(i => places[i], Ease.OutCirc);
    }

    /// <summary>Slides out and closes the screen. Its buttons are dead from now on.</summary>
    public void Close()
    {
        if (isLeaving) return;
        isLeaving = true;
        GetComponent<CanvasGroup>()!.Interactable = false;
        mBackdrop?.SetActive(false);
        Slide(i => places[i] + mFrom[i], Ease.InCirc).Call(() => DialogManager.Instance.DestroyDialog(GetComponent<BaseDialog>()));
    }

    Sequence Slide(Func<int, float> to, Ease ease)
    {
        slide?.Kill();
        slide = new Sequence();
        for (var i = 0; i < mParts.Length; i++) slide.Insert(0, mParts[i].TweenAnchoredY(to(i), Seconds).With(ease));
        return slide;
    }
}
