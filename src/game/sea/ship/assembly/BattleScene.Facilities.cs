/*
 * Puts the facilities and building sites on deck and fits them to the ship that is shown. The Init
 * methods go through InitFacility, which makes one building per place; the Refresh methods repaint
 * the building found by its kind, move it on request, and for many kinds fall back to Init when it
 * is missing. The places come from the ship's present component, so that has to be taken from the
 * picture before any of this runs. Sites follow their own path, from a pending facility in the
 * save to a unit at its anchor.
 */
using System.Numerics;

namespace Dragonship.Sea;

// What stands on deck, and the sites where it is being built.
public partial class BattleScene
{
    /// <summary>
    /// Read anew at each call, so after a change of ship the same code gets the new ship's places,
    /// once TakeShipPlaces has stored them.
    /// </summary>
    static ShipComponent Places => Ship.mShipComponent;

    /// <summary>
    /// The lambda runs once for each place and also stores the building on the ship; with two
    /// places the field ends up holding the second.
    /// </summary>
    public void InitSalvageGun() => InitFacility(ShipBuildType.SalvageGun, "ShipSalvageGun1", Places.mShipSalvageGunComponentList,
        () => Ship.mBuildingSalvageData = mBattleManager.CreateBuildingSalvageGunObjectData());

    public void InitHelm() => InitFacility(ShipBuildType.Rudder, "ShipHelm1", Places.mShipHelmComponentList,
        () => Ship.mBuildingHelmData = mBattleManager.CreateBuildingRudderObjectData());

    public void InitFood() => InitFacility(ShipBuildType.Food, "ShipFood", Places.mShipFoodComponentList,
        () => Ship.mBuildingCookData = mBattleManager.CreateBuildingFoodObjectData());

    public void InitFishing() => InitFacility(ShipBuildType.Fishing, "ShipFishing", Places.mShipFishingComponentList,
        () => Ship.mBuildingFishingData = mBattleManager.CreateBuildingFishingObjectData());

    public void InitDecomposing() => InitFacility(ShipBuildType.Decomposing, "ShipDecomposing", Places.mShipDecomposingComponentList,
        () => Ship.mBuildingDecomposingData = mBattleManager.CreateBuildingDecomposingObjectData());

    public void InitFishingBox() => InitFacility(ShipBuildType.FishingBox, "ShipFishingBox", Places.mShipFishingBoxComponentList,
        () => Ship.mBuildingFishingBoxData = mBattleManager.CreateBattleBuildingFishingBoxObjectData());

    public void InitSalvageBox() => InitFacility(ShipBuildType.SalvageBox, "ShipSalvageBox", Places.mShipSalvageBoxComponentList,
        () => Ship.mBuildingSalvageBoxData = mBattleManager.CreateBattleBuildingSalvageBoxObjectData());

    /// <summary>
    /// These kinds have no field on the ship; RefreshFacility finds them again by the kind that
    /// InitFacility writes on them.
    /// </summary>
    public void InitCaissonn() => InitFacility(ShipBuildType.OowderKeg, "ShipCaisson1", Places.mShipCaissonComponentList, mBattleManager.CreateBuildingData);
    public void InitWarehouse() => InitFacility(ShipBuildType.Warehouse, "ShipWarehouse1", Places.mShipWarehouseComponentList, mBattleManager.CreateBuildingData);
    public void InitRepairKits() => InitFacility(ShipBuildType.RepairKits, "ShipRepairKits", Places.mShipRepairKitsComponentList, mBattleManager.CreateBuildingData);
    public void InitWarDurm() => InitFacility(ShipBuildType.WarDurm, "ShipWarDurm", Places.mShipWarDurmComponentList, mBattleManager.CreateBuildingData);
    public void InitSalvageHold() => InitFacility(ShipBuildType.SalvageHold, "ShipSalvageHold", Places.mShipSalvageHoldComponentList, mBattleManager.CreateBuildingData);

