/*
 * Fits the scene object of an effect to its settings and remembers who made it, at whom and where.
 * EffectEntity creates and places the object first, then calls InitEffect; a subclass that
 * overrides it has to call the base.
 */
using System.Numerics;
using Dragonship.Framework;

namespace Zu.Combat;

/// <summary>Stands on the object of an effect and fits it to its settings.</summary>
public abstract class EffectBase : CustomBehaviour
{
    /// <summary>Whether it is a flat picture, which is laid on the ground.</summary>
    public bool mIs2D;

    public EffectConfig? mEffectConfig { get; private set; }
    public UnitEntity? mCreatorUnit { get; private set; }
    public UnitEntity? mTargetUnit { get; private set; }
    public Vector3 mTargetPosition { get; private set; }

    public virtual void InitEffect(EffectConfig settings, UnitEntity? creator, UnitEntity? target, Vector3 targetPosition)
    {
        (mEffectConfig, mCreatorUnit, mTargetUnit, mTargetPosition) = (settings, creator, target, targetPosition);
        // A scale of 0 or below leaves the template's own size.
        if (settings.Scale > 0) Object.LocalScale = new(settings.Scale);
        if (mIs2D) MathHelper.Fix2DRotation(Object);
        // A missing creator counts as not of SelfTeam, so Froward mirrors and Backward does not.
        var isMirrored = settings.EffectDirection switch
        {
            EffectDirectionType.Froward => creator?.mGroupType != GroupType.SelfTeam,
            EffectDirectionType.Backward => creator?.mGroupType == GroupType.SelfTeam,
            _ => false,
        };
        // Comes after the scale is set, which would otherwise wipe out the mirroring.
        if (isMirrored) Object.LocalScale *= new Vector2(-1, 1);

        var speed = BattleContext.Instance.mTimeScale;
        // A Figure is only looked for when there is no Animator.
        if (GetComponentInChildren<Animator>() is { } animator) animator.Speed = speed;
        else if (GetComponentInChildren<Figure>() is { } figure) figure.Speed = speed;
    }

    public virtual void Remove() => Object.Destroy();
}
