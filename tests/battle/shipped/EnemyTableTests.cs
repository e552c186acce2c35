/*
 * Tries the game's enemies from the table against the ship: that they act, can be hit, stay in
 * view and keep outside the hull. Each test builds a Drill for a ship stage and places enemies by
 * hand, Enemy for those that act and Dummy for those that keep still. Loops call Sweep between
 * cases, since they share one fight and leftovers would count for the next. Hurt and Within then
 * tell whether something happened in time.
 */
using Dragonship.Battle;
using static Dragonship.Tests.Drill;

namespace Dragonship.Tests;

public class EnemyTableTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(1, -1)]
    [InlineData(8, 1)]
    [InlineData(8, -1)]
    public void Every_enemy_uses_its_attack_and_can_be_hit_where_it_then_stands(int stage, int side)
    {
        using var drill = new Drill(stage);
        // Gathered instead of asserted in the loop, so that one run names all rows that fail.
        var faults = new List<string>();
        foreach (var row in StaticDataInterface.Enemy.Rows.Where(row => row.ID != "pal_turtle"))
        {
            // Bosses are placed on the middle line, the others 3 to the side; a side of -1 puts
            // either below the ship.
            var enemy = row.Type == (int)EnemyBaseType.Boss ? Enemy(row.ID, 0, side > 0 ? 3.1f : -6) : Enemy(row.ID, 3, side * 6);
            // Without its further skills, only the base attack can bring about what is looked for.
            enemy.mBattleBaseAI.AiSkillList.Clear();
            // Half health leaves room for healing, which shows as Hurt falling below wound.
            Arena.Set(enemy, (AttributeType.MoveSpeed, 3), (AttributeType.Hp, enemy.GetMaxHp() / 2));
            enemy.BaseAttackSkill!.mCheckRange = enemy.BaseAttackSkill.mSkillData!.SkillCheckRange * 0.8f; // the shortest arms that chance gives
            var wound = Hurt(enemy);
            Func<bool> hasActed = enemy.BaseAttackSkill.mSkillData.SkillTemplateConfig is SkillConfig_CommonBuff
                ? () => Hurt(enemy) < wound || enemy.mBuffDataList.Count > 0 // doctors and drummers serve their own side
                : () => Hurt(Ship) > 0;
            if (!Within(10, hasActed)) faults.Add($"{row.ID} does nothing at {enemy.Pos}");

            Sweep(); // some do not outlive their own attack
            // A still one of the same kind takes the place where the attacker ended, for that is
            // where the guns must reach.
            var dummy = Dummy(enemy.Pos.X, enemy.Pos.Y, row.ID);
            Shoot();
            if (!Within(1, () => Hurt(dummy) > 0)) faults.Add($"{row.ID} is not hit at {dummy.Pos}");
            Sweep();
        }
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(8, true)]
    public void Nobody_comes_up_behind_a_bar_or_is_pushed_there(int stage, bool hasBoss)
    {
        using var drill = new Drill(stage);
        if (hasBoss) Dummy(0, 3, "boss1");
        // These are not dummies, as they have to come in from 13 by themselves.
        BattleUnitObjectData upper = Enemy("jelly", 3, 13), lower = Enemy("jelly", 3, -13);
        Run(2);
        foreach (var (enemy, way) in new[] { (upper, 90), (lower, 270) })
        {
            // Both are pushed away from the middle, the upper one up and the lower one down.
            var push = new BattleForceData();
            push.Init(20, way, 0.3f);
            enemy.AddBattleForceData(push);
        }
        Run(0.25f);

        // In pixels of a screen 1920 high, from its middle: where the bars begin.
        float Height(float y) => y / Camera.Main!.Size * 960;
        // The upper enemy is measured at its health bar, and a boss lowers the limit from 814 to
        // 676. In Height, a Y equal to the camera's Size gives 960, the upper edge. The inner
        // limit of 500 shows that the enemy is still far out when it is measured.
        Assert.InRange(Height(upper.Pos.Y + upper.BattleBaseObjectUnit!.BattleUnitConfig!.mHpBarPaintPos.Y), 500, hasBoss ? 676 : 814);
        Assert.InRange(Height(lower.Pos.Y), -640, -500);
    }

    [Fact]
    public void A_hail_of_hits_leaves_numbers_that_can_be_read_and_the_word_to_the_boss()
    {
        using var drill = new Drill(8);
        BattleBaseObjectUnit boss = Dummy(0, 3.1f, "boss10").BattleBaseObjectUnit!, raft = Dummy(3, 4, "raft").BattleBaseObjectUnit!;
        // Thirty numbers for each of the two, in turn and without a frame between them.
        for (var i = 0; i < 60; i++) Sea.BattleShowInfoManager.ShowDamage(i % 2 == 0 ? boss : raft, 8888, crit: false);
        // The raft speaks first, so the boss has to take the word from it.
        raft.Talk("要钱没有！", 0);
        boss.Talk("她说……很快回来。", 0);
        Run(0.3f);

        Assert.Equal((true, false), (boss.IsTalking, raft.IsTalking));
        var places = ScreenReader.Find("8888").ConvertAll(number => number.Position);
        // Without enough numbers on the screen the check for overlaps would prove little.
        Assert.True(places.Count >= 4);
        // Each place is compared only with later ones, so no number meets itself. Two overlap only
        // if they are near in both directions: 0.5 apart in X and 0.5 in Y is allowed.
        foreach (var (i, place) in places.Index())
            Assert.DoesNotContain(places.Skip(i + 1), other => Math.Abs(other.X - place.X) < 0.8f && Math.Abs(other.Y - place.Y) < 0.4f);
    }

    [Fact]
    public void Every_further_skill_of_an_enemy_comes_by_itself_and_does_something()
    {
        using var drill = new Drill(4);
        // One case for each pair of enemy and skill, so an enemy with two skills is tried twice.
        var skills = StaticDataInterface.Enemy.Rows.SelectMany(row => Utils.ParseStrings(row.SkillList).Select(skill => (Enemy: row.ID, Skill: skill)));
        Assert.All(skills, one =>
        {
            Sweep();
            var enemy = Enemy(one.Enemy, 0, 4);
            // The skill in question is ready at once; 99 keeps the others out of the time that is
            // watched.
            foreach (var skill in enemy.mBattleSkillDataList) skill.mCooldownTime = skill.mSkillId == one.Skill ? 0 : 99;
            // Kept because a skill may also show itself by giving the enemy another AI.
            var mind = enemy.mBattleBaseAI;
            Run(0.3f);
            for (var hit = 0; hit < 4; hit++) enemy.Onhurt(Gun.GetBattleHurtData(1)); // some answer to hits, some heal
            // Read after the hits, so that their harm is not taken for the skill's work but
            // healing is noticed.
            var wound = Hurt(enemy);
            Assert.True(Within(8, () => Hurt(Ship) > 0 || Summons.Count > 0 || enemy.mBuffDataList.Count + Gun.mBuffDataList.Count > 0
                || Arena.Get(enemy, AttributeType.CurArmor) > 0 || Hurt(enemy) < wound || enemy.mBattleBaseAI != mind));
        });
    }

    [Fact]
    public void A_ship_far_too_weak_for_an_enemy_hurts_it_all_the_same()
    {
        using var drill = new Drill(4);
        var gap = StaticDataInterface.Configs.GetFloatDataById("PowerGapDamageReduceLimit");
        Assert.All(StaticDataInterface.Enemy.Rows.Where(row => row.SkillList != ""), row =>
        {
            Sweep();
            var enemy = Enemy(row.ID, 0, 4);
            // Starts at the limit for the power gap, so whatever a skill adds comes on top of it.
            Arena.Set(enemy, (AttributeType.CommonDamageReduce, gap));
            foreach (var skill in enemy.mBattleSkillDataList) skill.mCooldownTime = 0;
            // A reduction of 1 would take away the whole hit, so it may not be reached in any
            // frame.
            Assert.False(Within(8, () => Arena.Get(enemy, AttributeType.CommonDamageReduce) >= 1));
        });
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void Nobody_hides_from_the_guns_round_the_hull_or_under_it(int stage)
    {
        using var drill = new Drill(stage);
        // Half the hull's width and 0.5 more: places at end or -end lie beside the ship, and (0,
        // 0) lies under it.
        var end = Ship.BattleBodyComponent.mWidth / 2 + 0.5f;
        (float X, float Y)[] places = [(Gun.Pos.X, Gun.Pos.Y - 0.5f), (0, 1.4f), (end, 1), (end, 0), (end, -0.8f), (-end, -0.2f), (-end, 0.6f), (0, 0)];
        Assert.All(places, place =>
        {
            Sweep();
            var dummy = Dummy(place.X, place.Y, "seahorse");
            Shoot();
            Assert.True(Within(1, () => Hurt(dummy) > 0));
        });
    }

    [Theory]
    [InlineData("sword", 1, 1, 6)]
    [InlineData("seahorse", 1, 1, 6)]
    [InlineData("sword", 8, 5, 1.5f)] // blasts push them round to bow and stern
    [InlineData("seahorse", 8, 5, 0)]
    public void Who_charges_again_and_again_stays_outside_the_hull(string id, int stage, float x, float y)
    {
        using var drill = new Drill(stage);
        // The second starts opposite the first through the ship's middle: (5, 1.5) faces (-5,
        // -1.5).
        BattleUnitObjectData[] chargers = [Enemy(id, x, y), Enemy(id, -x, -y)];
        Run(20);
        // The lower limit keeps them out of the hull, the upper one shows that they have not been
        // driven off.
        Assert.All(chargers, one => Assert.InRange(Manager.GetDisByBodyComponent(one.BattleBodyComponent, Ship.BattleBodyComponent), 0.1f, 1));
        // Ten attacks' worth of damage shows that they kept charging: with an attack of 30, at
        // least 300.
        Assert.True(Hurt(Ship) >= 10 * Arena.Get(chargers[0], AttributeType.Attack));
    }
}
