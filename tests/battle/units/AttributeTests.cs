/*
 * Checks how AttributeComponent makes one value out of base, addition, percentage, final addition
 * and final percentage, and when a BattleTalentData counts as mastered. Each test writes to a
 * fresh object and reads the result back, without setting up a battle.
 */
using Dragonship.Battle;

namespace Dragonship.Tests;

public class AttributeTests
{
    [Fact]
    public void Five_parts_make_one_value()
    {
        var attributes = new AttributeComponent();
        attributes.SetAbilityByType(AttributeType.Attack, 100);
        attributes.SetAbilityByType(AttributeType.AttackAdd, 20);
        attributes.SetAbilityByType(AttributeType.AttackPct, 0.5f);
        attributes.SetAbilityByType(AttributeType.AttackFinalAdd, 4);
        attributes.ChangeAbilityByType(AttributeType.AttackFinalAdd, 6);
        attributes.SetAbilityByType(AttributeType.AttackFinalPct, 0.1f);
        // (100 + 20) * (1 + 0.5) = 180, then (180 + 4 + 6) * (1 + 0.1) = 209.
        Assert.Equal(209, attributes.GetAbilityByType(AttributeType.Attack), 3);
        // Writing Attack lands in the base part. The five parts follow each other in the enum from
        // AttackBase on, so their order there must stay.
        Assert.Equal([100, 20, 0.5f, 10, 0.1f], Enumerable.Range(0, 5).Select(part => attributes.GetAbilityByType(AttributeType.AttackBase + part)));

        attributes.ChangeAbilityByType(AttributeType.AttackPct, -1.5f); // nothing is left of base and addition
        Assert.Equal(11, attributes.GetAbilityByType(AttributeType.Attack), 3);
    }

    [Theory]
    [InlineData(5000)]
    [InlineData(10000)]
    [InlineData(10100)]
    [InlineData(10106)]
    public void What_does_not_exist_stays_nothing(int code)
    {
        var attributes = new AttributeComponent();
        // Adding to an unknown code must neither throw, nor keep a value, nor leak into Attack.
        attributes.ChangeAbilityByType((AttributeType)code, 5);
        Assert.Equal((0, 0), (attributes.GetAbilityByType((AttributeType)code), attributes.GetAbilityByType(AttributeType.Attack)));
    }

    /// <summary>
    /// Base 90 + 10, fixed 15 + 5 and percent 0.25 + 0.25 give (100 + 20) * 1.5 = 180; the same
    /// calls on the part AttackAdd leave Attack at 0.
    /// </summary>
    [Theory]
    [InlineData(AttributeType.Attack, 180)]
    [InlineData(AttributeType.AttackAdd, 0)]
    public void Parts_are_reached_by_their_names_through_the_whole_attribute_only(AttributeType type, float expected)
    {
        var all = new AttributeComponent();
        all.SetBaseAbilityByType(type, 90);
        all.ChangeBaseAbilityByType(type, 10);
        all.SetFixedAbilityByType(type, 15);
        all.ChangeFixedAbilityByType(type, 5);
        all.SetPercentAbilityByType(type, 0.25f);
        all.ChangePercentAbilityByType(type, 0.25f);
        Assert.Equal(expected, all.GetAbilityByType(AttributeType.Attack));
    }

    [Fact]
    public void A_talent_is_mastered_at_its_last_level()
    {
        var talent = new BattleTalentData { MaxTalentLevel = 2 };
        talent.Init("aim");
        Assert.Equal(("aim", false), (talent.TalentId, talent.IsMaxLevel()));
        // One raise must reach the maximum of 2, so Init has to leave the talent at level 1.
        talent.CurTalentLevel++;
        Assert.True(talent.IsMaxLevel());
    }
}
