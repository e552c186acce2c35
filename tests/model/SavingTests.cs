/*
 * Checks what a new player starts with, when the game writes a save, and how older saves are
 * brought up to date. MSG_SAVE_DATA asks for a save, PlayerPrefsEx holds it, and Restart loads it
 * into a new UserModel. For this reason the tests read TestPlayer.Data again after a restart, as a
 * model kept from before is no longer the live one. Old saves are imitated by putting outdated
 * values into the player and then restarting.
 */
namespace Dragonship.Tests;

public sealed class SavingTests
{
    [Fact]
    public void A_new_player_has_all_to_set_sail()
    {
        using var game = new TestPlayer();
        var player = TestPlayer.Data;

        Assert.Equal((120, 60, 110), (player.mProps["Gold"], player.mProps["Diamond"], player.mProps["Wood"]));
        // The starting stock does not count as won.
        Assert.Empty(player.mTotalProps);
        var hero = Assert.Single(player.mMyHeroInfos.Values);
        Assert.Equal("navigator", StaticDataInterface.Hero.GetData(hero.heroID)!.HeroTypeID);
        Assert.Equal([hero.uid], player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs);
        Assert.Equal(StaticDataInterface.ShipData.GetShipData(1)!.GunCount, player.mGunSlotInfos.Count);
        Assert.True(player.mMyGunInfos["gun_iron"].gunAptitude > 0);
        Assert.Equal(("MainTask1", 1, 100101, 1L), (player.mMainTaskID, player.mUnlockChapterID, player.mUnlcokLevelID, player.mLoginDayCount));
        // The hull starts full.
        Assert.Equal(RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp), player.mShipAttributes[AttributeType.Hp]);
        Assert.True(RunningManager.Instance.CurFightPower > 0);
    }

    [Fact]
    public void A_restart_finds_the_same_player()
    {
        using var game = new TestPlayer();
        var player = TestPlayer.Data;
        ApiHelper.UpdateGoods(GoodsType.Hero, "cook", 1, PropChannelType.None);
        ApiHelper.UpdateProps("Wood", 7, PropChannelType.None);
        player.AddSalvageGoods("barrel");
        player.mProps.Remove("Gold");
        player.UpdateProps("Gold", 5);
        // Plain JSON has no number for infinity, so this shows that the save's own form can carry
        // it.
        player.mShipAttributes[AttributeType.Hp] = float.PositiveInfinity;
        MessageManager.Instance.EmitMessage(Constant.MSG_SAVE_DATA);
        var before = SaveJson.Write(player);

        game.Restart();

        Assert.NotSame(player, TestPlayer.Data);
        // Compared in sequence, so the order of the items has to survive too.
        Assert.Equal(player.mProps.Keys, TestPlayer.Data.mProps.Keys);
        // The flag for unsaved changes is true in the stored text and is evened out first. All the
        // rest must match letter by letter.
        Assert.Equal(before, SaveJson.Write(PlayerPrefsEx.GetObject<UserModel>(Constant.KEY_USER_SAVE_DATA)).Replace("\"mDataIsChanged\":true", "\"mDataIsChanged\":false"));
    }

    [Fact]
    public void Nothing_is_saved_before_the_first_lesson_is_over_or_while_the_save_is_being_deleted()
    {
        using var game = new TestPlayer();
        GameSettings.Instance.GAME_GUIDE_OFF = false;
        Assert.False(Saves());
        // There is now something to save, so the open lesson was the only thing in the way once
        // its group is finished.
        ApiHelper.UpdateProps("Wood", 1, PropChannelType.None);
        TestPlayer.Data.AddFinishedGuideGroupID(StaticDataInterface.Guide.GetStartGuideGroupID());
        Assert.True(Saves());
        PlayerPrefsEx.DeleteAll();
        // Nothing has changed since the last save, so the emptied store stays empty.
        Assert.False(Saves());

        // A fresh change would bring a save about, which leaves the delete flag as the only reason
        // for none.
        ApiHelper.UpdateProps("Wood", 1, PropChannelType.None);
        RunningManager.Instance.IsDeleteSaveData = true;
        Assert.False(Saves());

        static bool Saves()
        {
            MessageManager.Instance.EmitMessage(Constant.MSG_SAVE_DATA);
            // This tells whether a save is there, not whether it was written just now. The store
            // therefore has to be emptied before the next question.
            return PlayerPrefsEx.HasKey(Constant.KEY_USER_SAVE_DATA);
        }
    }

    [Fact]
    public void An_old_save_is_mended_once()
    {
        using var game = new TestPlayer();
        var player = TestPlayer.Data;
        var part = StaticDataInterface.ShipPart.Rows[0];
        player.mShipPartDataIsFix = false;
        // Two copies of one part are to become a single part of quality 2. Of the worn ones, the
        // entry that points to the missing part 7 has to go.
        player.mShipPartInfos = new() { [1] = new() { UID = 1, ID = part.PartID }, [2] = new() { UID = 2, ID = part.PartID } };
        player.mWearShipPartInfos = new() { [(ShipPartType)part.PartType] = new() { partUID = 2 }, [(ShipPartType)9] = new() { partUID = 7 } };
        // Treasure experience turns into items: the 40 end up in mProps under the treasure's own
        // ID.
        player.mTreasureInfos["t"] = new() { ID = "t", level = 1, exp = 40 };
        player.mLashLoginTime = 0;
        // Older saves kept the login time and the day's data under keys of their own. Init has to
        // take them over, so that today's sign-in stands and the login count is 1.
        PlayerPrefsEx.SetString(ReflashDataManager.LASH_LOGIN_TIME_KYE, $"{player.mLastReflashTime}");
        PlayerPrefsEx.SetObject(ReflashDataManager.REFLASH_DATA_KEY, new Dictionary<string, string> { [Constant.KEY_SIGN_IN] = "1" });

        player.Init();
        Assert.Equal(("1", 1), (player.mDayDatas[Constant.KEY_SIGN_IN], player.mLoginDayCount));
        // Stands for a save without this field, which must open with an empty table.
        player.mGunRoomInfos = null!;
        game.Restart();
        // The second restart shows that the mending is not repeated. Otherwise the 40 items or the
        // quality could change again.
        game.Restart();

        player = TestPlayer.Data;
        Assert.Equal((part.PartID, 2), (player.mNewShipPartInfos.Values.Single().shipParID, player.mNewShipPartInfos.Values.Single().qualityLevel));
        Assert.Equal(part.PartID, player.mNewWearShipPartInfos.Values.Single().partID);
        Assert.Equal((40, 0), (player.mProps["t"], player.mTreasureInfos["t"].exp));
        Assert.Empty(player.mGunRoomInfos);
    }

    /// <summary>
    /// The numbers are what was won in all, what is left, and what the player has after the
    /// restart. Only copper changes, from 3 to 6, which is still less than the 11 won. The others
    /// stay as they were.
    /// </summary>
    [Theory]
    [InlineData("material_copper", 11, 3, 6)]
    [InlineData("material_iron_ore", 11, 0, 0)]
    [InlineData("material_spring", 9, 2, 2)]
    public void Only_materials_that_no_market_takes_any_more_come_back_and_only_once(string material, int won, int kept, int has)
    {
        using var game = new TestPlayer();
        (TestPlayer.Data.mShipStage, TestPlayer.Data.mTradedMaterialsAreBack) = (4, false);
        (TestPlayer.Data.mTotalProps[material], TestPlayer.Data.mProps[material]) = (won, kept);
        game.Restart();
        Assert.Equal((won, has), (TestPlayer.Data.mTotalProps[material], TestPlayer.Data.mProps[material]));

        TestPlayer.Data.mProps[material] = 0; // given for something new
        game.Restart();
        // The first restart has marked the return as done, so an emptied stock stays empty.
        Assert.Equal(0, TestPlayer.Data.mProps[material]);
    }

    /// <summary>
    /// A missing level moves to the nearest one in its sea: 100899 to 100805 and 100800 to 100801.
    /// An impossible sea of 99 is set right by its level. A voyage past the last sea ends at 11
    /// with level 101005 and no task, and one that already stands there stays.
    /// </summary>
    [Theory]
    [InlineData(8, 100899, "MainTask50b", "8 100805 MainTask51")]
    [InlineData(8, 100800, "gone", "8 100801 MainTask87")]
    [InlineData(99, 100803, "MainTask51", "8 100803 MainTask51")]
    [InlineData(12, 101203, "MainTask120", "11 101005 ")]
    [InlineData(11, 101005, "", "11 101005 ")]
    public void A_voyage_whose_rows_are_gone_goes_on_at_the_nearest(int sea, int level, string task, string goesOn)
    {
        using var game = new TestPlayer();
        (TestPlayer.Data.mUnlockChapterID, TestPlayer.Data.mUnlcokLevelID, TestPlayer.Data.mMainTaskID) = (sea, level, task);
        var (tasks, milestones) = (TestPlayer.Data.mAllChallengeTaskInfos.Keys.ToList(), TestPlayer.Data.mChallengeTaskRoundRewards.Keys.ToList());
        // A missing challenge comes back in its old position, and a milestone unknown to the
        // tables is removed. Both lists of keys are compared in order.
        TestPlayer.Data.mAllChallengeTaskInfos.RemoveAt(0);
        TestPlayer.Data.mChallengeTaskRoundRewards["gone"] = false;

        game.Restart();

        var player = TestPlayer.Data;
        Assert.Equal(goesOn, $"{player.mUnlockChapterID} {player.mUnlcokLevelID} {player.mMainTaskID}");
        Assert.Equal(tasks, player.mAllChallengeTaskInfos.Keys);
        Assert.Equal(milestones, player.mChallengeTaskRoundRewards.Keys);
    }

    // The harvest once came before the fishing. Whoever was saved in between has one of them behind him and the other before him.
    [Theory]
    [InlineData("MainTask18", 0)]
    [InlineData("MainTask19", 1)]
    [InlineData("MainTask20", 2)]
    [InlineData("MainTask21", 3)]
    [InlineData("MainTask22", 4)]
    public void Saves_from_the_old_order_of_tasks_miss_none_and_repeat_none(string task, int doneBefore)
    {
        using var game = new TestPlayer();
        // Task type and condition of the five deeds in their old order, so the first doneBefore of
        // them are behind the player.
        string[] deeds = ["14 8", "26 2001", "14 11", "20 -1", "14 2002"];
        (TestPlayer.Data.mMainTaskID, TestPlayer.Data.mMainTaskStatus) = (task, TaskStatus.Completed);
        game.Restart();

        // The walk from here to MainTask23 has to add exactly the deeds still missing. With
        // MainTask20 two are done, and the walk must bring the other three, in whatever order.
        var done = deeds[..doneBefore].ToList();
        while (TestPlayer.Data.mMainTaskID != "MainTask23")
        {
            var row = StaticDataInterface.Task.GetTask(TestPlayer.Data.mMainTaskID)!;
            done.Add($"{row.TaskType} {row.CompleteCondition}");
            TestPlayer.Data.mMainTaskStatus = TaskStatus.Completed;
            // Taking the reward is what moves mMainTaskID on, and without it the loop would not
            // end.
            ApiHelper.ReceiveGuideTaskReward(null);
        }
        // Both sides are sorted, so a deed left out or done twice shows, while the order does not
        // matter.
        Assert.Equal(deeds.Order(), done.Order());
    }
}
