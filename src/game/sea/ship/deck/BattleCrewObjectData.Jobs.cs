/*
 * Picks a job for one crew member and sets it going. StartJob asks the IsNeed and IsHave checks in
 * order of urgency and calls the start method of the first that holds. That method enters this
 * crew member, or a flag, on the ship, gun, hook or event concerned, which is how others see that
 * the work is taken. It then passes an execution and its parameters to Start, which launches it as
 * the current action.
 */
namespace Dragonship.Sea;

// Which job comes first.
public sealed partial class BattleCrewObjectData
{
    // In a fight he hardly does anything else.
    readonly BattleReloadExecution reload = new();
    /// <summary>
    /// Used again for each reload along with the execution; StartReolad overwrites both keys, so
    /// nothing from the last gun remains.
    /// </summary>
    readonly Dictionary<string, object> reloadParameters = [];

    /// <summary>Takes the most urgent job that nobody does yet; false when there is none.</summary>
    bool StartJob()
    {
        // The order is the priority. Outside sailing, a mounted gun that is not full keeps
        // everything below reloading from being reached, even if somebody is filling it already.
        if (IsHaveRandomEvent()) StartFinishRandomEvent();
        else if (IsNeedReload()) StartReolad();
        else if (IsNeedRudderEvent()) StartRudderEvent();
        else if (IsNeedFishingEvent()) StartFishingEvent();
        // What somebody had to leave half done comes before what still lies in its box.
        else if (IsNeedFoodEvent()) StartFoodEvent(Ship.mFoodId);
        else if (IsNeedDecomposingEvent()) StartDecomposingEvent();
        else if (IsNeedTransportFishingBoxItemEvent()) StartTransportFishingBoxItemEvent();
        else if (IsNeedTransportSalvageBoxItemEvent()) StartTransportSalvageBoxItemEvent();
        else if (IsNeedSalvageEvent()) StartSalvageEvent();
        else if (IsHaveBuildingEvent()) StartFinishBuildingEvent();
        else return false;
        return true;
    }

    public bool IsHaveRandomEvent() => Manager.isHaveRandomEvent();
    public bool IsHaveBuildingEvent() => Manager.isHaveBuildingEvent();
    /// <summary>
    /// Guns are filled only while the ship is not sailing. A gun in work still counts, so several
    /// may load the same one.
    /// </summary>
    public bool IsNeedReload() => !Manager.mIsSail && GetTargetBattleTurretObjectData() != null;
    public bool IsNeedSalvageEvent() => Ship.mBuildingSalvageData?.GetNeedControllSalvageData() != null;
    /// <summary>
    /// The crew check keeps a second person away, and the check for the helm is what lets
    /// StartRudderEvent use it without testing for null.
    /// </summary>
    public bool IsNeedRudderEvent() => Ship.mIsNeedAccelerateEvent && !Ship.IsHaveAccelerateEventCrewData() && Ship.mBuildingHelmData != null;
    public bool IsNeedFishingEvent() => Ship.mIsNeedFishingEvent && !Ship.IsHaveFishingEventCrewData() && Ship.mBuildingFishingData != null;
    public bool IsNeedFoodEvent() => Ship.mIsNeedFoodEvent && !Ship.IsHaveFoodEventCrewData() && Ship.mBuildingCookData != null;
    public bool IsNeedDecomposingEvent() => Ship.mIsNeedDecomposingEvent && !Ship.IsHaveDecomposingEventCrewData() && Ship.mBuildingDecomposingData != null;

    /// <summary>
    /// The stove must have nobody at it, because the catch goes straight there. Cooking left undone
    /// was already taken by the earlier branch in StartJob.
    /// </summary>
    public bool IsNeedTransportFishingBoxItemEvent() => Manager.mIsSail && Ship.IsHaveFishingBoxItem() && !Ship.IsHaveFishingBoxEventCrewData()
        && !Ship.IsHaveFoodEventCrewData() && Ship is { mBuildingCookData: not null, mBuildingFishingBoxData: not null };

    public bool IsNeedTransportSalvageBoxItemEvent() => Manager.mIsSail && Ship.IsHaveSalvageBoxItem() && !Ship.IsHaveSalvageBoxEventCrewData()
        && !Ship.IsHaveDecomposingEventCrewData() && Ship is { mBuildingDecomposingData: not null, mBuildingSalvageBoxData: not null };

    void StartFinishRandomEvent()
    {
        // Fetched again, since the check before it only answers yes or no.
        if (Manager.GetRandomEventData() is not { } trouble) return;
        trouble.mIsHaveCrewToFinish = true;
        Start(new BattleRandomEventExecution(), new() { ["Event"] = trouble });
    }

