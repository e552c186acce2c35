/*
 * Checks the guns of the ship: how energy becomes shells, how the crew share the loading, and when
 * a barrel turns and fires. Guns come from SeaGame.Manager, either by slot or as the whole list,
 * and their load is set through the CurRage attribute, which Shells reads back. After
 * TestShip.Fight the battle runs with World.Run; ammunition can also be moved directly with
 * ReoladAmmo and ConsumeAmmo. A drop in the shells is taken as proof of a shot.
 */
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class GunTests
{
    static float Shells(BattleTurretObjectData gun) => gun.AttributeComponent.GetAbilityByType(AttributeType.CurRage);

    [Fact]
    public void Energy_that_is_no_whole_shell_waits_and_a_full_gun_takes_nothing()
    {
        using var ship = new TestShip(3, crew: 0);
        TestShip.Fight();
        var gun = SeaGame.Manager.GetTurretDataBySlot(1)!;
        gun.AttributeComponent.SetAbilityByType(AttributeType.GunBulletEnergy, 5);
        gun.AttributeComponent.SetAbilityByType(AttributeType.MaxRage, 4);
        gun.AttributeComponent.SetAbilityByType(AttributeType.CurRage, 0);

        float Load(float energy)
        {
            gun.ReoladAmmo(energy);
            return Shells(gun);
        }

        // With 5 energy a shell, 12 makes 2 and leaves 2; 3 more complete the third; 100 fills the
        // gun to its limit of 4, and the last 12 change nothing.
        Assert.Equal([2, 3, 4, 4], new[] { Load(12), Load(3), Load(100), Load(12) });
        gun.ConsumeAmmo(1);
        // 4 is one short of a shell, so any energy kept from the full gun would have made this 4
        // shells.
        Assert.Equal(3, Load(4)); // what a full gun was offered is lost
    }

    [Fact]
    public void A_gun_that_is_exchanged_stands_on_the_rail_at_once()
    {
        using var ship = new TestShip(3, crew: 0);
        TestPlayer.Data.mGunSlotInfos[1].gunID = "gun_bubble";
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
        // No time passes after the message, so its handling must exchange the gun; the gun is
        // therefore asked for anew.
        Assert.Equal(StaticDataInterface.GunType.GetGunTypeData("gun_bubble")!.Res, SeaGame.Manager.GetTurretDataBySlot(1)!.UnitMod);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.1f)] // loaded while it is still going
    public void A_fired_shell_shrinks_from_its_row_and_a_loaded_one_is_whole_again(float pause)
    {
        using var drill = new Drill();
        var gun = Drill.Gun;
        gun.AttributeComponent.SetAbilityByType(AttributeType.CurRage, gun.GetMaxBulletNum());
        // On a full gun the first shell to go is the last of the row.
        var pip = gun.mShipTurretComponent.mBulletCanvasGroupList[gun.GetMaxBulletNum() - 1];
        for (var round = 0; round < 2; round++)
        {
            gun.ConsumeAmmo(1);
            World.Run(pause);
            // The shrinking is over only after the longer pause; with 0.1 the reload has to
            // overtake it.
            if (pause > 0.3f) Assert.Equal((0, 0), (pip.Alpha, pip.Object.LocalScale.X));
            gun.ReoladAmmo(1000);
            World.Run(0.5f);
            Assert.Equal((1, 1), (pip.Alpha, pip.Object.LocalScale.X));
        }
    }

    [Fact]
    public void The_crew_fills_the_emptiest_gun_and_nobody_crowds_round_it()
    {
        using var ship = new TestShip(3, crew: 2);
        TestPlayer.Data.mGunSlotInfos[4].gunLevel = 0;
        TestShip.Fight();
        var guns = SeaGame.Manager.GetTurretData();
        // All full first, then three are lowered: guns[1] stays full and should need nobody.
        foreach (var gun in guns) gun.AttributeComponent.SetAbilityByType(AttributeType.CurRage, gun.GetMaxBulletNum());
        guns[0].AttributeComponent.SetAbilityByType(AttributeType.CurRage, 2);
        guns[2].AttributeComponent.SetAbilityByType(AttributeType.CurRage, 1);
        guns[3].AttributeComponent.SetAbilityByType(AttributeType.CurRage, 0); // an empty slot
        World.Run(0.1f);

        var loaders = guns.Select(gun => gun.mCurControllCrewData).ToList();
        Assert.NotNull(loaders[0]);
        Assert.NotNull(loaders[2]);
        Assert.NotSame(loaders[0], loaders[2]);
        // It holds the fewest shells, yet an empty slot must not bind a loader.
        Assert.Null(loaders[3]);

        SeaGame.Until(() => guns.Take(3).All(gun => gun.GetAmmoPct() == 1));
        Assert.Equal(0, Shells(guns[3]));
    }

    [Fact]
    public void A_gun_aims_at_enemies_on_its_own_side_before_it_fires()
    {
        using var ship = new TestShip(2, crew: 0);
        TestShip.Fight();
        var (upper, lower) = (SeaGame.Manager.GetTurretDataBySlot(1)!, SeaGame.Manager.GetTurretDataBySlot(2)!);
        var enemy = SeaGame.Manager.CreateEnemyData();
        enemy.UnitMod = "Enemy_Crab";
        enemy.IsGuide = true;
        enemy.Pos = new(4, 5, 0);
        // A short approach, so that the enemy can be aimed at within the 0.3 seconds below.
        enemy.ComingNeedTimer = 0.1f;
        SeaGame.Manager.mScene.AddEnemyUnitByData(enemy, 0);
        var before = Shells(upper);

        World.Run(0.3f);
        Assert.Same(enemy, upper.curTargetEnemy);
        // The enemy stands at y = 5, on the side of the upper gun, so the lower one must leave it
        // alone.
        Assert.Null(lower.curTargetEnemy);
        Assert.Equal(before, Shells(upper)); // still turning

        World.Run(1.5f);
        // The barrel has to be within 3 of its wanted direction by the time shells are gone.
        Assert.Equal(upper.mTarTurretGunDir, upper.mCurTurretGunDir, 3f);
        Assert.True(Shells(upper) < before);
    }

    /// <summary>
    /// Auto fires even at an enemy on the other side, NotAim only at one on its own, and an unknown
    /// kind not at all.
    /// </summary>
    [Theory]
    [InlineData("Auto", -5, true)]
    [InlineData("NotAim", 5, true)]
    [InlineData("NotAim", -5, false)]
    [InlineData("Sulk", 5, false)]
    public void Other_guns_keep_their_barrel_still_and_fire_by_their_own_rule(string kind, float enemyY, bool fires)
    {
        using var ship = new TestShip(2, crew: 0);
        TestShip.Fight();
        var gun = SeaGame.Manager.GetTurretDataBySlot(1)!;
        gun.mAiType = kind;
        SeaGame.Manager.CreateEnemyUnit();
        // The enemy just created is the last in the list.
        SeaGame.Manager.mBattleObjectList[^1].Pos = new(4, enemyY, 0);
        var before = Shells(gun);

        World.Run(1);
        // 90 is where the barrel rests; it must stay there whether the gun fires or not.
        Assert.Equal((90, fires), (gun.mCurTurretGunDir, Shells(gun) < before));
    }
}
