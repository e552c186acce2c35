/*
 * Takes the player's ship through won and lost fights and a quiet voyage, and checks the state it
 * is left in. Each test owns a TestShip but works on the shared SeaGame and World, stepping time
 * itself between checks. TestShip.Fight must come before a test alters mCurBattleChapterData or
 * ends the fight, since it replaces that data.
 */
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class ShipFightTests
{
    [Theory]
    [InlineData(BattleType.LevelId, 100101)]
    [InlineData(BattleType.Dungeon, 999999)] // a reward that is refused
    public void After_a_won_fight_the_ship_sails_on_whatever_becomes_of_the_reward(BattleType type, int level)
    {
        Faults.Expect("level 999999 was refused");
        using var ship = new TestShip(2);
        TestShip.Fight();
        SeaGame.Manager.mCurBattleChapterData!.battleType = type;
        SeaGame.Manager.mCurBattleChapterData.levelID = level;
        SeaGame.Ship.StartExit(1);
        World.Run(0.5f);
        // Proves that the ship has left its place, so the zero checked below is a return and not
        // an untouched start.
        Assert.True(SeaGame.Ship.Pos.X > 1);

        SeaGame.Until(() => SeaGame.Manager.mIsSail, 5);
        World.Run(0.1f);
        Assert.Equal(0, SeaGame.Ship.Pos.X);
        Assert.True(SeaGame.Manager.mScene.mSeaSceneObject.ActiveSelf);
        Assert.All(SeaGame.Manager.GetTurretData(), gun => Assert.Equal(gun.RestAngle, gun.mCurTurretGunDir));
    }

    [Fact]
    public void A_beaten_ship_fights_again()
    {
        using var ship = new TestShip(2);
        TestShip.Fight();
        SeaGame.Ship.Dead();
        World.Run(2);
        Assert.True(SeaGame.Ship.IsDead);

        TestShip.Fight();
        World.Run(2);
        Assert.False(SeaGame.Ship.IsDead);
        Assert.Equal(BattleUnitState.IDLE, SeaGame.Ship.CurBattleUnitState);
        Assert.Equal(SeaGame.Ship.GetMaxHp(), SeaGame.Ship.GetCurHp());
        Assert.True(SeaGame.Ship.BattleBaseObjectUnit!.mObj.ActiveInHierarchy);
    }

    [Fact]
    public void A_calm_voyage_allocates_nothing()
    {
        using var ship = new TestShip(8);
        SeaGame.Manager.CleanAllEvent();
        World.Run(30);
        var least = long.MaxValue;
        for (var i = 0; i < 200; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            // The smallest of 200 steps counts, so an allocation now and then is forgiven; the
            // test fails when all the steps allocate.
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }
}