    void StartReolad()
    {
        if (GetTargetBattleTurretObjectData() is not { } gun || Ship.mShipComponent.GetShipCaissonComponent() is not { } caisson) return;
        // Replaces whoever was entered before, which happens when all guns that need powder are
        // already being filled.
        gun.mCurControllCrewData = this;
        // The same execution object serves every reload, so it must be renewed before it gets new
        // parameters.
        reload.Renew();
        reloadParameters["Caisson"] = caisson;
        reloadParameters["Turret"] = gun;
        Start(reload, reloadParameters);
    }

    void StartRudderEvent()
    {
        Ship.mCurAccelerateEventCrewData = this;
        Start(new BattleRudderEventExecution(), new() { ["Helm"] = Ship.mBuildingHelmData! });
    }

    void StartFishingEvent()
    {
        Ship.mCurFishingEventCrewData = this;
        Start(new BattleFishingEventExecution(), new() { ["Fishing"] = Ship.mBuildingFishingData! });
    }

    /// <summary>
    /// Enters him for the box only, not for the stove. Both facilities must exist, which
    /// IsNeedTransportFishingBoxItemEvent has checked.
    /// </summary>
    void StartTransportFishingBoxItemEvent()
    {
        Ship.mCurFishingBoxEventCrewData = this;
        Start(new BattleTransportFishingBoxItemEventExecution(), new() { ["FishingBox"] = Ship.mBuildingFishingBoxData!, ["Food"] = Ship.mBuildingCookData! });
    }

    void StartTransportSalvageBoxItemEvent()
    {
        Ship.mCurSalvageBoxEventCrewData = this;
        Start(new BattleTransportSalvageBoxItemEventExecution(), new() { ["SalvageBox"] = Ship.mBuildingSalvageBoxData!, ["Decomposing"] = Ship.mBuildingDecomposingData! });
    }

    void StartSalvageEvent()
    {
        if (Ship.mBuildingSalvageData?.GetNeedControllSalvageData() is not { } hook) return;
        // From here on GetNeedControllSalvageData passes over this hook while he is active, so the
        // next one looking gets another.
        hook.mCurControllCrewData = this;
        Start(new BattleSalvageEventExecution(), new() { ["Salvage"] = Ship.mBuildingSalvageData, ["SalvageData"] = hook });
    }

    void StartFinishBuildingEvent()
    {
        if (Manager.GetOpenBuildingEvent() is not { } site) return;
        site.mIsHaveCrewToFinish = true;
        Start(new BattleBuildingEventExecution(), new() { ["Event"] = site });
    }

    /// <summary>Cooks what was brought to the stove.</summary>
    public void StartFoodEvent(string id)
    {
        // Tested here because callers from outside need not have gone through IsNeedFoodEvent.
        if (Ship.mBuildingCookData is not { } stove) return;
        Ship.mCurFoodEventCrewData = this;
        Start(new BattleFoodEventExecution(), new() { ["Food"] = stove, ["FoodId"] = id });
    }

    /// <summary>Takes apart what was brought to the table.</summary>
    public void StartDecomposingEvent()
    {
        if (Ship.mBuildingDecomposingData is not { } table) return;
        Ship.mCurDecomposingEventCrewData = this;
        Start(new BattleDecomposingEventExecution(), new() { ["Decomposing"] = table });
    }

    /// <summary>
    /// The emptiest gun. One that somebody is filling already comes after all others; a full one and an empty slot need nobody.
    /// </summary>
    public BattleTurretObjectData? GetTargetBattleTurretObjectData()
    {
        // A free gun at 0.4 beats one at 0.1 that is being filled, since the latter counts as 1.1.
        // Among equals the first in the list stays.
        BattleTurretObjectData? target = null;
        var least = float.MaxValue;
        foreach (var one in Manager.mBattleObjectList)
        {
            if (one is not BattleTurretObjectData { IsMounted: true } gun || gun.GetAmmoPct() == 1) continue;
            var need = gun.GetAmmoPct() + (gun.IsHaveReloadCrewData() ? 1 : 0);
            if (need >= least) continue;
            (target, least) = (gun, need);
        }
        return target;
    }

    void Start(BattleExecution job, Dictionary<string, object> parameters)
    {
        // Set for every job, not just reloading, so it tells work from idling but not which work.
        mCurCrewActionType = CrewActionType.Reload;
        // Parameters and Creater go in before Init, so that they are there when it runs; the
        // action starts last.
        job.SetParameter(parameters);
        job.Creater = this;
        job.Init();
        StartNewAction(job);
    }
}
