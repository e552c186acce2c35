/*
 * Holds each crew member's skill to what its description promises. The table promises maps a hero
 * to a check, and the theory runs each check in a new Drill with only that hero aboard, so Cast
 * without a number taps the right portrait. A check places its dummies first and then calls a
 * helper. AreHit, CountBullets and Healed cast by themselves; Lasts does so unless it is told that
 * the cast is done.
 */
using Dragonship.Battle;
using static Dragonship.Tests.Drill;

namespace Dragonship.Tests;

public class CrewSkillTableTests
{
    /// <summary>What the description of each crew member's skill promises.</summary>
    static readonly Dictionary<string, Action> promises = new()
    {
        ["navigator"] = Whirls,
        ["cook"] = () => Assert.InRange(Healed() / Ship.GetMaxHp(), 0.1f, 0.11f),
        ["gunner"] = () => Assert.Equal([true, true, true, false], AreHit(Dummy(0, 5), Dummy(1.8f, 5.2f), Dummy(-1, 6), Dummy(4, 6))),
        ["carpenter"] = () =>
        {
            Assert.True(Healed() > 0);
            // Healed has already cast and let one second pass, so Lasts measures that same cast.
            Lasts(8, () => Arena.Get(Ship, AttributeType.CommonDamageReduce), 0.3f, isCast: true);
        },
        ["fisher"] = () => Weakens(6, AttributeType.MoveSpeed, 0.4f),
        ["drummer"] = () => Lasts(8, () => Gun.BaseAttackSkill!.GetCurCooldownValue(), 1.2f / 1.5f),
        ["accountant"] = Duns,
        ["botanist"] = Itches,
        ["keeper"] = Guards,
        ["historian"] = () => Weakens(8, AttributeType.Attack, 0.5f),
        ["diver"] = Heaves,
        ["cabinboy"] = () =>
        {
            // One hit among the three is enough here.
            Assert.Contains(true, AreHit(Dummy(0, 5), Dummy(1, 5.5f), Dummy(-1, 5.5f)));
            Assert.Equal(8, CountBullets());
        },
        ["captain"] = () =>
        {
            // All four must be hit, also the two below the ship.
            Assert.DoesNotContain(false, AreHit(Dummy(-2, 4), Dummy(2, 6), Dummy(-1, -6), Dummy(2, -4)));
            // CountBullets casts anew, so these bullets belong to a second cast.
            Assert.Equal(20, CountBullets());
        },
        ["inventor"] = Leaps,
        ["musician"] = () =>
        {
            // The watched enemy is not the nearest one, so the silence has to reach further than
            // the first.
            var (_, listener) = (Dummy(0, 5), Dummy(2, 6));
            Lasts(3, () => listener.IsStunState() ? 1 : 0, 1);
        },
        ["boatswain"] = () => Lasts(10, () => Arena.Get(Gun, AttributeType.GunBulletEnergy), 3.6f / 2),
    };

    /// <summary>
    /// Drawn from the table, so a new promise gets its test case without further work.
    /// </summary>
    public static TheoryData<string> Heroes => [.. promises.Keys];

