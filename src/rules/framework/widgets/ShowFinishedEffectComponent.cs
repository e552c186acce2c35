namespace Dragonship.Framework;

/// <summary>The banner of something achieved: it waits for its moment, slides in, stays a while and goes.</summary>
public sealed class ShowFinishedEffectComponent : Component
{
    const float Aside = 1100;

    static ShowFinishedEffectComponent? instance;

    SceneObject mBanner;
    Text mText;
    Sequence? mEffectAnim;
    string? waiting;

    public static ShowFinishedEffectComponent Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        Outside.ShowFinished = ShowEffect;
    }

    public void ShowEffect(string text) => waiting = text;

    protected override void OnFrame(float time)
    {
        if (waiting == null || DialogManager.Instance.IsBannerHeld()) return;
        mText.Value = waiting;
        waiting = null;
        mEffectAnim?.Kill();
        mBanner.SetActive(true);
        mBanner.Rect!.AnchoredPosition = mBanner.Rect.AnchoredPosition with { X = -Aside };
        mEffectAnim = new Sequence()
            .Append(mBanner.TweenAnchoredX(0, 0.35f).With(Ease.OutBack))
            .Interval(1.6f)
            .Append(mBanner.TweenAnchoredX(Aside, 0.3f).With(Ease.InQuad))
            .Call(() => mBanner.SetActive(false));
    }
}
