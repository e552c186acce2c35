/*
 * Checks what belongs to a single unit and its view: learning and losing skills, limits of rage,
 * energy and hull, the glowing edge, the bar of hit points, and entrances. Most tests work on the
 * gun of the stage through Unit, set attributes directly, and let stage.Run move the view on. For
 * the looks, a test hands a picture or configuration of its own to UpdateMode and then reads what
 * the view does to it.
 */
using System.Numerics;
using Dragonship.Battle;
using Zu.Combat;

namespace Dragonship.Tests;

/// <summary>What a unit owns: skills, rage and energy, and the looks that it can be given.</summary>
public class UnitTests
{
    const string Skill = "Gun_iron";

    readonly Stage stage = new();

    BattleUnitObjectData Unit => stage.Gun;

    [Fact]
    public void A_skill_is_learnt_once_used_by_its_name_and_takes_its_companion_along_when_it_goes()
    {
        var companion = stage.AddUnit(BattleObjectCampType.PLAYER, 1, 0);
        var skill = Unit.AddUniqueSkillById(Skill)!;
        // Learning the same skill again is refused with null and leaves the first one in place,
        // which is the one used below.
        Assert.Null(Unit.AddUniqueSkillById(Skill));
        Unit.StartSkillById(Skill, []);
        Assert.Same(skill, ((BattleSkillExecution)Unit.mCurAction!).BattleSkillData);

        // The key ties the companion to the skill, so that it leaves the field together with it.
        skill.RelationUnitKey = companion.UniqueKey;
        // After this the skill no longer goes with a 1: that call leaves it in place, and the one
        // with 2 removes it.
        skill.LevelUp();
        Unit.RemoveSkillById(Skill, 1);
        Assert.True(Unit.IsHaveSkillById(Skill));
        Unit.RemoveSkillById(Skill, 2);
        Assert.False(Unit.IsHaveSkillById(Skill) || companion.IsActive);
    }

    [Fact]
    public void A_skill_that_counts_the_way_carries_over_what_was_too_much()
    {
        var skill = new BattleSkillData { mSkillData = new() { mTriggerNeedMoveDis = 5 } };
        skill.ResetNeedMoveDis(0);
        // Five steps of 3 against a need of 5: 3 is too little, 6 is enough and leaves 1, 4 is too
        // little, 7 is enough and leaves 2, and 2 + 3 = 5 is just enough. If the rest were
        // dropped, the last would be false.
        Assert.Equal([false, true, false, true, true], Enumerable.Repeat(3f, 5).Select(skill.CheckFinishNeedMoveDis));
    }

    [Fact]
    public void Rage_and_energy_fill_up_to_their_most_and_more_hull_is_whole_hull()
    {
        Arena.Set(Unit, (AttributeType.MaxRage, 4), (AttributeType.MaxMp, 10));
        Unit.RecoveryRage(1);
        Assert.Equal((0.25f, false), (Unit.GetRagePercent(), Unit.isFullRage()));
        // 1 + 9 is cut to the limit of 4, and in the same way the energy stops at 10.
        Unit.RecoveryRage(9);
        Unit.RecoveryMp(99);
        Assert.Equal((true, 10), (Unit.isFullRage(), Unit.GetCurMp()));
        // The limit falls below the 4 points that the unit has. After the next event its rage must
        // be at the new limit of 3.
        Arena.Set(Unit, (AttributeType.MaxRage, 3));
        Unit.EventComponent.TriggerEvent(EventTriggerBaseType.LineAttackHurt);
        Assert.Equal(3, Unit.GetCurRage());
        Unit.UseAllRage();
        Assert.Equal(0, Unit.GetCurRage());

        Arena.Set(Unit, (AttributeType.Hp, 400));
        // The full hull grows from 1000 to 1500, and the 500 gained are added to the hull at hand:
        // 400 becomes 900.
        Unit.ChangeAttributeByType(AttributeType.MaxHpPct, 0.5f);
        Assert.Equal((900, 1500), (Unit.GetCurHp(), Unit.GetMaxHp()));
    }

