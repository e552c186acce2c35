/*
 * Fills in what UnitViewBase leaves empty, using an Animator and an AnimationConfig found among
 * the view's objects. FindModel looks both up at the start and again after each change of model,
 * and the other methods work with what it found. Either may be missing: animations are then
 * skipped, times are 0, and the radius comes from the base.
 */
namespace Zu.Combat;

/// <summary>Shows a unit by an animated model, which may bring its <see cref="AnimationConfig"/>.</summary>
public class GameUnitView : UnitViewBase
{
    Animator? mAnimator;
    AnimationConfig? mAnimationConfig;

    public override void InitUnit()
    {
        // Must run before the base sets the unit up, because the hooks and listeners called there
        // may already ask for the radius or play an animation.
        FindModel();
        base.InitUnit();
        if (GetNavMeshAgent() is { } agent) agent.Radius = GetRaduis();
        if (GetComponent<CapsuleVolume>() is { } body) body.Radius = GetRaduis();
        if (GetComponent<CircleShape>() is { } flatBody) flatBody.Radius = GetRaduis();
    }

    public override void UpdateMode(string template, float scale)
    {
        base.UpdateMode(template, scale);
        FindModel();
    }

    /// <summary>
    /// A model radius of 0.5 at a scale of 2 gives 1.
    /// </summary>
    public override float GetRaduis() => mAnimationConfig == null ? base.GetRaduis() : mAnimationConfig.mModeRadius * mUnitData.UnitModeScale;
    public override SceneObject GetPointGameObject(ViewPointType point) => mAnimationConfig?.GetModelPoint(point) ?? Object;

    public override void PlayAnimation(AnimationType type, float speed)
    {
        if (mAnimator == null || mAnimationConfig == null) return;
        SetAnimationSpeed(speed);
        // The enum member's name is the state's name, so renaming a member breaks its animation.
        // The default types are resolved first, since they name no state.
        mAnimator.Play(mAnimationConfig.ConvertAnimationType(type).ToString());
    }

    public override void SetAnimationSpeed(float speed)
    {
        // The time scale is read at this moment; a later change reaches the animator with the next
        // call.
        if (mAnimator != null) mAnimator.Speed = BattleContext.Instance.mTimeScale * speed;
    }

    public override float GetAnimTotalTime(AnimationType type) => mAnimationConfig?.GetAnimTotalTime(type) ?? 0;
    public override float GetAnimKeyPointTime(AnimationType type) => mAnimationConfig?.GetAnimKeyPointTime(type) ?? 0;
    public override float GetAnimKeyPointLeftTime(AnimationType type) => mAnimationConfig?.GetAnimKeyPointLeftTime(type) ?? 0;

    public override void OnDead()
    {
        // Calls the view's own method and so passes by the lock check in UnitViewComponent, which
        // lets a unit with a locked animation still play its death.
        PlayAnimation(AnimationType.Dead, 1);
        OnDelete();
    }

    /// <summary>What is gone stands in nobody's way.</summary>
    public override void OnDelete()
    {
        // Agent and bodies are switched off, not destroyed, because the object stays visible until
        // the entity is destroyed.
        if (GetNavMeshAgent() is { } agent) agent.Enabled = false;
        if (GetComponent<CapsuleVolume>() is { } body) body.Enabled = false;
        if (GetComponent<CircleShape>() is { } flatBody) flatBody.Enabled = false;
    }

    public override void SetVisiable(bool isShown) => mModelRoot?.SetActive(isShown);

    void FindModel()
    {
        mAnimator = mModelRoot?.GetComponentInChildren<Animator>();
        mAnimationConfig = Object.GetComponentInChildren<AnimationConfig>();
    }
}
