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
        var ship = Ship;
        if (Manager.GetRandomEventData() is { } trouble)
        {
            trouble.mIsHaveCrewToFinish = true;
            return Start(new BattleRandomEventExecution(), new() { ["Event"] = trouble });
        }
        if (!Manager.mIsSail && GetTargetBattleTurretObjectData() is { } gun)
        {
            gun.mCurControllCrewData = this;
            reload.Renew();
            reloadParameters["Caisson"] = ship.mShipComponent.GetPlace(ShipBuildType.OowderKeg);
            reloadParameters["Turret"] = gun;
            return Start(reload, reloadParameters);
        }
        if (IsWaiting(ship.HelmEvent) && ship.mBuildingHelmData is { } helm)
        {
            ship.HelmEvent.Crew = this;
            return Start(new BattleRudderEventExecution(), new() { ["Helm"] = helm });
        }
        if (IsWaiting(ship.FishingEvent) && ship.mBuildingFishingData is { } rod)
        {
            ship.FishingEvent.Crew = this;
            return Start(new BattleFishingEventExecution(), new() { ["Fishing"] = rod });
        }
        // What somebody had to leave half done comes before what still lies in its box.
        if (IsNeedFoodEvent())
        {
            StartFoodEvent(ship.FoodEvent.Item);
            return true;
        }
        if (IsNeedDecomposingEvent())
        {
            StartDecomposingEvent();
            return true;
        }
        if (Manager.mIsSail && ship.IsHaveFishingBoxItem() && !ship.IsHaveFishingBoxEventCrewData() && !ship.FoodEvent.HasCrew
            && ship is { mBuildingCookData: { } stove, mBuildingFishingBoxData: { } fishingBox })
        {
            ship.mCurFishingBoxEventCrewData = this;
            return Start(new BattleTransportFishingBoxItemEventExecution(), new() { ["FishingBox"] = fishingBox, ["Food"] = stove });
        }
        if (Manager.mIsSail && ship.IsHaveSalvageBoxItem() && !ship.IsHaveSalvageBoxEventCrewData() && !ship.DecomposingEvent.HasCrew
            && ship is { mBuildingDecomposingData: { } table, mBuildingSalvageBoxData: { } salvageBox })
        {
            ship.mCurSalvageBoxEventCrewData = this;
            return Start(new BattleTransportSalvageBoxItemEventExecution(), new() { ["SalvageBox"] = salvageBox, ["Decomposing"] = table });
        }
        if (ship.mBuildingSalvageData is { } salvageGun && salvageGun.GetNeedControllSalvageData() is { } hook)
        {
            hook.mCurControllCrewData = this;
            return Start(new BattleSalvageEventExecution(), new() { ["Salvage"] = salvageGun, ["SalvageData"] = hook });
        }
        if (Manager.GetOpenBuildingEvent() is { } site)
        {
            site.mIsHaveCrewToFinish = true;
            return Start(new BattleBuildingEventExecution(), new() { ["Event"] = site });
        }
        return false;
    }

    public bool IsNeedFoodEvent() => IsWaiting(Ship.FoodEvent) && Ship.mBuildingCookData != null;
    public bool IsNeedDecomposingEvent() => IsWaiting(Ship.DecomposingEvent) && Ship.mBuildingDecomposingData != null;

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

    bool Start(BattleExecution job, Dictionary<string, object> parameters)
    {
        mCurCrewActionType = CrewActionType.Reload;
        job.SetParameter(parameters);
        job.Creater = this;
        job.Init();
        StartNewAction(job);
        return true;
    }
}
