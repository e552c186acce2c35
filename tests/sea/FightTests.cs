/*
 * Plays fights on the headless sea scene and checks what the battle manager, the ship and the
 * screen report along the way. Each test builds its own game in a using declaration, so its world
 * is given back before the test ends. The static members of SeaGame read the manager's current
 * scene and ship, so the game must be built before they are touched. A fight begins with
 * SeaGame.Fight, is moved on by World.Run, SeaGame.Until or the waits of a driver, and ends by
 * play, by GameFinish or by the death of the ship.
 */
using System.Numerics;
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class FightTests
{
    /// <summary>
    /// Winning this level must unlock Level + 1, so 100101 leads to 100102 in the first test.
    /// </summary>
    const int Level = 100101;

    [Fact]
    public void A_fight_from_the_approach_to_the_way_back()
    {
        using var game = new SeaGame(stage: 3);
        World.Run(1);
        SeaGame.Fight(Level);
        // The ship starts about 10 units left of its place and must stop at exactly 0. Covering
        // that in 3.2 to 3.5 seconds means roughly 3 units a second.
        Assert.Equal(-10, SeaGame.Ship.Pos.X, 0.1f);
        Assert.False(SeaGame.Scene.mSeaSceneObject.ActiveSelf);

        // Until answers the seconds since its own call, so the three ranges measure phases one
        // after another. Together the first wave comes 5.1 to 5.9 seconds after the start. The 5
        // is only patience: after 300 frames Until throws.
        Assert.InRange(SeaGame.Until(() => SeaGame.Ship.Pos.X == 0, 5), 3.2f, 3.5f);
        Assert.InRange(SeaGame.Until(() => !SeaGame.Manager.mIsWaitFightStart, 5), 0.5f, 0.8f);
        Assert.Equal(0, SeaGame.Manager.mCurWave);
        Assert.InRange(SeaGame.Until(() => SeaGame.Manager.mCurWave == 1, 5), 1.4f, 1.6f);

        // An enemy has to be seen first. Otherwise the count of zero after the fight would also
        // hold if none had ever come.
        SeaGame.Until(() => SeaGame.Manager.GetBattleEnemyNum() > 0, 10);
        SeaGame.Until(() => SeaGame.Manager.mIsGameFinish, 300);
        Assert.NotEqual(0, SeaGame.Manager.mBattleResult);
        Assert.Equal(0, SeaGame.Manager.GetBattleEnemyNum());

        // The way back begins only with this call, and mIsSail turns true when it is over. Only
        // then are the scenery, the place of the ship and the unlocked level checked.
        SeaGame.Ship.StartExit(1);
        SeaGame.Until(() => SeaGame.Manager.mIsSail, 10);
        Assert.True(SeaGame.Scene.mSeaSceneObject.ActiveSelf);
        Assert.Equal(0, SeaGame.Ship.Pos.X);
        Assert.Equal(Level + 1, TestPlayer.Data.mUnlcokLevelID);
        var place = SeaGame.Route.distance;
        World.Run(1);
        Assert.True(SeaGame.Route.distance > place);
    }

    [Theory]
    [InlineData(BattleType.LevelId, 100302, "收下返航", "SeaMapDialog")]
    [InlineData(BattleType.LevelId, 100305, "看一段，拿三倍", "SeaMapDialog")] // the next sea opens
    [InlineData(BattleType.Challenge, 100101, "收下返航", "MainDialog")]
    [InlineData(BattleType.Dungeon, 1001, "收下", "DungeonsWaveDialog")]
    [InlineData(BattleType.Dungeon, 2001, "收下", "DungeonsBossDialog")]
    public void The_waves_after_a_victory_part_once_and_only_before_what_comes_next(BattleType kind, int level, string button, string next)
    {
        using var game = new Voyager();
        SeaGame.Fight(level, kind);
        // Declares the victory at once, without playing the waves, so the test is only about what
        // follows the result.
        SeaGame.Manager.GameFinish(isFlee: false, isGmSkip: false);
        game.Until(button).Wait(1).Tap(button);

        var (waves, left) = (Scenes.Find("Waves")!, Scenes.Find("Waves")!.FindDeep("Left")!);
        // The waves must first meet and then part. As soon as they part, the next dialog must
        // already be active, so the player never looks at an empty scene between the two.
        SeaGame.Until(HaveMet, 5);
        SeaGame.Until(() => !HaveMet(), 3);
        Assert.True(SeaGame.Manager.mIsSail && Scenes.Find(next)!.ActiveInHierarchy);
        SeaGame.Until(() => !waves.ActiveSelf, 1);
        // Two more seconds would show waves that close a second time and stay.
        World.Run(2);
        Assert.False(waves.ActiveSelf);

        // Being active is not enough, as the waves are also active while they move. They count as
        // met once the left one has come further right than -1.
        bool HaveMet() => waves.ActiveSelf && left.LocalPosition.X > -1;
    }

    [Fact]
    public void A_beaten_ship_sails_on_and_can_fight_again()
    {
        using var game = new SeaGame();
        World.Run(1);
        // Taken before the first fight, so the checks below prove that this very object outlives
        // both defeats.
        var view = SeaGame.Ship.BattleBaseObjectUnit!;
        for (var round = 0; round < 2; round++)
        {
            SeaGame.Fight(Level);
            World.Run(6);
            SeaGame.Ship.Dead();
            World.Run(2);
            Assert.True(SeaGame.Manager.mIsGameFinish);
            Assert.Equal(0, SeaGame.Manager.mBattleResult);
            SeaGame.Ship.Dead(); // what burned on has its last bite
            World.Run(1);
            Assert.True(view.mObj.ActiveInHierarchy, "the ship is gone behind the result");

            // Leaves the defeat by hand: the result dialogs go first, then the manager sails again
            // and the scene clears the fight. The second round starts from what these three calls
            // leave behind.
            DialogManager.Instance.DestroyAllDialog();
            SeaGame.Manager.SailStart();
            SeaGame.Scene.EndFight();
            World.Run(1);
            Assert.True(view.mObj.IsAlive() && view.mObj.ActiveInHierarchy, "the ship is gone");
            Assert.Equal(Vector3.Zero, new Vector3(view.mObj.Position.X, view.mObj.Position.Y, 0));
        }
    }

    [Fact]
    public void Fleeing_counts_as_a_defeat_and_only_once()
    {
        using var game = new SeaGame();
        World.Run(1);
        SeaGame.Fight(Level);
        World.Run(5);
        // Fleeing leaves the ship with 1 hit point. The second call reports a victory, but the
        // fight is already finished, so the hit points must stay at 1.
        SeaGame.Manager.GameFinish(true, false);
        Assert.Equal(1, SeaGame.Ship.GetCurHp());
        SeaGame.Manager.GameFinish(false, false);
        Assert.Equal(1, SeaGame.Ship.GetCurHp());
    }

    [Fact]
    public void Guns_reach_an_enemy_beside_the_hull()
    {
        using var game = new SeaGame(stage: 3);
        SeaGame.Fight(Level);
        SeaGame.Until(() => !SeaGame.Manager.mIsWaitFightStart, 10);
        // The crab is put 3.5 units from the middle of the ship, outside the level's own waves,
        // and only after the wait for the start is over.
        var crab = SeaGame.Manager.CreateEnemyDataByConfig(new() { ["EnemyId"] = "crab", ["Position"] = new Vector3(3.5f, 0, 0), ["ChapterValueScale"] = 1f });
        SeaGame.Scene.AddEnemyUnitByData(crab, 0);
        // The patience is the real check: if the crab still lives after 30 seconds, Until throws.
        SeaGame.Until(() => crab.IsDead, 30);
    }

    [Fact]
    public void An_enemy_without_a_picture_does_not_hold_its_wave()
    {
        // Announced before the enemy is added, because the picture named by UnitMod cannot be
        // loaded and that is reported as a fault.
        Faults.Expect("Nobody.prefab");
        using var game = new SeaGame();
        var enemy = SeaGame.Manager.CreateEnemyData();
        enemy.UnitMod = "Nobody";
        SeaGame.Scene.AddEnemyUnitByData(enemy, 0);
        Assert.Equal(0, SeaGame.Manager.GetBattleEnemyNum());
    }

    [Fact]
    public void The_deeper_the_damage_the_higher_the_stage()
    {
        using var game = new SeaGame();
        var row = StaticDataInterface.Dungeon.Rows.First(row => row.Type == (int)DungeonsType.DemageType);
        // Each number is what one stage needs on top of the stages before it, so the stages are
        // reached at 100, 300 and 600 damage in all.
        row.RewardStage = "100;200;300";
        SeaGame.Fight(row.ID, BattleType.Dungeon);
        // With 250 damage the first stage has used up 100, which leaves 150 of the 200 for the
        // second. From 600 on, stage and progress stay at 3 and 300 of 300, however high the
        // damage goes.
        foreach (var (damage, stage, done, needed) in new[] { (99, 0, 99, 100), (100, 1, 0, 200), (250, 1, 150, 200), (600, 3, 300, 300), (9999, 3, 300, 300) })
        {
            SeaGame.Manager.mBossDamage = damage;
            Assert.Equal((stage, done, needed), (SeaGame.Manager.GetCurDamageState(), SeaGame.Manager.GetCurDamageNum(), SeaGame.Manager.GetMaxDamageNum()));
        }
    }

    [Fact]
    public void A_hull_that_is_healed_reads_no_more_than_it_holds()
    {
        using var game = new SeaGame();
        SeaGame.Fight(Level);
        // The maximum has a fraction and the healing goes far beyond it, yet both numbers on the
        // screen must read 2298.
        SeaGame.Ship.AttributeComponent.SetAbilityByType(AttributeType.MaxHp, 2298.4f);
        SeaGame.Ship.RecoveryHp(5000);
        new Driver().Until("2298/2298", 6);
    }

    [Fact]
    public void What_the_ship_suffers_is_written_in_another_colour_than_what_it_does()
    {
        using var game = new SeaGame();
        var screen = new Driver();
        BattleShowInfoManager.ShowDamage(SeaGame.Ship.BattleBaseObjectUnit!, 7777, crit: false);
        // The last second lets the first number fade. If it were still there, the ExpectNot at the
        // end would find it.
        screen.Wait(0.1f).Expect("FlyingNumbers/Hurt").ExpectNot("FlyingNumbers/Damage").Wait(1);
        var crab = SeaGame.Manager.CreateEnemyDataByConfig(new() { ["EnemyId"] = "crab", ["Position"] = new Vector3(3.5f, 0, 0), ["ChapterValueScale"] = 1f });
        SeaGame.Scene.AddEnemyUnitByData(crab, 0);
        BattleShowInfoManager.ShowDamage(crab.BattleBaseObjectUnit!, 8888, crit: false);
        screen.Wait(0.1f).Expect("FlyingNumbers/Damage").ExpectNot("FlyingNumbers/Hurt");
    }

    [Fact]
    public void A_skill_of_the_battle_field_is_cast_by_nobody_and_then_forgotten()
    {
        using var game = new SeaGame();
        var manager = SeaGame.Manager;
        SeaGame.Fight(Level);
        manager.AddBattlefieldEffect(new() { BattlefieldEffectType = BattlefieldEffectType.BattlefieldExecution, CampType = BattleObjectCampType.PLAYER, Skill = "Gun_iron" });

        // A bullet on the player's side is the sign that the skill was cast. The patience of 2
        // seconds is shorter than the approach timed in the first test.
        SeaGame.Until(() => manager.GetAppointCampBulletList(BattleObjectCampType.PLAYER).Count > 0, 2);
        World.Run(1);
        // The execution is used up by its single cast, while the effect itself stays on record.
        Assert.Empty(manager.BattlefieldExecutionList);
        Assert.Single(manager.BattlefieldEffectDataList);
    }
}
