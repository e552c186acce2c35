/*
 * Runs the hooks that bring in floaters. InitEvent creates them, numbered from 1, and must come
 * first, since the lookups go through mSalvageDataList. WantToFloater gives a hook its floater;
 * after that UpdateHook opens it for charging on each update, picks the floater once the charge
 * suffices, and lets go when the floater is inactive or out of reach. Taps arrive in ClickEvent,
 * while crew members find their hook through GetNeedControllSalvageData and are entered in its
 * mCurControllCrewData.
 */
namespace Dragonship.Sea;

/// <summary>
/// The salvage gun with its four hooks. A hook is sent to a floater, charged by taps or by somebody of the crew, and then thrown.
/// </summary>
public sealed class BattleBuildingSalvageGunObjectData : BattleBuildingObjectData
{
    const float Reach = 7.5f, LockStep = 0.0001f, MarkerDepth = -0.01f;

    /// <summary>While the salvage gun is sped up, a hook needs this part of its charge.</summary>
    const float SpedUpNeed = 0.5f;

    public readonly List<SalvageData> mSalvageDataList = [];
    public int mMaxCanSalvageNum = 4;

    /// <summary>
    /// Empty while there is no view; otherwise the marker of hook n is expected at index n - 1.
    /// </summary>
    List<ShipEventComponent> Markers => BattleBaseObjectUnit?.BattleUnitConfig?.mShipEventComponentList ?? [];

    public override void InitEvent()
    {
        for (var id = 1; id <= mMaxCanSalvageNum; id++) mSalvageDataList.Add(new() { mId = id });
        foreach (var marker in Markers)
        {
            marker.SetClickCallBack(ClickEvent);
            marker.SetEventTimeObjectActive(false);
            marker.SetEventValueObjectActive(true);
        }
    }

    /// <summary>A hook with nothing to do, the last one first.</summary>
    public SalvageData? GetFreeSalvageData()
    {
        // LetGo leaves the crew member entered, so a released hook turns free only once UpdateHook
        // has cleared him.
        for (var i = mSalvageDataList.Count - 1; i >= 0; i--)
            if (mSalvageDataList[i] is { mCurTargetFloater: null, mIsNeedClick: false, mCurControllCrewData: null } hook) return hook;
        return null;
    }

    public bool IsHaveFreeSalvageGun() => GetFreeSalvageData() != null;

    /// <summary>The hook that waits longest for somebody to charge it.</summary>
    public SalvageData? GetNeedControllSalvageData()
    {
        SalvageData? first = null;
        // UpdateHook sets mIsNeedClick, so a newly sent hook is offered only after the next
        // update. A hook whose worker went inactive is offered again.
        foreach (var hook in mSalvageDataList)
            if (hook.mIsNeedClick && !IsHaveControllCrewData(hook) && (first == null || hook.mBeginTime < first.mBeginTime)) first = hook;
        return first;
    }

    public bool IsHaveControllCrewData(SalvageData sData) => sData.mCurControllCrewData is { IsActive: true };
    public SalvageData? GetFreeSalvageDataById(int id) => mSalvageDataList.Find(hook => hook.mId == id);

    /// <summary>Sends a hook to a floater.</summary>
    public void WantToFloater(BattleEffectGoldData data, SalvageData sData)
    {
        var manager = BattleManager.Instance;
        sData.mCurTargetFloater = data;
        // Takes the shared counter, which then moves on, so a later lock gets a larger time. That
        // time decides both the crew's order and the markers' depth.
        sData.mBeginTime = manager.mFloaterCheckNum;
        manager.mFloaterCheckNum += LockStep;
        Log.Info($"WantToFloater sData.mBeginTime = {sData.mBeginTime}|{sData.mId}");
        sData.curClickNum = 0;
        // Without a row for the chapter the hook keeps the need it had.
        sData.needClickNum = StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID)?.DriftDifficulty ?? sData.needClickNum;
        if (manager.mIsGmFastSalvage) sData.needClickNum /= 10;
        manager.mNotSalvageTimer = 0;
    }

    public override void ClickEvent(int id)
    {
        if (GetFreeSalvageDataById(id) is not { } hook) return;
        hook.addClickNum = RunningManager.Instance.GetShipAttribute(AttributeType.SalvageGunClickAddEnergy);
        Log.Info($"ClickEvent ClickEvent SalvageGunClickAddEnergy = {hook.addClickNum}");
        hook.curClickNum = Math.Min(hook.curClickNum + hook.addClickNum, hook.needClickNum);
    }

    public void StopSalvage(int id)
    {
        if (GetFreeSalvageDataById(id) is not { } hook) return;
        hook.LetGo();
        Markers[id - 1].Object.SetActive(false);
    }

    public void StopAllSalvage()
    {
        foreach (var hook in mSalvageDataList) StopSalvage(hook.mId);
    }

    protected override void UpdateWork()
    {
        foreach (var hook in mSalvageDataList) UpdateHook(hook, Markers[hook.mId - 1]);
    }

    void UpdateHook(SalvageData hook, ShipEventComponent marker)
    {
        if (hook.mCurTargetFloater is not { } floater)
        {
            hook.mCurControllCrewData = null;
            hook.mIsNeedClick = false;
            marker.Object.SetActive(false);
            return;
        }
        hook.mIsNeedClick = !floater.mIsPick;
        marker.Object.SetActive(hook.mIsNeedClick);
        if (hook.mIsNeedClick)
        {
            // With a need of 100, a sped-up gun throws at 50, and the bar is measured against that
            // 50 too.
            var need = UserModel.Instance.IsShipBuildSpedUp(ShipBuildType.SalvageGun) ? hook.needClickNum * SpedUpNeed : hook.needClickNum;
            if (hook.curClickNum >= need)
            {
                floater.Pick();
                BattleBaseObjectUnit?.SetCommonTrigger("Attack");
            }
            marker.SetEventValueNum(hook.curClickNum / need);

            // Four hooks with different times lie from -0.01 for the earliest to -0.0097 for the
            // latest; idle hooks count with their old times.
            marker.Object.LocalPosition = marker.Object.LocalPosition with { Z = MarkerDepth + LockStep * CountEarlier(hook) };
        }
        // Checked for a picked floater too, so the hook stays taken until the floater is inactive
        // or more than 7.5 away sideways.
        if (!floater.IsActive || Math.Abs(floater.Pos.X - Pos.X) > Reach) hook.LetGo();
    }

    // The marker of the hook that was sent first stands in front.
    int CountEarlier(SalvageData hook)
    {
        var count = 0;
        foreach (var other in mSalvageDataList)
            if (other.mBeginTime < hook.mBeginTime) count++;
        return count;
    }
}
