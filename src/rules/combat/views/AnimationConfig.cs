/*
 * Describes a model to the code that shows it: its radius, its attachment points, and the lengths
 * of its animations. The time getters first turn the two default types into the model's own, then
 * look up the row, and fall back to a fixed value if there is none.
 */
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>What the runtime has to know of a model.</summary>
public sealed class AnimationConfig : CustomBehaviour
{
    public float mModeRadius = 0.5f;
    public List<ModelPoint> mModelPoints = [];
    public AnimationType mDefaultAttack = AnimationType.Attack;
    public AnimationType mDefaultRelease = AnimationType.Release;
    public List<AnimationTime> mAnimationTimes = [];

    /// <summary>
    /// Falls back to the config's own object, both when the point is not listed and when its entry
    /// has no object.
    /// </summary>
    public SceneObject GetModelPoint(ViewPointType point) => mModelPoints.Find(p => p.mViewPointType == point)?.mGameObject ?? Object;
    /// <summary>
    /// Searches for the type as given; the default types are resolved in TimesOf, not here.
    /// </summary>
    public AnimationTime? GetAnimationTimeConfig(AnimationType type) => mAnimationTimes.Find(t => t.mAnimationType == type);

    public AnimationType ConvertAnimationType(AnimationType type) => type switch
    {
        AnimationType.DefaultAttack => mDefaultAttack,
        AnimationType.DefaultRelease => mDefaultRelease,
        _ => type,
    };

    /// <summary>
    /// Without a row an animation counts as 1 second long with its key point at 0.
    /// </summary>
    public float GetAnimTotalTime(AnimationType type) => TimesOf(type)?.mTotalTime ?? 1;
    public float GetAnimKeyPointTime(AnimationType type) => TimesOf(type)?.mKeyPointTime ?? 0;
    public float GetAnimKeyPointLeftTime(AnimationType type) => TimesOf(type)?.mKeyPointLeftTime ?? 0;

    AnimationTime? TimesOf(AnimationType type) => GetAnimationTimeConfig(ConvertAnimationType(type));
}
