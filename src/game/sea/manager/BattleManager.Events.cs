/*
 * Puts events on deck as time passes, finds those still without crew, and stops the work on board.
 * UpdateEvent runs two timers: one draws from the events that suit sailing or fighting, the other
 * brings repairs in a fight only. The searches walk the object list shared with the rest of the
 * manager, where cleared objects can still be met, so most of them test IsActive. StopShipAllAct
 * joins the clean-ups into one sequence.
 */
namespace Dragonship.Sea;

// What happens on board, and how all work there is stopped.
public partial class BattleManager
{
    const int RepairEvent = 8, SailingEvent = 1, FightEvent = 2;
    const float SailingPause = 30, FightPause = 15;

    /// <summary>
    /// One list used again each frame; its content holds only until the next FindEventChoices.
    /// </summary>
    readonly List<int> eventChoices = [];
    float mEventTimer, mRepairEventTimer;

    void UpdateEvent(float time)
    {
        // Behind the result of a fight nobody would see to them.
        if (mIsWaitFightStart || mIsGameFinish && !mIsSail) return;
        FindEventChoices();
        if (eventChoices.Count > 0)
        {
            // Stands still while there is nothing to choose from.
            mEventTimer -= time;
            if (mEventTimer <= 0)
            {
                // Each entry has the same chance, so with three choices every one comes up a third
                // of the time.
                AddEvent(eventChoices[RandomHelper.RandomRange(0, eventChoices.Count)]);
                mEventTimer = mIsSail ? SailingPause : FightPause;
            }
        }
        // At sea the repair timer keeps what is left of it.
        if (mIsSail) return;
        if (mRepairEventTimer > 0)
        {
            // The frame that reaches 0 still returns, so the repair comes one frame later: 0.01
            // left and a step of 0.02 give 0 now and the event next time.
            mRepairEventTimer = Math.Max(mRepairEventTimer - time, 0);
            return;
        }
        AddEvent(RepairEvent);
        mRepairEventTimer = StaticDataInterface.Configs.GetFloatDataById("BattleRepairColdTime");
    }

    void FindEventChoices()
    {
        eventChoices.Clear();
        var user = UserModel.Instance;
        var rows = StaticDataInterface.Event.Rows;
        // The chapter is stored as text and is the first in which the event may come: 3 lets it in
        // from chapter 3 on.
        for (var i = 0; i < rows.Count; i++)
            if (rows[i].Type == (mIsSail ? SailingEvent : FightEvent) && Utils.IntParseByString(rows[i].UnlockChapter) <= user.mUnlockChapterID)
                eventChoices.Add(rows[i].Id);
        // With repair kits built, a repair can also be drawn at random in a fight, besides the one
        // its own timer brings.
        if (!mIsSail && user.mShipBuildInfos.GetValueOrDefault(ShipBuildType.RepairKits) is { buildLevel: > 0 }) eventChoices.Add(RepairEvent);
    }

    void AddEvent(int id) =>
        mScene.CreateEventUnit(new(RandomHelper.RandomRange(-1.4f, 1.4f), RandomHelper.RandomRange(-0.3f, 1f), 0), 0, 1, id);

    public bool isHaveRandomEvent() => GetRandomEventData() != null;

    /// <summary>The last event for which nobody cares yet.</summary>
    public BattleEffectEventData? GetRandomEventData()
    {
        // Searched from the end, so the first match is the latest in the list. IsActive matters
        // because Clear only sets flags, and a cleared event is still listed until the frame ends.
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleEffectEventData { IsActive: true, mIsFinishEvent: false, mIsHaveCrewToFinish: false } data) return data;
        return null;
    }

    public bool isHaveBuildingEvent() => GetOpenBuildingEvent() != null;

    /// <summary>The last building site for which nobody cares yet.</summary>
    public BattleBuildingEventData? GetOpenBuildingEvent()
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleBuildingEventData { IsActive: true, mIsFinishEvent: false, mIsHaveCrewToFinish: false } data) return data;
        return null;
    }

    /// <summary>Whether there is a site for this on deck.</summary>
    public bool IsBuilding(ShipBuildType type)
    {
        foreach (var data in mBattleObjectList)
            if (data is BattleBuildingEventData { IsActive: true, mIsFinishEvent: false } site && site.mShipBuildType == type) return true;
        return false;
    }

    /// <summary>The last building site, whatever its state.</summary>
    public BattleBuildingEventData? GetRandomBuildingData()
    {
        // Unlike GetOpenBuildingEvent this skips no state, so the site returned may already be
        // finished or cleared.
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleBuildingEventData data) return data;
        return null;
    }

    void CleanSeaEvents()
    {
        Clear(data => data is BattleEffectEventData);
        // Clear touches only the events, so the ship's slowness has to be lifted here.
        if (mBattleShipObjectData is { } ship) ship.mIsEventSlow = false;
    }

    public void CleanAllEvent()
    {
        CleanSeaEvents();
        // Without a ship only the events are cleared; all further work hangs on it.
        if (mBattleShipObjectData is not { } ship) return;
        ship.StopAccelerateEvent();
        (GetBuildingDataByType(ShipBuildType.SalvageGun) as BattleBuildingSalvageGunObjectData)?.StopAllSalvage();
        ship.StopFoodEvent();
        ship.StopFishingEvent();
        ship.StopDecomposingEvent();
    }

    /// <summary>Work that was paid for is done at once.</summary>
    public void CleanAllBuildingEvent()
    {
        // Finishing one may rebuild the ship, which comes here again.
        for (var i = 0; i < mBattleObjectList.Count; i++)
        {
            if (mBattleObjectList[i] is not BattleBuildingEventData { IsActive: true } data) continue;
            // Cleared before it is finished: if finishing leads back here, the site is no longer
            // active and is passed over instead of being finished twice.
            Clear(data);
            data.EventFinish(false);
        }
    }

    public void EndAllCrewAct()
    {
        foreach (var crew in GetCrewData())
        {
            // The action is finished while the crew member still holds it; after the next line it
            // could not be reached.
            if (crew.IsHaveExecuteAction()) crew.mCurAction!.FinishExecution();
            crew.mCurAction = null;
            crew.Halt();
            crew.BattleBaseObjectUnit?.SetCommonStatus("Operating", false);
            crew.BattleBaseObjectUnit?.SetMoveStatus(false);
            crew.BattleBaseObjectUnit?.SetMoveStatus2(false);
        }
    }

    /// <summary>Everybody drops everything, for a fight or because the ship changes.</summary>
    public void StopShipAllAct()
    {
        mBattleShipObjectData?.HideFastBuildPaint();
        CleanAllFloater();
        CleanAllEvent();
        CleanAllBuildingEvent();
        // Comes last, so that crew whose work was ended above are halted as well.
        EndAllCrewAct();
    }
}
