namespace Zu.Combat;

/// <summary>The area in which a skill hits.</summary>
public sealed class DamageRangeConfig
{
    public DamageRangeType mDamageRangeType;
    public float mMaxRange, mMinRange;

    /// <summary>How wide a sector opens, in degrees.</summary>
    public float mAngel;

    // A file may set these; the game does not read them.
    public DirectionFinder? mAttackDirectionConfig;
    public EffectConfig mAttackedPointEffect = new(), mAttackedUnitEffect = new();

    public bool IsShow_Range => mDamageRangeType != DamageRangeType.Single;
    public bool IsShow_Direction => mDamageRangeType == DamageRangeType.Sector;

    public DamageRangeConfig() { }
    public DamageRangeConfig(ActionExcutionReason reason) => mAttackDirectionConfig = new(reason);
}
