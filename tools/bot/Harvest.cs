/*
 * Collects in one pass whatever the player has earned, calling the game's API directly instead of
 * tapping through screens. Take goes from main tasks to sign-in, chapter and function rewards,
 * then to challenges, guests and cabins, most of them behind a check that the feature is unlocked.
 * The state lives in the player's save, and the lists of received ids there keep a reward from
 * being asked for twice.
 */
namespace Dragonship.Bot;

/// <summary>Takes what waits for the player: rewards of tasks and chapters, guests on board, the cabins.</summary>
static class Harvest
{
    static UserModel Player => UserModel.Instance;

    public static void Take(Logbook log)
    {
        // The status is read again after each reward, since the next task may already be complete
        // when it comes up.
        while (Player.mMainTaskStatus == TaskStatus.Completed)
        {
            log.TaskDone();
            ApiHelper.ReceiveGuideTaskReward(null);
            // Tested after the reward is taken, because that is what moves the main task on; null
            // means that none is left.
            if (Captain.MainTask == null) log.Note("every main task");
        }
        if (!Player.mIsSignIn && GameFunction.IsUnlockSign(false)) ApiHelper.SignIn(null);
        if (GameFunction.IsUnlockFunctionChapterReward(false))
            foreach (var row in StaticDataInterface.ChapterProgressReward.Rows)
                if (row.ChapterID <= Player.mUnlockChapterID && !Player.mChapterProcessRewardIDs.Contains(row.Id)) ApiHelper.ReceiveChapterReward(row.Id, null);
        foreach (var row in StaticDataInterface.PreFunctionReward.Rows)
            if (!Player.mPreFunctionRewardIDs.Contains(row.Id) && GameFunction.IsUnlockFunction(row.UnlockKey, false)) ApiHelper.ReceivePreFunctionReward(row.Id, null);
        if (GameFunction.IsUnlockDailyTask(false)) TakeChallenges();
        if (GameFunction.IsUnlockFunctionEvent(false)) WelcomeGuests();
        if (GameFunction.IsUnlockFunctionCabinBuild(false)) WorkCabins(log);
    }

    static void TakeChallenges()
    {
        // Goes through a copy, so that receiving a reward may change the dictionary. A task
        // without a row has no number to reach, and the comparison with null is false, so it is
        // passed over.
        foreach (var (id, task) in Player.mAllChallengeTaskInfos.ToArray())
            if (task.taskStatus != TaskStatus.Received && task.times >= StaticDataInterface.Task.GetTask(id)?.CompleteNumber) ApiHelper.ReceiveChallengeTaskReward(id, null);
    }

    static void WelcomeGuests()
    {
        foreach (var (uid, guest) in Player.mTrainEventInfos.ToArray())
        {
            if (StaticDataInterface.MantisEvent.GetMantisEvent(guest.eventID) is not { } row) continue;
            // Read before the event is carried out and anew for each guest, so the guests are
            // agreed with while points last and refused afterwards. The same answer must pick both
            // the option, 1 or 2, and the reward.
            var isAgreed = Player.mTrainEventPointCount > 0;
            ApiHelper.ExectTrainEvent(uid, isAgreed ? 1 : 2, false, null);
            if (isAgreed) ApiHelper.UpdateGoods((GoodsType)row.Reward1Types, row.Reward1IDs, row.Reward1Count, PropChannelType.EventAgree);
            else ApiHelper.UpdateGoods((GoodsType)row.Reward2Types, row.Reward2IDs, row.Reward2Count, PropChannelType.EventDisagree);
        }
    }

    static void WorkCabins(Logbook log)
    {
        foreach (var cabin in new[] { ShipBuildType.AnimalHouse, ShipBuildType.PlantHouse, ShipBuildType.TreasureHouse })
        {
            if (!BattleShipObjectData.IsBuilt(cabin)) continue;
            var slots = Player.mShipBuildInfos[cabin].collectiblesSlotInfos;
            // Slots count from 1. The order matters: a finished slot is emptied first, one still
            // at work is left alone, an empty one is filled, and then work starts, so a slot can
            // be harvested and set going again in one pass.
            for (var slot = 1; slot <= GameFunction.GetUnLockCabinBuildSlotCount(cabin); slot++)
            {
                if (slots.GetValueOrDefault(slot)?.makeStatus == TaskStatus.Completed)
                {
                    ApiHelper.ShipBuildCollectiblesEndMake(cabin, slot, null);
                    log.Note("first harvest in a cabin");
                }
                if (slots.GetValueOrDefault(slot)?.makeStatus == TaskStatus.Pending) continue;
                // A missing slot and the uids 0 and -1 count as empty. The search for a
                // collectible answers -1 when it has none to offer, and then the slot stays as it
                // is.
                if (slots.GetValueOrDefault(slot) is not { collectUID: > 0 or < -1 } && GameFunction.GetFirstCollectUID(cabin) is not -1 and var uid)
                    ApiHelper.ShipBuildOnWearCollectibles(cabin, slot, uid, null);
                // The slot is looked up again because it may just have been filled; work starts
                // only with a collectible the player owns.
                if (slots.GetValueOrDefault(slot) is { } filled && Player.mCollectInfos.ContainsKey(filled.collectUID)) ApiHelper.ShipBuildCollectiblesStartMake(cabin, slot, null);
            }
        }
    }
}
