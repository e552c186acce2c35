/*
 * Checks whom a bullet hurts and by how much, on a Stage where a plain blow costs 10. A table of
 * bullet settings is fired at the same six enemies and compared with the damage expected of them;
 * further tests cover armour, effects on the victim and attributes of the gun. They share one
 * pattern: place units, set attributes, shoot or cast, run the clock, read Stage.Hurt. Attributes
 * must be set before the shot they are meant to change.
 */
using System.Numerics;
using Dragonship.Battle;
using Zu.Combat;

namespace Dragonship.Tests;

public class BulletDamageTests
{
    /// <summary>
    /// A short-lived bullet for the mBullets of another. With the rate of 0.5 it deals 5, so a
    /// parent and two such splinters on one enemy make 10 + 5 + 5 = 20. A rate of 0.25 gives 2.5,
    /// which is expected to arrive as 3.
    /// </summary>
    static CommonBulletConfig Child(float dir, float rate = 0.5f) => new()
    {
        mStartDir = dir, mStartSpeed = 10, mDurationTime = 0.5f, mAdditionalDamageRate = rate,
    };

    /// <summary>Enemies stand at 2, 4, 6, 8 and 10; the last one stands at (4, 2).</summary>
    public static TheoryData<string, CommonBulletConfig, float[]> Hits => new()
    {
        { "the first one", new(), [10, 0, 0, 0, 0, 0] },
        { "three in a row", new() { mBulletCanAttackEnemyNum = 3 }, [10, 10, 10, 0, 0, 0] },
        { "one three times", new() { mBulletCanAttackEnemyNum = 3, mCanAttackRepeatEnemy = true }, [30, 0, 0, 0, 0, 0] },
        { "nobody beside its way", new() { mStartDir = 14, mDurationTime = 0.5f }, [0, 0, 0, 0, 0, 0] },
        { "all around, once, after a while", new() { mStartSpeed = 0, mBulletDamageType = BulletDamageType.Delay, mDelayDamageTime = 0.5f, mCollisionRange = 4.1f }, [10, 10, 0, 0, 0, 0] },
        {
            "all around, again and again",
            new() { mStartSpeed = 0, mBulletDamageType = BulletDamageType.Interval, mIntervalDamageTime = 0.3f, mCanAttackRepeatEnemy = true, mDurationTime = 1, mCollisionRange = 4.1f },
            [30, 30, 0, 0, 0, 0]
        },
        {
            "where it comes down",
            new() { mStartSpeed = 8, mIsMoveToTargetPos = true, mIsDestroyWhenArrive = true, mBulletDamageType = BulletDamageType.Delay, mDelayDamageTime = 100, mCollisionRange = 2.1f },
            [0, 0, 10, 10, 10, 0]
        },
        { "along a chain of three leaps", new() { mIsContagionMode = true, mContagionRange = 2.5f, mIsContagionAutoAimTarget = true }, [10, 10, 10, 10, 0, 0] },
        { "the first one again with its splinters", new() { mIsUseTriggerBullets = true, mTriggerBulletsType = TriggerBulletsType.Hit, mBullets = [Child(0), Child(49)] }, [20, 0, 0, 0, 0, 0] },
        {
            "with what it drops on the way",
            new() { mStartSpeed = 4, mStartDir = 90, mDurationTime = 0.6f, mIsUseTriggerBullets = true, mTriggerBulletsType = TriggerBulletsType.Interval, mTriggerBulletsIntervalTime = 0.5f, mBullets = [Child(0, 1)] },
            [0, 0, 0, 0, 0, 10]
        },
        {
            "with a splinter that finds its own way",
            new() { mStartDir = 90, mIsUseTriggerBullets = true, mTriggerBulletsType = TriggerBulletsType.Immediately, mBullets = [new() { mStartDir = 180, mIsAutoAimTarget = true }] },
            [10, 0, 0, 0, 0, 0]
        },
        { "the one it is after, on arrival", new() { mIsAppointTargetEnemy = true, mBulletDamageType = BulletDamageType.Delay, mDelayDamageTime = 100 }, [10, 0, 0, 0, 0, 0] },
        { "with what it brings along", new() { mStartDir = 90, mIsUseTriggerBullets = true, mTriggerBulletsType = TriggerBulletsType.Immediately, mBullets = [Child(0, 0.25f)] }, [3, 0, 0, 0, 0, 0] },
    };

