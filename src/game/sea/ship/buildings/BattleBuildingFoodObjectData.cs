/*
 * Keeps no count of its own: stove progress comes from the ship, and taps return there.
 */
namespace Dragonship.Sea;

/// <summary>The kitchen stove.</summary>
public sealed class BattleBuildingFoodObjectData : BattleBuildingObjectData
{
    protected override float? Progress => Ship.mIsNeedFoodEvent ? Ship.mFoodCurClickNum / Ship.mFoodNeedClickNum : null;

    public override void ClickEvent(int id) => Ship.ClickFoodEvent();
}
