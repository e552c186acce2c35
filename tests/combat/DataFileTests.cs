/*
 * Reads the duel's data files and checks both the good result and the faults. The first test
 * follows references from file to file, the second writes one bad file beside the good ones and
 * compares the fault with its line and column, and the third damages each asset piece by piece.
 * All of them start from the files in Duel.Files, which a ContentFolder provides until Dispose. A
 * change to those files can therefore change what is expected here.
 */
using System.Text.RegularExpressions;
using Dragonship.Tests;

namespace Zu.Combat.Tests;

public sealed class DataFileTests : IDisposable
{
    readonly ContentFolder content = new(Duel.Files);

    public void Dispose() => content.Dispose();

    [Fact]
    public void Files_name_one_another_and_share_what_they_name()
    {
        var bow = DataFiles.Load<PropDataObject>("Prop_Bow.asset")!;
        // The file sets Attack to 3 and says nothing of HP, so 100 is the value a prop has by
        // default.
        Assert.Equal((3, 100), (bow.Attack, bow.HP));
        // Bow and crab name the same skill file and must receive the same object, not two equal
        // ones.
        Assert.Same(DataFiles.Load<UnitDataObject>("Unit_Crab.asset")!.DefaultNormalAttack, bow.SkillList[0]);
        var steps = Assert.IsType<SkillConfig_ActionList>(bow.SkillList[0].SkillTemplateConfig);
        // The number is 2 to the 53rd plus 1, which a double cannot hold. Reading it by way of a
        // double would give 9007199254740992.
        Assert.Equal(("one arrow that hits, one that passes behind", 9007199254740993), (steps.InfoLabel, steps.mEventData.ActionList[0].UniqueId));
        // No file states this reason. It has to be Buff because the action was read inside a buff,
        // here the child Buff_Steady of Buff_Brave.
        Assert.Equal(ActionExcutionReason.Buff, bow.BuffList[0].ChildBuffList[0].EventDataList[0].ActionList[0].mExcutorUnit!.mReason);
    }

    /// <summary>
    /// Places count from 1 and in characters: after the name 螃蟹 the stray "Id" stands at column 14.
    /// A bad value is placed at the value, such as 1e99 at column 19, but a repeated name is placed
    /// at its second appearance, column 13. A near miss in a name brings a suggestion, whereas
    /// Buff_Brave.asset in a list of skills brings none, since it exists but is of the wrong kind.
    /// A number in quotes is no way round an enum that refuses the bare number.
    /// </summary>
    [Theory]
    [InlineData("Thing.asset", "{}", "(1,1): the name of the file must begin with one of Skill_, Buff_, Unit_, Prop_")]
    [InlineData("Unit_a.asset", "[{}]", "(1,1): \"the file\" does not take [")]
    [InlineData("Unit_a.asset", "{} {}", "(1,4): is no JSON here")]
    [InlineData("Unit_a.asset", "{\n\"Name\": \"螃蟹\" \"Id\"}", "(2,14): is no JSON here")]
    [InlineData("Unit_a.asset", """{"Name": "\ud800"}""", "(1,10): the text holds half a letter")]
    [InlineData("Unit_a.asset", """{"Id": "a", "Id": "b"}""", "(1,13): \"Id\" stands here twice")]
    [InlineData("Unit_a.asset", """{"UnitModeScale": 1e99}""", "(1,19): \"UnitModeScale\" does not take 1e99")]
    [InlineData("Unit_a.asset", """{"SkillList": [null]}""", "(1,16): \"SkillList\" does not take null")]
    [InlineData("Unit_a.asset", """{"SkillList": ["Skill_Voley.asset"]}""", "(1,16): unknown skill file \"Skill_Voley.asset\", did you mean \"Skill_Volley.asset\"?")]
    [InlineData("Unit_a.asset", """{"SkillList": ["Buff_Brave.asset"]}""", "(1,16): unknown skill file \"Buff_Brave.asset\"")]
    [InlineData("Buff_a.asset", """{"ChildBuffList": ["Buff_a.asset"]}""", "(1,20): \"Buff_a.asset\" contains itself")]
    [InlineData("Buff_a.asset", """{"StatusType": 7}""", "(1,16): \"StatusType\" does not take 7")]
    [InlineData("Buff_a.asset", """{"EventDataList": [{"EventTriggerType": 6}]}""", "(1,41): \"EventTriggerType\" does not take 6")]
    [InlineData("Buff_a.asset", """{"EventDataList": [{"EventTriggerType": "6"}]}""", "(1,41): unknown EventTriggerType \"6\"")]
    [InlineData("Buff_a.asset", """{"EventDataList": [{"ActionList": [{"$type": "ActionTak"}]}]}""", "(1,46): unknown action \"ActionTak\", did you mean \"ActionTag\"?")]
    [InlineData("Skill_a.asset", """{"AIConditionBaseList": [{"Dist": 3}]}""", "(1,26): the condition must begin with \"$type\" and its class")]
    [InlineData("Skill_a.asset", """{"mSkillAudioClip": "Sound/Bum.mp3"}""", "(1,21): no sound \"Sound/Bum.mp3\"")]
    [InlineData("Skill_a.asset", """{"SkillTemplateConfig": [1]}""", "(1,25): \"SkillTemplateConfig\" does not take [")]
    [InlineData("Skill_a.asset", """{"SkillTemplateConfig": {"$type": "SkillConfig_Common", "mDefaultBulletRes": {"a": 1}}}""", "(1,78): \"mDefaultBulletRes\" does not take {")]
    [InlineData("Skill_a.asset", """{"SkillTypeName": "甲", "SkillTemplateConfig": {"$type": "SkillConfig_ActionList"}}""", "(1,1): SkillTypeName must be \"自定义通用技能\" as the settings are")]
    [InlineData("a.prefab", """<object><GameUnitView mUnitData="Buff_Brave.asset"/></object>""", "(1,23): \"Buff_Brave.asset\" is no UnitDataObject")]
    [InlineData("a.prefab", """<object><GameUnitView mAttributeModifyList="Hp much"/></object>""", "(1,23): \"much\" is no whole number")]
    [InlineData("a.prefab", """<object><AnimationConfig mModelPoints="Body"/></object>""", "(1,26): \"Body\" needs one word for each of mViewPointType, mGameObject")]
    [InlineData("a.prefab", """<object><AnimationConfig mModelPoints="Body #Chest"/></object>""", "(1,26): no object \"Chest\"")]
    [InlineData("a.prefab", """<object><CollisionListener3D/></object>""", "(1,10): CollisionListener3D needs a BoxVolume beside it")]
    public void The_check_names_a_fault_with_its_place(string path, string text, string fault)
    {
        Faults.Expect("No pictures");
        content.Write(path, text);
        // Only faults of the written file are compared, and there must be exactly one, so a fault
        // that drags further ones after it fails the row.
        Assert.Equal([path + fault], ContentCheck.Run().Found.Where(found => found.File == path).Select(found => found.ToString()));
    }

