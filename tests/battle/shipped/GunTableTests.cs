/*
 * Checks the shipped guns against what their descriptions say, by firing them at dummies in a
 * small arena. A table maps a gun's id to a check, which one theory runs for a gun before it tries
 * the same gun over its whole reach, with and without researched bullets. The checks are built
 * from helpers that place dummies, shoot, let time pass and read the damage. They share the arena
 * and gun behind the static members of Drill, so a Drill has to exist before a check is run.
 */
using Dragonship.Battle;
using static Dragonship.Tests.Drill;

namespace Dragonship.Tests;

public class GunTableTests
{
    /// <summary>What the description of each gun promises, tried with one shot.</summary>
    static readonly Dictionary<string, Action> promises = new()
    {
        ["gun_iron"] = () => Assert.Equal([Strength, 0], Shot(Ahead(3), Ahead(4))),
        ["gun_twin"] = () => Assert.Equal(2, CountHits(Ahead(3))),
        ["gun_spin"] = () => Assert.Equal(4, CountHits(Ahead(3))),
        ["gun_grandma"] = () => AllAreHit(Ahead(1), Ahead(3), Ahead(5), Ahead(7), Ahead(9)),
        ["gun_dragons"] = () => Assert.Equal(3 * 45, Shot(Ahead(6))[0], 3f),
        ["gun_wheel"] = () => Assert.All([0.7f, 1.5f, 2.5f, 3.2f, 5], IsHitBothWays),
        ["gun_mortar"] = () => AllAreHit(Ahead(4), Ahead(4.2f, 1), Ahead(4.2f, -1)),
        ["gun_chest"] = () => AllAreHit(Ahead(4), Ahead(5.5f, 1.7f), Ahead(5.5f, -1.7f)),
        ["gun_festival"] = () => AllAreHit(Fan(5, 12)),
        ["gun_opening"] = () => AllAreHit(Fan(7, 10)),
        ["gun_grin"] = () => FollowsAndBursts(1),
        ["gun_last"] = () => FollowsAndBursts(3),
        ["gun_flame"] = () => Assert.Equal([true, true, true, false], Shot(Ahead(2), Ahead(3, 1), Ahead(3, -1), Ahead(7)).Select(hurt => hurt > 0)),
        ["gun_hiccup"] = () => Assert.All([1, 3, 5], BurnsOn),
        ["gun_ice"] = () => Slows(0.65f, Ahead(2), Ahead(3)),
        ["gun_winter"] = Freezes,
        ["gun_coil"] = () => AllAreHit(Ahead(3), Ahead(4, 2), Ahead(5, 4), Ahead(7, 3)),
        ["gun_thunder"] = Forks,
        ["gun_bubble"] = () => PushesBack(0.8f, Ahead(2), Ahead(5)),
        ["gun_horn"] = () => PushesBack(1.5f, Ahead(3), Ahead(3.2f, 1), Ahead(3.2f, -1)),
        ["gun_supper"] = () => Assert.True(Stuns(Ahead(3))),
        ["gun_magnet"] = Gathers,
        ["gun_return"] = Gathers,
    };

    /// <summary>
    /// One case per key of promises, so a new entry there is tried without further wiring.
    /// </summary>
    public static TheoryData<string> Guns => [.. promises.Keys];

    /// <summary>
    /// Both id lists are sorted before they are compared, so order does not matter, but a gun
    /// without a promise fails as surely as a promise without a gun.
    /// </summary>
    [Fact]
    public void No_gun_is_left_out()
    {
        using var player = new TestPlayer();
        Assert.Equal(StaticDataInterface.GunType.Rows.Select(row => row.ID).Order(), promises.Keys.Order());
    }

    [Theory]
    [MemberData(nameof(Guns))]
    public void A_gun_does_what_its_description_says_and_hits_what_it_aims_at_however_far_it_is_researched(string gun)
    {
        using var drill = new Drill(3, gun);
        promises[gun]();

        var reach = StaticDataInterface.GunType.GetGunTypeData(gun)!.AttackDis;
        // A gun whose research adds no bullets yields 0 twice, which Distinct folds into a single
        // round.
        foreach (var moreBullets in new[] { 0, MostExtraBullets(gun) }.Distinct())
        {
            Arena.Set(Gun, (AttributeType.BulletCreateNumAddition, moreBullets));
            // Steps through 0.5, 1.5, 2.5 and so on below the reach, and no farther than 7.5
            // however far the gun shoots.
            for (var distance = 0.5f; distance < Math.Min(reach, 8); distance++)
            {
                // The dummy of the last distance has to be out of the way, or the gun could aim at
                // that one instead.
                Sweep();
                var dummy = Ahead(distance);
                Shoot();
                Assert.True(Within(3, () => Hurt(dummy) > 0), $"missed at {distance} with {moreBullets} more bullets");
            }
        }
    }

    /// <summary>
    /// Pairs the attribute numbers of a research row with their values and takes the largest single
    /// gain, not the sum. The attribute is the number without its last two digits, so 1234 would
    /// stand for attribute 12. Max throws on an empty sequence, so a gun needs at least one
    /// research row with an attribute.
    /// </summary>
    static float MostExtraBullets(string gun) => StaticDataInterface.GunTechnology.Rows.Where(row => row.GunId == gun)
        .SelectMany(row => Utils.ParseIntStrings(row.AttributeTypes).Zip(Utils.ParseFloatStrings(row.AttributeValues)))
        .Max(gain => gain.First / 100 == (int)AttributeType.BulletCreateNumAddition ? gain.Second : 0);

