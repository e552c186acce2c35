/*
 * Checks buffs, skills and casts by letting a small battle run and looking at what is left behind:
 * attributes, status counts, effects, sounds and log lines. The tests take their units from
 * Skirmish.Begin, and time passes for them in World.Run, so the figures in the asserts follow from
 * the seconds run so far. To see that an event was carried out, Say builds one whose single action
 * jumps to a missing tag, and CountOf counts the complaints about that tag. xUnit makes a new
 * instance for each case, so no battle is shared.
 */
using Dragonship.Tests;

namespace Zu.Combat.Tests;

public sealed class AbilityTests : IDisposable
{
    /// <summary>
    /// Flash carries the effect script and Bare lacks it, which gives the effect test its good and
    /// its faulty template. Mark has the Image that the sector marker fills. The sound file is
    /// empty, as the test asks whether it was started and not what it contains.
    /// </summary>
    readonly Skirmish skirmish = new(("Flash.prefab", "<object name=\"Flash\"><EffectNormal mIs2D=\"true\"/></object>"), ("Bare.prefab", "<object name=\"Bare\"/>"),
        ("Mark.prefab", "<object name=\"Mark\"><Image/></object>"), ("Sound/HitWood.wav", ""));

    public void Dispose() => skirmish.Dispose();

    /// <summary>
    /// The trigger type counts for the Event kind: one hit on the buffed unit raises "hurt" but
    /// leaves "now" at one. Give each event its own tag, or CountOf cannot tell them apart.
    /// </summary>
    static EventData Say(EventExecType when, string missingTag) => new(ActionExcutionReason.Buff)
    {
        EventExecType = when,
        EventTriggerType = EventTriggerType.PostReceiveDamage,
        ActionList = [new ActionGotoTag { Tag = missingTag }], // the runtime says aloud that there is no such tag
    };

    /// <summary>
    /// Counts whole lines since the battle was set up, so later asserts see the earlier lines as
    /// well.
    /// </summary>
    int CountOf(string text) => skirmish.Heard.Count(line => line == "跳转标签失败:" + text);

    [Fact]
    public void A_buff_takes_back_all_it_did_when_its_time_is_over()
    {
        var (own, enemy) = skirmish.Begin();
        // The child sets no duration of its own, so the empty buff list at the end shows that it
        // left with its parent.
        var child = new BuffDataObject { Id = "child", StatusType = StatusType.MoveForbid };
        var data = new BuffDataObject
        {
            DefaultContinueTime = 3,
            StatusType = StatusType.MoveForbid | StatusType.Stun,
            ChildBuffList = [child],
            AttributeModifyList =
            [
                new() { NumericType = AttributeType.AttackPowerAdd, OperatorType = OperatorType.Increase, Value = 5 },
                new() { NumericType = AttributeType.MaxHPBase, OperatorType = OperatorType.Reduce, Value = 40 },
                new() { NumericType = AttributeType.MaxHPBase, OperatorType = OperatorType.Multiply, Value = 40 },
            ],
            EventDataList = [Say(EventExecType.Now, "now"), Say(EventExecType.Interval, "often"), Say(EventExecType.Event, "hurt")],
        };
        own.AddBuff(data, enemy);
        Assert.Same(enemy, own.GetBuffAbility("child")!.mCasterUnit);
        // Statuses are counted, not switched: parent and child each forbid moving, which makes 2,
        // and both must go before the unit can move again.
        Assert.Equal((2, 1, 0), (own.mBuffStatusCounts[StatusType.MoveForbid], own.mBuffStatusCounts[StatusType.Stun], own.mBuffStatusCounts[StatusType.SkillForbid]));
        // Attack is 10 + 5 = 15. Maximum hit points are 100 - 40 = 60, so the Multiply entry
        // leaves the value as it is.
        Assert.Equal((15, 60), (own.mAttributeComponent[AttributeType.AttackPower], own.mAttributeComponent[AttributeType.MaxHP]));

        World.Run(2.5);
        // Another event than the one listened for, so it must not add to "hurt".
        own.TriggerEvent(EventTriggerType.PreReceiveDamage, new());
        own.TriggerEvent(EventTriggerType.PostReceiveDamage, new());
        World.Run(0.1);
        Assert.Equal((1, 2, 1), (CountOf("now"), CountOf("often"), CountOf("hurt")));

        // This brings the clock to 3.6 s, past the buff's 3 s, so the second hit has to go
        // unanswered.
        World.Run(1);
        own.TriggerEvent(EventTriggerType.PostReceiveDamage, new());
        World.Run(2);
        Assert.Empty(own.mBuffList);
        Assert.True(own.mIsEnableMove);
        // Both attributes are back at their values from before the buff.
        Assert.Equal((10, 100), (own.mAttributeComponent[AttributeType.AttackPower], own.mAttributeComponent[AttributeType.MaxHP]));
        Assert.Equal((1, 1), (CountOf("now"), CountOf("hurt")));
        Assert.InRange(CountOf("often"), 2, 3); // the third falls together with the end
        Assert.Empty(skirmish.Errors);
    }