    [Fact]
    public void However_a_file_is_spoilt_its_faults_have_places_and_nothing_is_thrown()
    {
        // The words cover removal, wrong types, numbers out of range, half a letter, a bad
        // "$type", unbalanced brackets and a comment that never closes.
        string[] wrong = ["", "null", "true", "-1", "0.5", "1e999", "99999999999999999999", "\"\"", "\"\\udc00\"", "\"$type\"", "{}", "[]", "[[{}]]", "{\"$type\": 1}", "}", "]", "/*"];
        var refused = 0;
        // The pattern takes a string, a number, true, an innermost object or list, or else a
        // single character. Thus {"$type": "AICondition_TargetNull"} is replaced as a whole, while
        // an outer brace is replaced alone. Besides the replacements, each piece also yields the
        // text cut off just before it.
        foreach (var (path, text) in Duel.Files.Where(file => file.Path.EndsWith(".asset")))
            foreach (Match piece in Regex.Matches(text, """ "[^"]*" | [\d.]+ | true | \{[^{}]*\} | \[[^\[\]]*\] | \S """, RegexOptions.IgnorePatternWhitespace))
                foreach (var spoilt in wrong.Select(word => text.Remove(piece.Index, piece.Length).Insert(piece.Index, word)).Append(text[..piece.Index]))
                {
                    var faults = new ContentFaults();
                    var data = DataFileReader.Read(path, spoilt, faults);
                    // A result of null without a fault would be a silent failure. Damage that
                    // leaves valid data may pass without a fault.
                    Assert.True(data != null || faults.Found.Count > 0, spoilt);
                    // One column past the end of the line is allowed, because a text that breaks
                    // off has its fault there. The index also demands that the line exists.
                    Assert.All(faults.Found, fault => Assert.InRange(fault.Column, 1, spoilt.Split('\n')[fault.Line - 1].Length + 1));
                    // Sign turns any number of faults into 1, so this counts damaged texts and not
                    // faults.
                    refused += Math.Sign(faults.Found.Count);
                }
        // Keeps the test from passing idly if the pattern stops matching or the reader starts
        // accepting nearly everything.
        Assert.True(refused > 1000);
    }
}
