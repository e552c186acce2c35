/*
 * Shows the ship's fishing clicks as a share of those needed and sends marker taps back there.
 */
namespace Dragonship.Sea;

/// <summary>The fishing rod.</summary>
public sealed class BattleBuildingFishingObjectData : BattleBuildingObjectData
{
    protected override float? Progress => Ship.mIsNeedFishingEvent ? Ship.mFishingCurClickNum / Ship.mFishingNeedClickNum : null;

    public override void ClickEvent(int id) => Ship.ClickFishingEvent();
}
