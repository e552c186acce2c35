/*
 * Raises facility levels and the ship's stage, both held in the shared player model. A facility
 * goes in two steps: StartUpLevelShipBuild takes the price and starts the work, and
 * UpLevelShipBuild finishes it, accepting only a facility that is Pending. Work without build time
 * runs through both in one call. ShipUpStage pays and changes the stage at once, and the stage in
 * turn caps the facility levels.
 */
namespace Dragonship.Model;

// The ship grows: facilities, cabins and the ship itself.
public static partial class ApiHelper
{
    /// <summary>Pays for the next level of a facility. What needs no time to build is done at once.</summary>
    public static void StartUpLevelShipBuild(ShipBuildType buildType, Action<int>? callback)
    {
        var player = UserModel.Instance;
        // The cap set by the ship's stage, apart from the facility's own last level. With a cap of
        // 5 and a last level of 10, a facility at 5 is refused until the ship grows.
        var mostLevels = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)buildType, player.mShipStage);
        // CostProps stands last in this chain because it takes the items, so a refusal higher up
        // costs nothing. It tells of a shortage itself.
        if (!player.mShipBuildInfos.TryGetValue(buildType, out var facility)) Refuse("未达到建筑条件", callback);
        else if (facility.buildStatus == TaskStatus.Pending) Refuse("船只建造中", callback);
        else if (facility.buildLevel >= StaticDataInterface.ShipBuild.GetShipBuildMaxLevel((int)buildType)) Refuse("已达最大等级", callback);
        else if (facility.GetRow() is not { } row) Refuse("未达到建筑条件", callback);
        else if (player.mUnlockChapterID < row.UnlcokChapterID) Refuse($"通过第{row.UnlcokChapterID - 1}章可升级", callback);
        else if (facility.buildLevel >= mostLevels) Refuse("升级船规模可解锁更大等级", callback);
        else if (row.BuildTime >= 1 && !GameFunction.ShipBuildIsCanStartMark()) Refuse("建造队列已满", callback);
        else if (!CostProps(row.UseGoodsIDs, row.UseGoodsCounts, PropChannelType.StartUpLevelShipBuild)) callback?.Invoke(Refused);
        else
        {
            player.StartUpLevelShipBuild(buildType);
            RunningManager.Instance.mCanBuildMinLvShipBuildType = ShipBuildType.None;
            // UpLevelShipBuild refuses what is not Pending, so the model must start the work
            // first. It gets null, so that the caller hears only the Done below.
            if (row.BuildTime <= 0) UpLevelShipBuild(buildType, null);
            callback?.Invoke(Done);
        }
    }

    /// <summary>Completes the level that was paid for.</summary>
    public static void UpLevelShipBuild(ShipBuildType buildType, Action<int>? callback)
    {
        if (UserModel.Instance.mShipBuildInfos.GetValueOrDefault(buildType) is not { buildStatus: TaskStatus.Pending } facility)
        {
            Refuse("设施能量不足", callback);
            return;
        }
        UserModel.Instance.UpLevelShipBuild(buildType);
        RunningManager.Instance.mCanBuildMinLvShipBuildType = ShipBuildType.None;
        Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
        Emit(Constant.MSG_NOTIFY_BUILD_SHIP, buildType);
        Emit(Constant.MSG_NOTIFY_REFRESH_BUILDSHIP_STATEEND);
        GameFunction.ExecTaskEvent(TaskType.ShipBuildUpLv, 1, "-1");
        // The level is read after the model's call, so this means the rudder has just reached
        // level 1, not that it is leaving it.
        if (buildType == ShipBuildType.Rudder && facility.buildLevel == 1)
        {
            Outside.TriggerCommand?.Invoke(GuideCommand.ShowSeaMap);
            Emit(Constant.MSG_NOTIFY_SHOW_SAILMAP);
        }
        callback?.Invoke(Done);
    }

    /// <summary>Makes the ship a larger one.</summary>
    public static void ShipUpStage(Action<int>? callback)
    {
        var player = UserModel.Instance;
        if (StaticDataInterface.ShipData.GetShipData(player.mShipStage) is not { } row) Refuse("已达最大船阶", callback);
        else if (!GameFunction.ShipCanUpStage())
        {
            // Answers before the tip, as RefuseThenTip does for callbacks that take a list.
            callback?.Invoke(Refused);
            Tip("未达到升阶条件");
        }
        else if (!CostProps(row.UseGoodsIDs, row.UseGoodsCounts, PropChannelType.ShipUpStage)) callback?.Invoke(Refused);
        else
        {
            player.ShipUpStage();
            CheckAutoOnWarHero(-1);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            Emit(Constant.MSG_NOTIFY_EVOLUTION_SHIP);
            GameFunction.ExecTaskEvent(TaskType.ShipStage, 1, "-1");
            callback?.Invoke(Done);
            RunningManager.Instance.ShowFiveStarDialog();
            DataAnalyticsManager.ShipPromotion(player.mShipStage);
            RunningManager.Instance.mCanBuildMinLvShipBuildType = ShipBuildType.None;
        }
    }
}
