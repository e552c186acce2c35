/*
 * Checks the queries and the mass orders of the battle manager, which is one shared instance read
 * through the Manager property. Tests about single units build a small Stage with a gun and add
 * bullets and enemies to it. Tests about pace, pauses, events on deck and free cells need the
 * whole scene and use SeaGame or TestShip. Either must be built before the manager is asked
 * anything.
 */
using System.Numerics;
using Dragonship.Battle;
using Dragonship.Sea;
using static Dragonship.Battle.BattleObjectCampType;

namespace Dragonship.Tests;

/// <summary>What the battle manager tells of all that is at sea, and does to many at once.</summary>
public class ManagerTests
{
    static BattleManager Manager => BattleManager.Instance;

    /// <summary>
    /// Turns the units that meet the condition into letters by their position, so they must be
    /// passed as gun, bullet, enemy, other enemy. If only the last two meet it, the answer is ex.
    /// </summary>
    static string Names(Func<BattleBaseObjectData, bool> isSo, params BattleBaseObjectData[] all) => string.Concat("gbex".Where((_, i) => isSo(all[i])));

    /// <summary>Who is changed afterwards, of the gun (g), its bullet (b) and two enemies (e, x).</summary>
    public static TheoryData<string, string> Orders => new()
    {
        { "freeze all but the player's units", "bex" }, { "freeze the enemy's side", "ex" }, { "freeze all but one", "gbx" }, { "freeze one", "e" },
        { "thaw the enemy's side", "gb" }, { "thaw all", "" }, { "hide all but one", "gbx" }, { "show all", "" },
        { "clear the player's units", "g" }, { "clear by number", "e" }, { "kill the enemies", "ex" },
    };

    [Theory]
    [MemberData(nameof(Orders))]
    public void An_order_reaches_those_whom_it_means_and_nobody_else(string order, string expected)
    {
        var stage = new Stage();
        var (bullet, enemy, other) = (stage.Shoot(bullets: new CommonBulletConfig()), stage.AddEnemy(5), stage.AddEnemy(7));
        // An order to thaw needs frozen units, so all are frozen first. The expected letters are
        // then those who stay frozen: thawing the enemy's side leaves gb.
        if (order.StartsWith("thaw")) Manager.mBattleObjectList.ForEach(Manager.SetUnitEnterStaticState);
        // Hiding with no exception hides all, so showing has something to undo.
        if (order.StartsWith("show")) Manager.HideAllUnit(null);
        switch (order)
        {
            case "freeze all but the player's units": Manager.SetAllUnitEnterStaticStateExceptPlayer(); break;
            case "freeze the enemy's side": Manager.SetTargetCampUnitEnterStaticStateExceptPlayer(ENEMY); break;
            case "freeze all but one": Manager.SetAllUnitEnterStaticExceptTarget(enemy); break;
            case "freeze one": Manager.SetUnitEnterStaticState(enemy); break;
            case "thaw the enemy's side": Manager.SetTargetCampUnitCancelStaticState(ENEMY); break;
            case "thaw all": Manager.SetAllUnitCancelStaticState(); break;
            case "hide all but one": Manager.HideAllUnit(enemy); break;
            case "show all": Manager.CancelHideAllUnit(); break;
            case "clear the player's units": Manager.ClearAllPlayer(); break;
            case "clear by number": Manager.DestroyUnitByKey(enemy.UniqueKey); break;
            case "kill the enemies": Manager.KillAllEnemy(); break;
        }
        // One condition covers frozen, hidden, removed and dead, so an order that does a different
        // kind of harm to a bystander is noticed as well.
        Assert.Equal(expected, Names(one => one.IsStatic || one.IsHide || !one.IsActive || one is BattleUnitObjectData { IsDead: true }, stage.Gun, bullet, enemy, other));
    }

    [Fact]
    public void Who_cannot_be_hit_is_neither_counted_nor_found()
    {
        var stage = new Stage();
        // The hidden enemy is the nearest one above, at 1 against 5, so the search upwards finds
        // the right one only if it passes over the hidden one.
        var (above, below, hidden) = (stage.AddEnemy(0, 5), stage.AddEnemy(0, -3), stage.AddEnemy(0, 1));
        hidden.BattleBaseObjectUnit!.Hide();
        var bullet = stage.Shoot(bullets: new CommonBulletConfig());
        stage.Gun.mPosId = 4;

        // Three are hostile, two of them can be attacked, and the gun is the only living unit of
        // the player. The bullet is not counted among the units.
        Assert.Equal((3, 2, 1), (Manager.GetHostileUnitList(PLAYER).Count, Manager.GetCanAttackBattleEnemyNum(), Manager.GetNotDeadBattlePlayerNum()));
        Assert.Same(above, Manager.GetOneNearestEnemyByPosAndDir(default, ENEMY, BattleObjectDirectionType.UP));
        Assert.Same(below, Manager.GetOneNearestEnemyByPosAndDir(default, ENEMY, BattleObjectDirectionType.DOWN));
        // Asks for the bullets that are hostile to the enemy, which are those of the player.
        Assert.Equal([bullet], Manager.GetHostileBulletList(ENEMY));
        Assert.Same(stage.Gun, Manager.GetUnitDataBySlotIndex(4));
        above.Dead();
        Assert.False(Manager.IsNotHaveEnemy());
        below.Dead();
        // The hidden enemy is still alive here, but it does not count as an enemy that is left.
        Assert.True(Manager.IsNotHaveEnemy());
    }

