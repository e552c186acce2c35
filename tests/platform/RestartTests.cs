/*
 * Plays one voyage over several starts of the program and checks that days, rewards and records
 * come through closing, killing and damage. Launch resets the world but keeps the folder, so what
 * one run wrote is what the next one finds; Close ends a run properly, and a Launch without it
 * amounts to a kill. Spoil puts a record into the preferences that cannot be started. The victory
 * test combines the tables of fights and moments and then starts twice more to see what was paid.
 */
using System.Text.Json.Nodes;

namespace Dragonship.Tests;

/// <summary>One player and the folder of the save, over several starts of the program.</summary>
public sealed class RestartTests : IDisposable
{
    /// <summary>
    /// 16:00 UTC on the 5th is 0:00 on the 6th there, so Launch(-7200) begins at 22:00 on the
    /// evening before.
    /// </summary>
    static readonly DateTime midnight = new(2027, 1, 5, 16, 0, 0, DateTimeKind.Utc); // at UTC+8

    readonly string folder = Directory.CreateTempSubdirectory("dragonship").FullName;
    readonly Driver driver = new();

    static UserModel Player => UserModel.Instance;
    string SavePath => Path.Combine(folder, "save.txt");

    public void Dispose()
    {
        Clock.Use(null);
        World.Reset();
        Assets.Folders = [];
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The rows begin 20 or 50 seconds before midnight or an hour after it. With -50 and 70 the
    /// wait alone carries the run 20 seconds past midnight. Where isClosed is false the run is
    /// killed, and the last start must count the day from what had been saved by then.
    /// </summary>
    [Theory]
    [InlineData(-20, 10, true)]
    [InlineData(-20, 30, true)]
    [InlineData(-20, 30, false)]
    [InlineData(-50, 70, false)]
    [InlineData(3600, 20, false)]
    public void Midnight_is_counted_once_however_the_game_ends_around_it(int start, int seconds, bool isClosed)
    {
        Launch(-7200).Until("起锚出海", 20);
        ApiHelper.SignIn(null);
        Close();

        Launch(start).Until("起锚出海", 20).Wait(seconds);
        // Signs in when the day has turned during this run. Otherwise the player is still signed
        // in from the evening, and the start at nine does it instead.
        if (!Player.mIsSignIn) ApiHelper.SignIn(null);
        if (isClosed) Close();

        Launch(9 * 3600).Until("起锚出海", 20).Wait(2);
        if (!Player.mIsSignIn) ApiHelper.SignIn(null);
        // Two days were played, so login count and challenge day are 2, and the two sign-ins leave
        // the index at 3.
        Assert.Equal((2L, 2, 3), (Player.mLoginDayCount, Player.mChallengeTaskDayIndex, Player.mSignInDayIndex));
    }

    [Fact]
    public void The_daily_store_remembers_over_a_restart()
    {
        Launch(0).Until("起锚出海", 20);
        ReflashDataManager.Instance.SetBool("done", true);
        Close();
        Launch(300).Until("起锚出海", 20);
        Assert.True(ReflashDataManager.Instance.GetBool("done"));
    }

    // Never write this file anew: it stands for the saves that players have.
    [Fact]
    public void A_save_of_the_first_version_sails_on()
    {
        File.Copy(Path.Combine(GameTables.ContentFolder, "../tests/model/saves/second-sea.txt"), SavePath);
        // The first line is a header and the JSON follows it; the limit of 2 keeps later line
        // breaks inside the JSON. It has to be read before Launch, which saves to the same folder.
        var written = JsonNode.Parse(File.ReadAllText(SavePath).Split('\n', 2)[1])![Constant.KEY_USER_SAVE_DATA]!;

        Launch(0).Until("起锚出海", 20).ExpectNot("存档");

        var loaded = JsonNode.Parse(SaveJson.Write(Player))!;
        // Except leaves the field names that the old save has and the loaded player lacks. New
        // fields may come, but a renamed or removed one fails here.
        Assert.Empty(written.AsObject().Select(field => field.Key).Except(loaded.AsObject().Select(field => field.Key)));
        foreach (var field in "mUnlcokLevelID mMainTaskID mShipStage mMyHeroInfos mMyGunInfos mGunSlotInfos mCollectInfos mTotalProps mFinishedGuideGroupList".Split(' '))
            Assert.True(JsonNode.DeepEquals(written[field], loaded[field]), field);
        // Of mProps just the gold is compared, so other entries may change during a start.
        Assert.Equal((long)written["mProps"]![Constant.Gold_ID]!, Player.mProps[Constant.Gold_ID]);
    }

    [Theory]
    [InlineData("no list")]
    [InlineData("no entry")]
    [InlineData("no list inside")]
    [InlineData("no time")]
    public void A_record_that_cannot_be_started_gives_way_to_the_one_before(string damage)
    {
        Faults.Expect("存档反序列化失败", "damaged, kept as");
        Launch(0).Until("起锚出海", 20);
        // The mark tells the good record from a new voyage. It is saved before Spoil puts the
        // damaged record on top.
        Player.UpdateProps("mark", 7);
        Player.SaveData();
        PlayerPrefsEx.Save();
        Spoil(damage);

        Launch(60).Until("起锚出海", 20);
        Assert.Equal(7, Player.mProps["mark"]);
        // The damaged record is set aside in a file of its own and not thrown away.
        Assert.Single(Directory.GetFiles(folder, "*.damaged-*"));
        Launch(120).Until("起锚出海", 20); // killed before it saved
        Assert.Equal(7, Player.mProps["mark"]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lost_voyage_begins_anew_only_when_the_player_has_said_yes(bool isFileWhole)
    {
        Faults.Expect("存档反序列化失败", "damaged, kept as", "存档文件已损坏");
        if (isFileWhole)
        {
            Launch(0).Until("起锚出海", 20);
            // No SaveData comes before this, unlike in the test above, so the start has no good
            // record to go back to and must ask.
            Spoil("no list");
        }
        else File.WriteAllText(SavePath, "dragonship-save 1 00000000\n{}");

        Launch(60).Until("要重新开始吗", 20).ExpectNot("起锚出海").Wait(0.5f).Tap("取消").Wait(0.5f);
        Assert.True(AppEvents.IsQuitting);
        // Saying no quits, and closing after it must not store a new voyage over the lost one: the
        // next start still asks.
        Close();
        Launch(120).Until("要重新开始吗", 20).Wait(0.5f).Tap("确定").Until("起锚出海");
        Player.UpdateProps("mark", 7);
        Close();

        Launch(180).Until("起锚出海", 20);
        Assert.Equal(7, Player.mProps["mark"]);
        // The damaged file is still there after the new voyage was saved and loaded again.
        Assert.NotEmpty(Directory.GetFiles(folder, "*.damaged-*"));
    }

    /// <summary>From the main screen into each kind of fight that pays when the ship has left.</summary>
    static readonly Dictionary<string, Action<Driver>> fights = new()
    {
        ["level"] = screen => screen.Tap("Map").Tap("开战"),
        ["boss"] = screen => screen.Tap("挑战首领").Wait(0.5f).Tap("迎战"),
        ["island"] = screen =>
        {
            // This fight begins at sea: the ship has to come near the raiders before the button to
            // accept it appears.
            Voyager.Approach(Voyager.Raiders);
            screen.Until("迎战", 10).Wait(0.5f).Tap("迎战");
        },
    };

    /// <summary>When the player closes the game, seen from the result, and how many times he has earned the reward by then.</summary>
    static readonly Dictionary<string, (int Times, Action<Driver> Stay)> moments = new()
    {
        ["the result is open"] = (1, _ => { }),
        ["the film is over"] = (3, screen => screen.Tap("看一段，拿三倍").Until("看完啦，奖励归您！", 7)),
        ["the ship leaves after the film"] = (3, screen => screen.Tap("看一段，拿三倍").UntilGone("AdvertCard", 7).Wait(1)),
        ["the ship leaves"] = (1, screen => screen.Tap("收下返航").Wait(1)),
        ["the reward came in this frame"] = (1, ReturnToSea),
        ["the ship sails again"] = (1, screen =>
        {
            ReturnToSea(screen);
            screen.Wait(2);
        }),
    };

    static void ReturnToSea(Driver screen)
    {
        screen.Tap("收下返航");
        // Stops as soon as the ship sails and runs no further frames, so a test can close the game
        // at that very point. The last of the moments waits two seconds longer instead.
        SeaGame.Until(() => SeaGame.Manager.mIsSail);
    }

    /// <summary>
    /// Three fights times six moments make 18 cases. The names are handed over and looked up in the
    /// tables by the test.
    /// </summary>
    public static IEnumerable<object[]> Closings => from fight in fights.Keys from moment in moments.Keys select new object[] { fight, moment };

    [Theory]
    [MemberData(nameof(Closings))]
    public void A_victory_is_paid_once_whenever_the_game_is_closed(string fight, string moment)
    {
        Launch(0).Until("起锚出海", 20);
        TestPlayer.Unlock();
        (Player.mUnlockChapterID, Player.mUnlcokLevelID, Player.mSailExplore) = (2, fight == "level" ? 100201 : 100205, 100);
        foreach (var facility in Player.mShipBuildInfos.Values) facility.buildLevel = 1;
        Player.mTrainEventInfos.Clear();
        driver.Tap("起锚出海").Until("MainDialog").Wait(1);
        fights[fight](driver);
        // Waits for the enemies before the next line reads the data of the current battle, which
        // it takes to be there.
        SeaGame.Until(() => SeaGame.Manager.GetBattleEnemyNum() > 0, 20);
        var row = StaticDataInterface.Level.GetChapter(SeaGame.Manager.mCurBattleChapterData!.levelID)!;
        var rewards = GameFunction.GetGoodsInfo(row.FirstRewardTypes, row.FirstRewardIDs, row.FirstRewardCounts);
        // ConvertAll counts at once. A lazy Select would be worked out in the assertion below,
        // after the reward had come, and would hide a missing payment.
        var before = rewards.ConvertAll(Owned);

        // Both arguments are false and the battle still counts as won, as the wait for the
        // victory's words shows.
        SeaGame.Manager.GameFinish(false, false);
        // The factor on the reward: 3 once the film was seen to its end, otherwise 1, even if the
        // result was never answered.
        var (times, stay) = moments[moment];
        stay(driver.Until("大获全胜"));
        AppEvents.RaiseQuitting(); // a fault tells of the end, and then the end itself does
        Close();

        // A won level moves on by one, 100201 to 100202. The boss is fought at 100205 and leads to
        // 100301, and an island leaves 100205 as it is.
        var next = fight switch { "level" => 100202, "boss" => 100301, _ => 100205 };
        // The first start may have to settle a reward that was still open, and the second shows
        // that settling it was remembered and not paid again.
        for (var start = 1; start <= 2; start++)
        {
            Launch(60 * start).Until("起锚出海", 20).Tap("起锚出海").Until("MainDialog").Wait(2);
            Assert.Equal((next, 1), (Player.mUnlcokLevelID, Player.mAllChallengeTaskInfos["Challenge_1_101"].times));
            Assert.Equal(rewards.Select((good, i) => before[i] + times * good.count), rewards.Select(Owned));
            Close();
        }

        static long Owned(GoodsInfo good) => Player.mTotalProps.GetValueOrDefault(good.ID);
    }

    /// <summary>Starts the program some seconds after midnight. A run that was not closed before is killed.</summary>
    Driver Launch(int seconds)
    {
        World.Reset();
        Assets.Folders = GameTables.BuiltContent;
        // The date follows the time of the world, so waiting in a test moves the calendar and can
        // cross midnight.
        Clock.Use(() => midnight.AddSeconds(seconds + World.Time));
        GameSettings.Instance.GAME_GUIDE_OFF = true;
        PlayerPrefsEx.Open(folder);

        // Small things are written long before the player is read, each of them replacing the backup.
        for (var i = 0; i < 2; i++)
        {
            // Two rounds, so that the backup too is a file of this run. After one round it could
            // still be the last file of the run before, and a rescue from there would prove
            // little.
            PlayerPrefsEx.SetInt("start", seconds);
            PlayerPrefsEx.Save();
        }
        _ = CommonEvent.Instance;
        StartScene.Initialize();
        return driver;
    }

    static void Close() => AppEvents.EndRun();

    /// <summary>
    /// Changes the live player so that it can still be written but not started again, then stores
    /// it. It works on the current run, so a Launch must come first.
    /// </summary>
    static void Spoil(string damage)
    {
        switch (damage)
        {
            case "no list": Player.mProps = null!; break;
            case "no entry": Player.mGunSlotInfos[1] = null!; break;
            case "no list inside": Player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs = null!; break;
            // 2 to the power of 62 is more than the ticks of DateTime.MaxValue, so no date can be
            // made of it.
            case "no time": Player.mLashLoginTime = 1L << 62; break;
        }
        PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, Player);
    }
}
