/*
 * Checks the paths of bullets: where they are after a given time, how they aim and turn, and what
 * is seen when they start, end or leap. A table of settings covers the plain forms of movement,
 * and single tests cover aiming, splashes, beams and delayed clouds. A Stage is built anew in a
 * test and moved on by Run, so a position always belongs to the sum of the times run so far.
 * Angles are in degrees, with 0 to the right and 90 upwards.
 */
using System.Numerics;
using Dragonship.Battle;

namespace Dragonship.Tests;

public class BulletFlightTests
{
    /// <summary>
    /// The numbers after the settings are the seconds to fly and the expected x and y. Movement
    /// goes in steps of a sixtieth of a second, and speed changes before the step: falling at 6 for
    /// one second gives 6 * 1830 / 3600 = 3.05, not 3. The boomerang loses 0.2 of its speed per
    /// step, so after 60 steps it is at (720 - 366) / 60 = 5.9, and after 119 steps back at 0.
    /// </summary>
    public static TheoryData<string, CommonBulletConfig, float, float, float> Flights => new()
    {
        { "straight on", new() { mStartSpeed = 4, mStartDir = 90 }, 0.5f, 0, 2 },
        { "falling", new() { mStartSpeed = 4, mIsHaveAcceleration = true, mAccelerationY = -6 }, 1, 4, -3.05f },
        { "there", new() { mStartSpeed = 12, mIsBoomerangMode = true, mBoomerangSpeed = 0.2f }, 1, 5.9f, 0 },
        { "and back", new() { mStartSpeed = 12, mIsBoomerangMode = true, mBoomerangSpeed = 0.2f }, 119 / 60f, 0, 0 },
        { "after the nearest enemy", new() { mStartSpeed = 4, mIsAppointTargetEnemy = true }, 1, 0, 4 },
        { "to a place", new() { mStartSpeed = 5, mIsMoveToTargetPos = true }, 0.5f, 1.5f, 2 },
        { "to a place, where it rests", new() { mStartSpeed = 5, mIsMoveToTargetPos = true }, 2, 3, 4 },
        { "round the gun", new() { mIsSurroundMode = true, mSurroundRange = 2, mSurroundSpeedDir = 90 }, 1, 0, -2 },
        { "round the gun in growing circles", new() { mIsSurroundMode = true, mSurroundRange = 1, mSurroundSpeedDir = 180, mIsChangeRange = true, mChangeRangeSpeed = 1 }, 1, 2, 0 },
        {
            "breathing in and out",
            new() { mIsSurroundMode = true, mSurroundRange = 1, mSurroundSpeedDir = 180, mIsChangeRange = true, mChangeRangeSpeed = 1, mChangeRangeLimit = new() { Start = 1, End = 1.5f } },
            1, 1, 0
        },
        {
            "round the gun and round itself",
            new() { mIsSurroundMode = true, mSurroundRange = 2, mSurroundSpeedDir = 180, mIsSelfSurround = true, mSelfSurroundRange = 0.5f, mSelfSurroundSpeedDir = 90 },
            1, 2, -0.5f
        },
        { "after a while, to the left", new() { mStartSpeed = 4, mIsDelayAim = true, mDelayAimTimer = 0.5f }, 1, -2, 0 },
        { "shown later", new() { mStartSpeed = 4, mDelayTime = 0.5f }, 1, 2, 0 },
    };

    /// <summary>
    /// Circling bullets start to the left of the gun and turn counterclockwise: 90 degrees from
    /// (-2, 0) lead to (0, -2), and 180 degrees to the right side. A bullet that also circles round
    /// itself adds both ways: (2, 0) and (0, -0.5).
    /// </summary>
    [Theory]
    [MemberData(nameof(Flights))]
    public void Bullets_fly(string how, CommonBulletConfig bullet, float seconds, float x, float y)
    {
        var stage = new Stage();
        // The enemy at (0, 9) is the nearest and gives the seeking bullets their direction. Both
        // stand far enough off that no flight in the table ends at them in its time.
        stage.AddEnemy(0, 9);
        stage.AddEnemy(20);
        var flying = stage.Shoot(new() { ["MoveTargetPos"] = new Vector2(3, 4) }, null, bullet);
        stage.Run(seconds);
        // Comes before the check of the place, since the position of a bullet that has ended would
        // prove nothing.
        Assert.True(flying.IsActive, how);
        Assert.True(Vector2.Distance(new(x, y), new(flying.Pos.X, flying.Pos.Y)) < 0.02f, $"{how}: {flying.Pos}");
    }

