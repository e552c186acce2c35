/*
 * Tests rewards that can be claimed once, the fishing and online activities, and the drawing of
 * gun cards. Rows levels the rewards to five coins and fixes thresholds and chances; the helpers
 * then set the player's progress and repeat a claim, so the first call shows the payment and the
 * second the refusal. DeedTable.Check runs the rows by name. Two separate tests draw cards
 * directly from ApiHelper, because they look at which guns come and not at a story.
 */
using static Dragonship.Tests.Deed;

namespace Dragonship.Tests;

/// <summary>Rewards that come once, the limited activities, and gun cards.</summary>
public sealed class RewardDeeds
{
    /// <summary>
    /// The order of code and message is part of the comparison: some refusals tell the message
    /// before the 10, others after it. A tripled catch lists its goods three times but adds Gold+4
    /// and Wood+2, two shares of 2 and 1; with a multiple of 1 the goods are listed and nothing is
    /// added.
    /// </summary>
    static readonly DeedTable deeds = new()
    {
        { "a gift for a new sea, once and silently", deed => Twice(() => ApiHelper.ReceiveChapterReward(1, deed.Answer)), "0 Gold+5; 10; Gold+5", null, Rows },
        { "a gift for no sea", deed => ApiHelper.ReceiveChapterReward(99, deed.Answer), "10" },
        { "a gift for a new function, once", deed => Twice(() => ApiHelper.ReceivePreFunctionReward(1, deed.Answer)), "0 Gold+5; 该奖励已领取; 10; Gold+5", null, Rows },
        { "a gift for a function that is still shut", deed => ApiHelper.ReceivePreFunctionReward(1, deed.Answer), "10; 请先解锁该功能", null, () => StaticDataInterface.PreFunctionReward.mDatas[1].UnlockKey = "none" },
        { "a gift for no function", deed => ApiHelper.ReceivePreFunctionReward(99, deed.Answer), "不存在的功能奖励id：99; 10" },

        { "a video counts", deed => ApiHelper.AddAdsAssistanceTimes(), "CHECK_ADS_ASSISTANCE_RED = 1", player => player.mAdsAsstanceTimes },
        { "the ladder of videos", deed => Ladder(deed, 3, times: 2), "0 Gold+5; CHECK_ADS_ASSISTANCE_RED; 10; 继续观看2次广告可领取奖励; Gold+5 = 2", player => player.mReceiveAdsAsstanceTimes, Rows },
        { "the ladder has an end", deed => Ladder(deed, 9, taken: 5), "10; 不存在的奖励id:5", null, Rows },

        { "a reward for friends, once", deed => Invite(deed, 3, 3, times: 2), "0 Gold+5; 10; 奖励已领取; Gold+5", null, Rows },
        { "two hasty claims for the same friends", deed => Invite(deed, 3, 3, times: 2, isLate: true), "0 Gold+5; 10; 奖励已领取; Gold+5", null, Rows },
        { "too few friends", deed => Invite(deed, 3, 2), "10; 请邀请新用户即可达成奖励条件", null, Rows },
        { "nobody counts the friends", deed => ApiHelper.ReceiveShareInviteReward(3, deed.Answer), "10; 请邀请新用户即可达成奖励条件", null, Rows },
        { "no reward for so many friends", deed => Invite(deed, 2, 2), "10; 不存在的奖励id:2" },

        { "a fishing task, once", deed => FishTask(deed, TaskStatus.Completed, times: 2), "0 Gold+5; 10; 完成任务可领取奖励; Gold+5", null, Rows },
        { "a fishing task is not done", deed => FishTask(deed, TaskStatus.Pending), "10; 完成任务可领取奖励", null, Rows },
        { "a fishing task that never was", deed => ApiHelper.ReceiveActiveGoFishingTaskReward("none", deed.Answer), "10; 不存在的任务" },
        { "a fishing task without a row", deed => FishTask(deed, TaskStatus.Completed, "none"), "10; 不存在的任务:none" },
        { "a fishing prize, once", deed => Points(deed, Constant.GoFishingTaskPoint, 10, () => ApiHelper.ReceiveActiveGoFishingPointReward("fish1_1", deed.Answer)), "0 Gold+5; 10; 该奖励已领取; Gold+5 GoFishingTaskPoint+10", null, Rows },
        { "a fishing prize is too far", deed => Points(deed, Constant.GoFishingTaskPoint, 9, () => ApiHelper.ReceiveActiveGoFishingPointReward("fish1_1", deed.Answer), 1), "10; 继续完成任务既可以领取奖励; GoFishingTaskPoint+9", null, Rows },
        { "no such fishing prize", deed => ApiHelper.ReceiveActiveGoFishingPointReward("none", deed.Answer), "10; 不存在的在线奖励:none" },
        { "no fishing today", deed => Closed(() => ApiHelper.ReceiveActiveGoFishingPointReward("fish1_1", deed.Answer)), "10; 请等待活动开启" },

        { "a rod is cast for a point", deed => Points(deed, Constant.FishingRod, 1, () => ApiHelper.StartGoFish(deed.Answer)), "0; 鱼竿不足; 10; GoFishingTaskPoint+1", null, Rows },
        { "a fish", deed => ApiHelper.GetGoFishReward("1", default, deed.Answer), "0 Wood+6; Wood+6", null, Rows },
        { "no such fish", deed => ApiHelper.GetGoFishReward("none", default, deed.Answer), "10; 不存在的钓鱼id:none" },
        { "a catch is tripled", deed => ApiHelper.ReceiveFishReward(3, [new(GoodsType.Props, "Gold", 2), new(GoodsType.Props, "Wood", 1)], deed.Answer), "0 Gold+2,Wood+1,Gold+2,Wood+1,Gold+2,Wood+1; Gold+4 Wood+2" },
        { "a catch stays as it is", deed => ApiHelper.ReceiveFishReward(1, [new(GoodsType.Props, "Gold", 2)], deed.Answer), "0 Gold+2" },

        { "time on board pays, once", deed => OnBoard(deed, 600, times: 2), "0 Gold+5; 10; 该奖励已领取; Gold+5", null, Rows },
        { "a second too early", deed => OnBoard(deed, 599), "10; 请保持在线即可领取奖励", null, Rows },
        { "no such time on board", deed => ApiHelper.ReceiveActiveDayOnLineTaskReward("none", deed.Answer), "10; 不存在的任务:none" },
        { "time does not pay today", deed => Closed(() => OnBoard(deed, 600)), "10; 请等待活动开启" },
        { "a prize for time, once", deed => Points(deed, Constant.OnlineTimePoint, 10, () => ApiHelper.ReceiveActiveDayOnLinePointReward("deck1_1", deed.Answer)), "0 Gold+5; 10; 该奖励已领取; Gold+5 OnlineTimePoint+10", null, Rows },
        { "a prize for time is too far", deed => Points(deed, Constant.OnlineTimePoint, 9, () => ApiHelper.ReceiveActiveDayOnLinePointReward("deck1_1", deed.Answer), 1), "10; 请保持在线即可领取奖励; OnlineTimePoint+9", null, Rows },
        { "no such prize for time", deed => ApiHelper.ReceiveActiveDayOnLinePointReward("none", deed.Answer), "10; 不存在的在线奖励:none" },
        { "no prizes for time today", deed => Closed(() => ApiHelper.ReceiveActiveDayOnLinePointReward("deck1_1", deed.Answer)), "10; 请等待活动开启" },

        { "gun cards cost technology points", deed => DrawGuns(deed), "0 3; ExtractXGun; draw_gun; TechnologyPoint-30 = 1", Misses, Rows },
        { "gun cards for a video", deed => DrawGuns(deed, isVideo: true), "0 3; ExtractXGun; draw_gun = 1", Misses, Rows },
        { "the first gun cards are always the same", deed => ApiHelper.StartDrawGunCard(1, 1, true, (_, cards) => deed.Answer(string.Join(" ", cards.Select(card => card.gunId)))), "gun_twin gun_mortar; ExtractXGun; draw_gun = 0", Misses, Rows },
        { "too few technology points", deed => DrawGuns(deed, points: 29), "科技点不足; 15 0; TechnologyPoint-971 = 0", Misses, Rows },
        { "no such room", deed => ApiHelper.StartDrawGunCard(99, 0, false, (code, cards) => deed.Answer($"{code} {cards.Count}")), "不存在的火炮房间：99; 10 0" },
        { "a room has shown how it opens", deed => Twice(() => ApiHelper.AddPlayUnlockAnimGun(2, deed.Answer)), "CHANGE_SHIP_TURRET; 0; CHANGE_SHIP_TURRET; 0 = 1", player => player.mGunTechnologyUnlockQualitys.Count },
        { "a better gun", deed => ApiHelper.AddMyGunInfo("gun_iron", 99, deed.Answer), "0; REFRESH_SHIP_INFO; CLICK_NEW_GUN; GunPowerUpXQuality; get_gun = 99", player => player.mMyGunInfos["gun_iron"].gunAptitude },
        { "a gun that is no better", deed => ApiHelper.AddMyGunInfo("gun_iron", deed.Player.mMyGunInfos["gun_iron"].gunAptitude, deed.Answer), "不能选择火力低的火炮; 10" },
    };