    /// <summary>
    /// The attribute ties the label to the class that does the work. The designer test finds the
    /// config in TypeSelect by this label, so the two must stay the same.
    /// </summary>
    [Buff("反击", 1, typeof(Revenge))]
    sealed class RevengeConfig : BuffExpandAbilityConfigBase;

    sealed class Revenge : BuffExpandAbilityEntity
    {
        public override void ActivateAbility()
        {
            base.ActivateAbility();
            // Listens on the unit that bears the buff, so its own hits are what gets answered.
            mOwnerUnit!.mEventComponent.AddListener(EventTriggerType.PostReceiveDamage, this);
        }

        /// <summary>
        /// Holds no check of the interval: that six hits bring two answers shows the rest is kept
        /// before this is called.
        /// </summary>
        public override void ExecEventHandler(string eventType, TriggerDataBase triggerData) => ExecEvent(Say(EventExecType.Now, "revenge"));
    }

    [Fact]
    public void A_buffs_extension_rests_between_two_answers_and_ends_with_the_buff()
    {
        var (own, _) = skirmish.Begin();
        own.AddBuff(new() { DefaultContinueTime = 3.2f, BuffExpandAbilityList = [new RevengeConfig { mTriggerIntervalTime = 2 }] }, null);
        for (var i = 0; i < 6; i++)
        {
            // Hits fall at 0, 1.1, 2.2, 3.3, 4.4 and 5.5 s. The one at 1.1 comes within the 2 s
            // rest, and from 3.3 on the 3.2 s buff is over.
            own.TriggerEvent(EventTriggerType.PostReceiveDamage, new());
            World.Run(1.1);
        }
        Assert.Equal(2, CountOf("revenge")); // at 0 and 2.2 seconds; the buff is over before 4.4
        Assert.Empty(skirmish.Errors);
    }

    [Fact]
    public void A_designer_adds_extensions_and_events_to_a_buff()
    {
        var data = new BuffDataObject();
        // No type is chosen yet, so this adds nothing. Of the two calls after the choice one takes
        // effect, which leaves a single entry.
        data.Add();
        data.TypeName = Assert.Single(BuffDataObject.TypeSelect(), label => label == "反击");
        data.Add();
        data.Add();
        data.AddEventData();
        Assert.IsType<RevengeConfig>(Assert.Single(data.BuffExpandAbilityList));
        Assert.True(data.EventDataList is [{ IsEventTrigger: true, mReason: ActionExcutionReason.Buff }]);
    }

    [Fact]
    public void The_buffs_of_a_skill_come_from_its_owner_and_go_with_the_skill()
    {
        var (own, _) = skirmish.Begin(data: new() { SkillList = [new() { Id = "guard", ChildBuffs = [new() { StatusType = StatusType.AttackForbid }] }] });
        // The skill brings its buff along as soon as the unit has it, without a cast, and names
        // the unit itself as caster.
        Assert.Same(own, Assert.Single(own.mBuffList).mCasterUnit);
        Assert.False(own.mIsEnableAttack);
        Entity.Destroy(own.GetSkillAbility("guard"));
        Assert.True(own.mIsEnableAttack);
    }

