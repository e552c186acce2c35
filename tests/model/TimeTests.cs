/*
 * Checks what the passing of time does to countdowns, daily limits, the seven days and the limited
 * activities. Time moves only through TestPlayer: Away jumps without running the game, Play runs
 * it second by second, and Restart saves, jumps and loads. Because a jump alone changes nothing in
 * the player, most tests follow it with a short Play, in which the game notices the new time. A
 * few call UpdateOffLineData or Init themselves to look at the catching up alone. Negative jumps
 * stand for a clock that is set back.
 */
namespace Dragonship.Tests;

/// <summary>Countdowns, absence and new days.</summary>
public sealed class TimeTests
{
    const int Day = 86400;

    static UserModel Player => TestPlayer.Data;

    /// <summary>
    /// Opens all functions and sets the periods and limits on which the expected numbers below
    /// rest; changing one of them means working those numbers out again. They are set again at each
    /// restart, because the tables are loaded anew.
    /// </summary>
    static TestPlayer NewGame() => new(prepare: () =>
    {
        TestPlayer.Unlock();
        TestPlayer.Tune("ShipCompassRecoveTime", 300);
        TestPlayer.Tune("ShipCompassMaxTimes", 10);
        TestPlayer.Tune("EventPointMax", 5);
        TestPlayer.Tune("EventPointCD", 60);
        TestPlayer.Tune("EventMaxCount", 5);
        TestPlayer.Tune("EventTriggerCD", 60);
    });

    /// <summary>
    /// Starts with 2 uses, 10 seconds before the next. Of 400 seconds, 10 bring the third use and
    /// 300 the fourth, and the counter then holds the remaining 90. At the limit of 10 uses it
    /// stands at a full period, 300.
    /// </summary>
    [Theory]
    [InlineData(5, 2, 5)]
    [InlineData(10, 3, 0)]
    [InlineData(400, 4, 90)]
    [InlineData(Day, 10, 300)]
    public void Absence_brings_compass_uses_back(int away, int uses, int left)
    {
        using var game = NewGame();
        (Player.mShipCompassTimes, Player.mShipCompassRecoveTime) = (2, 10);
        Player.UpdateOffLineData(away);
        Assert.Equal((uses, left), (Player.mShipCompassTimes, Player.mShipCompassRecoveTime));
    }

    /// <summary>
    /// Of 100 seconds, 10 bring the first point and 60 the second; 30 are left. A whole day stops
    /// at the limit of 5, with the counter at a full period.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 1)]
    [InlineData(100, 2, 30)]
    [InlineData(Day, 5, 60)]
    public void Absence_brings_event_points(int away, int points, int left)
    {
        using var game = NewGame();
        (Player.mTrainEventPointCount, Player.mTrainEventPointDownTime) = (0, 10);
        Player.UpdateOffLineData(away);
        Assert.Equal((points, left), (Player.mTrainEventPointCount, Player.mTrainEventPointDownTime));
    }

    /// <summary>
    /// Three events are on board at the start. In 30 seconds the first 10 bring the fourth, and the
    /// counter then holds the other 20; 1000 seconds would bring far more, but the limit is 5.
    /// </summary>
    [Theory]
    [InlineData(9, 3, 1)]
    [InlineData(30, 4, 20)]
    [InlineData(1000, 5, 60)]
    public void Absence_lets_things_happen_on_board(int away, int events, int left)
    {
        using var game = NewGame();
        for (var i = 0; i < 3; i++) Player.AddTrainEvent();
        Player.mTrainEventTriggerDownTime = 10;
        Player.UpdateOffLineData(away);
        Assert.Equal((events, left), (Player.mTrainEventInfos.Count, Player.mTrainEventTriggerDownTime));
    }

