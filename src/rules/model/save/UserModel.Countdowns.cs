/*
 * Runs down the timers of the save: shop boxes, building buffs, collectibles in the making,
 * compass charges, event points and events. RunningManager.Tick calls the one-second methods, or
 * UpdateOffLineData with the whole gap when more than five seconds have passed. Either way the
 * pass ends in UpdateReflashTime, whose stamp is where the next gap is measured from. Plain
 * countdowns use the same code for both cases, while those that refill have a separate calculation
 * for the time away, and the two must be changed together.
 */
namespace Dragonship.Model;

// What goes by itself: a second at a time while the game runs, and all at once after the player was away.
public sealed partial class UserModel
{
    static long Setting(string key) => StaticDataInterface.Configs.GetLongDataById(key);

    /// <summary>
    /// Has to come last in a pass: without the new stamp the next tick would count the same seconds
    /// again.
    /// </summary>
    public void UpdateReflashTime()
    {
        mLastReflashTime = Now;
        mDataIsChanged = true;
    }

    /// <summary>
    /// Counts ticks only; UpdateOffLineData does not call it, so time away is not added.
    /// </summary>
    public void UpdateGameOnLineTime()
    {
        mGameOnLineTime++;
        mDataIsChanged = true;
    }

    /// <summary>Lets the seconds pass that the game did not run.</summary>
    public void UpdateOffLineData(long seconds)
    {
        // Leaving here keeps the old stamp, so the gap is not lost and a later tick can catch it
        // up.
        if (!WorldTimeManager.Instance.IsWorldTimeSafe()) return;
        UpdateOffLineShopBoxDownTime(seconds);
        UpdateOffLineShipBuildBufDownTime(seconds);
        UpdateOffLineShipCompassDownTime(seconds);
        UpdateOffLineTrainEventDownTime(seconds);
        UpdateOffLineBuildCollectiblesMakeDownTime(seconds);
        UpdateReflashTime();
    }

    public void UpdateShopBoxDownTime() => UpdateOffLineShopBoxDownTime(1);
    public void UpdateShipBuildBufDownTime() => UpdateOffLineShipBuildBufDownTime(1);
    public void UpdateBuildCollectiblesMakeDownTime() => UpdateOffLineBuildCollectiblesMakeDownTime(1);

    void UpdateOffLineShopBoxDownTime(long seconds)
    {
        foreach (var box in mShopBoxInfos.Values) box.downTime = Math.Max(0, box.downTime - seconds);
        mDataIsChanged = true;
    }

    void UpdateOffLineShipBuildBufDownTime(long seconds)
    {
        foreach (var buf in mShipBuildBuf.Values) buf.bufDownTime = Math.Max(0, buf.bufDownTime - seconds);
        mDataIsChanged = true;
    }

    void UpdateOffLineBuildCollectiblesMakeDownTime(long seconds)
    {
        foreach (var facility in mShipBuildInfos.Values)
            foreach (var slot in facility.collectiblesSlotInfos.Values)
            {
                // Only a slot still in the making, with a collectible that the player has, moves
                // on; others keep their time.
                if (slot.makeStatus != TaskStatus.Pending || !mCollectInfos.ContainsKey(slot.collectUID)) continue;
                slot.downTime = Math.Max(0, slot.downTime - seconds);
                // Completed also takes the slot out of later passes. With 40 seconds left and 100
                // away, it ends at 0 and completed.
                if (slot.downTime == 0) slot.makeStatus = TaskStatus.Completed;
            }
        mDataIsChanged = true;
    }

    public void UpdateShipCompassDownTime()
    {
        // With all charges there the wait stands still, and goes on from the same value once one
        // is used.
        if (!GameFunction.IsUnlockFunctionCompass(false) || mShipCompassTimes >= Setting("ShipCompassMaxTimes")) return;
        // These seconds set no change mark of their own; UpdateReflashTime does so at the end of
        // the tick.
        if (--mShipCompassRecoveTime > 0) return;
        mShipCompassTimes++;
        mShipCompassRecoveTime = Setting("ShipCompassRecoveTime");
        mDataIsChanged = true;
    }

