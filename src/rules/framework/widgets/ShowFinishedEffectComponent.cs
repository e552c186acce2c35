namespace Dragonship.Framework;

/// <summary>The banner of something achieved: it waits for its moment, slides in, stays a while and goes. Once it could be read, it does not come again.</summary>
public sealed class ShowFinishedEffectComponent : Component
{
    const float Aside = 1100;

    // What opens in the same moment, or right after, has its title in place by then.
    const float Quiet = 0.5f;

    static ShowFinishedEffectComponent? instance;

    SceneObject mBanner;
    Text mText;
    Sequence? mEffectAnim;
    string? waiting;
    float quiet;
    bool isRead;

    public static ShowFinishedEffectComponent Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        Outside.ShowFinished = ShowEffect;
    }

    public void ShowEffect(string text) => (waiting, quiet) = (text, 0);

    protected override void OnFrame(float time)
    {
        if (waiting == null && !mBanner.ActiveSelf) return;
        quiet += time;
        if (DialogManager.Instance.IsBannerHeld(Object.Rect!)) MakeWay();
        else if (waiting != null && quiet >= Quiet) Show(waiting);
    }

    void MakeWay()
    {
        quiet = 0;
        if (!mBanner.ActiveSelf) return;
        mEffectAnim?.Kill();
        mBanner.SetActive(false);
        if (!isRead) waiting ??= mText.Value;
    }

    void Show(string text)
    {
        mText.Value = text;
        waiting = null;
        isRead = false;
        mEffectAnim?.Kill();
        mBanner.SetActive(true);
        mBanner.Rect!.AnchoredPosition = mBanner.Rect.AnchoredPosition with { X = -Aside };
        mEffectAnim = new Sequence()
            .Append(mBanner.TweenAnchoredX(0, 0.35f).With(Ease.OutBack))
            .Interval(1)
            .Call(() => isRead = true)
            .Interval(0.6f)
            .Append(mBanner.TweenAnchoredX(Aside, 0.3f).With(Ease.InQuad))
            .Call(() => mBanner.SetActive(false));
    }
}
