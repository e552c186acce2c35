/*
 * Checks how skill files in JSON become skill objects, and how mistakes in them are reported.
 * DataFileReader turns a text into a SkillDataObject and collects faults with line and column
 * instead of stopping at the first; a text that is not JSON gives null. Other tests take the
 * result further, into a real shot or into the check of the whole content.
 */
using Dragonship.Battle;
using Zu.Combat;

namespace Dragonship.Tests;

public class SkillFileTests
{
    /// <summary>
    /// Hides the class of the same name in System.IO, which therefore has to be written out in full
    /// within this class.
    /// </summary>
    const string Path = "Common/Data/Skill/Skill_Test.asset";

    /// <summary>
    /// Runs before each test, as the framework makes a new instance for it, so the tables are there
    /// when names of templates are looked up.
    /// </summary>
    public SkillFileTests() => GameTables.Load();

    [Fact]
    public void What_a_file_says_becomes_the_skill_and_the_rest_keeps_its_default()
    {
        var faults = new ContentFaults();
        var skill = (SkillDataObject)DataFileReader.Read(Path, """
            {
              "Id": "Test",
              "ColdTime": 2.5,
              "TriggerType": 9,
              "SkillTemplateConfig": {
                "$type": "SkillConfig_FireSystemDragon",
                "mDefaultBulletRes": "ball",
                "mBullets": [{"mOffsetXRange": {"Start": -1, "End": 2}, "mBullets": [{"mStartDir": 45}]}]
              }
            }
            """, faults)!;

        Assert.Empty(faults.Found);
        // 9 in the file becomes Kill by its number. TriggerProbability is not mentioned in the
        // file, so its 10000 is the default, like the speed of 15 below.
        Assert.Equal((2.5f, EventTriggerBaseType.Kill, 10000), (skill.ColdTime, skill.TriggerType, skill.TriggerProbability));
        var settings = Assert.IsType<SkillConfig_FireSystemDragon>(skill.SkillTemplateConfig);
        Assert.Equal("ball", settings.mDefaultBulletRes!.Name);
        var bullet = Assert.Single(settings.mBullets);
        Assert.Equal((-1f, 2f, 15f), (bullet.mOffsetXRange.Start, bullet.mOffsetXRange.End, bullet.mStartSpeed));
        Assert.Equal(45, Assert.Single(bullet.mBullets).mStartDir);
    }

    /// <summary>
    /// Places count from 1. An unknown field is reported where its name begins, a bad value where
    /// the value begins: in the second entry the name is at column 3 but "much" at 16. The list
    /// behind the unknown ColdTimes is skipped as a whole, and its inner field adds no fault.
    /// </summary>
    [Fact]
    public void All_faults_of_a_file_are_named_at_once_with_their_places()
    {
        var faults = new ContentFaults();
        var skill = (SkillDataObject)DataFileReader.Read(Path, """
            {
              "ColdTimes": [1, {"a": 2}],
              "mNeedRage": "much",
              "TriggerType": 99,
              "SkillTemplateConfig": {
                "$type": "SkillConfig_Common",
                "mDefaultBulletRes": "bal",
                "mBullets": [{"mStartSped": 3, "mStartDir": 7}]
              },
              "Name": "last"
            }
            """, faults)!;

        Assert.Equal(
        [
            $"{Path}(2,3): unknown field \"ColdTimes\", did you mean \"ColdTime\"?",
            $"{Path}(3,16): \"mNeedRage\" does not take much",
            $"{Path}(4,18): \"TriggerType\" does not take 99",
            $"{Path}(7,26): unknown template \"bal\", did you mean \"ball\"?",
            $"{Path}(8,19): unknown field \"mStartSped\", did you mean \"mStartSpeed\"?",
        ], faults.Found.Select(fault => fault.ToString()));
        // What comes after a fault is still read, both at the top and within the faulty bullet.
        Assert.Equal("last", skill.Name);
        Assert.Equal(7, ((SkillConfig_Common)skill.SkillTemplateConfig!).mBullets[0].mStartDir);
    }

    [Fact]
    public void The_example_on_the_page_about_skills_is_sound_and_hits()
    {
        const string file = "Common/Data/Skill/Skill_Gun_mortar.asset";
        // Takes the text between the first json fence of the page and the next fence. A page
        // without such a block makes the index fail.
        var example = File.ReadAllText(System.IO.Path.Combine(GameTables.ContentFolder, "SKILLS.md")).Split("```json")[1].Split("```")[0];
        var faults = new ContentFaults();
        using (new ContentFolder((file, example)))
        {
            // The built content is added behind the folders already there, so that the check finds
            // what the example refers to while the example stays in place.
            Assets.Folders = [.. Assets.Folders, .. GameTables.BuiltContent];
            new TableCheck().Check(faults);
        }
        using var drill = new Drill(3, "gun_mortar");
        // Replaces the gun's own skill with the example, so the shot below is fired with the text
        // from the page. Both readings write into the same faults, which are looked at once
        // afterwards.
        Drill.Gun.BaseAttackSkill!.mSkillData = (SkillDataObject?)DataFileReader.Read(file, example, faults);
        Assert.Empty(faults.Found);

        var target = Drill.Ahead(4);
        Drill.Shoot();
        Assert.True(Drill.Within(3, () => Drill.Hurt(target) > 0));
    }

    /// <summary>
    /// The type name in a file must not reach any class that is not a skill template, be it from
    /// the system or from the game. Such a file gives one fault and no template, and the fields
    /// after it are still read.
    /// </summary>
    [Theory]
    [InlineData("""{"SkillTemplateConfig": {"$type": "System.Diagnostics.Process", "a": {"b": 1}}, "Name": "last"}""", "unknown skill template")]
    [InlineData("""{"SkillTemplateConfig": {"$type": "ActionTag"}, "Name": "last"}""", "unknown skill template")]
    [InlineData("""{"SkillTemplateConfig": {"mBullets": [{}]}, "Name": "last"}""", "must begin with \"$type\"")]
    public void Only_registered_templates_are_made(string text, string fault)
    {
        var faults = new ContentFaults();
        var skill = (SkillDataObject)DataFileReader.Read(Path, text, faults)!;
        Assert.Contains(fault, Assert.Single(faults.Found).Text);
        Assert.Null(skill.SkillTemplateConfig);
        Assert.Equal("last", skill.Name);
    }

    [Fact]
    public void A_list_of_actions_is_read_but_the_fights_at_sea_refuse_it()
    {
        Faults.Expect("No pictures");
        using var content = new ContentFolder((Path, "{\n  \"SkillTemplateConfig\": {\"$type\": \"SkillConfig_ActionList\"}\n}"));
        var skill = new BattleSkillData();
        skill.Init("Test", null);
        Assert.IsType<SkillConfig_ActionList>(skill.mSkillData!.SkillTemplateConfig);
        Assert.Null(skill.CreateExecution());
        Assert.Contains(new(Path, 2, 36, "SkillConfig_ActionList has nothing to cast at sea"), ContentCheck.Run().Found);
    }

    [Theory]
    [InlineData("{\n  \"Id\": }", 2)]
    [InlineData("", 1)]
    [InlineData("{\"Id\": \"a\"", 1)]
    public void A_file_that_is_no_json_is_one_fault(string text, int line)
    {
        var faults = new ContentFaults();
        Assert.Null(DataFileReader.Read(Path, text, faults));
        Assert.Equal(line, Assert.Single(faults.Found).Line);
    }
}