    void UpdateOffLineShipCompassDownTime(long seconds)
    {
        var most = Setting("ShipCompassMaxTimes");
        if (!GameFunction.IsUnlockFunctionCompass(false) || mShipCompassTimes >= most) return;
        // What remains of the absence after the current wait. Below 0 the wait is not over: 30
        // left and 20 away gives -10, so 10 remain.
        var surplus = seconds - mShipCompassRecoveTime;
        if (surplus < 0)
        {
            mShipCompassRecoveTime = -surplus;
            return;
        }
        var period = Setting("ShipCompassRecoveTime");
        // The 1 is for the wait that has just ended, the rest for full periods after it. With 30
        // left, a period of 100 and 250 away, the surplus is 220: 3 charges, and a next wait of
        // 20.
        mShipCompassTimes += Whole(surplus, period) + 1;

        // The next wait is as long as what was left over, which is meant to favour the player.
        if (mShipCompassTimes < most) mShipCompassRecoveTime = Rest(surplus, period);
        else (mShipCompassTimes, mShipCompassRecoveTime) = (most, period);
        mDataIsChanged = true;
    }

    public void TrainEventPointDownTime()
    {
        if (!GameFunction.IsUnlockFunctionEvent(false) || mTrainEventPointCount >= Setting("EventPointMax")) return;
        if (--mTrainEventPointDownTime <= 0)
        {
            mTrainEventPointCount++;
            mTrainEventPointDownTime = Setting("EventPointCD");
        }
        mDataIsChanged = true;
    }

    public void TrainEventTriggerDownTime()
    {
        if (!GameFunction.IsUnlockFunctionEvent(false) || mTrainEventInfos.Count >= Setting("EventMaxCount")) return;
        if (--mTrainEventTriggerDownTime <= 0)
        {
            // Set again even if AddTrainEvent finds nothing to add, so the next try comes a full
            // period later.
            mTrainEventTriggerDownTime = Setting("EventTriggerCD");
            AddTrainEvent();
        }
        mDataIsChanged = true;
    }

    void UpdateOffLineTrainEventDownTime(long seconds)
    {
        if (!GameFunction.IsUnlockFunctionEvent(false)) return;
        // Points and events are passed separately because each returns early when full or still
        // waiting, and that must not hold up the other.
        PassTrainEventPoints(seconds);
        PassTrainEventTriggers(seconds);
        mDataIsChanged = true;
    }

    void PassTrainEventPoints(long seconds)
    {
        var most = Setting("EventPointMax");
        if (mTrainEventPointCount >= most) return;
        var surplus = seconds - mTrainEventPointDownTime;
        if (surplus < 0)
        {
            mTrainEventPointDownTime = -surplus;
            return;
        }
        var period = Setting("EventPointCD");
        mTrainEventPointCount += Whole(surplus, period) + 1;
        // Here the time already waited is taken off the period: a surplus of 220 with a period of
        // 100 leaves 80. A rest of 0 gives a full period.
        mTrainEventPointDownTime = period - Rest(surplus, period);
        // Points beyond the limit are dropped, and the wait starts afresh.
        if (mTrainEventPointCount >= most) (mTrainEventPointCount, mTrainEventPointDownTime) = (most, period);
    }

    void PassTrainEventTriggers(long seconds)
    {
        var free = Setting("EventMaxCount") - mTrainEventInfos.Count;
        if (free <= 0) return;
        var surplus = seconds - mTrainEventTriggerDownTime;
        if (surplus < 0)
        {
            mTrainEventTriggerDownTime = -surplus;
            return;
        }
        var period = Setting("EventTriggerCD");
        var count = Whole(surplus, period) + 1;
        // Events that find no room are lost. With 2 places free, 30 left, a period of 100 and 350
        // away, 4 would be due: 2 are added and the wait is a full 100.
        mTrainEventTriggerDownTime = count > free ? period : Rest(surplus, period);
        for (var i = Math.Min(count, free); i > 0; i--) AddTrainEvent();
    }

    // A table may leave a period at 0.
    static long Whole(long seconds, long period) => period <= 0 ? 0 : seconds / period;
    /// <summary>
    /// With a period of 0 both helpers answer 0 instead of dividing by it, so a wait that ended
    /// still brings exactly one.
    /// </summary>
    static long Rest(long seconds, long period) => period <= 0 ? 0 : seconds % period;

    /// <summary>Something happens on board, if the chapter knows of anything.</summary>
    public void AddTrainEvent()
    {
        var rows = StaticDataInterface.MantisEvent.Rows.Where(row => row.Unlock <= mUnlockChapterID).ToList();
        // The weighted draw below needs at least one row.
        if (rows.Count == 0) return;
        // The weights are listed in the order of the rows, so the index drawn fits both.
        var drawn = rows[RandomHelper.RandomWeightsIndex(rows.ConvertAll(row => row.TriggerWeight))];
        var uid = NewId(mTrainEventInfos);
        mTrainEventInfos.Add(uid, new() { eventUID = uid, eventID = drawn.BubbleId, rewardType = drawn.RewardType });
        mDataIsChanged = true;
    }
}
