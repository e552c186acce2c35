/*
 * Tests how finders turn settings into places and headings, and when conditions of the AI hold.
 * The samples are fragments of JSON, which ReadFinders and ReadSkill set into a whole skill and
 * read with DataFileReader. Places and headings are asked for twice, through ExecData and through
 * GameFunction, with the same units and aimed point.
 */
using System.Numerics;

namespace Zu.Combat.Tests;

/// <summary>A caster at 0 with a heading of 30, its target at 10 with 200, and finders and conditions as files write them.</summary>
public sealed class FinderTests : IDisposable
{
    /// <summary>
    /// Lets a finder take the attacked unit: with it type 2 gives the enemy's 10, without it the
    /// caster's 0. A constant, so that it can stand in the attributes.
    /// </summary>
    const string Target = """ "mUnitFinder": {"mSkillReleaseSelectUnitType": 1} """;

    readonly Skirmish skirmish = new();
    readonly UnitEntity own, enemy;

    public FinderTests()
    {
        (own, enemy) = skirmish.Begin();
        (own.mRotation, enemy.mRotation) = (30, 200);
    }

    public void Dispose() => skirmish.Dispose();

    [Action("寻找", 102, typeof(ActionExecutionEntity))]
    sealed class Find(ActionExcutionReason reason) : ActionBase(reason)
    {
        public PositionFinder Place = new(reason);
        public DirectionFinder Way = new(reason);
    }

    static SkillDataObject ReadSkill(string text)
    {
        var faults = new ContentFaults();
        var skill = DataFileReader.Read("Skill_a.asset", text, faults);
        // A sample that the reader objects to fails here and not later as a puzzling number.
        Assert.Empty(faults.Found);
        return (SkillDataObject)skill!;
    }

    static Find ReadFinders(string fields)
    {
        // $type names the class Find, whose fields Place and Way the samples fill. Spaces keep the
        // closing braces apart, since two in a row count as the end of an interpolation in a $$
        // text.
        var skill = ReadSkill($$"""{"SkillTemplateConfig": {"$type": "SkillConfig_ActionList", "mEventData": {"ActionList": [{"$type": "Find", {{fields}} }] } } }""");
        return (Find)((SkillConfig_ActionList)skill.SkillTemplateConfig!).mEventData.ActionList[0];
    }

    ExecData AimedAt(Vector3 point) => new() { mSkillReleaseUnit = own, mSkillAttackedUnit = enemy, mInputPoint = point };

    /// <summary>
    /// An offset of 2 along heading 30 shifts x by 2 · sin 30° = 1. It counts only with Enable, and
    /// GameFunction.GetPosition leaves it out, hence the two expected numbers.
    /// </summary>
    [Theory]
    [InlineData("""{"mCustomPosition": {"X": 7}}""", 7, 7)]
    [InlineData("""{"mPositionFinderType": 1}""", -3, -3)]
    [InlineData("""{"mPositionFinderType": 2}""", 0, 0)]
    [InlineData($$"""{"mPositionFinderType": 2, {{Target}} }""", 10, 10)]
    [InlineData("""{"mOffsetPositionFinder": {"Enable": true, "mOffsetLength": 2, "mOffsetDirectionFinder": {"mDirectionType": 1}}}""", 1, 0)]
    [InlineData("""{"mOffsetPositionFinder": {"mOffsetLength": 2, "mOffsetDirectionFinder": {"mDirectionType": 1}}}""", 0, 0)]
    public void A_place_is_found(string finder, float x, float withoutOffset)
    {
        var (place, point) = (ReadFinders($"\"Place\": {finder}").Place, new Vector3(-3, 0, 0));
        Assert.Equal(x, AimedAt(point).GetPosition(own, place).X, 0.001f);
        Assert.Equal(withoutOffset, GameFunction.GetPosition(place, own, enemy, point).X);
    }

    /// <summary>
    /// The aimed point at -3 gives heading 90, and mAngelOffset adds 5. A point at the caster's own
    /// place has no direction, so its heading 30 is used and 35 comes out. The target's 200 plus
    /// 170 stays 370: the sum is not brought below 360.
    /// </summary>
    [Theory]
    [InlineData("""{"mAngelOffset": 5}""", -3, 95)]
    [InlineData("""{"mAngelOffset": 5}""", 0, 35)] // aimed at its own feet
    [InlineData("""{"mDirectionType": 1}""", -3, 30)]
    [InlineData($$"""{"mDirectionType": 1, "mAngelOffset": 170, {{Target}} }""", -3, 370)]
    [InlineData($$"""{"mDirectionType": 2, "mPositionFinderEnd": {"mPositionFinderType": 2, {{Target}} } }""", -3, 270)]
    public void A_heading_is_found(string finder, float aimedAt, float heading)
    {
        var (way, point) = (ReadFinders($"\"Way\": {finder}").Way, new Vector3(aimedAt, 0, 0));
        Assert.Equal(heading, AimedAt(point).GetDirection(own, way), 0.001f);
        Assert.Equal(heading, GameFunction.GetDirectionRotation(way, own, enemy, point), 0.001f);
    }

    // Between the borders lie 8, between the middles 10.
    [Theory]
    [InlineData(""" "AICondition_TargetNull" """, false, true)]
    [InlineData(""" "AICondition_TargetNull" """, true, false)]
    [InlineData(""" "AICondition_TargetNull", "IsNull": false """, true, true)]
    [InlineData(""" "AICondition_TargetDist", "Dist": 8 """, true, true)]
    [InlineData(""" "AICondition_TargetDist", "Dist": 7.99 """, true, false)]
    [InlineData(""" "AICondition_TargetDist", "Dist": 8 """, false, false)]
    [InlineData(""" "AICondition_EnnemyDist", "Dist": 9 """, false, false)]
    [InlineData(""" "AICondition_EnnemyDist", "Dist": 9, "JudgeType": 1 """, false, true)]
    public void A_condition_holds(string fields, bool hasTarget, bool holds)
    {
        // Without a target AICondition_TargetDist fails, whereas AICondition_EnnemyDist still
        // answers. The distance itself counts as near enough: 8 holds, 7.99 does not.
        own.mAIComponent!.mTargetUnit = hasTarget ? enemy : null;
        var condition = ReadSkill($$"""{"AIConditionBaseList": [{"$type": {{fields}} }]}""").AIConditionBaseList[0];
        Assert.Equal(holds, Duel.Holds(condition, own.mAIComponent));
    }

    [Fact]
    public void A_designer_who_chooses_a_type_gets_the_finders_that_it_needs_for_the_same_reason()
    {
        var place = new PositionFinder(ActionExcutionReason.Buff) { mPositionFinderType = PositionFinderType.UnitPosition };
        // Must come before the next line, which relies on the unit finder that the chosen type
        // needs; the two calls below do the same for the offset.
        place.OnValueChanged_PositionFinderType();
        place.mUnitFinder!.mBuffSelectUnitType = BuffSelectUnitType.TriggerUnit;
        var offset = place.mOffsetPositionFinder!;
        (offset.Enable, offset.mOffsetLength) = (true, 2);
        offset.OnValueChanged_IsOffset();
        offset.mOffsetDirectionFinder!.mDirectionType = DirectionType.UnitDirection;
        offset.mOffsetDirectionFinder.OnValueChanged_DirectionType();

        // The trigger unit stands at 10, and the bound unit's heading 30 adds 2 · sin 30° = 1. The
        // enemy's heading of 200 would lead below 10.
        Assert.Equal(11, new ExecData { mBuffBindUnit = own, mBuffTriggerUnit = enemy }.GetPosition(enemy, place).X, 0.001f);
    }
}
