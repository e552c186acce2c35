using System.Numerics;

namespace Dragonship.Sea;

// What stands on deck, and the sites where it is being built.
public partial class BattleScene
{
    sealed record Facility(ShipBuildType Type, string Template, Func<BattleManager, BattleBuildingObjectData> Create);

    static readonly Facility[] facilities =
    [
        new(ShipBuildType.SalvageGun, "ShipSalvageGun1", manager => Ship.mBuildingSalvageData = manager.CreateBuildingSalvageGunObjectData()),
        new(ShipBuildType.OowderKeg, "ShipCaisson1", manager => manager.CreateBuildingData()),
        new(ShipBuildType.Rudder, "ShipHelm1", manager => Ship.mBuildingHelmData = manager.CreateBuildingRudderObjectData()),
        new(ShipBuildType.Food, "ShipFood", manager => Ship.mBuildingCookData = manager.CreateBuildingFoodObjectData()),
        new(ShipBuildType.Fishing, "ShipFishing", manager => Ship.mBuildingFishingData = manager.CreateBuildingFishingObjectData()),
        new(ShipBuildType.Decomposing, "ShipDecomposing", manager => Ship.mBuildingDecomposingData = manager.CreateBuildingDecomposingObjectData()),
        new(ShipBuildType.FishingBox, "ShipFishingBox", manager => Ship.mBuildingFishingBoxData = manager.CreateBattleBuildingFishingBoxObjectData()),
        new(ShipBuildType.SalvageBox, "ShipSalvageBox", manager => Ship.mBuildingSalvageBoxData = manager.CreateBattleBuildingSalvageBoxObjectData()),
        new(ShipBuildType.Warehouse, "ShipWarehouse1", manager => manager.CreateBuildingData()),
        new(ShipBuildType.RepairKits, "ShipRepairKits", manager => manager.CreateBuildingData()),
        new(ShipBuildType.WarDurm, "ShipWarDurm", manager => manager.CreateBuildingData()),
        new(ShipBuildType.SalvageHold, "ShipSalvageHold", manager => manager.CreateBuildingData()),
    ];

    void InitFacility(Facility kind)
    {
        var building = kind.Create(BattleManager.Instance);
        building.mShipBuildType = kind.Type;
        if (ShowUnit(building, kind.Template) == null) return;
        building.SetBindingObject(Ship.mShipComponent.GetPlace(kind.Type).Object);
        building.InitEvent();
        building.RefreshPaint();
    }

    /// <summary>Something on deck was built higher: all of it looks as its level says.</summary>
    public void RefreshFacilities()
    {
        foreach (var kind in facilities) BattleManager.Instance.GetBuildingDataByType(kind.Type)?.RefreshPaint();
    }

    /// <summary>Puts what stands on deck on the places of a new ship.</summary>
    void BindFacilities()
    {
        foreach (var kind in facilities)
            BattleManager.Instance.GetBuildingDataByType(kind.Type)?.SetBindingObject(Ship.mShipComponent.GetPlace(kind.Type).Object);
    }

    /// <summary>The sites that the save remembers.</summary>
    public void InitBuildingEvent()
    {
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
            if (facility.buildStatus == TaskStatus.Pending) CreateBuildingEventUnit(Vector3.Zero, 0, 1, (int)facility.buildTypeID);
    }

    /// <summary>Opens a site for a facility, or for a gun slot with 1000 + its number. It stands where the thing itself will.</summary>
    public BattleBuildingEventData? CreateBuildingEventUnit(Vector3 startPos, float angele, float scale, int id)
    {
        if (Templates.Load(string.Format(TemplatePath, "BuildObject"), this) is not { } picture) return null;
        var place = Ship.mShipComponent.GetShipBuildingEventComponentByKey(id);
        var view = new BattleEffectObjectUnit();
        view.InitByEffectObj(picture, angele, scale, BattleBuildingEventData.Kind, false, true);
        var site = (BattleBuildingEventData)view.mBaseObjectData;
        site.BattleObjectHierarchyType = BattleObjectHierarchyType.COMMON_UNIT;
        site.SetOffsetObject(Ship.mShipComponent.mShipOffsetObject);
        site.SetPosWithOutZ(place.mBasePos.Position - Ship.mShipComponent.mShipOffsetObject.Position);
        site.InitEvent((ShipBuildType)id);
        site.mStandObject = place.mStandPos;
        AddBattleUnit(view);
        return site;
    }
}
