namespace Dragonship.Sea;

/// <summary>The helm: turning it makes the compass ready sooner.</summary>
public sealed class BattleBuildingRudderObjectData : BattleBuildingObjectData
{
    protected override float? Progress => Ship.mIsNeedAccelerateEvent ? Ship.mCurClickNum / Ship.mNeedClickNum : null;

    public override void ClickEvent(int id) => Ship.ClickAccelerateEvent();
}