    [Fact]
    public void Production_and_cooldowns_end_and_never_go_below_nothing()
    {
        using var game = NewGame();
        var mine = Player.AddCollections(StaticDataInterface.Collectibles.Rows[0].CollectionID, 1);
        var slots = Player.mShipBuildInfos[ShipBuildType.Deck].collectiblesSlotInfos;
        slots[1] = new() { collectUID = mine, makeStatus = TaskStatus.Pending, downTime = 10 };
        // The player has no collectible 77, so this slot must stay Pending at 10 while the one
        // beside it is completed.
        slots[2] = new() { collectUID = 77, makeStatus = TaskStatus.Pending, downTime = 10 };
        Player.OpenShopBox(ShopBoxType.Gold, 1);
        // The box is opened first, because that creates its entry. Its 3 seconds are fewer than
        // the 4 played, so it has to stop at 0.
        Player.mShopBoxInfos[ShopBoxType.Gold].downTime = 3;
        Player.OpenShopBox(ShopBoxType.Wood, 1);
        Player.mShopBoxInfos[ShopBoxType.Wood].downTime = 110;
        Player.ActivateShipBuildBuf(ShipBuildType.Food);

        game.Play(4);
        Assert.Equal((6, 0, 56), (slots[1].downTime, Player.mShopBoxInfos[ShopBoxType.Gold].downTime, Player.mShipBuildBuf[ShipBuildType.Food].bufDownTime));
        game.Away(100);
        // One second of play has to make up for the 100 before it: with the first 4 that is 105,
        // which leaves 110 - 105 = 5 for the wooden box.
        game.Play(1);

        Assert.Equal((TaskStatus.Completed, 0), (slots[1].makeStatus, slots[1].downTime));
        Assert.Equal((TaskStatus.Pending, 10), (slots[2].makeStatus, slots[2].downTime));
        Assert.Equal((0, 5), (Player.mShipBuildBuf[ShipBuildType.Food].bufDownTime, Player.mShopBoxInfos[ShopBoxType.Wood].downTime));
    }

    [Theory]
    [InlineData(Day)]
    [InlineData(30 * Day)]
    public void A_long_absence_is_caught_up_at_once(int away)
    {
        using var game = NewGame();
        foreach (var row in StaticDataInterface.Collectibles.Rows) Player.AddCollections(row.CollectionID, 1);
        game.Restart();
        game.Away(away);

        // One limit serves both a day and thirty days, so the effort must not grow with the
        // seconds that were missed.
        Assert.InRange(Effort.Of(Player.Init), 0, 500);
        Assert.Equal((10, 5, 5), (Player.mShipCompassTimes, Player.mTrainEventPointCount, Player.mTrainEventInfos.Count));
        // Even after thirty days the login count goes up by one only, since it counts days on
        // which the player came.
        Assert.Equal(2, Player.mLoginDayCount);
    }

    [Fact]
    public void Periods_left_at_nothing_do_not_stop_the_game()
    {
        // A period of 0 could lead to an endless loop or a division by zero while catching up. The
        // expected answer is a single gain for each of the three, however long the absence.
        using var game = new TestPlayer(prepare: () =>
        {
            TestPlayer.Unlock();
            foreach (var key in (string[])["ShipCompassRecoveTime", "EventPointCD", "EventTriggerCD"]) TestPlayer.Tune(key, 0);
        });
        (Player.mShipCompassTimes, Player.mTrainEventPointCount) = (0, 0);
        game.Restart(after: Day);
        Assert.Equal((1, 1, 1), (Player.mShipCompassTimes, Player.mTrainEventPointCount, Player.mTrainEventInfos.Count));
    }

    [Fact]
    public void Midnight_in_China_begins_a_new_day()
    {
        using var game = NewGame();
        Player.SignIn();
        Player.UpdateSeaMapAdCount(2);
        Player.UpdateCabinBuildMultSpeedAdCount(2);
        Player.AddShipCompassCountByAd(1);
        Player.OpenShopBox(ShopBoxType.Wood, 1);
        // The clock starts at 10 in the morning in China, so midnight is 14 hours away. The jump
        // stops 3 seconds before it; two seconds of play stay in the old day and the next two
        // cross over.
        game.Away(14 * 3600 - 3);
        game.Play(2);
        Assert.True(Player.mIsSignIn);

        game.Play(2);

        Assert.False(Player.mIsSignIn);
        Assert.Equal((2, 2, 2), (Player.mSignInDayIndex, Player.mLoginDayCount, Player.mChallengeTaskDayIndex));
        Assert.Equal((0, 0, 0), (Player.mSeaMapAdCount, Player.mCabinBuildMultSpeedAdCount, Player.mShipCompassAdCount));
        // The opened wooden box has lost its entry with the new day, and only the treasure map box
        // is there.
        Assert.Equal([ShopBoxType.SeaMap], Player.mShopBoxInfos.Keys);
    }