    public static TheoryData<string> Names => deeds.Names;

    [Theory]
    [MemberData(nameof(Names))]
    public void Is_done_or_refused_as_told(string name) => deeds.Check(name);

    /// <summary>
    /// The exclusive gun must come with every third draw by video, and with no other: draws 3 and 6
    /// out of six. The base chance of -1 with no increase leaves nothing to luck, so VariantFloors
    /// of 3 alone decides.
    /// </summary>
    [Fact]
    public void The_gun_of_the_room_comes_at_the_latest_with_the_last_video()
    {
        using var deed = new Deed(Rows);
        var room = StaticDataInterface.GunCardPool.GetGunCardData(1)!;
        (room.VariantFloors, room.VariantBaseProbability, room.VariantIncrementalProbability) = (3, -1, 0);
        for (var draw = 1; draw <= 6; draw++)
        {
            var cards = ApiHelper.GetDrawGunCards(1, true).ConvertAll(card => card.gunId);
            // The three cards of a draw must differ, also when the exclusive gun takes one of the
            // places.
            Assert.Equal(3, cards.Distinct().Count());
            Assert.Equal(draw % 3 == 0, cards.Contains(room.ExclusiveGunId));
        }
        // The same number of draws without video must not bring the exclusive gun, not even at the
        // third or sixth.
        for (var draw = 1; draw <= 6; draw++) Assert.DoesNotContain(room.ExclusiveGunId, ApiHelper.GetDrawGunCards(1, false).Select(card => card.gunId));
    }

