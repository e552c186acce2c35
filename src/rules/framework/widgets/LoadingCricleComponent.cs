namespace Dragonship.Framework;

/// <summary>The busy sign. It stops touches from the first moment and shows its turning ring when the wait gets long.</summary>
public sealed class LoadingCricleComponent : Component
{
    static LoadingCricleComponent? gManager;

    SceneObject? rootNode, panel, cricle;
    Tween? showing, turning;

    public static LoadingCricleComponent GetInstance() => Managers.Get(ref gManager);

    protected override void OnCreate() => Managers.Register(ref gManager, this);

    /// <summary>Requests are not counted: one <see cref="RemoveLoadingCricle"/> ends them all.</summary>
    public void AddLoadingCricle(float delay)
    {
        if (rootNode is not { ActiveSelf: false }) return;
        rootNode.SetActive(true);
        if (delay <= 0) Show();
        else showing = new Sequence().Interval(delay).Call(Show);
    }

    public void RemoveLoadingCricle()
    {
        if (rootNode is not { ActiveSelf: true }) return;
        showing?.Kill();
        turning?.Kill();
        panel?.SetActive(false);
        rootNode.SetActive(false);
    }

    void Show()
    {
        panel?.SetActive(true);
        turning = cricle?.TweenRotateBy(360, 2).With(Ease.Linear).Loops(-1);
    }
}
