/*
 * Describes a shift by a heading and a length, which PositionFinder carries beside its place.
 */
namespace Zu.Combat;

/// <summary>How far off, and which way.</summary>
public sealed class OffsetPositionFinder : ExcutionReason
{
    public bool Enable;
    public DirectionFinder? mOffsetDirectionFinder;
    public float mOffsetLength;

    /// <summary>
    /// True once a direction finder exists, whether a file set it or the method below made it.
    /// </summary>
    public bool IsShowOffsetDirectionFinder => mOffsetDirectionFinder != null;

    public OffsetPositionFinder() { }
    public OffsetPositionFinder(ActionExcutionReason reason) : base(reason) { }

    /// <summary>
    /// Replaces an existing finder too, so direction settings made earlier are lost; the new one
    /// inherits this object's reason.
    /// </summary>
    public void OnValueChanged_IsOffset() => mOffsetDirectionFinder = new(mReason);
}
