/*
 * Checks how the player advances: through seas and levels, in the waiting counts of draws, in gun
 * racks, treasures and the way sailed. The tests set the state by hand, make the one call that
 * moves it, and compare all that should and should not have changed. Dialogs that wait are
 * followed through the messages the player hears, since the named prefabs do not exist.
 */
namespace Dragonship.Tests;

public sealed class ProgressTests
{
    [Fact]
    public void Victories_lead_through_all_seas_and_no_further()
    {
        using var game = new TestPlayer();
        var player = TestPlayer.Data;
        var chapters = StaticDataInterface.Chapter.GetAllChapter();
        foreach (var chapter in chapters)
        {
            Assert.Equal(chapter.Id, player.mUnlockChapterID);
            // Set to full so that the fall to 0 at the end of the sea can be seen.
            player.mSailExplore = 100;
            foreach (var level in chapter.BattleLevelID.Split(';'))
            {
                Assert.Equal(level, $"{player.mUnlcokLevelID}");
                Assert.Equal(ChapterState.None, player.mChapterState);
                // A defeat must not move the level on, or the next turn of the loop would find the
                // wrong one.
                player.EndBattle(false);
                player.EndBattle(true);
            }
            // After the last sea there is none to wait for, so the check and the step to the next
            // sea are left out.
            if (chapter == chapters[^1]) break;
            Assert.Equal((ChapterState.WaitEnd, 0), (player.mChapterState, player.mSailExplore));
            player.EndBattleState();
        }
        // The chapter may stand one past the last, which marks the end. Further victories leave it
        // and the level as they are.
        var last = (chapters[^1].Id + 1, player.mUnlcokLevelID);
        Assert.True(player.HasPassedAllChapters());
        player.EndBattle(true);
        player.EndBattle(true);
        Assert.Equal(last, (player.mUnlockChapterID, player.mUnlcokLevelID));
    }

    [Fact]
    public void A_drawn_hero_ends_the_wait_for_its_quality_and_all_worse_ones()
    {
        using var game = new TestPlayer();
        // Drawing 103 ends the wait for 104 and 105, while 101 and 102 keep their count of 1.
        // Clearing adds no entry for 103 itself.
        foreach (var quality in (int[])[101, 102, 104, 105]) TestPlayer.Data.DrawCardHeroMantisOnce(quality);
        TestPlayer.Data.ClearDrawCardHeroMantisTimes(103);
        Assert.Equal([1, 1, 0, 0], TestPlayer.Data.mDrawCardHeroTimes.Values);
    }

    [Fact]
    public void Guns_change_racks_where_both_slots_are_built()
    {
        using var game = new TestPlayer();
        var slots = TestPlayer.Data.mGunSlotInfos;
        // Slots 1 and 2 are one pair, 3 and 4 the other. Slot 4 has level 0, so the second pair
        // stays, and only the changed slots are returned.
        for (var slot = 1; slot <= 4; slot++) slots[slot] = new() { gunSlot = slot, gunID = $"g{slot}", gunLevel = slot == 4 ? 0 : 1 };
        Assert.Equal([1, 2], TestPlayer.Data.ExchangeGunRack());
        Assert.Equal(["g2", "g1", "g3", "g4"], slots.Values.Select(slot => slot.gunID));
    }

    [Fact]
    public void Dialogs_wait_for_a_quiet_moment_on_the_main_screen()
    {
        Faults.Expect("Dialog/B.prefab");
        using var game = new TestPlayer();
        var running = RunningManager.Instance;
        running.AddDelayDialog("Dialog/A.prefab", null, 0);
        running.AddDelayDialog("Dialog/B.prefab", null, 2);
        // The same dialog cannot wait twice, whatever its rank, and the player is told so.
        running.AddDelayDialog("Dialog/B.prefab", null, 0);
        Assert.Contains("已经存在相同UI", game.Heard);

        // Nothing opens away from the main screen, nor on it while a chapter waits for its end.
        running.OpenDelayDialog();
        running.CurScene = Constant.MainScene;
        TestPlayer.Data.mChapterState = ChapterState.WaitEnd;
        running.OpenDelayDialog();
        Assert.DoesNotContain(game.Heard, text => text.Contains("prefab"));
        TestPlayer.Data.mChapterState = ChapterState.None;
        // One call opens one dialog, and B with rank 2 goes before A with rank 0 although A was
        // first in line.
        running.OpenDelayDialog();
        Assert.Contains(game.Heard, text => text.Contains("Dialog/B.prefab"));
        Assert.DoesNotContain(game.Heard, text => text.Contains("Dialog/A.prefab"));

        running.RemoveDelayDialog("Dialog/A.prefab");
        running.OpenDelayDialog();
        Assert.DoesNotContain(game.Heard, text => text.Contains("Dialog/A.prefab"));
    }

    /// <summary>
    /// Leaving level 1 costs 8 and level 2 costs 9. An experience of 9 pays one step and leaves 1.
    /// Of 99, 17 are spent to reach level 3, the last, and the rest is dropped.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 3)]
    [InlineData(9, 2, 1)]
    [InlineData(99, 3, 0)]
    public void A_treasure_grows_by_as_many_levels_as_its_experience_pays_for(int experience, int level, int left)
    {
        using var game = new TestPlayer();
        StaticDataInterface.TreasureUpLevel.Load(GameTables.Text("LevelID,Exp,Remark", "0,5,", "1,8,", "2,9,", "3,10,"));
        var id = StaticDataInterface.Treasure.Rows[0].ID;
        TestPlayer.Data.AddTreasure(id);
        var treasure = TestPlayer.Data.mTreasureInfos[id];
        (treasure.level, treasure.exp) = (1, 0);
        TestPlayer.Data.AddTreasureExp(id, experience);
        Assert.Equal((level, left), (treasure.level, (int)treasure.exp));
    }

    [Fact]
    public void The_way_sailed_counts_each_stretch_at_its_own_rate()
    {
        using var game = new TestPlayer();
        var route = RunningManager.Instance.mSailRouteInfo;
        // Before any stop is planned the way is 0.
        Assert.Equal(0, GameFunction.GetSailProgress());
        // The first stretch is complete and gives 10 × 2 = 20. Of the second only the 4 already
        // sailed count, 4 × 3 = 12, which makes 32.
        route.eventInfos.AddRange([new() { distance = 10, avageProgress = 2 }, new() { distance = 50, avageProgress = 3 }]);
        (route.eventIndex, route.distance) = (1, 4);
        Assert.Equal(32, GameFunction.GetSailProgress());
    }
}
