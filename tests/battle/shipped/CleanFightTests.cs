/*
 * Checks that nothing of a fight leaks past its end, and that a won dungeon ends soon. The first
 * two tests use Drill, whose Cast sets off the skills, and then look for leftovers on ship, gun
 * and sea; the third fights a dungeon through TestShip and SeaGame.
 */
using Dragonship.Battle;
using Dragonship.Sea;
using static Dragonship.Tests.Drill;

namespace Dragonship.Tests;

public class CleanFightTests
{
    [Fact]
    public void The_second_try_begins_as_the_first_did()
    {
        using var drill = new Drill(8, "gun_iron", "drummer", "carpenter", "boatswain", "keeper");
        SeaGame.Fight(100101);
        SeaGame.Until(() => !Manager.mIsWaitFightStart);
        // Read before any skill is cast, as the measure for the second try.
        var first = ReadShip();
        for (var who = 0; who < 4; who++) Cast(who);
        Run(1);
        // Without this the later comparison would also pass if the casts had changed nothing.
        Assert.NotEqual(first, ReadShip());

        Outside.ShowRewardAd = (_, answer) => answer(AdCloseType.FINISHED);
        Ship.Dead();
        new Driver().Until("惜败一阵").Wait(1).Tap("再打一次").UntilGone("ChapterEndDialog");
        SeaGame.Until(() => !Manager.mIsWaitFightStart);
        Assert.Equal(first, ReadShip());
        Assert.Empty(Summons);
        Run(11); // what the crew did in the first fight would have run out by now
        Assert.Equal(first, ReadShip());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_that_is_begun_in_the_last_moment_outlives_the_fight(bool isBeforeTheEnd)
    {
        using var drill = new Drill(8, "gun_iron", "keeper", "botanist", "drummer");
        Manager.SetBattleState(BattleState.COMMON);
        var boss = Enemy("boss1", 0, 3);
        Run(0.5f);
        boss.StartSkill(boss.GetSkillDataById("Boss1_Guards")!, []);
        // The boss's skill begins before the end in both cases; only the crew's casts fall before
        // or after it.
        if (!isBeforeTheEnd) Manager.GameFinish(false, false);
        for (var who = 0; who < 3; who++) Cast(who);
        Manager.GameFinish(false, false);

        // Within looks at every frame, so a single leftover within the two seconds fails the test.
        Assert.False(Within(2, () => Summons.Count > 0 || Bullets.Any() || Gun.mBuffDataList.Count > 0));
    }

    [Fact]
    public void The_giants_dungeon_is_won_soon_after_he_is_beaten()
    {
        using var ship = new TestShip(8);
        SeaGame.Fight(2001, BattleType.Dungeon);
        SeaGame.Until(() => Manager.mBossData != null && !Manager.mIsWaitFightStart);
        foreach (var gun in Manager.GetTurretData()) Arena.Set(gun, (AttributeType.Attack, 1000));
        SeaGame.Until(Manager.IsMaxDamageState);
        Assert.True(Within(15, () => Manager.HasWon));
    }

    /// <summary>
    /// The values are compared one by one and exactly; the buffs of gun and ship are one sum.
    /// </summary>
    static float[] ReadShip() =>
    [
        Gun.BaseAttackSkill!.GetCurCooldownValue(), Arena.Get(Gun, AttributeType.GunBulletEnergy), Arena.Get(Ship, AttributeType.CommonDamageReduce),
        Gun.mBuffDataList.Count + Ship.mBuffDataList.Count,
    ];
}
