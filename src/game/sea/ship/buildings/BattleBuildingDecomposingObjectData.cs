/*
 * Reads progress from the ship's click counts, where null hides the marker, and hands taps back to
 * the ship.
 */
namespace Dragonship.Sea;

/// <summary>The table where finds are taken apart.</summary>
public sealed class BattleBuildingDecomposingObjectData : BattleBuildingObjectData
{
    protected override float? Progress => Ship.mIsNeedDecomposingEvent ? Ship.mDecomposingCurClickNum / Ship.mDecomposingNeedClickNum : null;

    public override void ClickEvent(int id) => Ship.ClickDecomposingEvent();
}
