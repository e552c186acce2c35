using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class ShipLooksTests
{
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void Every_ship_has_places_and_looks_for_all_that_it_can_carry(int stage)
    {
        using var ship = new TestShip(stage);
        foreach (var level in new[] { 1, 10, 20, 30 })
        {
            foreach (var facility in TestShip.Player.mShipBuildInfos.Values) facility.buildLevel = level;
            foreach (var part in Enum.GetValues<ShipPartType>())
                TestShip.Player.mNewWearShipPartInfos[part] = new() { shipPartType = part, partID = StaticDataInterface.ShipPart.GetAllData().Find(row => row.PartType == (int)part)!.PartID };
            foreach (var part in StaticDataInterface.ShipPart.GetAllDiffData()) TestShip.Player.mNewShipPartInfos[part] = new() { shipParID = part, qualityLevel = 1 };
            MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_BUILD_SHIP, ShipBuildType.Deck);
        }
        foreach (var type in Enum.GetValues<ShipBuildType>()) TestShip.Ship.mShipComponent.GetPlace(type).GetStandPos();
        foreach (var row in StaticDataInterface.Event.Rows) TestShip.Ship.GetShipEventPos(row.Pos);

        TestShip.Fight();
        TestShip.Run(4);
        foreach (var part in new[] { 0.5f, 0.2f })
        {
            TestShip.Ship.AttributeComponent.SetAbilityByType(AttributeType.Hp, part * TestShip.Ship.GetMaxHp());
            TestShip.Run(0.1f);
        }

        Assert.Empty(ship.Faults);
    }

    [Fact]
    public void A_promotion_brings_the_new_ship_with_everything_on_its_new_places()
    {
        using var ship = new TestShip(3);
        Assert.Equal(4, TestShip.Manager.GetTurretData().Count);
        TestShip.Player.mShipBuildInfos[ShipBuildType.Rudder].buildStatus = TaskStatus.Pending;
        TestShip.Manager.mScene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Rudder);
        var level = TestShip.Player.mShipBuildInfos[ShipBuildType.Rudder].buildLevel;

        TestShip.Player.mShipStage = 4;
        TestShip.Manager.mScene.RefreshShip();
        TestShip.Run(0.1f);

        Assert.Equal(level + 1, TestShip.Player.mShipBuildInfos[ShipBuildType.Rudder].buildLevel); // what was being built is done
        Assert.Null(TestShip.Manager.GetRandomBuildingData());
        Assert.Equal(5, TestShip.Manager.GetTurretData().Count);
        var places = TestShip.Ship.mShipComponent;
        Assert.Equal(places.GetPlace(ShipBuildType.Rudder).Object.Position.X, TestShip.Ship.mBuildingHelmData!.Pos.X, 0.05f);
        Assert.Equal(places.GetGunPlace(1).Object.Position.X, TestShip.Manager.GetTurretDataBySlot(1)!.Pos.X, 0.05f);
        Assert.All(TestShip.Manager.GetCrewData(), crew => Assert.True(crew.mOffsetObject.IsAlive()));
        Assert.Empty(ship.Faults);
    }
}