    [Fact]
    public void The_sea_goes_on_after_a_pause_as_fast_as_before()
    {
        using var game = new SeaGame();
        // Answers units per second: the way made in half a second, doubled and rounded to one
        // decimal. Each call also moves the game on by that half second.
        float Pace()
        {
            var before = Manager.GetShipWorldPos();
            World.Run(0.5);
            return MathF.Round((Manager.GetShipWorldPos() - before) * 2, 1);
        }
        Manager.mBattleTimeRate = 2;
        Manager.StartBulletTime();
        // Bullet time slows the sea to a tenth of the rate that was set, from 2 to 0.2.
        Assert.Equal(0.2f, Pace());
        SeaGame.Scene.Pause();
        Manager.WaitResume();
        // The second pause comes while a resume is pending and must cancel it. Otherwise the sea
        // would start again by itself.
        SeaGame.Scene.Pause();
        Assert.Equal((0, true, false), (Pace(), Manager.IsPause, Manager.IsNeedResume));
        SeaGame.Scene.Resume();
        Assert.Equal(0.2f, Pace());
        Manager.EndBulletTime();
        Manager.ResumeNew(); // of nothing
        Assert.Equal(2, Pace());
        // One second of battle at double rate lasts half a real second, which is just one call of
        // Pace: the first stands still, the second is back at 2.
        SeaGame.Scene.mStaticTime = 1; // of the battle, which runs twice as fast
        Assert.Equal((0, 2), (Pace(), Pace()));
        Manager.GameOver();
        Assert.Equal(0, Pace());
    }

    [Fact]
    public void A_fight_that_nobody_opens_holds_its_breath_for_three_steps()
    {
        using var game = new SeaGame();
        SeaGame.Fight(100101);
        Manager.InitBattleStart();
        var place = SeaGame.Ship.Pos.X;
        Assert.InRange(SeaGame.Until(() => Manager.GetBattleState() == BattleState.COMMON, 1), 0.29f, 0.36f);
        // The ship has not moved while the battle held its breath, and -1 means that nothing is
        // decided yet. After the death of the ship the answer is 0, a defeat.
        Assert.Equal((place, -1), (SeaGame.Ship.Pos.X, Manager.CheckBattleOver()));
        SeaGame.Ship.Dead();
        Assert.Equal(0, Manager.CheckBattleOver());
    }

    [Fact]
    public void What_waits_on_deck_or_beside_it_is_told_until_it_is_seen_to()
    {
        // Without a crew nobody takes up the trouble or the site, so both stay open until the test
        // marks them itself.
        using var game = new TestShip(3, crew: 0);
        Manager.StopShipAllAct();
        (bool, bool, bool) Waiting() => (Manager.isHaveRandomEvent(), Manager.isHaveBuildingEvent(), Manager.isHaveNearFloater());
        var floater = SeaGame.Scene.CreateGoldUnit(new(3.1f, 4, 0), 0, 1, "barrel", false)!;
        Assert.Equal((false, false, false), Waiting());

        var trouble = SeaGame.Scene.CreateEventUnit(default, 0, 1, 1)!;
        var site = SeaGame.Scene.CreateBuildingEventUnit(default, 0, 1, (int)ShipBuildType.Rudder)!;
        // Brings the floater from 3.1 to the side of the ship; only there is it reported as near.
        floater.SetPosX(-0.2f);
        Assert.Equal((true, true, true), Waiting());
        // Events count as waiting only until somebody is assigned to them. The floater has no such
        // mark and is still reported.
        trouble.mIsHaveCrewToFinish = site.mIsHaveCrewToFinish = true;
        Assert.Equal((false, false, true), Waiting());
    }

    [Fact]
    public void The_first_free_cell_is_the_first_of_the_layout()
    {
        using var game = new SeaGame();
        var grid = SeaGame.Scene.Object.FindDeep("OurGrid")!.GetComponent<BattlePositionGroupComponent>()!;
        grid.InitByBattleGrids("");
        // With no cell in the layout both questions are answered with -1 instead of a cell.
        Assert.Equal((new Vector2(-1, -1), new Vector3(-1, -1, 0)), (Manager.GetFreeFormationPos(), Manager.GetFormationPos(SeaGame.Ship)));
        grid.InitByBattleGrids("2;2");
        // The small layout does not begin at column 0: its first cell is column 2, row 0.
        Assert.Equal(new(2, 0), Manager.GetFreeFormationPos());
    }
}