    [Skill("重击", 100, typeof(HeavyBlow))]
    sealed class HeavyBlowConfig : SkillConfigBase;

    /// <summary>
    /// Takes a second to wind up, strikes for 30 and takes a second to recover. FinishedAction
    /// gives the caller its answer at the blow, while EndExecuteWithSkillAfter keeps the cast alive
    /// until the recovery is over.
    /// </summary>
    sealed class HeavyBlow : SkillExecution
    {
        protected override Completion WaitSkillBefore() => WaitAsync(1);
        protected override Completion WaitSkillAfter() => WaitAsync(1);

        public override void SkillExecuting()
        {
            mInputTarget!.mAttributeComponent.AddHP(-30);
            FinishedAction();
            EndExecuteWithSkillAfter();
        }
    }

    [Theory]
    [InlineData(false, 70)]
    [InlineData(true, 100)]
    public void A_cast_winds_up_reports_its_work_and_recovers_unless_it_is_broken_off(bool isBrokenOff, int hitPoints)
    {
        var (own, enemy) = skirmish.Begin(data: new() { DefaultNormalAttack = new() { SkillTemplateConfig = new HeavyBlowConfig() } });
        var cast = own.mNormalAttackSKill!.CreateExecution();
        cast.mInputTarget = enemy;
        var answer = cast.BeginExecute();
        World.Run(0.9);
        Assert.False(answer.IsCompleted);
        // Broken off at 0.9 s, before the blow at 1 s: the answer comes as false, the cast is gone
        // at once and the enemy keeps its 100 hit points.
        if (isBrokenOff) cast.EndExecute();
        World.Run(1);
        Assert.Equal((true, !isBrokenOff, hitPoints), (answer.IsCompleted, answer.GetResult(), enemy.mAttributeComponent[AttributeType.Hp]));
        // At 1.9 s an unbroken cast has answered but is still recovering. It ends at 2 s, which
        // the last 0.3 s cover.
        Assert.Equal((!isBrokenOff, isBrokenOff), (cast.mIsInSkillAfter, cast.IsDisposed));
        World.Run(0.3);
        Assert.True(cast.IsDisposed);
    }

    [Theory]
    [InlineData(3, 0.1f, 0.05f, 200)]
    [InlineData(1, 0.5f, 0.05f, 500)]
    public void A_buffs_number_grows_with_its_level(int level, float value, float grow, float expected)
    {
        var (own, _) = skirmish.Begin();
        own.mAttributeComponent[AttributeType.MaxHPBase] = 1000;
        var buff = own.AddBuff(new() { ParameterList = [new() { Value = value, Grow = grow }] }, null);
        buff.mLevel = level;
        var number = new NumberValue { NumberValueType = NumberValueType.BuiltInFormula, BuiltInFormulaType = BuiltInFormulaType.B1XMaxHp };
        // Growth counts from level 1: at level 3 the share is 0.1 + 2 × 0.05 = 0.2, which of 1000
        // hit points is 200. At level 1 Grow adds nothing, so 0.5 gives 500.
        Assert.Equal(expected, new ExecData { mBuffAbilityEntity = buff }.GetNumber(number, own, null), 0.01f);
    }

    [Fact]
    public void The_marker_of_a_sector_opens_to_both_sides_of_its_heading_and_vanishes()
    {
        var info = new SceneObject("Info").AddComponent<ShowBattleInfo>();
        info.mShowPrefab = "Mark.prefab";
        var area = new DamageRangeConfig { mDamageRangeType = DamageRangeType.Sector, mMaxRange = 4, mAngel = 90 };
        ShowBattleInfo.ShowDamageRange(default, 30, area, 0);
        Assert.Empty(skirmish.Battle.mBattleRoot.Children); // not switched on
        info.mIsShowDamageRange = true;
        ShowBattleInfo.ShowDamageRange(default, 30, area, 0);
        var marker = Assert.Single(skirmish.Battle.mBattleRoot.Children);
        // A quarter of the circle is filled, 90 / 360. The heading of 30 is turned on by half the
        // width, 30 + 45 = 75, so that the sector lies evenly about it, and the scale is the
        // range.
        Assert.Equal((0.25f, 75, 4), (marker.GetComponent<Image>()!.FillAmount, marker.Rotation, marker.LocalScale.X));
        World.Run(0.3);
        Assert.Empty(skirmish.Battle.mBattleRoot.Children);
    }

