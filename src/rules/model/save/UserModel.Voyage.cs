/*
 * Changes the player's record of salvage, cargo, the compass, events on board, dungeons, videos
 * and rewards that come once. The methods work on fields of the loaded object and write nothing to
 * disk: they set mDataIsChanged, or go through the shared helpers AddDayData and AddOnce. Dungeon
 * entries must exist first, so InitDungeonInfo has to run before the methods that count entries,
 * waves or difficulties can have an effect. An unknown dungeon type or reward id is passed over
 * silently.
 */
namespace Dragonship.Model;

// What voyages, dungeons and videos leave behind.
public sealed partial class UserModel
{
    // ---- salvage and cargo

    public void AddSalvageGoods(string driftID)
    {
        // Ids are not checked for repeats, so the same drift may lie in the hold several times.
        mSalvageGoodsIDs.Add(driftID);
        mDataIsChanged = true;
    }

    /// <summary>Throws one thing out of the hold and answers it; "" when there is nothing at the place.</summary>
    public string RemoveSalvageGoods(int index)
    {
        // A place outside the list, as any place is in an empty hold, leaves the save flag alone
        // too.
        if (index < 0 || index >= mSalvageGoodsIDs.Count) return "";
        var removed = mSalvageGoodsIDs[index];
        mSalvageGoodsIDs.RemoveAt(index);
        mDataIsChanged = true;
        return removed;
    }

    /// <summary>Loses things at random until so many are left; answers what was lost.</summary>
    public List<string> KeepSalvageGoods(int keepCount)
    {
        // A negative keepCount counts as 0, so the loop stops at an empty hold. With 5 things and
        // keepCount 3, two go, listed in the order they were drawn.
        var lost = new List<string>();
        while (mSalvageGoodsIDs.Count > Math.Max(0, keepCount)) lost.Add(RemoveSalvageGoods(RandomHelper.RandomRange(0, mSalvageGoodsIDs.Count)));
        return lost;
    }

    /// <summary>
    /// Answers nothing, so a caller that still needs the ids must read them before this call.
    /// </summary>
    public void ReceiveSalvageGoods()
    {
        // A new list: a screen may still show the old one.
        mSalvageGoodsIDs = [];
        mDataIsChanged = true;
    }

    public void UpdateDealGoods(string goodsID, long count)
    {
        // A missing entry counts as 0, and a total of 0 or less removes the entry. With 5 held, a
        // count of -7 removes it, and the 2 that were lacking are not reported.
        var held = mDealGoodsIDs.GetValueOrDefault(goodsID) + count;
        if (held > 0) mDealGoodsIDs[goodsID] = held;
        else mDealGoodsIDs.Remove(goodsID);
        mDataIsChanged = true;
    }

    public void UpdateShipAttribute(AttributeType type, float value)
    {
        // Replaces the old value; a caller that wants to add must work out the sum itself.
        mShipAttributes[type] = value;
        mDataIsChanged = true;
    }

    // ---- compass

    public void StartShipCompass()
    {
        // Without a use left nothing changes, and the caller is not told.
        if (mShipCompassTimes <= 0) return;
        mShipCompassTimes--;
        mShipCompassExecTimes++;
        mDataIsChanged = true;
    }

    public void AddShipCompassCoun(int times)
    {
        mShipCompassTimes += times;
        mDataIsChanged = true;
    }

    public void AddShipCompassCountByAd(int uses)
    {
        // One video counts once, however many uses it brings: with uses 3 the ad count grows by 1
        // and the compass by 3.
        mShipCompassAdCount++;
        mShipCompassTimes += uses;
        AddDayData(Constant.KEY_SHIP_COMPASS_TIMES, true);
    }

    public void ReduceShipCompassCD(long time)
    {
        mShipCompassRecoveTime -= time;
        // The time is already taken off here, so UpdateShipCompassDownTime finds the field at zero
        // or below.
        if (mShipCompassRecoveTime <= 0) UpdateShipCompassDownTime();
        mDataIsChanged = true;
    }

    public void AddSaileExplore(float progress)
    {
        // Stops at 100: 95 and a progress of 10 make 100, and the rest is dropped.
        mSailExplore = Math.Min(100, mSailExplore + progress);
        mDataIsChanged = true;
    }

