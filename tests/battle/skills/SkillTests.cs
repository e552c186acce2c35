/*
 * Checks skills from the cast to their effect: phases, cooldowns, counted triggers, blows, buffs,
 * summons, changes of shape and the spread of bullets. Most tests build a Stage, cast a settings
 * object from the gun or another unit, and then move time on. Stage.Run moves the fight, while
 * BattleUpdate on the execution returned by Cast moves that skill alone, so bullets and effects
 * stand still and can be counted. Expected damage rests on the 10 of a plain blow.
 */
using System.Numerics;
using Dragonship.Battle;
using Zu.Combat;

namespace Dragonship.Tests;

public class SkillTests
{
    /// <summary>
    /// One step of the clock in seconds; the loops below multiply it, so 60 rounds are one second.
    /// </summary>
    const float Frame = 1 / 60f;

    /// <summary>
    /// An update changes the phase at most once. After 2 * 0.25 seconds the wind-up of 0.5 is over,
    /// but the bullet comes with the next update, which also leads on to the recovery.
    /// </summary>
    [Fact]
    public void A_skill_winds_up_acts_and_recovers_one_phase_a_frame()
    {
        var stage = new Stage();
        var casting = new BattleSkillExecution { Creater = stage.Gun };
        var finished = 0;
        casting.FinishExecutionCallback = () => finished++;
        casting.InitByConfig(new SkillConfig_Common { mBehindShakeTime = 0.5f, mAfterShakeTime = 0, mDefaultBulletRes = Templates.Load("Common/Battle/Prefab/ball.prefab"), mBullets = [new()] }, 1);
        casting.BattleUpdate(0.25f);
        Assert.Equal(BattleBaseSkillState.BEHIND_SHAKE, casting.State);
        casting.BattleUpdate(0.25f);
        Assert.Equal((BattleBaseSkillState.EXECUTE, 0), (casting.State, stage.Bullets.Count()));
        casting.BattleUpdate(Frame);
        Assert.Equal((BattleBaseSkillState.AFTER_SHAKE, 1), (casting.State, stage.Bullets.Count()));
        // More updates than the recovery needs, to see that neither the shot nor the callback
        // comes twice.
        for (var i = 0; i < 3; i++) casting.BattleUpdate(Frame);
        Assert.Equal((true, 1, 1), (casting.IsFinish, finished, stage.Bullets.Count()));

        // A renewed execution goes through its phases again and shoots a second bullet, but
        // finished stays at 1: the callback of the first run is not called again.
        casting.Renew();
        for (var i = 0; i < 60; i++) casting.BattleUpdate(Frame);
        Assert.Equal((true, 1, 2), (casting.IsFinish, finished, stage.Bullets.Count()));
    }

