/*
 * Checks that what the player's data says about the ship is what stands on its deck: guns,
 * facilities, fires, building sites and crew. The tests write to TestPlayer.Data first and then
 * send MSG_NOTIFY_BUILD_SHIP or call RefreshShip, because the scene is compared after it has had a
 * chance to read the new data. Positions are compared with the places of the drawn ship, and
 * errors logged on the way are gathered in TestShip.Faults.
 */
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
            foreach (var facility in TestPlayer.Data.mShipBuildInfos.Values) facility.buildLevel = level;
            // Wears the first part in the table for each part type; a type without a row ends the
            // test here with a null reference.
            foreach (var part in Enum.GetValues<ShipPartType>())
                TestPlayer.Data.mNewWearShipPartInfos[part] = new() { shipPartType = part, partID = StaticDataInterface.ShipPart.GetAllData().Find(row => row.PartType == (int)part)!.PartID };
            foreach (var part in StaticDataInterface.ShipPart.GetAllDiffData()) TestPlayer.Data.mNewShipPartInfos[part] = new() { shipParID = part, qualityLevel = 1 };
            MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_BUILD_SHIP, ShipBuildType.Deck);
        }
        // Counted after four refreshes, so guns that were added again at each level would show up
        // as too many.
        Assert.Equal(StaticDataInterface.ShipData.GetShipData(stage)!.GunCount, SeaGame.Manager.GetTurretData().Count);
        // The returned places are not looked at; a bad row fails the test by throwing, or by an
        // error that lands in Faults.
        foreach (var row in StaticDataInterface.Event.Rows) SeaGame.Ship.GetShipEventPos(row.Pos);

        TestShip.Fight();
        World.Run(4);
        // Share of full health and the fires expected at it; the last pair heals the ship, so the
        // five fires must go out again.
        foreach (var (part, fires) in new[] { (0.5f, 2), (0.2f, 5), (1, 0) })
        {
            SeaGame.Ship.AttributeComponent.SetAbilityByType(AttributeType.Hp, part * SeaGame.Ship.GetMaxHp());
            World.Run(0.1f);
            Assert.Equal(fires, SeaGame.Ship.mShipComponent.Object.GetComponentsInChildren<ShipFireComponent>(true).Count(fire => fire.Object.ActiveSelf));
        }

        Assert.Empty(ship.Faults);
    }

    [Theory]
    [InlineData(ShipBuildType.Rudder, "helm"), InlineData(ShipBuildType.SalvageHold, "salvagehold"), InlineData(ShipBuildType.Turret4, "gun4")]
    [InlineData(ShipBuildType.Armor, "site3"), InlineData((ShipBuildType)2001, "site1")] // a cabin
    public void A_site_opens_where_the_thing_will_stand(ShipBuildType type, string place)
    {
        using var ship = new TestShip(3, crew: 0);
        var site = SeaGame.Scene.CreateBuildingEventUnit(default, 0, 1, (int)type)!;
        World.Run(0.1f);
        // Single also fails when the ship has no place of this name, or two of them.
        var drawn = SeaGame.Ship.mShipComponent.mPlaces.Single(one => one.Name == place);
        Assert.InRange(GameFunction.getDistanceByPoint(site.BattleBaseObjectUnit!.mObj.Position, drawn.Position), 0, 0.05f);
        Assert.Equal(place + "_stand", site.mStandObject!.Name);
    }

    [Fact]
    public void A_facility_that_is_missing_on_deck_comes_with_the_next_upgrade_and_no_other_comes_twice()
    {
        using var ship = new TestShip(4, crew: 0);
        // Sorted but not made distinct, so comparing two of these lists finds a missing facility
        // as well as a doubled one.
        static List<ShipBuildType> OnDeck() => [.. SeaGame.Manager.mBattleObjectList.OfType<BattleBuildingObjectData>().Select(one => one.mShipBuildType).Order()];
        var all = OnDeck();
        BattleManager.Clear(SeaGame.Ship.mBuildingCookData!);
        World.Run(0.1f);
        Assert.DoesNotContain(ShipBuildType.Food, OnDeck());

        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_BUILD_SHIP, ShipBuildType.Deck);
        Assert.Equal(all, OnDeck());
        // The ship's own field must point at the facility now on deck, not at the one cleared
        // above.
        Assert.Contains(SeaGame.Ship.mBuildingCookData, SeaGame.Manager.mBattleObjectList);
    }

    [Fact]
    public void A_promotion_brings_the_new_ship_with_everything_on_its_new_places()
    {
        using var ship = new TestShip(3);
        Assert.Equal(4, SeaGame.Manager.GetTurretData().Count);
        // Leaves the rudder half built at the promotion, which must finish it: the level is read
        // before the refresh and must be one higher after it.
        TestPlayer.Data.mShipBuildInfos[ShipBuildType.Rudder].buildStatus = TaskStatus.Pending;
        SeaGame.Manager.mScene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Rudder);
        var level = TestPlayer.Data.mShipBuildInfos[ShipBuildType.Rudder].buildLevel;

        TestPlayer.Data.mShipStage = 4;
        SeaGame.Manager.mScene.RefreshShip();
        World.Run(0.1f);

        Assert.Equal(level + 1, TestPlayer.Data.mShipBuildInfos[ShipBuildType.Rudder].buildLevel); // what was being built is done
        Assert.Null(SeaGame.Manager.GetRandomBuildingData());
        Assert.Equal(5, SeaGame.Manager.GetTurretData().Count);
        var places = SeaGame.Ship.mShipComponent;
        Assert.Equal(places.mShipHelmComponentList[0].mHelmObject.Position.X, SeaGame.Ship.mBuildingHelmData!.Pos.X, 0.05f);
        Assert.Equal(places.GetShipPosComponentById(1)!.mPosObject.Position.X, SeaGame.Manager.GetTurretDataBySlot(1)!.Pos.X, 0.05f);
        Assert.All(SeaGame.Manager.GetCrewData(), crew => Assert.True(crew.mOffsetObject.IsAlive()));
        Assert.Empty(ship.Faults);
    }
}
