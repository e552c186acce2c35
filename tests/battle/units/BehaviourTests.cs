/*
 * Checks how units move, turn, choose skills and strike under different minds, and how enemies are
 * built from the tables. Most tests place units through Arena, give an enemy its mind and base
 * attack with Enemy, let time pass and read position, direction and cooldown. CanBaseAttack serves
 * as the trace of a blow, as it turns false once the base attack has been used. xUnit makes a new
 * instance for each case, so each has its own arena, disposed afterwards.
 */
using System.Numerics;
using Dragonship.Battle;
using Zu.Combat;
using static Dragonship.Battle.BattleObjectCampType;
using static Dragonship.Battle.BattleObjectDirectionType;

namespace Dragonship.Tests;

public sealed class BehaviourTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    /// <summary>
    /// The mind comes as a function because it needs its owner, which exists only after Arena.Add.
    /// The distances expected in the tests follow from the speed of 2 set here.
    /// </summary>
    static BattleUnitObjectData Enemy(float x, float y, Func<BattleUnitObjectData, BattleBaseAI> mind, float range)
    {
        var enemy = Arena.Add(ENEMY, x, y);
        Arena.Set(enemy, (AttributeType.MoveSpeed, 2));
        enemy.mBattleBaseAI = mind(enemy);
        enemy.BaseAttackSkill = Arena.Teach(enemy, "attack", range: range);
        return enemy;
    }

    [Fact]
    public void A_common_enemy_swims_to_the_nearest_opponent_and_strikes_within_reach()
    {
        var (near, far) = (Arena.Add(PLAYER, x: 3), Arena.Add(PLAYER, x: -9));
        var enemy = Enemy(0, 0, unit => new BattleNormalEnemyAI { Owner = unit }, range: 1);
        Arena.Run(0.5f, enemy);
        Assert.Equal((near, RIGHT), (enemy.CurLockOnTarget, enemy.CurDirection));
        // 0.5 s at speed 2 leads from 0 to 1, still 2 short of the target at 3 and outside the
        // range of 1.
        Assert.Equal(1, enemy.Pos.X, 0.1f);
        Assert.True(enemy.CanBaseAttack());
        Arena.Run(0.6f, enemy);
        Assert.False(enemy.CanBaseAttack());
        Assert.InRange(enemy.Pos.X, 1.9f, 2.1f); // stands while it strikes

        near.Dead();
        Arena.Run(3, enemy);
        Assert.Same(far, enemy.CurLockOnTarget);
    }

    [Fact]
    public void Standing_enemies_prefer_the_most_important_skill_that_is_ready()
    {
        var enemy = Enemy(0, 5, unit => new BattleNotMoveEnemyAI { Owner = unit }, range: 5);
        // Ties go by list order, so first precedes second at priority 2. The two with priority 9
        // must be passed over, one for its range of 1.9 and the other because it waits for a kill.
        foreach (var (id, trigger, range, priority) in new[]
        {
            ("first", EventTriggerBaseType.None, 5f, 2), ("second", EventTriggerBaseType.None, 5f, 2), ("less", EventTriggerBaseType.None, 5f, 1),
            ("short", EventTriggerBaseType.None, 1.9f, 9), ("waiting", EventTriggerBaseType.Kill, 5f, 9),
        })
            enemy.mBattleBaseAI.AiSkillList.Add(Arena.Teach(enemy, id, trigger, range, priority));
        var used = new List<string?>();
        for (var i = 0; i < 5; i++)
        {
            enemy.mBattleBaseAI.BattleUpdate(0.1f);
            used.Add(((BattleSkillExecution?)enemy.mCurAction)?.BattleSkillData?.mSkillId);
            // Ends the skill so that the next pass can choose again; when the three ready ones are
            // used up, the base attack remains.
            enemy.mCurAction?.FinishExecution();
        }
        Assert.Equal(["first", "second", "less", "attack", "attack"], used);
        Assert.Equal(5, enemy.Pos.Y);
    }

    [Theory]
    [InlineData("Boss_Monkey", LEFT)]
    [InlineData("Boss_Ship", RIGHT)]
    public void Bosses_of_one_side_never_turn(string name, BattleObjectDirectionType side)
    {
        // A start on either side of the middle shows that the direction does not depend on where
        // the boss is.
        foreach (var x in new[] { -5, 5 })
        {
            var boss = Enemy(x, 0, unit => name == "Boss_Ship" ? new BattleBossShipEnemyAI { Owner = unit } : new BattleBossMonkeyEnemyAI { Owner = unit }, 5);
            boss.mBattleBaseAI.BattleUpdate(0.1f);
            Assert.Equal((side, false), (boss.CurDirection, boss.CanBaseAttack()));
        }
    }

    [Fact]
    public void The_plane_passes_the_ship_for_its_special_skill_and_fires_on_its_way_back()
    {
        var plane = Enemy(2, 4, unit => new BattleBossPlaneEnemyAI { Owner = unit }, range: 5);
        // Holds the base attack back for 4 s, past the turn at about 3.5 s, so that the shot falls
        // on the way back.
        plane.BaseAttackSkill!.mCooldownTime = 4;
        var drop = Arena.Teach(plane, "Boss5_Skill4");
        plane.mBattleBaseAI.AiSkillList.Add(drop);
        // From x 2 to -5 are 7 units, or 3.5 s at speed 2, so the special skill is still unused at
        // 3.4 s and used at 3.6 s.
        Arena.Run(3.4f, plane);
        Assert.True(drop.CanUse());
        Arena.Run(0.2f, plane);
        Assert.False(drop.CanUse());
        Assert.Equal(-5, plane.Pos.X, 0.1f);
        Arena.Run(1.4f, plane);
        Assert.InRange(plane.Pos.X, -4, -1);
        Assert.False(plane.CanBaseAttack());
        Arena.Run(2, plane);
        Assert.Equal((new Vector3(0, 4, 0), RIGHT), (plane.Pos, plane.CurDirection));
    }

    [Fact]
    public void A_shooter_comes_near_fires_and_wanders_on_its_side()
    {
        var shooter = Enemy(0, 12, unit => new BattleAttackAndMoveEnemyAI { Owner = unit }, range: 9);
        Arena.Run(1, shooter);
        Assert.Equal((10, true), (MathF.Round(shooter.Pos.Y), shooter.CanBaseAttack()));
        Arena.Run(0.6f, shooter);
        Assert.False(shooter.CanBaseAttack());
        var places = new List<Vector3>();
        for (var i = 0; i < 30; i++)
        {
            Arena.Run(1, shooter);
            places.Add(shooter.Pos);
        }
        // The first five samples are left out, as the shooter may still be coming in from further
        // out.
        Assert.All(places.Skip(5), place => Assert.True(place is { X: > -5.5f and < 5.5f, Y: > 3 and < 8 }));
        Assert.True(places.Distinct().Count() > 10);
    }

    [Fact]
    public void Every_enemy_of_the_tables_knows_its_skills_and_has_a_figure()
    {
        foreach (var row in StaticDataInterface.Enemy.Rows)
        {
            // The health scale must be set before InitByEnemyId, which works it into the health
            // from the table.
            var enemy = new BattleUnitObjectData { UnitId = row.ID, ChapterHpValueScale = 1.5f };
            enemy.Init();
            enemy.InitByEnemyId(row.ID);
            Assert.Equal(1.5f * row.HP, enemy.GetMaxHp(), 1f);
            Assert.All(enemy.mBattleSkillDataList, skill => Assert.NotNull(skill.mSkillData));
            var look = Templates.Load($"Common/Battle/Prefab/{row.Mod}.prefab");
            Assert.NotNull(look?.GetComponent<BattleUnitConfig>());
            var figure = look.GetComponent<Figure>()!;
            Assert.EndsWith(row.Mod, figure.Data);
            Assert.All(["idle", "move", "attack", "hurt", "appear", "dead"], clip => Assert.True(figure.HasClip(clip), $"{row.Mod}: {clip}"));
        }
    }

    /// <summary>
    /// The expected values follow gap = 1000 / power - 1, with power taken as at least 1: 500 gives
    /// 1 and 0.4 gives 999. The attack gains gap * 0.5; the reduction is gap * 0.2, capped at 0.15.
    /// </summary>
    [Theory]
    [InlineData(1000, 0, 0)]
    [InlineData(500, 0.5f, 0.15f)]
    [InlineData(0.4f, 999 * 0.5f, 0.15f)]
    public void Enemies_harden_against_a_ship_that_is_too_weak(float power, float attackGain, float reduction)
    {
        TestPlayer.Tune("PowerGapAttack", 0.5f);
        TestPlayer.Tune("PowerGapDamageReduce", 0.2f);
        TestPlayer.Tune("PowerGapDamageReduceLimit", 0.15f);
        var level = StaticDataInterface.Level.Rows[0];
        level.TargetAttributeScore = 1000;
        // The selected level supplies the score that the fight power is measured against, so both
        // must be set before InitByEnemyId runs.
        Arena.Manager.mCurSelectChapter = level.Id;
        RunningManager.Instance.CurFightPower = power;
        var row = StaticDataInterface.Enemy.Rows[0];
        var enemy = new BattleUnitObjectData { UnitId = row.ID };
        enemy.Init();
        enemy.InitByEnemyId(row.ID);
        Assert.Equal(row.Atk * (1 + attackGain), Arena.Get(enemy, AttributeType.Attack), 0.01f * row.Atk);
        Assert.Equal(reduction, Arena.Get(enemy, AttributeType.CommonDamageReduce), 3);
    }

    [Theory]
    [InlineData(false, 5, true)]
    [InlineData(false, 1.5f, false)]
    [InlineData(true, 5, false)]
    public void The_plainest_behaviour_shoots_from_where_it_stands_and_a_mantis_never(bool isMantis, float range, bool shoots)
    {
        var enemy = Enemy(0, 6, unit => isMantis ? new BattleMantisAI { Owner = unit } : new BattleBaseAI { Owner = unit }, range);
        Arena.Run(1, enemy);
        // With range 1.5 CanBaseAttack stays true: it tells that the attack is ready, not that
        // something is in reach.
        Assert.Equal((shoots, 6), (!enemy.CanBaseAttack(), enemy.Pos.Y));
    }

    [Fact]
    public void A_unit_between_two_squares_of_its_road_holds_its_blow()
    {
        var target = Arena.Add(PLAYER, y: 2);
        var enemy = Enemy(0, 6, unit => new BattleCommonAI { Owner = unit }, range: 9);
        // 0.01 s at speed 2 is a step of 0.02, which leaves the enemy between two squares. Its
        // mind does not finish the step, so it holds its blow for a full second until the longer
        // call below carries it on.
        enemy.UpdateMoveToLockOnTargetByRoad(0.01f, target);
        Assert.True(enemy.Pos.Y < 6);
        Arena.Run(1, enemy);
        Assert.True(enemy.CanBaseAttack());
        enemy.UpdateMoveToLockOnTargetByRoad(1, target);
        Arena.Run(0.1f, enemy);
        Assert.False(enemy.CanBaseAttack());
    }

    [Fact]
    public void Behaviours_that_look_tell_whether_an_enemy_is_near()
    {
        var owner = Arena.Add(PLAYER);
        Arena.Add(ENEMY, x: 3);
        BattleBaseAI[] looking =
        [
            new BattleCommonAI { Owner = owner }, new BattleNormalEnemyAI { Owner = owner }, new BattleBossUfoEnemyAI { Owner = owner },
            new BattleAttackAndMoveEnemyAI { Owner = owner }, new BattleBossPlaneEnemyAI { Owner = owner },
        ];
        // The enemy stands exactly 3 away, and the limit itself is out of range. The mantis below
        // answers true even for 0.
        Assert.All(looking, mind => Assert.Equal((false, true), (mind.IsHaveEnemyIsRange(3), mind.IsHaveEnemyIsRange(3.1f))));
        Assert.True(new BattleMantisAI { Owner = owner }.IsHaveEnemyIsRange(0));
    }

    [Fact]
    public void A_hero_on_his_own_feet_strikes_although_he_is_stunned()
    {
        var enemy = Arena.Add(ENEMY, y: 0.5f);
        var hero = Arena.Manager.InitBattleHeroData();
        new BattleBaseObjectUnit().Init(hero, new SceneObject("hero"), 0);
        hero.BaseAttackSkill = Arena.Teach(hero, "attack");
        // Laid on before the hero's first update, so that the blow cannot have come before the
        // stun.
        hero.AddBuffDataByValue(AttributeType.StunState, 1, 10);
        Arena.Run(1, hero);
        Assert.True(enemy.GetCurHp() < 100);
    }
}
