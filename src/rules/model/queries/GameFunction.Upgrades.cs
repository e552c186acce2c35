namespace Dragonship.Model;

// What can be built now, and what should be next.
public static partial class GameFunction
{
    /// <summary>Whether one more building site is allowed.</summary>
    public static bool ShipBuildIsCanStartMark()
    {
        var sites = 0;
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
            if (facility.buildStatus == TaskStatus.Pending) sites++;
        return sites < StaticDataInterface.Configs.GetIntDataById("MaxShipBuildPeddenCount");
    }

    public static bool ShipBuildCanUpLv(ShipBuildType shipBuildType)
    {
        var player = UserModel.Instance;
        if (!player.mShipBuildInfos.TryGetValue(shipBuildType, out var facility) || facility.buildStatus == TaskStatus.Pending || facility.GetRow() is not { } row) return false;
        return facility.buildLevel < StaticDataInterface.ShipBuild.GetShipBuildMaxLevel((int)shipBuildType)
            && player.mUnlockChapterID >= row.UnlcokChapterID
            && facility.buildLevel < StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)shipBuildType, player.mShipStage)
            && ShipBuildIsCanStartMark()
            && ApiHelper.PropsCostIsEnough(row.UseGoodsIDs, row.UseGoodsCounts, false);
    }

    /// <summary>Whether a gun slot can be raised. With isShowTip a chapter that is still to come is named.</summary>
    public static bool GunIsUp(int index, bool isShowTip)
    {
        var levels = StaticDataInterface.GunUpLevel;
        if (!UserModel.Instance.mGunSlotInfos.TryGetValue(index, out var slot) || slot.gunLevel >= levels.GetGunMaxLevel() || levels.GetGunData(slot.gunLevel) is not { } row) return false;
        if (UserModel.Instance.mUnlockChapterID >= row.UnlcokChapterID) return ApiHelper.PropsCostIsEnough(row.UseGoodsIDs, row.UseGoodsCounts, false);
        if (isShowTip) DialogManager.Instance.AddTipDialog($"通过第{row.UnlcokChapterID - 1}章可升级");
        return false;
    }

    public static int GetBuildPriority(ShipBuildInfo shipBuildInfo) => shipBuildInfo.GetRow()?.Priority ?? 0;

    public static int GetGunPriority(GunInfo gunInfo) => StaticDataInterface.Configs.GetIntDataById($"GunPriority{gunInfo.gunSlot}");

    public static int GetMaxGunInfoLv() => UserModel.Instance.mGunSlotInfos.Values.Select(slot => slot.gunLevel).DefaultIfEmpty().Max();

    /// <summary>Whether the ship can be promoted now, price included.</summary>
    public static bool IsBuildUpStage() =>
        UserModel.Instance.mShipStage < StaticDataInterface.ShipData.GetMaxStage()
        && StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage) is { } row
        && ApiHelper.PropsCostIsEnough(row.UseGoodsIDs, row.UseGoodsCounts, false)
        && ShipCanUpStage();

    /// <summary>Whether the ship has earned its promotion: the chapter is reached, and all on deck is built as far as it goes.</summary>
    public static bool ShipCanUpStage()
    {
        var player = UserModel.Instance;
        if (!IsUnlockFunctionShipExpansion(false) || player.mShipStage >= StaticDataInterface.ShipData.GetMaxStage()) return false;
        if (StaticDataInterface.ShipData.GetShipData(player.mShipStage) is not { } ship || player.mUnlockChapterID < ship.UnlcokChapterID) return false;
        var (types, caps) = (CellLists.Numbers(ship.UnlockBuildIDs), CellLists.Numbers(ship.BuildMaxLevels));
        for (var i = 0; i < types.Count; i++)
        {
            if (player.mShipBuildInfos.GetValueOrDefault((ShipBuildType)types[i]) is not { } facility || facility.GetRow() is not { } row) return false;
            if (row.BuildPageType == (int)BuildPageType.Deck && facility.buildLevel < caps[i]) return false;
        }
        return true;
    }

    /// <summary>The facility to build next, or 1000 + a gun slot; None when nothing can be built. Remembered until something changes.</summary>
    // The ship at sea asks this again and again while there is nothing: no queries.
    public static ShipBuildType GetMinLvShipBuildType()
    {
        var running = RunningManager.Instance;
        if (running.mCanBuildMinLvShipBuildType != ShipBuildType.None || !ShipBuildIsCanStartMark()) return running.mCanBuildMinLvShipBuildType;
        ShipBuildInfo? facility = null;
        foreach (var info in UserModel.Instance.mShipBuildInfos.Values)
            if (StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)info.buildTypeID)?.BuildPageType == (int)BuildPageType.Deck && ShipBuildCanUpLv(info.buildTypeID)
                && (facility == null || (info.buildLevel, GetBuildPriority(info)).CompareTo((facility.buildLevel, GetBuildPriority(facility))) < 0)) facility = info;
        GunInfo? gun = null;
        foreach (var slot in UserModel.Instance.mGunSlotInfos.Values)
            if (slot.gunLevel == 0 && GunIsUp(slot.gunSlot, false) && (gun == null || GetGunPriority(slot) < GetGunPriority(gun))) gun = slot;
        if (gun != null && (facility == null || GetGunPriority(gun) < GetBuildPriority(facility)))
            running.mCanBuildMinLvShipBuildType = ShipBuildType.Turret1 + gun.gunSlot - 1;
        else if (facility != null)
            running.mCanBuildMinLvShipBuildType = facility.buildTypeID;
        return running.mCanBuildMinLvShipBuildType;
    }

    // What so many minutes are worth, for whoever is short of something.
    public static List<GoodsInfo>? GetGoldNotEnoughReward(long minute) => GetGoodsInfo(GoodsType.Props, "Gold01", minute);
    public static List<GoodsInfo>? GetDiamondNotEnoughReward(int minute) => GetGoodsInfo(GoodsType.Props, "Diamond01", minute);
    public static List<GoodsInfo>? GetFoodNotEnoughReward(int minute) => GetGoodsInfo(GoodsType.Props, "Food01", minute);
    public static List<GoodsInfo>? GetWoodNotEnoughReward(int minute) => GetGoodsInfo(GoodsType.Props, "Wood01", minute);
    public static List<GoodsInfo>? GetTechnologyNotEnoughReward(int minute) => GetGoodsInfo(GoodsType.Props, "TechnologyPoint01", minute);
}
