namespace Zu.Combat;

/// <summary>Picks a heading: towards the place aimed at, that of a unit, or from one place to another.</summary>
public sealed class DirectionFinder : ExcutionReason
{
    public DirectionType mDirectionType;
    public UnitFinder? mUnitFinder;
    public PositionFinder? mPositionFinderStart;
    public PositionFinder? mPositionFinderEnd;

    /// <summary>Degrees, added to every answer.</summary>
    public float mAngelOffset;

    // A file may set it; the game does not read it.
    public bool Enable;

    public DirectionFinder() { }
    public DirectionFinder(ActionExcutionReason reason) : base(reason) { }

    /// <summary>Adds what the chosen type needs.</summary>
    public void OnValueChanged_DirectionType()
    {
        if (mDirectionType == DirectionType.UnitDirection) mUnitFinder ??= new(mReason);
        if (mDirectionType != DirectionType.TwoDotDirection) return;
        mPositionFinderStart ??= new(mReason);
        mPositionFinderEnd ??= new(mReason);
    }
}