    /// <summary>
    /// The first three kinds pass no fallback, so a refresh leaves them absent if they are missing;
    /// the others are then created through their Init method.
    /// </summary>
    public void RefreshSalvageGun(bool isOnlyPaint) => RefreshFacility(ShipBuildType.SalvageGun, Places.mShipSalvageGunComponentList, isOnlyPaint);
    public void RefreshCaissonn(bool isOnlyPaint) => RefreshFacility(ShipBuildType.OowderKeg, Places.mShipCaissonComponentList, isOnlyPaint);
    public void RefreshHelm(bool isOnlyPaint) => RefreshFacility(ShipBuildType.Rudder, Places.mShipHelmComponentList, isOnlyPaint);
    public void RefreshFood(bool isOnlyPaint) => RefreshFacility(ShipBuildType.Food, Places.mShipFoodComponentList, isOnlyPaint, InitFood);
    public void RefreshFishing(bool isOnlyPaint) => RefreshFacility(ShipBuildType.Fishing, Places.mShipFishingComponentList, isOnlyPaint, InitFishing);
    public void RefreshDecomposing(bool isOnlyPaint) => RefreshFacility(ShipBuildType.Decomposing, Places.mShipDecomposingComponentList, isOnlyPaint, InitDecomposing);
    public void RefreshFishingBox(bool isOnlyPaint) => RefreshFacility(ShipBuildType.FishingBox, Places.mShipFishingBoxComponentList, isOnlyPaint, InitFishingBox);
    public void RefreshSalvageBox(bool isOnlyPaint) => RefreshFacility(ShipBuildType.SalvageBox, Places.mShipSalvageBoxComponentList, isOnlyPaint, InitSalvageBox);
    public void RefreshWarehouse(bool isOnlyPaint) => RefreshFacility(ShipBuildType.Warehouse, Places.mShipWarehouseComponentList, isOnlyPaint, InitWarehouse);
    public void RefreshRepairKits(bool isOnlyPaint) => RefreshFacility(ShipBuildType.RepairKits, Places.mShipRepairKitsComponentList, isOnlyPaint, InitRepairKits);
    public void RefreshWarDurm(bool isOnlyPaint) => RefreshFacility(ShipBuildType.WarDurm, Places.mShipWarDurmComponentList, isOnlyPaint, InitWarDurm);
    /// <summary>
    /// Takes no flag and passes false, so the hold is bound to its place again even when the rest
    /// is only repainted.
    /// </summary>
    public void RefreshSalvageHold() => RefreshFacility(ShipBuildType.SalvageHold, Places.mShipSalvageHoldComponentList, false, InitSalvageHold);

    public void HideFood() => HideFacility(ShipBuildType.Food, Places.mShipFoodComponentList);
    public void HideFishing() => HideFacility(ShipBuildType.Fishing, Places.mShipFishingComponentList);
    public void HideDecomposing() => HideFacility(ShipBuildType.Decomposing, Places.mShipDecomposingComponentList);
    public void HideFishingBox() => HideFacility(ShipBuildType.FishingBox, Places.mShipFishingBoxComponentList);
    public void HideSalvageBox() => HideFacility(ShipBuildType.SalvageBox, Places.mShipSalvageBoxComponentList);

    /// <summary>All of them, built or not: what is not built does not show.</summary>
    void InitFacilities()
    {
        InitSalvageGun();
        InitCaissonn();
        InitHelm();
        InitFood();
        InitFishing();
        InitDecomposing();
        InitFishingBox();
        InitSalvageBox();
        InitWarehouse();
        InitRepairKits();
        InitWarDurm();
        InitSalvageHold();
    }

    /// <summary>All on deck looks as its level says; unless only that is asked, it also moves to the places of a new ship.</summary>
    void RefreshFacilities(bool isOnlyPaint)
    {
        RefreshSalvageGun(isOnlyPaint);
        RefreshCaissonn(isOnlyPaint);
        RefreshHelm(isOnlyPaint);
        RefreshFood(isOnlyPaint);
        RefreshFishing(isOnlyPaint);
        RefreshDecomposing(isOnlyPaint);
        RefreshFishingBox(isOnlyPaint);
        RefreshSalvageBox(isOnlyPaint);
        RefreshWarehouse(isOnlyPaint);
        RefreshRepairKits(isOnlyPaint);
        RefreshWarDurm(isOnlyPaint);
        RefreshSalvageHold();
    }