    /// <summary>
    /// When a quality has fewer guns than a draw has cards, the draw must still give three
    /// different ones. gun_twin is in the hand in any case, and the other two have to come from
    /// elsewhere.
    /// </summary>
    [Fact]
    public void A_quality_without_enough_guns_gives_others()
    {
        using var deed = new Deed(Rows);
        // The other guns of quality 105 are given GunKind 1, so that gun_twin is the one left to
        // draw there.
        foreach (var gun in StaticDataInterface.GunType.Rows)
            if (gun.Quality == 105 && gun.ID != "gun_twin") gun.GunKind = 1;
        var room = StaticDataInterface.GunCardPool.GetGunCardData(1)!;
        (room.MinQuality, room.MaxQuality, room.QualityWeight, room.VariantBaseProbability) = (106, 105, "-1;1", -1);
        var cards = ApiHelper.GetDrawGunCards(1, false).ConvertAll(card => card.gunId);
        Assert.Equal(3, cards.Distinct().Count());
        Assert.Contains("gun_twin", cards);
    }

    // Every reward is five coins; the activities are open.
    static void Rows()
    {
        foreach (var row in StaticDataInterface.ChapterProgressReward.Rows) (row.RewardTypes, row.RewardIDs, row.RewardCounts) = ("1", "Gold", "5");
        foreach (var row in StaticDataInterface.PreFunctionReward.Rows) (row.RewardTypes, row.RewardIDs, row.RewardCounts) = ("1", "Gold", "5");
        foreach (var row in StaticDataInterface.ShareReward.Rows) (row.RewardTypes, row.RewardIDs, row.RewardsCount) = ("1", "Gold", "5");
        // Ten points is the border: the stories claim with 10 and are refused with 9. The online
        // prizes below use the same border.
        foreach (var row in StaticDataInterface.FishTaskPointReward.Rows) (row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) = (10, "1", "Gold", "5");
        foreach (var row in StaticDataInterface.OnlinePointTaskReward.Rows) (row.RequirePoint, row.RewardType, row.RewardId, row.RewardNum) = (10, "1", "Gold", "5");
        // The ladder is emptied first, so that 2 and 5 are its sole steps and 5 is surely the
        // last.
        StaticDataInterface.AdsAssistance.mDatas.Clear();
        foreach (var step in (int[])[2, 5]) StaticDataInterface.AdsAssistance.mDatas[step] = new() { AdsID = step, RewardTypes = "1", RewardIDs = "Gold", RewardsCount = "5" };
        // The task table keeps its other rows; "done" is added for the claims of FishTask and
        // OnBoard. Its number 10 means minutes for time on board, as 600 seconds are enough and
        // 599 are not.
        StaticDataInterface.Task.mDatas["done"] = new() { ID = "done", CompleteNumber = 10, RewardTypes = "1", RewardIDs = "Gold", RewardCounts = "5" };
        // Gold has the weight 0 and Wood 1, so the draw is certain: Wood+6.
        var fish = StaticDataInterface.Fishing.GetFishReward("1")!;
        (fish.PropId, fish.PropValue, fish.PropWeight) = ("Gold;Wood", "5;6", "0;1");
        // The price shows in the stories as TechnologyPoint-30, and 29 points are one too few.
        StaticDataInterface.GunCardPool.GetGunCardData(1)!.CostTechnologyCount = 30;
        // Keeps the exclusive gun from coming by chance.
        StaticDataInterface.GunCardPool.GetGunCardData(1)!.VariantBaseProbability = -1;
        // The unknown id in the middle is passed over: the first cards are gun_twin and
        // gun_mortar, two and not three.
        TestPlayer.Tune("GuideDrawGunIds", "gun_twin;none;gun_mortar");
    }