    /// <summary>
    /// The ranges in the table are chosen to part neighbours: 4.1 round the gun reaches 2 and 4 but
    /// not (4, 2), which is 4.47 away. A blow each 0.3 seconds during one second lands three times,
    /// hence 30. What is dropped after 0.5 seconds at speed 4 upwards starts at (0, 2) and flies
    /// along that height into the enemy at (4, 2).
    /// </summary>
    [Theory]
    [MemberData(nameof(Hits))]
    public void Bullets_hit(string whom, CommonBulletConfig bullet, float[] expected)
    {
        var stage = new Stage();
        // The children in the table name no picture, so they get one here, one level deep. This
        // changes the settings themselves, which does no harm to a later reading, as Hits builds
        // new ones whenever it is asked.
        foreach (var child in bullet.mBullets) child.mBulletRes = Templates.Load("Common/Battle/Prefab/bomb.prefab");
        // The order here is the order of the expected columns: five along the axis, then the one
        // at (4, 2).
        BattleUnitObjectData[] enemies = [.. new[] { 2, 4, 6, 8, 10 }.Select(x => stage.AddEnemy(x)), stage.AddEnemy(4, 2)];
        // The place is handed to all rows alike. The bullet that comes down there has a range of
        // 2.1 and so catches 6, 8 and 10.
        stage.Shoot(new() { ["MoveTargetPos"] = new Vector2(8, 0) }, null, bullet);
        stage.Run(4.5f);
        Assert.True(expected.SequenceEqual(enemies.Select(Stage.Hurt)), $"{whom}: {string.Join(' ', enemies.Select(Stage.Hurt))}");
        // After 4.5 seconds bullets and splinters alike must have ended, including those whose
        // delayed blow is set to 100 seconds.
        Assert.Empty(stage.Bullets);
    }

    /// <summary>
    /// The one behind has no armour set and still loses 1 instead of 10, so the bullet carries its
    /// weakened damage on. This needs the armoured enemy to stand nearer and a bullet that may hit
    /// two.
    /// </summary>
    [Fact]
    public void Armour_weakens_the_blow_for_those_behind_it()
    {
        var stage = new Stage();
        var armoured = stage.AddEnemy(2);
        armoured.AttributeComponent.SetAbilityByType(AttributeType.CurArmor, 2);
        var behind = stage.AddEnemy(4);
        stage.Shoot(null, null, new CommonBulletConfig { mBulletCanAttackEnemyNum = 2 });
        stage.Run(1);
        Assert.Equal((1, 1), (Stage.Hurt(armoured), Stage.Hurt(behind)));
    }

    [Fact]
    public void A_bullet_does_to_whom_it_hits_what_the_skill_says()
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(2);
        // A speed of 2 makes the result easy to read: the effect takes half of it, which leaves 1.
        enemy.AttributeComponent.SetAbilityByType(AttributeType.MoveSpeed, 2);
        stage.Cast(new SkillConfig_Common
        {
            mDefaultBulletRes = Templates.Load("Common/Battle/Prefab/ice.prefab"),
            mIsHaveAdditionalEffect = true,
            mIsEffectAllBullet = true,
            mAdditionalEffectList =
            [
                new()
                {
                    TriggerType = EventTriggerBaseType.Hit,
                    mAttributeBuffDataList = [new() { mEffectTargetType = EffectTargetType.HitUnit, mAttributeType = AttributeType.MoveSpeedPct, mAttributeValue = -0.5f, mIsBuff = true, mDuration = 1 }],
                },
            ],
            mBullets = [new()],
        });
        // Half a second is enough for the bullet to travel 2, and short enough that the slowing,
        // which lasts one second, still holds.
        stage.Run(0.5f);
        Assert.Equal(1, enemy.GetMoveSpeed());
    }

    /// <summary>
    /// One bullet and 2.7 more make three, as the fraction is dropped, and they spread 30 degrees
    /// apart round the middle. The enemy at (2, 0.7) lies 0.7 beside the middle path and about 0.4
    /// beside the upper one, but 1.6 from the lower, so two of three larger bullets hit: 20.
    /// </summary>
    [Fact]
    public void Attributes_make_bullets_larger_and_more()
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(2, 0.7f);
        stage.Gun.AttributeComponent.SetAbilityByType(AttributeType.BulletShapeAddition, 2);
        stage.Gun.AttributeComponent.SetAbilityByType(AttributeType.BulletCreateNumAddition, 2.7f);
        stage.Cast(new SkillConfig_Common
        {
            mDefaultBulletRes = Templates.Load("Common/Battle/Prefab/ball.prefab"),
            mIsAffectedByBulletCreateNumAddition = true,
            mIsAffectFirstLevelBullet = true,
            mIsAutoScatterMode = true,
            mIsScatterWithIntervalAngle = true,
            mScatterIntervalAngle = 30,
            mBullets = [new() { mStartSpeed = 8 }],
        });
        // The bullets are there as soon as the cast returns, so their directions can be read
        // before the clock runs.
        Assert.Equal([-30, 0, 30], stage.Bullets.Select(bullet => bullet.MoveDir));
        stage.Run(0.5f);
        Assert.Equal(20, Stage.Hurt(enemy));
    }
}
