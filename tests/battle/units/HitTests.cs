/*
 * Checks what a hit does and what follows from it: the damage dealt, armour and reduction, rage
 * and task counts for a kill, the removal of the dead, rebirth, and skills started by events. Most
 * tests call Onhurt or Dead directly on units in the arena and then use Arena.Run where something
 * needs time. Counter listens for the messages that tasks count. Each test has an arena of its
 * own, closed by Dispose.
 */
using Dragonship.Battle;
using Zu.Combat;
using static Dragonship.Battle.BattleObjectCampType;

namespace Dragonship.Tests;

public sealed class HitTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    /// <summary>
    /// 10 * 1.25 = 12.5 is rounded up to 13. With an addition of 0.5 the critical factor comes to
    /// 2, which gives 26, where rounding at the end alone would give 25.
    /// </summary>
    [Theory]
    [InlineData(0, 13)]
    [InlineData(1, 26)]
    public void Damage_is_rounded_up_before_and_after_the_critical_factor(float critical, float damage)
    {
        var unit = Arena.Add(PLAYER, attack: 10);
        Arena.Set(unit, (AttributeType.CritProbability, critical), (AttributeType.CritDamageAddition, 0.5f));
        // Each call draws anew whether the hit is critical. Probabilities of 0 and 1 make both
        // draws come out alike.
        Assert.Equal((damage, critical == 1), (unit.GetBattleHurtData(1.25f).Damage, unit.GetBattleHurtData(1.25f).IsCrit));
    }

    [Fact]
    public void Armour_takes_a_hit_whatever_its_size_and_reduction_a_part_of_it()
    {
        var target = Arena.Add(ENEMY, hp: 100);
        // Each point of armour takes one hit and lets 1 damage through: 100, 99, 98. The third hit
        // finds no armour and loses 30 percent, so 7 of 10 get through and 91 are left.
        Arena.Set(target, (AttributeType.CurArmor, 2), (AttributeType.CommonDamageReduce, 0.3f));
        var left = new List<float>();
        for (var i = 0; i < 3; i++)
        {
            target.Onhurt(new() { Damage = 10 });
            left.Add(target.GetCurHp());
        }
        Assert.Equal([99, 98, 91], left);
    }

    [Fact]
    public void Only_enemies_count_as_beaten_and_only_once()
    {
        var counter = new Counter();
        // Has to listen before the first hit, as the count is built from messages sent at the
        // moment of the kill.
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_EXEC_TASK, counter);
        var (killer, enemy, friend) = (Arena.Add(PLAYER), Arena.Add(ENEMY, hp: 5), Arena.Add(PLAYER, hp: 5));
        // The 2.5 for a kill arrives as 3 whole points of rage.
        Arena.Set(killer, (AttributeType.MaxRage, 10), (AttributeType.RageRecoveryKill, 2.5f));
        enemy.Onhurt(new() { Attacker = killer, Damage = 8 });
        // Hits a dead enemy. Its hit points must stay at 5 - 8 = -3, and neither the rage nor the
        // count may grow again.
        enemy.Onhurt(new() { Attacker = killer, Damage = 8 });
        friend.Onhurt(new() { Damage = 8 });
        Assert.True(enemy.IsDead && friend.IsDead);
        Assert.Equal(-3, enemy.GetCurHp());
        Assert.Equal(3, killer.GetCurRage());
        Assert.Equal(1, counter.Count);
    }

    [Fact]
    public void A_dead_enemy_leaves_after_its_last_moment_and_a_boss_takes_longer()
    {
        var (enemy, boss) = (Arena.Add(ENEMY), Arena.Add(ENEMY));
        boss.IsBoss = true;
        enemy.Dead();
        boss.Dead();
        // An ordinary enemy is still there after 0.4 seconds and gone after 0.6. At that time the
        // boss remains, and he is gone after 2.6 more.
        Arena.Run(0.4f);
        Assert.True(enemy.IsActive);
        Arena.Run(0.2f);
        Assert.Equal((false, true), (enemy.IsActive, boss.IsActive));
        Arena.Run(2.6f, boss);
        Assert.True(boss is { IsActive: false, BattleBaseObjectUnit.NeedDestroy: true });
    }

    [Fact]
    public void A_beaten_unit_can_stand_up_again()
    {
        var ship = Arena.Add(PLAYER);
        ship.Dead();
        // Waits longer than a dead unit takes to leave, so that the rebirth has to bring back one
        // that is already gone.
        Arena.Run(1);
        ship.BattleBaseObjectUnit!.ReBirth();
        Arena.Run(0.1f);
        Assert.True(ship is { IsActive: true, IsDead: false, CurBattleUnitState: BattleUnitState.IDLE } && ship.IsEnableAttacked());
    }

    [Fact]
    public void Events_start_the_skills_that_wait_for_them()
    {
        var (unit, friend, enemy) = (Arena.Add(PLAYER), Arena.Add(PLAYER, x: 1), Arena.Add(ENEMY, y: 2));
        // The locked target stands straight above, which is why a skill started by an event must
        // get this enemy and a direction of 90 degrees.
        unit.CurLockOnTarget = enemy;
        var skills = new Dictionary<EventTriggerBaseType, BattleSkillData>();
        foreach (var type in new[] { EventTriggerBaseType.OnHurt, EventTriggerBaseType.Kill, EventTriggerBaseType.SelfDead, EventTriggerBaseType.EnemyDead })
            skills[type] = Arena.Teach(unit, type.ToString(), type);
        skills[EventTriggerBaseType.SelfDead].mTriggerProbability = 1; // never

        unit.Onhurt(new() { Damage = 1 });
        var started = Assert.Single(unit.mBattleExecutionList);
        Assert.Same(enemy, started.GetParameter("TargetEnemy"));
        Assert.Equal(90f, (float)started.GetParameter("MoveDir")!, 0.01f);

        // The death of a friend is no EnemyDead, so the list still holds just the skill started by
        // the hurt.
        friend.Dead();
        Assert.Single(unit.mBattleExecutionList);
        // One blow fires two events, Kill and EnemyDead, and brings the list from one to three.
        enemy.Onhurt(new() { Attacker = unit, Damage = 1000 });
        Assert.Equal(3, unit.mBattleExecutionList.Count);
        Assert.All(skills.Where(one => one.Key != EventTriggerBaseType.SelfDead), one => Assert.False(one.Value.CanUse()));

        // Without a target, and with time for all three skills to finish, nothing may be left
        // running.
        unit.CurLockOnTarget = null;
        Arena.Run(2, unit);
        Assert.Empty(unit.mBattleExecutionList); // what is over does not pile up
    }

    /// <summary>Hears of deeds that tasks may count.</summary>
    sealed class Counter : IMessageHandler
    {
        public int Count { get; private set; }

        /// <summary>
        /// Counts whatever arrives, so the number is right only as long as it is registered for a
        /// single message.
        /// </summary>
        public void MessageCallbackHandler(string route, object? msg) => Count++;
    }
}
