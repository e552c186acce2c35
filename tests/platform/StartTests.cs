/*
 * Runs the real start from the title to the sea and breaks single pieces of content on the way. A
 * temporary content folder stands before the built one, so a file written there hides the game's
 * own, and deleting it brings that back. Outside.ReportEvent fills the list of reported steps, and
 * the Driver waits for words on the screen and taps them. World, clock and folders are shared by
 * the whole process, which is why Dispose resets them.
 */
namespace Dragonship.Tests;

/// <summary>From the start of the program into the sea, with the game's own content and a sea of one object.</summary>
public sealed class StartTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dragonship");
    readonly List<string> reported = [];
    readonly Driver driver = new();

    public StartTests()
    {
        World.Reset();
        Clock.Use(() => DateTime.UnixEpoch.AddYears(56).AddSeconds(World.Time)); // or a busy machine would load for more frames
        // A sea of one object loads quickly, and its name is what the first test looks for.
        Write("content/Scene/MainScene.scene", "<object name=\"TheSea\"/>");
        Assets.Folders = [Path.Combine(folder.FullName, "content"), .. GameTables.BuiltContent];
        // Adds the step to the name, so step 1 of the start is listed as vemari_game_init1. An
        // event without an initid keeps its bare name, as "login" does.
        Outside.ReportEvent = (name, facts) => reported.Add(name + facts.GetValueOrDefault("initid"));
    }

    public void Dispose()
    {
        World.Reset();
        Clock.Use(null);
        Assets.Folders = [];
        folder.Delete(recursive: true);
    }

    [Fact]
    public void The_bar_fills_and_the_button_leads_to_the_sea_once()
    {
        StartScene.Initialize();
        driver.Until("%").ExpectNot("起锚出海").Tap("起锚出海");
        // A second tap, this time by position, while the first is already leading to the sea. Were
        // it to count, "login" would be in the list below twice.
        driver.Tap(new System.Numerics.Vector2(540, 256)).Until("TheSea").Wait(2);
        Assert.False(Scenes.Find("Loading")!.FindDeep("Screen")!.ActiveSelf);
        // The order is part of the test, and step 4 is reported before step 3. Requests are left
        // out.
        Assert.Equal(["vemari_game_init1", "vemari_game_init2", "vemari_game_init4", "vemari_game_init3", "vemari_game_init5", "vemari_game_init6", "login"], reported.Where(name => name != "vemari_game_request"));

        // A scene for trying things out is no reason to go back to the title.
        StartScene.Initialize();
        Assert.True(Scenes.IsLoading);
    }

    [Fact]
    public void From_the_catalogue_a_broken_template_is_asked_for_again()
    {
        Faults.Expect("Common/Odd.prefab");
        GameSettings.Instance.ResLoadMode = RES_LOAD_MODE.Catalog;
        Write("content/Common/Odd.prefab", "<object");
        StartScene.Initialize();
        driver.Until("资源加载失败，点击重试", 20);
        // Same path, now well formed. The retry has to read the file from the disk again and not
        // keep the failure.
        Write("content/Common/Odd.prefab", "<object/>");
        driver.Wait(0.5f).Tap("确定").Until("起锚出海");
    }

    [Fact]
    public void A_faulty_table_is_named_and_read_again_when_it_is_mended()
    {
        Faults.Expect("CSV/Chapter.csv");
        // Puts a word where the row numbered 1 has its number, so the table can be found but not
        // understood.
        var table = Write("content/CSV/Chapter.csv", File.ReadAllText(Path.Combine(GameTables.ContentFolder, "CSV/Chapter.csv")).Replace("\n1,", "\none,"));
        StartScene.Initialize();
        driver.Until("数据表有误", 20).Until("CSV/Chapter.csv(").ExpectNot("起锚出海");
        // With the faulty copy gone, the search falls through to the table in the built content.
        File.Delete(table);
        driver.Wait(0.5f).Tap("确定").Until("起锚出海");
    }

    /// <summary>
    /// A fixed setting wins, then the player's choice, then the system. "7" is not taken as a
    /// language, so en_GB decides and gives EN; fr_FR matches nothing on offer and ends in CN.
    /// </summary>
    [Theory]
    [InlineData(LANGUAGE.Default, "", "zh_TW.UTF-8", LANGUAGE.TW)]
    [InlineData(LANGUAGE.Default, "", "fr_FR", LANGUAGE.CN)]
    [InlineData(LANGUAGE.Default, "EN", "zh_TW.UTF-8", LANGUAGE.EN)]
    [InlineData(LANGUAGE.Default, "7", "en_GB", LANGUAGE.EN)]
    [InlineData(LANGUAGE.CN, "EN", "en_GB", LANGUAGE.CN)]
    public void The_language_is_that_of_the_settings_the_player_or_the_system(LANGUAGE setting, string chosen, string system, LANGUAGE expected)
    {
        var before = Environment.GetEnvironmentVariable("LC_ALL");
        try
        {
            Environment.SetEnvironmentVariable("LC_ALL", system);
            GameSettings.Instance.Language = setting;
            PlayerPrefsEx.SetString(Constant.KEY_VERSION_LANGUARE, chosen);
            StartScene.CheckLanguage();
            Assert.Equal(expected, Constant.VersionLanguage);
            // Under Default the result is stored as the player's choice. A fixed setting leaves
            // the stored value alone: "EN" stays while CN is in use.
            Assert.Equal(setting == LANGUAGE.Default ? expected.ToString() : chosen, PlayerPrefsEx.GetString(Constant.KEY_VERSION_LANGUARE));
        }
        finally
        {
            // The variable and VersionLanguage belong to the whole process and would otherwise
            // reach the tests that follow.
            Environment.SetEnvironmentVariable("LC_ALL", before);
            Constant.VersionLanguage = LANGUAGE.CN;
        }
    }

    string Write(string path, string text)
    {
        var file = Path.Combine(folder.FullName, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return file;
    }
}
