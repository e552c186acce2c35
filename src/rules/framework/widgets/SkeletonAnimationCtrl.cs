namespace Dragonship.Framework;

/// <summary>Lets the figure on its object play one clip after another, each drawn at random.</summary>
public sealed class SkeletonAnimationCtrl : Component
{
    Figure? figure;

    protected override void OnStart()
    {
        figure = GetComponent<Figure>();
        if (figure == null) Log.Error($"{this}: there is no figure on this object");
        else figure.Completed += _ => PlayAnim();
    }

    public void PlayAnim() => PlayAnim(RandomHelper.RandomItem(figure?.ClipNames)!);
    public void PlayAnim(string animName) => figure?.Play(animName, loop: false);
}