    // ---- events on board

    public void UpdateTrainPoint(long count)
    {
        mTrainEventPointCount += count;
        mDataIsChanged = true;
    }

    /// <summary>Ends an event, or all of them for -1.</summary>
    public void RemoveTrainEvent(long eventUID)
    {
        // Clearing all marks a change even if there was no event; an unknown id does not.
        if (eventUID == -1) mTrainEventInfos.Clear();
        else if (!mTrainEventInfos.Remove(eventUID)) return;
        mDataIsChanged = true;
    }

    public void AddTrainEventAdsTimes(int times)
    {
        mTrainEventAdsTimes += times;
        mDataIsChanged = true;
    }

    // ---- dungeons

    public void InitDungeonInfo()
    {
        // TryAdd leaves existing entries as they are, so a further call adds only the types that
        // are new in the table and keeps the player's progress.
        foreach (var type in StaticDataInterface.DungeonType.GetAllData().Keys) mDungeonInfos.TryAdd(type, new() { typeID = type, unlockDiff = 1 });
        mDataIsChanged = true;
    }

    public void StartDungeon(int type) => CountDungeonEntry(type, 1);

    /// <summary>Gives one entry back.</summary>
    public void AddChallengeDungeon(int type) => CountDungeonEntry(type, -1);

    /// <summary>
    /// Shared by starting and giving back, so a start followed by a give-back leaves entryTimes as
    /// it was.
    /// </summary>
    void CountDungeonEntry(int type, int times)
    {
        if (!mDungeonInfos.TryGetValue(type, out var dungeon)) return;
        dungeon.entryTimes += times;
        AddDayData(Constant.KEY_DUNGEON_TIMES_REFRESH, true);
    }

    /// <summary>A difficulty is cleared: the next one opens if this was the open one.</summary>
    public void EndDungeon(int type, int difficult)
    {
        // With unlockDiff at 3, clearing 3 opens 4 and sets the waves back to 0. Clearing 2 again
        // changes nothing, and the waves reached on 3 remain.
        if (!mDungeonInfos.TryGetValue(type, out var dungeon) || dungeon.unlockDiff != difficult) return;
        dungeon.waveTimes = dungeon.maxWaveTimes = 0;
        dungeon.unlockDiff = difficult + 1;
        mDataIsChanged = true;
    }

    public void UpdateDuneonWaveTimes(int type, int wave)
    {
        if (!mDungeonInfos.TryGetValue(type, out var dungeon)) return;
        // Only a higher wave counts: after 7, a report of 5 leaves 7.
        dungeon.waveTimes = Math.Max(dungeon.waveTimes, wave);
        dungeon.maxWaveTimes = Math.Max(dungeon.maxWaveTimes, wave);
        mDataIsChanged = true;
    }

    public void ReceiveDungeonReward(int dungeonID)
    {
        if (!mDungeonRewardInfos.ContainsKey(dungeonID)) return;
        // The entry stays with false instead of being removed, so the id is still known
        // afterwards.
        mDungeonRewardInfos[dungeonID] = false;
        mDataIsChanged = true;
    }

    // ---- videos and rewards that come once

    public void AddAdsAssistanceTimes()
    {
        mAdsAsstanceTimes++;
        mDataIsChanged = true;
    }

    public void ReceiveAdsAssistanceReward(int adsID)
    {
        // Holds the id that was given last, not a sum.
        mReceiveAdsAsstanceTimes = adsID;
        mDataIsChanged = true;
    }

    public void AddAdsTotalTimes()
    {
        mAdsTotalTimes++;
        mDataIsChanged = true;
    }

    public void ChangeAutoSalvage()
    {
        mIsAutoSalvage = !mIsAutoSalvage;
        mDataIsChanged = true;
    }

    /// <summary>
    /// These three differ only in the collection they hand to AddOnce.
    /// </summary>
    public void ReceivePreFunctionReward(int functionID) => AddOnce(mPreFunctionRewardIDs, functionID);
    public void ReceiveChapterReward(int rewardID) => AddOnce(mChapterProcessRewardIDs, rewardID);
    public void ReceiveShareInviteReward(int rewardID) => AddOnce(mShareInviteRewardIDs, rewardID);
}