    [Theory]
    [InlineData("Flash.prefab", false, 1)]
    [InlineData("Flash.prefab", true, 1)]
    [InlineData("Bare.prefab", false, 0)] // no effect's script on it: reported, and gone in time as well
    public void A_cast_shows_its_effect_cools_down_and_runs_its_steps(string template, bool isAttached, int found)
    {
        // The fault has to be announced before it happens.
        if (found == 0) Faults.Expect("特效配置错误");
        var steps = new SkillConfig_ActionList();
        steps.mEventData.ActionList.AddRange([new ActionDelayTime { DelayTime = 1 }, new ActionGotoTag { Tag = "cast" }]);
        var skillData = new SkillDataObject
        {
            Id = "blow",
            AwakeColdTime = 1,
            ColdTime = 5,
            SkillTemplateConfig = steps,
            mSkillReleaseEffect = new() { Enable = true, EffectRes = template, IsAttachUnit = isAttached, Scale = 2, EffectDirection = EffectDirectionType.Backward },
        };
        var (own, enemy) = skirmish.Begin(data: new() { SkillList = [skillData] });
        var skill = own.GetSkillAbility("blow")!;
        // A new skill starts out cooling down for AwakeColdTime, here 1 s, and is ready after
        // that.
        World.Run(1.1);
        Assert.True(skill.mCooldownTime <= 0);

        var cast = skill.CreateExecution();
        cast.mInputTarget = enemy;
        var hasEnded = false;
        cast.BeginExecute().OnCompleted(() => hasEnded = true);
        World.Run(0.5);
        // The 5 s run from the start of the cast, not from its end: half a second in, about 4.5
        // are left.
        Assert.InRange(skill.mCooldownTime, 4.4f, 4.6f);
        // An attached effect hangs under the unit's view, a free one under the root of the battle.
        var place = isAttached ? own.mUnitViewComponent.mUnitView.Object : skirmish.Battle.mBattleRoot;
        var effects = place.GetComponentsInChildren<EffectNormal>();
        Assert.Equal(found, effects.Count);
        // The scale of 2 applies to both axes, and Backward mirrors X, hence -2.
        Assert.All(effects, effect => Assert.Equal((new(-2, 2), 90, 0), (effect.Object.LocalScale, Attitude.Of(effect.Object).Pitch, effect.Object.Rotation)));
        Assert.Equal(1 - found, skirmish.Errors.Count(line => line.StartsWith("特效配置错误，检查特效配置")));
        Assert.False(hasEnded);
        World.Run(2);
        Assert.True(hasEnded);
        Assert.Equal(1, CountOf("cast"));
        // The effect has gone by itself, also the faulty one that no script could remove.
        Assert.Empty(place.Children);
    }

    [Theory]
    [InlineData(0.4f, false)]
    [InlineData(0.6f, true)]
    public void A_cast_sounds_after_its_delay_if_it_lasts_so_long(float lasts, bool isHeard)
    {
        // The cast asks for .mp3 while the file in the project is a .wav; the key below is made
        // from the name asked for.
        const string sound = "Sound/HitWood.mp3";
        var steps = new SkillConfig_ActionList { mEventData = { ActionList = [new Action_WaitTime { mWaitTime = lasts }] } };
        var (own, _) = skirmish.Begin(data: new() { DefaultNormalAttack = new() { SkillTemplateConfig = steps, mSkillAudioClip = sound, mAudioDelay = 0.5f } });
        own.mNormalAttackSKill!.CreateExecution().BeginExecute();
        World.Run(1);
        // The sound is due at 0.5 s. A cast of 0.4 s is over by then and stays silent, one of 0.6
        // s still runs and is heard.
        Assert.Equal(isHeard, AudioManager.Instance.HasDuplicateSound($"Sound_{Crc32.GetCrc32(sound)}"));
    }
}
