namespace Zu.Combat;

/// <summary>How long an animation lasts and when it strikes, in seconds.</summary>
[ContentRow]
public sealed class AnimationTime
{
    public AnimationType mAnimationType;
    public float mTotalTime, mKeyPointTime;

    public float mKeyPointLeftTime => mTotalTime - mKeyPointTime;
}
