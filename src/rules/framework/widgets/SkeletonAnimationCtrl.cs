namespace Dragonship.Framework;

/// <summary>Lets the figure on its object play one clip after another, each drawn at random.</summary>
public sealed class SkeletonAnimationCtrl : Component
{
    Figure? mSkeletonAnim;

    IReadOnlyList<string>? mAinmNames => mSkeletonAnim?.ClipNames;

    protected override void OnStart()
    {
        mSkeletonAnim = GetComponent<Figure>();
        if (mSkeletonAnim == null) Log.Error($"{this}: there is no figure on this object");
        else mSkeletonAnim.Completed += _ => PlayAnim();
    }

    public void PlayAnim() => PlayAnim(RandomHelper.RandomItem(mAinmNames)!);
    public void PlayAnim(string animName) => mSkeletonAnim?.Play(animName, loop: false);
}
