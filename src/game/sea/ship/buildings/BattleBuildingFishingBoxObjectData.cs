namespace Dragonship.Sea;

/// <summary>Holds the catch until somebody carries it to the stove, with which it comes on board.</summary>
public sealed class BattleBuildingFishingBoxObjectData : BattleBoxObjectData
{
    protected override ShipBuildType Owner => ShipBuildType.Food;
    protected override string Item => Ship.mFishingBoxId;

    public override void ClickEvent(int id) => Ship.ClickFishingEvent();
}