    [Fact]
    public void The_treasure_map_box_holds_all_day_what_it_shows()
    {
        using var game = NewGame();
        // With a thousand different rewards a second draw would hardly hit the same one, so an
        // equal id means that nothing was drawn again.
        StaticDataInterface.Shop.Rows[0].Slot1RewardTypes = string.Join(';', Enumerable.Repeat(1, 1000));
        StaticDataInterface.Shop.Rows[0].Slot1RewardIDs = string.Join(';', Enumerable.Range(0, 1000));
        StaticDataInterface.Shop.Rows[0].Slot1RewardCounts = string.Join(';', Enumerable.Repeat(1, 1000));
        // The new day makes the box draw from the changed table.
        game.Away(Day);
        game.Play(2);
        var shown = Player.mShopBoxInfos[ShopBoxType.SeaMap].rewardID;
        game.Play(5);
        Assert.Equal(shown, Player.mShopBoxInfos[ShopBoxType.SeaMap].rewardID);
    }

    [Fact]
    public void The_seventh_day_lasts_until_all_milestones_are_taken()
    {
        using var game = NewGame();
        Player.UpdateProps(Constant.ChallengeTaskRewardPoint, 50);
        // Eight nights would lead to day 9, but the count has to stop at 7 while milestones are
        // open.
        for (var day = 2; day <= 9; day++) Sleep();
        Assert.Equal((7, 1), (Player.mChallengeTaskDayIndex, Player.mChallengeTaskRoundIndex));

        // The keys are copied first, so that taking a reward may change the dictionary during the
        // loop.
        foreach (var id in Player.mChallengeTaskRoundRewards.Keys.ToArray()) Player.ReceiveChallengeTaskRoundReward(id);
        Sleep();

        Assert.Equal((1, 2, 0), (Player.mChallengeTaskDayIndex, Player.mChallengeTaskRoundIndex, Player.mProps[Constant.ChallengeTaskRewardPoint]));
        Assert.All(Player.mAllChallengeTaskInfos.Keys, id => Assert.Contains("_2_", id));
        Assert.DoesNotContain(true, Player.mChallengeTaskRoundRewards.Values);

        void Sleep()
        {
            game.Away(Day);
            game.Play(2);
        }
    }

    /// <summary>
    /// A full turn takes 1 + 7 + 2 = 10 days from the start of the player. Day 7.5 is half a day
    /// before the end on day 8, day 8.5 lies in the pause, day 10.5 in the waiting time of the next
    /// turn, and day 11.5 half a day into round 1. The round is -1 while the activity is closed,
    /// and the time left changes its form below one day.
    /// </summary>
    [Theory]
    [InlineData(0.5, -1, "未开启")]
    [InlineData(1, 0, "7天00时")]
    [InlineData(7.5, 0, "12:00:00")]
    [InlineData(8.5, -1, "已结束")]
    [InlineData(10.5, -1, "未开启")]
    [InlineData(11.5, 1, "6天12时")]
    public void Activities_come_and_go(double days, long round, string left)
    {
        using var game = NewGame();
        var row = StaticDataInterface.LimitActive.GetActiveData(Constant.Active_Online)!;
        (row.StartCD, row.KeepTime, row.EndCD) = (1, 7, 2);
        game.Away(days * Day);
        Assert.Equal(round, RunningManager.Instance.IsDuringLimitActive(Constant.Active_Online));
        Assert.Equal(left, GameFunction.GetActiveDuringDownTime(Constant.Active_Online));
    }

    [Fact]
    public void A_new_round_of_an_activity_starts_from_nothing()
    {
        using var game = NewGame();
        foreach (var row in StaticDataInterface.LimitActive.Rows) (row.StartCD, row.KeepTime, row.EndCD) = (0, 1, 1);
        game.Play(3);
        Assert.Equal(3, Player.mActiveDayOnLineTime);
        Assert.NotEmpty(Player.mGoFishingTaskInfos);
        Player.UpdateProps(Constant.OnlineTimePoint, 9);
        Player.UpdateProps(Constant.FishingRod, 9);
        Player.ReceiveActioveDayOnLinePointReward("1");

        // Two days are exactly one turn of one open and one closed day, so the game is back at the
        // first moment of a new round. Of the three seconds played there, two are counted as
        // online time.
        game.Away(2 * Day);
        game.Play(3);

        Assert.Equal((2, 0, 0), (Player.mActiveDayOnLineTime, Player.mProps[Constant.OnlineTimePoint], Player.mProps[Constant.FishingRod]));
        Assert.Empty(Player.mReceiveActiveDayOnLinePointReward);
    }

