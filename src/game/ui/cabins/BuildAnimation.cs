namespace Dragonship.UI.Cabins;

/// <summary>Hammers and dust in front of a room that has just been paid for.</summary>
public sealed class BuildAnimation : CustomBehaviour
{
    const float Seconds = 2.8f;

    Figure? mBuildSkeletonG;

    /// <summary>Whether the room still stands behind the dust.</summary>
    public bool IsPlaying { get; private set; }

    public void Play(ICabinBuildInterface? lender, SceneObject place, Action done)
    {
        if (lender == null) return;
        IsPlaying = true;
        mBuildSkeletonG ??= lender.GetBuildUpSkelton();
        mBuildSkeletonG.Object.Position = place.Position;
        mBuildSkeletonG.Object.SetActive(true);
        mBuildSkeletonG.Play("jianzao");
        mBuildSkeletonG.Queue("wancheng");
        AudioManager.Instance.PlaySound("Sound/BuildShipStart.mp3");
        StartSchedulerOnce(() =>
        {
            IsPlaying = false;
            mBuildSkeletonG.Object.SetActive(false);
            AudioManager.Instance.PlaySound("Sound/BuildShipEnd.mp3");
            done();
        }, Seconds);
    }
}
