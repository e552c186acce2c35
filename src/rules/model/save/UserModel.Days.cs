/*
 * Resets what lasts for a day, by marks in mDayDatas instead of a date for each thing.
 * CkeckDayData drops all marks when the local day changes, and ClearDayData then resets whatever
 * has none. That pass runs every second, so a reset without a mark is repeated until something
 * sets it. This does no harm where a counter goes to 0, but a reset that counts up, draws at
 * random or fills a list has to leave its mark itself.
 */
namespace Dragonship.Model;

// What begins anew each day. An operation that uses a daily thing leaves its mark; without the mark the thing is reset.
public sealed partial class UserModel
{
    /// <summary>
    /// A mark has no expiry of its own; it stays until CkeckDayData clears them all together.
    /// </summary>
    public void AddDayData(string key, object value)
    {
        (mDayDatas ??= [])[key] = value;
        mDataIsChanged = true;
    }

    /// <summary>Looks at the calendar; called every second.</summary>
    public void CkeckDayData()
    {
        // The last look is not moved on here, so a day that began meanwhile is still noticed once
        // the clock can be used.
        if (!WorldTimeManager.Instance.IsWorldTimeSafe()) return;
        var now = Now;
        // mLashLoginTime must still hold the previous look, here and for the two rounds below; it
        // is overwritten only after them.
        var isNewDay = Utils.GetLocalDaysInterval(now, mLashLoginTime) >= 1;
        if (isNewDay) mDayDatas.Clear();
        // Runs on every call, not just on a new day, so a thing whose mark is missing for another
        // reason is reset too.
        ClearDayData();
        // If the save says round 900 and the clock has just entered round 12, this gives 11. The
        // activity updates later in the tick then see 12 as a new round.
        mActiveOnLineRound = GetRoundToGoOnFrom(Constant.Active_Online, mActiveOnLineRound, now - mLashLoginTime);
        mActiveGoFishingRound = GetRoundToGoOnFrom(Constant.Active_GoFishing, mActiveGoFishingRound, now - mLashLoginTime);
        mLashLoginTime = now;
        // Sent last, so listeners find the new day's data already in place.
        if (isNewDay) MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_NEW_DAY);
    }

    public void ClearDayData()
    {
        if (IsNewToday(Constant.KEY_SHOW_FIVE_STAR) && !mIsCompleteFiveStar) mIsShowFiveStar = false;
        if (IsNewToday(Constant.KEY_SIGN_IN)) mIsSignIn = false;
        if (IsNewToday(Constant.KEY_SHOP_ADS_BOX_TIMES))
        {
            mShopBoxInfos.Clear();
            InitShopInfo();

            // Without the mark the treasure-map box would hold something else every second.
            AddDayData(Constant.KEY_SHOP_ADS_BOX_TIMES, true);
        }
        // UpdateLoginDay sets its own mark; without it the day count would rise every second.
        if (IsNewToday(Constant.KEY_LOGIN_DAY_COUNT)) UpdateLoginDay();
        if (IsNewToday(Constant.KEY_7_DAY_CHALLENGE_TASK)) RefreshChallengeDayIndex();
        if (IsNewToday(Constant.KEY_SHIP_COMPASS_TIMES)) mShipCompassAdCount = 0;
        if (IsNewToday(Constant.KEY_CABINBUILD_MULT_SPEED)) mCabinBuildMultSpeedAdCount = 0;
        if (IsNewToday(Constant.KEY_SEAMAP_TIMES)) mSeaMapAdCount = 0;
        if (IsNewToday(Constant.KEY_HERO_BADGE_SHOP_REFRESH)) RefreshHeroBadgeShop();
        if (IsNewToday(Constant.KEY_DUNGEON_TIMES_REFRESH)) ClearDungeonTimes();
        if (IsNewToday(Constant.KEY_DUNGEON_REWARD_REFRESH)) InitDungeonRewardInfo();
        // The mark comes from UpdateActiveOnLineTime with the first second it counts, so the time
        // is not cleared again on the next tick.
        if (IsNewToday(Constant.KEY_LIMIT_ACTIVE_ONLINE)) ClearActiveDayOnLineTime();
        if (IsNewToday(Constant.KEY_LIMIT_ACTIVE_GOFISHING)) InitGoFishingDayTask();
        if (IsNewToday(Constant.KEY_SHOP_HERO_BOX_SHARE_TIMES)) mShopHeroShareTimes = 0;
        ClearNextDayDataOnTT();
        mDataIsChanged = true;
    }

    bool IsNewToday(string key) => !mDayDatas.ContainsKey(key);

    public void UpdateLoginDay()
    {
        mLoginDayCount++;
        AddDayData(Constant.KEY_LOGIN_DAY_COUNT, true);
        // While the save is still loading the day is counted but no task event is raised.
        if (mIsLoadFinish) GameFunction.ExecTaskEvent(TaskType.LoginDayCount, 1, "-1");
    }

    /// <summary>The next day of the seven; the last one lasts until all its milestones are taken.</summary>
    public void RefreshChallengeDayIndex()
    {
        // Days 1 to 6 always move on. Day 7 stays while a milestone is still false; with no
        // milestones at all it moves on as well.
        if (mChallengeTaskDayIndex % 7 != 0 || !mChallengeTaskRoundRewards.ContainsValue(false))
        {
            // Day 3 becomes 4, and day 7 becomes 1, which opens the next round.
            mChallengeTaskDayIndex = mChallengeTaskDayIndex % 7 + 1;
            if (mChallengeTaskDayIndex == 1)
            {
                mChallengeTaskRoundIndex++;
                // The old round has to be emptied before InitChallengeTaskData sets up the new
                // one.
                mAllChallengeTaskInfos.Clear();
                mChallengeTaskRoundRewards.Clear();
                InitChallengeTaskData();
            }
            LookAtChallengeTasks();
        }
        // Also set when day 7 stays, so the question comes up again only on the next day.
        AddDayData(Constant.KEY_7_DAY_CHALLENGE_TASK, true);
    }

    public void RefreshHeroBadgeShop()
    {
        mHeroBadgeShopInfos.Clear();
        var offers = RandomHelper.RandomSortList(GameFunction.GetHeroBadgeShopInfos());
        for (var i = 0; i < offers.Count; i++)
        {
            // An offer without a card or hero is skipped but keeps its number: if the second of
            // three fails, slots 1 and 3 are filled.
            if (offers[i] is not { } type || StaticDataInterface.HeroCard.GetHeroCardDataByHeroType(type) is not { } card) continue;
            if (StaticDataInterface.Hero.GetMinStarDataByHeroID(type) is not { } hero) continue;
            mHeroBadgeShopInfos.Add(i + 1, new() { slotIndex = i + 1, heroID = hero.ID, price = card.CostHeroBadgeCount });
        }
        AddDayData(Constant.KEY_HERO_BADGE_SHOP_REFRESH, true);
    }

    public void ClearDungeonTimes()
    {
        foreach (var dungeon in mDungeonInfos.Values) dungeon.entryTimes = 0;
        mDataIsChanged = true;
    }

    /// <summary>Today's sweeps: one for every difficulty that the player has cleared.</summary>
    public void InitDungeonRewardInfo()
    {
        // Sweeps not taken yesterday lapse here. The indexer below also lets an id come up twice
        // without an error.
        mDungeonRewardInfos.Clear();
        foreach (var (type, info) in mDungeonInfos)
            foreach (var id in StaticDataInterface.Dungeon.GetDungeonIDsByTypeAndDiff(type, info.unlockDiff)) mDungeonRewardInfos[id] = true;
        AddDayData(Constant.KEY_DUNGEON_REWARD_REFRESH, true);
    }

    public void ClearActiveDayOnLineTime()
    {
        // Only the day's part of the activity goes; point rewards last for the round and are
        // cleared in ClearActiveOnLineData.
        mActiveDayOnLineTime = 0;
        mReceiveActiveDayOnLineTaskReward.Clear();
    }

    public void ClearNextDayDataOnTT()
    {
        if (IsNewToday(Constant.KEY_SIDE_BAR_REWARD)) mIsReciveSideBarReward = false;
    }

    public void ClearSignInData() => mIsSignIn = false;

    public void ClearActiveGoFishingDayTask() => InitGoFishingDayTask();
}