    [Fact]
    public void An_edge_that_glows_throbs_between_its_bounds_until_it_is_ended()
    {
        var picture = new SceneObject("unit").AddComponent<SpriteRenderer>();
        var view = Unit.BattleBaseObjectUnit!;
        view.UpdateMode(picture.Object);
        view.StartInfiniteMpAnim();
        // One throb takes a second and runs from 5 up to 10 and back. Looked at every quarter, it
        // stands at the middle, the top, the middle and the bottom.
        foreach (var glow in new[] { 7.5f, 10, 7.5f, 5 })
        {
            stage.Run(0.25f);
            Assert.Equal(glow, picture.Effects.OutlineGlow, 0.2f);
        }
        view.EndInfiniteMpAnim();
        stage.Run(0.1f);
        Assert.Equal(0, picture.Effects.OutlineThickness);
    }

    [Fact]
    public void The_bar_of_hit_points_stays_four_seconds_and_comes_back_with_a_hit_while_it_fades()
    {
        var config = new SceneObject("unit").AddComponent<BattleUnitConfig>();
        var bar = config.mSpriteHpBarBack = (config.mHpBarObject = new SceneObject("bar")).AddComponent<SpriteRenderer>();
        var left = config.mSpriteHpBarValue1 = new SceneObject("left").AddComponent<SpriteRenderer>();
        var view = Unit.BattleBaseObjectUnit!;
        view.UpdateMode(config.Object);
        Arena.Set(Unit, (AttributeType.MaxHp, 80), (AttributeType.Hp, 20));
        // Each row says whether a hit comes first, how long to wait, and how visible the bar then
        // is. It needs about 0.1 seconds to appear, stays for four and fades after that. The
        // fourth row hits in the middle of fading: the bar is full again and its four seconds
        // start anew, so after 1 + 3.6 it is gone.
        foreach (var (isHit, seconds, alpha) in new[] { (true, 0.05f, 0.5f), (false, 4, 1), (false, 0.2f, 0.5f), (true, 1, 1), (false, 3.6f, 0) })
        {
            if (isHit) view.StartHpBarAppear();
            stage.Run(seconds);
            Assert.Equal(alpha, bar.Color.A, 0.15f);
            // A bar that has faded out is switched off as well, not just transparent.
            Assert.Equal(alpha > 0, bar.Object.ActiveInHierarchy);
        }
        // The length of the bar is the share of hit points left, 20 of 80.
        Assert.Equal(0.25f, left.Object.LocalScale.X, 0.01f);
    }

    [Fact]
    public void A_unit_that_waits_for_its_entrance_does_not_begin_it()
    {
        // As long as the flag set here stands, time alone must not start the entrance. Clearing it
        // is enough to let it begin.
        Unit.BattleBaseObjectUnit!.WaitComing();
        stage.Run(0.2f);
        Assert.False(Unit.IsComing);
        Unit.IsWaitComing = false;
        stage.Run(0.2f);
        Assert.True(Unit.IsComing);
    }

    [Fact]
    public void An_enemy_that_is_to_appear_later_can_be_neither_seen_nor_hit_before()
    {
        Stage.Manager.CreateEnemyUnitByConfig(new() { ["EnemyId"] = "crab", ["Position"] = new Vector3(0, 50, 0), ["NeedAppear"] = 1f });
        // The new enemy has just been added, so it is the last of the list.
        var crab = (BattleUnitObjectData)Stage.Manager.mBattleObjectList[^1];
        (bool, bool) State() => (crab.BattleBaseObjectUnit!.mObj.LocalScale.Y > 0, crab.IsEnableAttacked());
        // The crab is due after one second. Until then it has no height and cannot be attacked,
        // and both must change together.
        stage.Run(0.9f);
        Assert.Equal((false, false), State());
        stage.Run(0.4f);
        Assert.Equal((true, true), State());
    }
}