    /// <summary>
    /// The enemy is straight below, at 270 degrees, so the shorter way from 0 is down through 360.
    /// Steering starts after 0.25 seconds; at 0.5 seconds the bullet has turned 0.25 * 120 = 30
    /// degrees and points to about 330.
    /// </summary>
    [Fact]
    public void A_steering_bullet_turns_the_shorter_way_no_faster_than_it_can_and_hits()
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(0, -4);
        var bullet = stage.Shoot(new() { ["TargetEnemy"] = enemy }, null,
            new CommonBulletConfig { mStartSpeed = 4, mIsUseAngleSpeed = true, mAngleSpeed = 120, mAngleMoveStartTime = 0.25f });
        stage.Run(0.2f);
        Assert.Equal(0, bullet.MoveDir);
        stage.Run(0.3f);
        Assert.InRange(bullet.MoveDir, 360 - 33, 360 - 28);
        stage.Run(3);
        Assert.Equal(10, Stage.Hurt(enemy));
    }

    /// <summary>
    /// Seen from (5, 0) the enemy at (5, 5) is straight above, at 90 degrees. Aiming from the
    /// origin would give 45.
    /// </summary>
    [Fact]
    public void Guns_aim_from_where_the_bullet_starts()
    {
        var stage = new Stage();
        stage.AddEnemy(5, 5);
        stage.Gun.SetPos(new(5, 0, 0));
        Assert.Equal(90, stage.Shoot(null, null, new CommonBulletConfig { mIsAutoAimTarget = true }).MoveDir, 0.01f);
    }

    /// <summary>
    /// With the enemy as the shooter the aim changes sides: from (4, 4) the gun at the origin lies
    /// at 225 degrees. The way of 5.66 takes 0.71 seconds at speed 8, and the shooter itself must
    /// stay unhurt.
    /// </summary>
    [Fact]
    public void Enemies_aim_at_the_player()
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(4, 4);
        var bullet = stage.Shoot(null, enemy, new CommonBulletConfig { mIsAutoAimTarget = true, mStartSpeed = 8 });
        Assert.Equal(225, bullet.MoveDir, 0.01f);
        stage.Run(1);
        Assert.Equal((10, 0), (Stage.Hurt(stage.Gun), Stage.Hurt(enemy)));
    }

    /// <summary>
    /// The bullet lives 0.5 seconds, so one look comes before its end and one after. Four seconds
    /// later the pictures must have left the manager's list too, where a single object remains.
    /// </summary>
    [Fact]
    public void What_hits_nobody_falls_into_the_sea_with_a_splash()
    {
        var stage = new Stage();
        stage.Shoot(null, null, new CommonBulletConfig { mDurationTime = 0.5f });
        stage.Run(0.4f);
        Assert.Equal((1, 0), (stage.Count("muzzle"), stage.Count("splash")));
        stage.Run(0.2f);
        Assert.Equal((0, 1), (stage.Bullets.Count(), stage.Count("splash")));
        stage.Run(4);
        Assert.Single(Stage.Manager.mBattleObjectList);
    }

    [Fact]
    public void A_beam_reaches_from_its_victim_back_to_where_it_came_from()
    {
        var stage = new Stage();
        stage.AddEnemy(2);
        var next = stage.AddEnemy(2, 3);
        var first = stage.Shoot(bullets: new CommonBulletConfig
        {
            mIsContagionMode = true, mContagionRange = 4, mIsContagionAutoAimTarget = true, mIsStartPosByAimTarget = true, mIsChainMode = true, mChainModeValue = 2,
            mStartSpeed = 0, mBulletDamageType = BulletDamageType.Delay, mDelayDamageTime = 0.1f, mCanContagionMaxNum = 1, mContagionTargetNum = 2,
        });
        stage.Run(0.3f);

        // The beam is found by its place, as it sits exactly on the second victim.
        var beam = Assert.Single(stage.Bullets, bullet => bullet.Pos == next.Pos);
        Assert.Equal(BattleBaseObjectData.GetHeading(next.Pos, first.Pos), beam.BattleBaseObjectUnit!.mObj.LocalRotation, 0.1f);
        // The way from (2, 3) back to the origin is the root of 13, and with mChainModeValue at 2
        // the scale is half of that. The sign is left open, so a mirrored picture passes.
        Assert.Equal(MathF.Sqrt(13) / 2, Math.Abs(beam.BattleBaseObjectUnit.mObj.LocalScale.X), 0.01f);
        Assert.Equal(10, Stage.Hurt(next));
    }

    /// <summary>
    /// The cloud appears after 0.2 seconds and cannot be cut down before. Its blows come 3 seconds
    /// apart, so setting the timer to 2.9 brings the next one within the following 0.2 seconds.
    /// </summary>
    [Fact]
    public void A_bullet_can_be_cut_down_once_it_shows_and_its_next_blow_be_brought_forward()
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(0.2f);
        var cloud = stage.Shoot(bullets: new CommonBulletConfig { mStartSpeed = 0, mDelayTime = 0.2f, mBulletDamageType = BulletDamageType.Interval, mIntervalDamageTime = 3 });
        Assert.False(cloud.CanLineAttack());
        stage.Run(0.5f);
        Assert.Equal((true, 0), (cloud.CanLineAttack(), Stage.Hurt(enemy)));
        cloud.ResetIntervalDamageTimer(2.9f);
        stage.Run(0.2f);
        Assert.Equal(10, Stage.Hurt(enemy));
    }
}