    /// <summary>
    /// Fires, waits until no bullet is left or four seconds are over, then reads the damage in the
    /// order of the arguments. Damage adds up over several shots, so whoever shoots twice must
    /// compare with a value read before. Without arguments it just fires and waits.
    /// </summary>
    static float[] Shot(params BattleUnitObjectData[] dummies)
    {
        Shoot();
        Within(4, () => !Bullets.Any());
        return [.. dummies.Select(Hurt)];
    }

    static void AllAreHit(params BattleUnitObjectData[] dummies) => Assert.DoesNotContain(0, Shot(dummies));

    // The one in the middle is the nearest, so that the gun aims at it.
    static BattleUnitObjectData[] Fan(int count, float degrees) => [.. Enumerable.Range(-count / 2, count)
        .Select(i => (Angle: float.DegreesToRadians(i * degrees), Far: i == 0 ? 6.9f : 7))
        .Select(one => Ahead(one.Far * MathF.Cos(one.Angle), one.Far * MathF.Sin(one.Angle)))];

    static int CountHits(BattleUnitObjectData dummy)
    {
        Arena.Set(dummy, (AttributeType.CurArmor, 99)); // every hit costs 1
        return (int)Shot(dummy)[0];
    }

    /// <summary>
    /// Splits the damage at the moment the wheel turns back, which shows as a negative speed. The
    /// range demands at least 1 on the way out and at least 1 more on the way home: with 45 outward
    /// and 45 in total the upper bound would be 44 and the check fails.
    /// </summary>
    static void IsHitBothWays(float distance)
    {
        Sweep();
        var dummy = Ahead(distance);
        Shoot();
        var wheel = Bullets.Single();
        Within(3, () => wheel.MoveSpeed < 0);
        var outward = Hurt(dummy);
        Within(3, () => !wheel.IsActive);
        Assert.InRange(outward, 1, Hurt(dummy) - 1);
    }

    /// <summary>
    /// The target is moved after the launch, so rockets have to follow it. It must lose more than
    /// one plain blow, and the bystander, at whom no rocket is aimed, must be caught by the burst.
    /// </summary>
    static void FollowsAndBursts(int rockets)
    {
        var (target, bystander) = (Ahead(6), Ahead(6.3f, 2.4f));
        Shoot();
        Assert.Equal(rockets, Bullets.Count(rocket => rocket.mTargetEnemy == target));
        target.ChangePosWithOutZ(new(2, -0.4f, 0));
        Run(3);
        Assert.True(Hurt(target) > Strength);
        Assert.True(Hurt(bystander) > 0);
    }

    /// <summary>
    /// Damage is read once the flames are gone, so whatever is added in the next second comes from
    /// the burning itself.
    /// </summary>
    static void BurnsOn(int distance)
    {
        Sweep();
        var dummy = Ahead(distance);
        Shoot();
        Run(0.65f); // the flames are out
        var before = Hurt(dummy);
        Run(1);
        Assert.True(Hurt(dummy) > before);
    }

    /// <summary>
    /// Measures the speed before the shot, one second after it and four seconds after it, when the
    /// slowing must have worn off. The first dummy's speed is the measure for the others, so they
    /// must start equally fast.
    /// </summary>
    static void Slows(float to, params BattleUnitObjectData[] dummies)
    {
        var speed = dummies[0].GetMoveSpeed();
        Shoot();
        Run(1);
        Assert.All(dummies, dummy => Assert.Equal(to * speed, dummy.GetMoveSpeed(), 0.01f));
        Run(3);
        Assert.All(dummies, dummy => Assert.Equal(speed, dummy.GetMoveSpeed(), 0.01f));
    }

    static bool Stuns(BattleUnitObjectData dummy)
    {
        Shoot();
        return Within(0.6f, dummy.IsStunState);
    }

    /// <summary>
    /// Fan(3, 14) puts dummies at -14, 0 and 14 degrees for the slowing. The stun is a matter of
    /// chance, so one success in up to ten shots is enough.
    /// </summary>
    static void Freezes()
    {
        Slows(0.55f, Fan(3, 14));
        var near = Ahead(1);
        Assert.Contains(Enumerable.Range(0, 10), _ => Stuns(near));
    }

    // More than one bolt that leaps five times could reach.
    static void Forks()
    {
        // Four rows of four, 1.5 apart. The division i / 4 is a whole one: number 5 stands in row
        // 1, column 1, at Ahead(4.5, 1.5).
        var crowd = Enumerable.Range(0, 16).Select(i => Ahead(3 + i / 4 * 1.5f, i % 4 * 1.5f)).ToArray();
        Assert.Contains(Enumerable.Range(0, 5), _ =>
        {
            var before = crowd.Select(Hurt).ToArray();
            // One bolt with five leaps hurts six, so a seventh victim proves a fork. Comparing
            // with the values from before keeps earlier tries out of the count.
            return Shot(crowd).Zip(before).Count(one => one.First > one.Second) > 6;
        });
    }

    /// <summary>
    /// Compares how far the dummies stand along Y before and after. The extra 0.3 seconds let the
    /// push run on after the last bullet has gone.
    /// </summary>
    static void PushesBack(float least, params BattleUnitObjectData[] dummies)
    {
        var before = dummies.Select(dummy => dummy.Pos.Y).ToArray();
        Shot();
        Run(0.3f);
        Assert.All(dummies.Zip(before), one => Assert.True(one.First.Pos.Y - one.Second >= least));
    }

    static void Gathers()
    {
        // The dummy at 4 is the nearest and serves as the aim. The other two start 3 apart and
        // must end within 1.5 of each other.
        var (_, left, right) = (Ahead(4), Ahead(5, -1.5f), Ahead(5, 1.5f));
        Shot();
        Assert.InRange(GameFunction.getDistanceByPoint(left.Pos, right.Pos), 0, 1.5f);
    }
}
