using System.Numerics;

namespace Zu.Combat;

/// <summary>Picks a place: a given one, the one aimed at, or that of a unit, and maybe some way off.</summary>
public sealed class PositionFinder : ExcutionReason
{
    public PositionFinderType mPositionFinderType;
    public Vector3 mCustomPosition;
    public UnitFinder? mUnitFinder;
    public OffsetPositionFinder? mOffsetPositionFinder;

    // A file may set it; the game does not read it.
    public ViewPointType mViewPointType = ViewPointType.Body;

    public PositionFinder() { }
    public PositionFinder(ActionExcutionReason reason) : base(reason) => mOffsetPositionFinder = new(reason);

    /// <summary>Adds what the chosen type needs.</summary>
    public void OnValueChanged_PositionFinderType()
    {
        if (mPositionFinderType == PositionFinderType.UnitPosition) mUnitFinder ??= new(mReason);
    }
}