    [Theory]
    [InlineData(false, 1.5f, 0)]
    [InlineData(false, 0.9f, 10)]
    [InlineData(true, 50, 10)]
    public void A_blow_hits_once_whoever_is_near_or_the_locked_target_anywhere(bool isOnlyTarget, float distance, float hurt)
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(distance);
        stage.Gun.CurLockOnTarget = enemy;
        var blow = stage.Cast(new SkillConfig_NormalAttack { mNeedTime = 0.2f, mIsOnlyAttackTarget = isOnlyTarget });
        // 20 frames are 0.33 seconds, well past the 0.2 of the blow, so a blow that struck more
        // than once would show as more than 10.
        for (var i = 0; i < 20; i++) blow.BattleUpdate(Frame);
        Assert.Equal(hurt, Stage.Hurt(enemy));
    }

    /// <summary>
    /// There is no target and no movement here, so nothing gives a new direction and the old one
    /// must stay.
    /// </summary>
    [Fact]
    public void Who_strikes_on_the_spot_keeps_looking_at_its_target()
    {
        var stage = new Stage();
        stage.Gun.CurDirection = BattleObjectDirectionType.LEFT;
        stage.Cast(new SkillConfig_NormalAttack { mNeedTime = 0.2f });
        Assert.Equal(BattleObjectDirectionType.LEFT, stage.Gun.CurDirection);
    }

    /// <summary>
    /// The charger covers 0.1 per frame and needs less than a second for the way. Its time of 5
    /// seconds is far longer, so an end within 60 frames comes from the hit. It stops just short of
    /// the gun at the origin, hurts it once and dies.
    /// </summary>
    [Fact]
    public void A_charge_ends_where_it_hits_and_the_charger_blows_up()
    {
        var stage = new Stage();
        var charger = stage.AddEnemy(5);
        var charge = stage.Cast(new SkillConfig_NormalAttack { mNeedTime = 5, mIsTrackPlayer = true, mMoveSpeed = 6, mIsExploder = true, mAfterShakeTime = 0 }, charger);
        for (var i = 0; i < 60 && !charge.IsFinish; i++) charge.BattleUpdate(Frame);
        Assert.True(charge.IsFinish && charger.IsDead);
        Assert.InRange(charger.Pos.X, 0.8f, 1);
        Assert.Equal(10, Stage.Hurt(stage.Gun));
    }

    /// <summary>
    /// The key is sent when the execution finishes and is compared by its text, so "later" starts
    /// nothing. The waiting skill belongs to an enemy of the caster: keys cross the camps.
    /// </summary>
    [Fact]
    public void A_key_starts_the_skills_that_wait_for_it()
    {
        var stage = new Stage();
        var skill = new BattleSkillData { mSkillData = new() { SkillTemplateConfig = new SkillConfig_Common() }, mTriggerType = EventTriggerBaseType.Key, mTriggerKey = "now" };
        var waiting = stage.AddEnemy(3);
        waiting.mBattleSkillDataList.Add(skill);
        stage.Cast(new SkillConfig_NormalAttack { mIsTriggerKey = true, mTriggerKey = "later" }).FinishExecution();
        Assert.Empty(waiting.mBattleExecutionList);
        stage.Cast(new SkillConfig_NormalAttack { mIsTriggerKey = true, mTriggerKey = "now" }).FinishExecution();
        Assert.Single(waiting.mBattleExecutionList);
    }

    /// <summary>
    /// The amount is a tenth of the target's own MaxHp, not of the healer's: 0.1 * 1000 added to
    /// 500 gives 600.
    /// </summary>
    [Fact]
    public void A_healer_heals_its_mates_and_a_part_of_their_own_strength()
    {
        var stage = new Stage();
        var mate = stage.AddUnit(BattleObjectCampType.PLAYER, 3, 0);
        mate.AttributeComponent.SetAbilityByType(AttributeType.Hp, 500);
        stage.Cast(new SkillConfig_CommonBuff
        {
            mAttributeBuffDataList =
            [
                new()
                {
                    mEffectTargetType = EffectTargetType.AllTeammate, mAttributeType = AttributeType.Hp, mAttributeValue = 0.1f,
                    mIsSpecialAttributeValue = true, mIsUseTargetAttributeValue = true, mSpecialAttributeType = AttributeType.MaxHp,
                },
            ],
        });
        Assert.Equal(600, mate.GetCurHp());
    }

    [Fact]
    public void Cooldowns_run_down_to_nothing_and_attack_speed_shortens_them()
    {
        var stage = new Stage();
        var skill = new BattleSkillData();
        skill.Init("Enemy_Bite", stage.Gun);
        var whole = skill.mSkillData!.ColdTime;
        Assert.True(skill.CanUse());
        skill.CoolDown();
        skill.BattleUpdate(whole / 2);
        Assert.Equal((false, 0.5f), (skill.CanUse(), skill.GetCoolDownPercent()));
        // Runs on by the whole time though half was left, so the rest must stop at nothing and the
        // skill be ready.
        skill.BattleUpdate(whole);
        Assert.True(skill.CanUse());

        // Attack speed counts for the base attack: at 2 its cooldown is half as long.
        skill.mIsBaseAttack = true;
        stage.Gun.AttributeComponent.SetAbilityByType(AttributeType.AttackSpeed, 2);
        Assert.Equal(whole / 2, skill.GetCurCooldownValue());
    }

    /// <summary>
    /// The counter begins at the full 3, so the third and sixth event fire. The counting effects
    /// further down behave otherwise and fire with the first event.
    /// </summary>
    [Fact]
    public void Counted_events_fire_every_so_many_times()
    {
        var skill = new BattleSkillData { mSkillData = new() { mTriggerCountValue = 3 }, mCountValue = 3 };
        Assert.Equal([false, false, true, false, false, true], Enumerable.Range(0, 6).Select(_ => skill.IsFinishNeedCount(1)));
    }

    /// <summary>
    /// Looks are taken every 9 frames, at 0, 0.15, 0.3, 0.45 and 0.6 seconds. The first crab comes
    /// after the common delay of 0.1, the second between the third and fourth look. The third has a
    /// delay of 0.5, longer than the 0.45 the call lasts, and so does not come.
    /// </summary>
    [Fact]
    public void Helpers_come_one_after_the_other_and_none_after_the_call()
    {
        var stage = new Stage();
        var boss = stage.AddEnemy(2, 6);
        var call = stage.Cast(new SkillConfig_CommonSummon
        {
            mSummonDelayTime = 0.1f, mNeedTime = 0.45f, mSummons = [new() { mEnemyId = "crab", mOffsetX = 1 }, new() { mEnemyId = "crab", mDelayTime = 0.3f }, new() { mEnemyId = "crab", mDelayTime = 0.5f }],
        }, boss);
        List<int> crabs = [];
        for (var i = 0; i < 5; i++)
        {
            crabs.Add(Crabs.Count());
            for (var n = 0; n < 9; n++) call.BattleUpdate(Frame);
        }
        Assert.Equal([0, 1, 1, 2, 2], crabs);
        // The offset counts from the caller: 2 + 1 along x, and the same height.
        Assert.Equal(new(3, 6, 0), Crabs.First().Pos);
        Assert.All(Crabs, crab => Assert.True(crab.mIsSummon && crab.CampType == BattleObjectCampType.ENEMY));
    }

    /// <summary>
    /// The loss of one point must outlast the change, so the health afterwards is that of the
    /// wounded crab and not the full health of an eel. Look and base attack are compared with the
    /// row of the eel, the look both in the data and in the object that is drawn.
    /// </summary>
    [Fact]
    public void A_changed_enemy_looks_and_fights_like_the_new_one_but_keeps_its_wounds()
    {
        var stage = new Stage();
        Stage.Manager.CreateEnemyUnitByConfig(new() { ["EnemyId"] = "crab", ["Position"] = new Vector3(0, 6, 0) });
        var unit = Crabs.Single();
        unit.AttributeComponent.ChangeAbilityByType(AttributeType.Hp, -1);
        var wounded = unit.GetCurHp();
        stage.Cast(new SkillConfig_Change { mEnemyId = "eel", mNeedTime = 1 }, unit);
        var eel = StaticDataInterface.Enemy.GetEnemy("eel")!;
        Assert.Equal((eel.Mod, eel.Mod, eel.BaseAttack), (unit.UnitMod, unit.BattleBaseObjectUnit!.mObj.Name, unit.BaseAttackSkill!.mSkillId));
        Assert.Equal(wounded, unit.GetCurHp());
    }

    /// <summary>
    /// Searches the manager's list afresh at each use, so the result follows crabs that come or
    /// change.
    /// </summary>
    static IEnumerable<BattleUnitObjectData> Crabs => Stage.Manager.mBattleObjectList.OfType<BattleUnitObjectData>().Where(unit => unit.UnitId == "crab");

    /// <summary>
    /// The buff names no attribute, and the default is Attack. Its 10 grow by 1 in each of the two
    /// frames, which makes 12.
    /// </summary>
    [Fact]
    public void An_effect_that_always_holds_reaches_the_caster_in_every_frame_of_the_skill()
    {
        var stage = new Stage();
        var growth = new BattleAdditionalEffectConfig { TriggerType = EventTriggerBaseType.Always, mAttributeBuffDataList = [new() { mAttributeValue = 1 }] };
        stage.Cast(new SkillConfig_Common { mIsHaveAdditionalEffect = true, mAdditionalEffectList = [growth] }); // two frames
        Assert.Equal(12, stage.Gun.AttributeComponent.GetAbilityByType(AttributeType.Attack));
    }

    /// <summary>
    /// Force is an attribute that moves units when something else applies it. Given through a buff
    /// skill it must leave the gun where it is, though half of its duration has passed.
    /// </summary>
    [Fact]
    public void A_skill_that_changes_attributes_pushes_nobody()
    {
        var stage = new Stage();
        stage.Cast(new SkillConfig_CommonBuff { mAttributeBuffDataList = [new() { mAttributeType = AttributeType.Force, mForcePower = 5, mForceDuration = 1 }] });
        stage.Run(0.5f);
        Assert.Equal(0, stage.Gun.Pos.X);
    }

    /// <summary>
    /// One moon and 3 more make four, 90 degrees apart at a distance of 2, starting on the left.
    /// The bullet in the middle stays single, as the addition is switched on for the second level
    /// alone. Rounding the places takes up small deviations.
    /// </summary>
    [Fact]
    public void More_bullets_of_the_second_level_share_the_circle_evenly()
    {
        var stage = new Stage();
        var ball = Templates.Load("Common/Battle/Prefab/ball.prefab");
        stage.Gun.AttributeComponent.SetAbilityByType(AttributeType.BulletCreateNumAddition, 3);
        var moon = new CommonBulletConfig { mBulletRes = ball, mIsSurroundMode = true, mSurroundRange = 2 };
        stage.Cast(new SkillConfig_Common
        {
            mDefaultBulletRes = ball, mIsAffectedByBulletCreateNumAddition = true, mIsAffectSecondLevelBullet = true, mIsAutoSurroundMode = true,
            mBullets = [new() { mStartSpeed = 0, mIsUseTriggerBullets = true, mTriggerBulletsType = TriggerBulletsType.Immediately, mBullets = [moon] }],
        });
        stage.Run(0.1f);
        Assert.Equal([(0, 0), (-2, 0), (0, -2), (2, 0), (0, 2)], stage.Bullets.Select(bullet => ((int)MathF.Round(bullet.Pos.X), (int)MathF.Round(bullet.Pos.Y))));
    }

    /// <summary>
    /// The caller stands at 50 and is left out of the list. The range counts for x and y
    /// separately, so the helpers fill a square round the ship at the origin. Six different places
    /// show that they are not put on one spot.
    /// </summary>
    [Fact]
    public void Helpers_at_random_are_scattered_round_the_ship_wherever_their_caller_is()
    {
        var stage = new Stage();
        var caller = stage.AddEnemy(50);
        stage.Cast(new SkillConfig_CommonSummon { mIsRandomSummonMode = true, mRandomSummonNum = 6, mRandomSummonRange = 3, mSummons = [new() { mEnemyId = "crab" }] }, caller);

        var helpers = Stage.Manager.GetAppointCampUnitListWithoutTarget(BattleObjectCampType.ENEMY, caller);
        Assert.Equal(6, helpers.DistinctBy(helper => helper.Pos).Count());
        Assert.All(helpers, helper => Assert.InRange(Math.Max(Math.Abs(helper.Pos.X), Math.Abs(helper.Pos.Y)), 0, 3));
    }

    /// <summary>
    /// A weight of 0 must keep an element out of the draw, and 20 casts give chance room to prove
    /// otherwise. The spot is 1 to 2 away on either axis; from 99.5 a step to the right would pass
    /// 100, so it has to go left.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(99.5f)] // at the edge of the field
    public void An_element_is_chosen_by_weight_for_a_spot_within_the_field(float x)
    {
        var stage = new Stage();
        var caster = stage.AddEnemy(x);
        var config = new SkillConfig_ElementMastery { mCreateMaxRange = 2, mCanCreateItemList = [new() { mElementId = "never", mElementWeight = 0 }, new() { mElementId = "fire" }] };
        for (var i = 0; i < 20; i++)
        {
            var casting = (BattleElementMasteryExecution)stage.Cast(config, caster);
            Assert.Equal(("fire", BattleBaseSkillState.AFTER_SHAKE), (casting.Element!.mElementId, casting.State));
            Assert.InRange(Math.Abs(casting.Spot.X - x), 1, 2);
            Assert.InRange(Math.Abs(casting.Spot.Y), 1, 2);
            Assert.True(casting.Spot.X <= 100);
        }
    }

    [Fact]
    public void Every_template_can_be_chosen_and_those_for_bullets_all_shoot_alike()
    {
        var stage = new Stage();
        var names = SkillDataObject.SkillTypeSelect()[..38]; // those of the tests follow
        Assert.Equal((38, "鞭炮技能配置", "自定义通用技能"), (names.Distinct().Count(), names[0], names[^1]));
        foreach (var name in names)
        {
            var file = new SkillDataObject { SkillTypeName = name };
            file.CreateSkillConfig();
            var settings = file.SkillTemplateConfig!;
            // Called a second time with the same type, it must keep the settings already made, or
            // whatever had been filled in would be lost.
            file.CreateSkillConfig();
            Assert.Same(settings, file.SkillTemplateConfig);

            // Settings that are no CastConfig have nothing to carry out, so no execution is made
            // of them.
            if (settings is not CastConfig) Assert.Null(new BattleSkillData { mSkillData = file }.CreateExecution());
            if (settings is not SkillConfig_Common common) continue;
            (common.mDefaultBulletRes, common.mBullets) = (Templates.Load("Common/Battle/Prefab/ball.prefab"), [new()]);
            stage.Cast(common);
        }
        // One bullet for each of the 30 templates that build on SkillConfig_Common; the other
        // eight are passed over in the loop.
        Assert.Equal(30, stage.Bullets.Count());
    }

    /// <summary>
    /// The first event fires at once, then the marks are multiples of the count. With 2.5 they lie
    /// at 2.5, 5 and 7.5, which events 3, 5 and 8 are the first to reach, so the fraction is not
    /// lost.
    /// </summary>
    [Theory]
    [InlineData(2, new[] { 1, 2, 4, 6, 8 })]
    [InlineData(2.5f, new[] { 1, 3, 5, 8 })]
    public void An_effect_that_counts_comes_with_the_first_event_and_carries_fractions_over(float every, int[] expected)
    {
        var effect = new BattleAdditionalEffectData(new() { mIsNeedTriggerCount = true, mTriggerCountValue = every });
        Assert.Equal(expected, Enumerable.Range(1, 8).Where(_ => effect.IsFinishNeedCount(1)));
    }

    /// <summary>
    /// Of a rest of 1 second 0.4 are left after the first step, and the second step goes past the
    /// end.
    /// </summary>
    [Fact]
    public void An_effect_that_rests_can_be_used_when_its_time_is_over()
    {
        var effect = new BattleAdditionalEffectData(new()) { mCooldownTime = 1 };
        effect.BattleUpdate(0.6f);
        Assert.False(effect.CanUse());
        effect.BattleUpdate(0.6f);
        Assert.True(effect.CanUse());
    }

    /// <summary>
    /// One bullet and 2 more share the fan from -20 to 40 in steps of 30, and the 0.6 seconds in
    /// thirds: 0, 0.2 and 0.4. With -0.5 one bullet is still left and flies at the middle, 10. The
    /// clock does not run after the cast, so the delays can be read in full.
    /// </summary>
    [Theory]
    [InlineData(2, new[] { -20, 10, 40f }, new[] { 0, 0.2f, 0.4f })]
    [InlineData(-0.5f, new[] { 10f }, new[] { 0f })] // a single one takes the middle
    public void Copies_are_spread_over_a_fan_and_a_time_at_the_target_while_the_caster_steps_back(float more, float[] directions, float[] delays)
    {
        var stage = new Stage();
        var enemy = stage.AddEnemy(7, 3);
        stage.Gun.AttributeComponent.SetAbilityByType(AttributeType.BulletCreateNumAddition, more);
        stage.Cast(new SkillConfig_Common
        {
            mDefaultBulletRes = Templates.Load("Common/Battle/Prefab/ball.prefab"), mBullets = [new()], mIsStartWithCreater = false, mIsBulletPosWithEnemy = true,
            mIsAffectedByBulletCreateNumAddition = true, mIsAffectFirstLevelBullet = true, mIsDelayCreateMode = true, mMaxDelayTime = 0.6f,
            mIsAutoScatterMode = true, mIsScatterInRange = true, mScatterRange = new() { Start = -20, End = 40 }, mMoveSpeed = 6, mMoveDir = 180,
        }, parameters: new() { ["TargetEnemy"] = enemy });

        Assert.Equal(directions, stage.Bullets.Select(bullet => bullet.MoveDir));
        Assert.Equal(delays, stage.Bullets.Select(bullet => MathF.Round(bullet.AppearDelayTimer, 2)));
        Assert.All(stage.Bullets, bullet => Assert.Equal(enemy.Pos, bullet.Pos));
        // One frame of stepping back at speed 6 towards 180 degrees has already happened during
        // the cast: 6 / 60 = 0.1 to the left.
        Assert.Equal(-6 * Frame, stage.Gun.Pos.X, 0.001f);
    }

    /// <summary>
    /// The target is straight above at 5, so both pictures point to about 90 degrees. The one on
    /// the victim sits at y 5, the one before the attacker at mAttackEffectDis, which is 2. The
    /// blow alone is moved on, for 20 frames or 0.33 seconds, so both pictures can still be
    /// counted.
    /// </summary>
    [Fact]
    public void A_blow_is_seen_once_before_the_attacker_and_once_on_its_victim_both_along_its_way()
    {
        var stage = new Stage();
        stage.Gun.CurLockOnTarget = stage.AddEnemy(0, 5);
        var picture = Templates.Load("Common/Battle/Prefab/hit.prefab");
        var blow = stage.Cast(new SkillConfig_NormalAttack
        {
            mNeedTime = 0.3f, mIsOnlyAttackTarget = true, mDefaultHitRes = picture, mIsHitWithBeattacker = true,
            mIsHaveAttackEffect = true, mAttackEffectRes = picture, mAttackEffectTime = 0.1f, mAttackEffectDis = 2,
        });
        for (var i = 0; i < 20; i++) blow.BattleUpdate(Frame);

        var seen = Stage.Manager.mBattleObjectList.OfType<BattleEffectObjectData>().ToList();
        Assert.Equal([5, 2], seen.Select(effect => MathF.Round(effect.Pos.Y, 2)));
        Assert.All(seen, effect => Assert.InRange(effect.BattleBaseObjectUnit!.mObj.LocalRotation, 80, 100));
    }
}