    [Fact]
    public void No_crew_member_is_left_out()
    {
        using var player = new TestPlayer();
        // Fails both ways: for a hero without a promise and for a promise without a hero. Distinct
        // is there because several rows may share a HeroTypeID.
        Assert.Equal(StaticDataInterface.Hero.Rows.Select(row => row.HeroTypeID).Distinct().Order(), promises.Keys.Order());
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void A_skill_does_what_its_description_says(string hero)
    {
        using var drill = new Drill(heroes: hero);
        promises[hero]();
    }

    [Theory]
    [InlineData("navigator"), InlineData("gunner"), InlineData("accountant"), InlineData("botanist")]
    [InlineData("diver"), InlineData("cabinboy"), InlineData("captain"), InlineData("inventor")]
    public void A_skill_that_strikes_is_worth_its_turn_against_a_lone_boss(string hero)
    {
        using var drill = new Drill(heroes: hero);
        var boss = Dummy(0, 3.1f, "boss4");
        Cast();
        Run(6);
        // Damage in multiples of the attack: with Strength 100, the boss must lose between 140 and
        // 1200.
        Assert.InRange(Hurt(boss) / Strength, 1.4f, 12);
    }

    [Fact]
    public void The_net_holds_an_iced_enemy_as_long_as_any_other()
    {
        using var drill = new Drill(1, "gun_ice", "fisher");
        var dummy = Ahead(3);
        // Read before shot and net, as the measure for both ratios below.
        var speed = dummy.GetMoveSpeed();
        Shoot();
        Cast();
        Run(1);
        Assert.InRange(dummy.GetMoveSpeed() / speed, 0.1f, 0.4f);
        // Now 5.5 seconds after the cast. The net promises 6, so its 0.4 must still hold, with
        // nothing left of the ice.
        Run(4.5f);
        Assert.Equal(0.4f, dummy.GetMoveSpeed() / speed, 0.01f);
    }

    [Fact]
    public void A_gun_that_stuns_does_not_draw_out_the_musicians_silence()
    {
        using var drill = new Drill(1, "gun_supper", "musician");
        var dummy = Ahead(2);
        Cast();
        Run(2);
        // The silence lasts 3 seconds and the last look comes at least 4 after the cast, so a stun
        // seen then would have been drawn out by this shot.
        Shoot();
        Run(2);
        Assert.False(dummy.IsStunState());
    }

    /// <summary>
    /// The dummies are arguments and so stand on the sea before the cast. Any loss of health within
    /// three seconds counts as a hit.
    /// </summary>
    static bool[] AreHit(params BattleUnitObjectData[] dummies)
    {
        Cast();
        Run(3);
        return [.. dummies.Select(dummy => Hurt(dummy) > 0)];
    }

    static int CountBullets()
    {
        Cast();
        // Stops at the first frame with a bullet, so only those in flight together at that moment
        // are counted; 0 if none comes within a second.
        Within(1, Bullets.Any);
        return Bullets.Count();
    }

    static float Healed()
    {
        // Health of 1 leaves room for the whole heal, which full health would swallow.
        Arena.Set(Ship, (AttributeType.Hp, 1));
        Cast();
        Run(1);
        return Ship.GetCurHp() - 1;
    }

    /// <summary>
    /// Reads three times: for 8 seconds, at about 1, 8 and 9 seconds after the cast. The first two
    /// must give the value, the last must not. With isCast the caller has cast and let one second
    /// pass.
    /// </summary>
    static void Lasts(float seconds, Func<float> read, float value, bool isCast = false)
    {
        if (!isCast)
        {
            Cast();
            Run(1);
        }
        Assert.Equal(value, read(), 0.01f);
        Run(seconds - 1);
        Assert.Equal(value, read(), 0.01f);
        Run(1);
        Assert.NotEqual(value, read(), 0.01f);
    }

    static void Weakens(float seconds, AttributeType what, float to)
    {
        var (_, neighbour) = (Dummy(0, 5), Dummy(2, 5.5f));
        // The expected value is worked out before Lasts casts, so it is a share of the unweakened
        // one.
        Lasts(seconds, () => Arena.Get(neighbour, what), to * Arena.Get(neighbour, what));
    }

    static void Whirls()
    {
        var (_, left, right) = (Dummy(0, 4), Dummy(-1.2f, 4.4f), Dummy(1.5f, 4.4f));
        Assert.DoesNotContain(false, AreHit(left, right));
        // They start 2.7 apart in X alone, so they must have been drawn together.
        Assert.InRange(GameFunction.getDistanceByPoint(left.Pos, right.Pos), 0, 1.5f);
    }

    static void Duns()
    {
        BattleUnitObjectData[] debtors = [Dummy(0, 4), Dummy(3, 5), Dummy(-3, 5), Dummy(1, 7), Dummy(-3, -5), Dummy(3, -6)];
        Assert.DoesNotContain(false, AreHit(debtors));
        // Enemy sets this to 0, so below zero means that the skill has lowered it.
        Assert.All(debtors, one => Assert.True(Arena.Get(one, AttributeType.CommonDamageReduce) < 0));
    }

    static void Itches()
    {
        var (_, inside, outside) = (Dummy(0, 5), Dummy(2, 5), Dummy(-3, 5));
        Cast();
        // The second look covers 4.3 to 5.5 seconds after the cast: the harm must still go on
        // then, and no bullet may be left at its end.
        Run(4.3f);
        var before = Hurt(inside);
        Run(1.2f);
        Assert.True(Hurt(inside) > before);
        Assert.Empty(Bullets);
        Assert.Equal(0, Hurt(outside));
    }

    static void Guards()
    {
        BattleUnitObjectData[] raiders = [Dummy(4, 7), Dummy(-4, -6)];
        Assert.DoesNotContain(false, AreHit(raiders));
        Assert.Equal(2, Summons.Count);
        // Copies the coordinates, for the turtles themselves may move on.
        var posts = Summons.ConvertAll(turtle => (turtle.Pos.X, turtle.Pos.Y));

        raiders[0].Dead(); // the upper one helps out from where it is, not by swimming through the ship
        Run(6);
        Assert.Equal(posts, Summons.ConvertAll(turtle => (turtle.Pos.X, turtle.Pos.Y)));
        Assert.Equal(0, Hurt(Ship));
    }

    static void Heaves()
    {
        BattleUnitObjectData[] biters = [Dummy(0, 1.8f), Dummy(1.5f, -2.8f), Dummy(-2.4f, -0.3f), Dummy(2.4f, -0.3f)];
        Assert.DoesNotContain(false, AreHit(biters));
        // All four begin close to the hull, so this distance shows the push and not merely the
        // hit.
        Assert.All(biters, one => Assert.True(Manager.GetDisByBodyComponent(one.BattleBodyComponent, Ship.BattleBodyComponent) > 1.2f));
    }

    static void Leaps()
    {
        // A zigzag: X changes between 0 and 2 while Y climbs from 4 to 11.2.
        var row = Enumerable.Range(0, 7).Select(i => Dummy(i % 2 * 2, 4 + i * 1.2f)).ToArray();
        Cast();
        // Waits for the first hit, so that the bolt on its way from the ship is not taken for a
        // leap.
        Assert.True(Within(2, () => Hurt(row[0]) > 0));
        // Also gives the leaps two seconds to reach the rest of the row.
        Assert.False(Within(2, () => Bullets.Any(bolt => bolt.Pos.Y < 3)), "A leap starts at the ship.");
        Assert.All(row, dummy => Assert.True(Hurt(dummy) > 0));
    }
}
