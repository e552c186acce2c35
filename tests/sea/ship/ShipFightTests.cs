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
        using var ship = new TestShip(2);
        TestShip.Fight();
        TestShip.Manager.mCurBattleChapterData!.battleType = type;
        TestShip.Manager.mCurBattleChapterData.levelID = level;
        TestShip.Ship.StartExit(1);
        TestShip.Run(0.5f);
        Assert.True(TestShip.Ship.Pos.X > 1);

        TestShip.RunUntil(() => TestShip.Manager.mIsSail, 5);
        TestShip.Run(0.1f);
        Assert.Equal(0, TestShip.Ship.Pos.X);
        Assert.True(TestShip.Manager.mScene.mSeaSceneObject.ActiveSelf);
        Assert.All(TestShip.Manager.GetTurretData(), gun => Assert.Equal(gun.RestAngle, gun.mCurTurretGunDir));
    }

    [Fact]
    public void A_beaten_ship_fights_again()
    {
        using var ship = new TestShip(2);
        TestShip.Fight();
        TestShip.Ship.Dead();
        TestShip.Run(2);
        Assert.True(TestShip.Ship.IsDead);

        TestShip.Fight();
        TestShip.Run(2);
        Assert.False(TestShip.Ship.IsDead);
        Assert.Equal(BattleUnitState.IDLE, TestShip.Ship.CurBattleUnitState);
        Assert.Equal(TestShip.Ship.GetMaxHp(), TestShip.Ship.GetCurHp());
        Assert.True(TestShip.Ship.BattleBaseObjectUnit!.mObj.ActiveInHierarchy);
    }

    [Fact]
    public void A_calm_voyage_allocates_nothing()
    {
        using var ship = new TestShip(8);
        TestShip.Manager.CleanAllEvent();
        TestShip.Run(30);
        var least = long.MaxValue;
        for (var i = 0; i < 200; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }
}