    [Theory]
    [InlineData(0, 0.04)] // to before the activities opened
    [InlineData(2, 0.5)] // into the pause between two rounds
    [InlineData(2, 1.5)] // into the round before
    public void A_clock_that_is_set_back_takes_nothing_from_the_activities(int day, double daysBack)
    {
        string[] gains = [Constant.FishingRod, Constant.GoFishingTaskPoint, Constant.OnlineTimePoint];
        using var game = NewGame();
        foreach (var row in StaticDataInterface.LimitActive.Rows) (row.StartCD, row.KeepTime, row.EndCD) = (0, 1, 1);
        game.Away(day * Day);
        game.Play(3);
        foreach (var id in gains) Player.UpdateProps(id, 9);

        // The clock goes back and then forward by the same amount; neither jump may be taken for a
        // new round, so the gains stay at 9 both times.
        foreach (var days in (double[])[-daysBack, daysBack])
        {
            game.Away(days * Day);
            game.Play(3);
            Assert.All(gains, id => Assert.Equal(9, Player.mProps[id]));
        }
        // The jump leads into the pause after the current round, where the gains do have to go. It
        // shows that the protection does not last forever.
        game.Away(1.5 * Day);
        game.Play(3);
        Assert.All(gains, id => Assert.Equal(0, Player.mProps[id]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Rounds_go_on_after_a_clock_that_ran_years_ahead_is_corrected(bool isClosedMeanwhile)
    {
        string[] gains = [Constant.FishingRod, Constant.GoFishingTaskPoint, Constant.OnlineTimePoint];
        using var game = NewGame();
        // The game runs on the false date and again on the right one, so it has seen rounds that
        // lie thousands of days ahead.
        foreach (var days in (double[])[3000, -3000])
        {
            game.Away(days * Day);
            game.Play(3);
        }
        foreach (var id in gains) Player.UpdateProps(id, 9);
        game.Play(3);
        Assert.All(gains, id => Assert.Equal(9, Player.mProps[id]));

        // On this day both activities begin a round.
        if (isClosedMeanwhile) game.Restart(after: 35 * Day);
        else game.Away(35 * Day);
        game.Play(3);
        Assert.All(gains, id => Assert.Equal(0, Player.mProps[id]));
    }

    [Fact]
    public void Activities_that_began_on_a_clock_a_year_ahead_begin_anew_when_it_is_right_again()
    {
        using var game = NewGame();
        game.Away(365 * Day);
        // Makes the activities begin on the false date, so that their start lies a year ahead once
        // the clock is right.
        Player.InitActiveInfo();
        game.Play(3);
        game.Restart(after: -365 * Day);
        game.Play(3);
        game.Restart(after: 60);
        foreach (var activity in (string[])[Constant.Active_Online, Constant.Active_GoFishing]) Assert.Equal(0, RunningManager.Instance.IsDuringLimitActive(activity));
    }

    [Fact]
    public void A_clock_that_is_slow_for_one_start_leaves_the_activities_their_round()
    {
        using var game = NewGame();
        foreach (var row in StaticDataInterface.LimitActive.Rows) (row.StartCD, row.KeepTime, row.EndCD) = (0, 1, 1);
        game.Play(3);
        var begun = Player.mActiveStartTimestampNow;
        Player.UpdateProps(Constant.FishingRod, 9);
        // The stored start now lies in the future, as in the test before, but here the next start
        // finds the right time again. The start and the gains must therefore survive the one run
        // on the wrong date.
        game.Restart(after: -400 * Day);
        game.Play(3);
        game.Restart(after: 400 * Day);
        game.Play(3);
        Assert.Equal((begun, 9), (Player.mActiveStartTimestampNow, Player.mProps[Constant.FishingRod]));
    }

    [Fact]
    public void The_gift_of_the_side_bar_comes_once_a_day()
    {
        using var game = NewGame();
        Player.ReceiveSideBarReward();
        // The flag has to come through a save and a load on the same day, and is cleared only by
        // the start on the next.
        game.Restart(after: 60);
        Assert.True(Player.mIsReciveSideBarReward);
        game.Restart(after: Day);
        Assert.False(Player.mIsReciveSideBarReward);
    }
}
