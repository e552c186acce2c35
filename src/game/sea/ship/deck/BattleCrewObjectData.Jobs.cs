namespace Dragonship.Sea;

// Which job comes first.
public sealed partial class BattleCrewObjectData
{
    // In a fight he hardly does anything else.
    readonly BattleReloadExecution reload = new();
    readonly Dictionary<string, object> reloadParameters = [];

    /// <summary>Takes the most urgent job that nobody does yet; false when there is none.</summary>
    bool StartJob()
    {
        if (Manager.GetRandomEventData() is { } trouble) StartFinishRandomEvent(trouble);
        else if (!Manager.mIsSail && GetTargetBattleTurretObjectData() is { } gun) StartReolad(gun);
        else if (IsNeedRudderEvent()) StartRudderEvent();
        else if (IsNeedFishingEvent()) StartFishingEvent();
        // What somebody had to leave half done comes before what still lies in its box.
        else if (IsNeedFoodEvent()) StartFoodEvent(Ship.FoodEvent.Item);
        else if (IsNeedDecomposingEvent()) StartDecomposingEvent();
        else if (IsNeedTransportFishingBoxItemEvent()) StartTransportFishingBoxItemEvent();
        else if (IsNeedTransportSalvageBoxItemEvent()) StartTransportSalvageBoxItemEvent();
        else if (Ship.mBuildingSalvageData?.GetNeedControllSalvageData() is { } hook) StartSalvageEvent(hook);
        else if (Manager.GetOpenBuildingEvent() is { } site) StartFinishBuildingEvent(site);
        else return false;
        return true;
    }

    public bool IsNeedRudderEvent() => IsWaiting(Ship.HelmEvent) && Ship.mBuildingHelmData != null;
    public bool IsNeedFishingEvent() => IsWaiting(Ship.FishingEvent) && Ship.mBuildingFishingData != null;
    public bool IsNeedFoodEvent() => IsWaiting(Ship.FoodEvent) && Ship.mBuildingCookData != null;
    public bool IsNeedDecomposingEvent() => IsWaiting(Ship.DecomposingEvent) && Ship.mBuildingDecomposingData != null;

    public bool IsNeedTransportFishingBoxItemEvent() => Manager.mIsSail && Ship.IsHaveFishingBoxItem() && !Ship.IsHaveFishingBoxEventCrewData()
        && Ship is { FoodEvent.HasCrew: false, mBuildingCookData: not null, mBuildingFishingBoxData: not null };

    public bool IsNeedTransportSalvageBoxItemEvent() => Manager.mIsSail && Ship.IsHaveSalvageBoxItem() && !Ship.IsHaveSalvageBoxEventCrewData()
        && Ship is { DecomposingEvent.HasCrew: false, mBuildingDecomposingData: not null, mBuildingSalvageBoxData: not null };

    void StartFinishRandomEvent(BattleEffectEventData trouble)
    {
        trouble.mIsHaveCrewToFinish = true;
        Start(new BattleRandomEventExecution(), new() { ["Event"] = trouble });
    }

    void StartReolad(BattleTurretObjectData gun)
    {
        gun.mCurControllCrewData = this;
        reload.Renew();
        reloadParameters["Caisson"] = Ship.mShipComponent.GetShipCaissonComponent();
        reloadParameters["Turret"] = gun;
        Start(reload, reloadParameters);
    }

    void StartRudderEvent()
    {
        Ship.HelmEvent.Crew = this;
        Start(new BattleRudderEventExecution(), new() { ["Helm"] = Ship.mBuildingHelmData! });
    }

    void StartFishingEvent()
    {
        Ship.FishingEvent.Crew = this;
        Start(new BattleFishingEventExecution(), new() { ["Fishing"] = Ship.mBuildingFishingData! });
    }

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

    void StartSalvageEvent(SalvageData hook)
    {
        hook.mCurControllCrewData = this;
        Start(new BattleSalvageEventExecution(), new() { ["Salvage"] = Ship.mBuildingSalvageData!, ["SalvageData"] = hook });
    }

    void StartFinishBuildingEvent(BattleBuildingEventData site)
    {
        site.mIsHaveCrewToFinish = true;
        Start(new BattleBuildingEventExecution(), new() { ["Event"] = site });
    }

    /// <summary>Cooks what was brought to the stove.</summary>
    public void StartFoodEvent(string id)
    {
        if (Ship.mBuildingCookData is not { } stove) return;
        Ship.FoodEvent.Crew = this;
        Start(new BattleFoodEventExecution(), new() { ["Food"] = stove, ["FoodId"] = id });
    }

    /// <summary>Takes apart what was brought to the table.</summary>
    public void StartDecomposingEvent()
    {
        if (Ship.mBuildingDecomposingData is not { } table) return;
        Ship.DecomposingEvent.Crew = this;
        Start(new BattleDecomposingEventExecution(), new() { ["Decomposing"] = table });
    }

    /// <summary>
    /// The emptiest gun. One that somebody is filling already comes after all others; a full one and an empty slot need nobody.
    /// </summary>
    public BattleTurretObjectData? GetTargetBattleTurretObjectData()
    {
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

    static bool IsWaiting(DeckEvent work) => work.IsOpen && !work.HasCrew;

    void Start(BattleExecution job, Dictionary<string, object> parameters)
    {
        mCurCrewActionType = CrewActionType.Reload;
        job.SetParameter(parameters);
        job.Creater = this;
        job.Init();
        StartNewAction(job);
    }
}