    /// <summary>
    /// The activity is shut after the deed was prepared and before the claim. Its refusal comes
    /// ahead of the look at the task: without Rows there is no "done" row added, yet the answer
    /// speaks of the activity and not of a missing task.
    /// </summary>
    static void Closed(Action act)
    {
        RunningManager.Instance.FunctionActiveIsOpen = false;
        act();
    }

    /// <summary>
    /// The field for what was taken holds the last step claimed, not a number of claims. With 3
    /// videos watched, the first claim takes step 2 and leaves the state at 2; the second needs
    /// step 5 and is told that 5 - 3 = 2 videos are missing. With 5 taken there is no next step.
    /// </summary>
    static void Ladder(Deed deed, int watched, int taken = 0, int times = 1)
    {
        (deed.Player.mAdsAsstanceTimes, deed.Player.mReceiveAdsAsstanceTimes) = (watched, taken);
        for (var i = 0; i < times; i++) ApiHelper.ReceiveAdsAssistanceTimes(deed.Answer);
    }

    /// <summary>
    /// Stands in for the service that counts invited friends. A reward of 3 is paid for 3 friends
    /// and refused for 2; if nobody sets GetInviteInfo, the claim is refused like one with too few
    /// friends.
    /// </summary>
    static void Invite(Deed deed, int reward, int invited, int times = 1, bool isLate = false)
    {
        var waiting = new List<Action<int>>();
        Outside.GetInviteInfo = answer =>
        {
            // A late answer is kept until all claims have been made, so both are under way before
            // either learns the count. The reward must still be paid once, which needs a check
            // when the answer arrives and not just when the claim is made.
            if (isLate) waiting.Add(answer);
            else answer(invited);
        };
        for (var i = 0; i < times; i++) ApiHelper.ReceiveShareInviteReward(reward, deed.Answer);
        // The list is empty unless isLate is set, so an ordinary claim is not answered twice.
        foreach (var answer in waiting) answer(invited);
    }

    /// <summary>
    /// Puts the task into the player's list whether or not a row describes it. With "none" the
    /// player has the task but the table does not, and the refusal names the id; a task missing
    /// from the player's list is refused without it.
    /// </summary>
    static void FishTask(Deed deed, TaskStatus status, string id = "done", int times = 1)
    {
        deed.Player.mGoFishingTaskInfos[id] = new() { taskID = id, taskStatus = status };
        for (var i = 0; i < times; i++) ApiHelper.ReceiveActiveGoFishingTaskReward(id, deed.Answer);
    }

    /// <summary>
    /// The amount is set once, ahead of the loop, so a second act meets what the first left. Prizes
    /// do not spend points, hence GoFishingTaskPoint+10 at the end. A rod is spent: one rod allows
    /// one cast, and as it was added and used up it leaves no trace in the total.
    /// </summary>
    static void Points(Deed deed, string propsID, long count, Action act, int times = 2)
    {
        deed.Player.mProps[propsID] = count;
        for (var i = 0; i < times; i++) act();
    }

    /// <summary>
    /// Sets the time and claims the "done" task of Rows; 600 seconds is the least that pays.
    /// </summary>
    static void OnBoard(Deed deed, long seconds, int times = 1)
    {
        deed.Player.mActiveDayOnLineTime = seconds;
        for (var i = 0; i < times; i++) ApiHelper.ReceiveActiveDayOnLineTaskReward("done", deed.Answer);
    }

    /// <summary>
    /// A player who has not drawn in room 1 may have no entry there, which counts as 0. An ordinary
    /// draw raises it to 1, while the fixed first cards leave it at 0.
    /// </summary>
    static object Misses(UserModel player) => player.mGunRoomInfos.GetValueOrDefault(1)?.refreshTimes ?? 0;

    /// <summary>
    /// The default of 1000 equals what the player starts with, so a draw shows its price alone:
    /// -30. With 29 the story ends in 29 - 1000 = -971, which is the setting and not a cost.
    /// </summary>
    static void DrawGuns(Deed deed, long points = 1000, bool isVideo = false)
    {
        deed.Player.mProps[Constant.TechnologyPoint] = points;
        // The guns themselves are drawn by chance, so the code and the number of cards are told: 3
        // on success, 0 with code 15 when points are short.
        ApiHelper.StartDrawGunCard(1, 0, isVideo, (code, cards) => deed.Answer($"{code} {cards.Count}"));
    }
}
