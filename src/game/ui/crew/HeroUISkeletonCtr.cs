namespace Dragonship.UI.Crew;

/// <summary>A crew member on a screen, as a living figure.</summary>
public sealed class HeroUISkeletonCtr : Component
{
    /// <summary>The figures by the SpineIndex of the heroes' table.</summary>
    string[] mSkeletonDataAsset;
    int mOldIndex = -1;

    Figure mSkeletonG => GetComponent<Figure>()!;

    /// <summary>Shows the figure; the one that is there already goes on with what it does.</summary>
    public void Init(int spineIndex)
    {
        if (spineIndex == mOldIndex) return;
        if (spineIndex < 0 || spineIndex >= mSkeletonDataAsset.Length)
        {
            Log.Error($"{this}: there is no figure {spineIndex}");
            return;
        }
        mOldIndex = spineIndex;
        mSkeletonG.Data = mSkeletonDataAsset[spineIndex];
        SetIdleState();
    }

    public void SetIdleState() => mSkeletonG.Play("idle", loop: true);
    public void SetMoveState() => mSkeletonG.Play("move", loop: true);
    public void SetWorkState() => mSkeletonG.Play("work", loop: true);

    /// <summary>Is glad about something, and then goes on as before.</summary>
    public void Cheer()
    {
        mSkeletonG.Play("cheer", loop: false);
        mSkeletonG.Queue("idle", loop: true);
    }

    /// <summary>1 looks to the left, -1 to the right.</summary>
    public void SetScale(float scaleValue) => Object.LocalScale = Object.LocalScale with { X = Math.Abs(Object.LocalScale.X) * scaleValue };
}