    /// <summary>One building on each place that the ship has for its kind.</summary>
    void InitFacility(ShipBuildType type, string template, IReadOnlyList<ShipPlace> places, Func<BattleBuildingObjectData> create)
    {
        for (var i = 0; i < places.Count; i++)
        {
            var building = create();
            building.mShipBuildType = type;
            // Counted from 1, so places[0] gives 1.
            building.mPosId = i + 1;
            // ShowUnit has already made this building inactive; the remaining places use the same
            // template, so the loop ends here.
            if (ShowUnit(building, template) == null) return;
            building.SetBindingObject(places[i].Foot);
            building.InitEvent();
            building.RefreshPaint();
        }
    }

    /// <summary>
    /// Deals with a single building of the kind and, when moving it, with the first place.
    /// </summary>
    void RefreshFacility(ShipBuildType type, IReadOnlyList<ShipPlace> places, bool isOnlyPaint, Action? whenMissing = null)
    {
        // The fallback runs whatever isOnlyPaint says; InitFacility binds and paints by itself, so
        // nothing is left to do afterwards.
        if (mBattleManager.GetBuildingDataByType(type) is not { } building)
        {
            whenMissing?.Invoke();
            return;
        }
        building.RefreshPaint();
        // An empty list of places fails the pattern, and the building keeps the binding it had.
        if (!isOnlyPaint && places is [var first, ..]) building.SetBindingObject(first.Foot);
    }

    /// <summary>
    /// Hides the building's view and switches off the first place's own object; the building data
    /// itself remains, and a missing building or an empty list is passed over.
    /// </summary>
    void HideFacility(ShipBuildType type, IReadOnlyList<ShipPlace> places)
    {
        mBattleManager.GetBuildingDataByType(type)?.BattleBaseObjectUnit?.Hide();
        if (places is [var first, ..]) first.Object.SetActive(false);
    }

    /// <summary>The sites that the save remembers.</summary>
    public void InitBuildingEvent()
    {
        // Only facilities marked Pending get a site; the number of the kind serves as the id under
        // which CreateBuildingEventUnit looks for the anchor.
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
            if (facility.buildStatus == TaskStatus.Pending) CreateBuildingEventUnit(Vector3.Zero, 0, 1, (int)facility.buildTypeID);
    }

    /// <summary>Opens a site for a facility, or for a gun slot with 1000 + its number. It stands where the thing itself will.</summary>
    public BattleBuildingEventData? CreateBuildingEventUnit(Vector3 startPos, float angele, float scale, int id)
    {
        Log.Info($"CreateBuildingEventUnit id = {id}");
        // Without a template nothing has been created yet, so null can be returned with nothing to
        // undo.
        if (Templates.Load(string.Format(TemplatePath, "BuildObject"), this) is not { } picture) return null;
        // Cabins lie below deck and have its site.
        var place = Places.GetShipBuildingEventComponentByKey(id) ?? Places.GetShipBuildingEventComponentByKey((int)ShipBuildType.Deck)!;
        var view = new BattleEffectObjectUnit();
        view.InitByEffectObj(picture, angele, scale, BattleBuildingEventData.Kind, false, true);
        // The Kind passed above makes the view carry this type of data; another kind would fail at
        // the cast.
        var site = (BattleBuildingEventData)view.mBaseObjectData;
        site.BattleObjectHierarchyType = BattleObjectHierarchyType.COMMON_UNIT;
        site.SetOffsetObject(Places.mShipOffsetObject);
        // The position is measured from the offset object: an anchor at x 3 with the offset object
        // at x 1 gives 2.
        site.SetPosWithOutZ(place.mBasePos.Position - Places.mShipOffsetObject.Position);
        // An id such as 1003, for gun slot 3, passes through this cast unchanged, since a C# enum
        // can hold numbers that it does not name.
        site.InitEvent((ShipBuildType)id);
        site.mStandObject = place.mStandPos;
        AddBattleUnit(view);
        return site;
    }
}
