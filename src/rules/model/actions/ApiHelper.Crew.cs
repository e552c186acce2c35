/*
 * Puts heroes to work in the ship's facilities and takes them off again. A single placement or
 * removal runs its tests, changes UserModel, sends the ship refresh event and then answers through
 * the callback. The one-key crewing walks over the cabins with one shared list of idle heroes;
 * FillCabin places them through the same single placement and takes those who were placed off the
 * list.
 */
namespace Dragonship.Model;

// Who works where.
public static partial class ApiHelper
{
    /// <summary>
    /// The free places are not counted here: FillCabin and CheckAutoOnWarHero do that before they
    /// call.
    /// </summary>
    public static void ShipBuildOnWarHero(ShipBuildType buildTypeID, long myHeroUID, Action<int>? callback)
    {
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(buildTypeID, out var facility)) Refuse("该设施暂未解锁", callback);
        else if (facility.heroUIDs.Contains(myHeroUID)) Refuse("该英雄已经在该设施上了", callback);
        else
        {
            UserModel.Instance.ShipBuildOnWarHero(buildTypeID, myHeroUID);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            callback?.Invoke(Done);
        }
    }

    public static void ShipBuildOffWarHero(long myHeroUID, Action<int>? callback)
    {
        if (!UserModel.Instance.mMyHeroInfos.ContainsKey(myHeroUID)) Refuse($"不存在的英雄UID{myHeroUID}", callback);
        else if (!GameFunction.HeroIsOnShipBuild(myHeroUID)) Refuse("该英雄不在阵上", callback);
        else
        {
            UserModel.Instance.ShipBuildOffWarHero(myHeroUID);
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            callback?.Invoke(Done);
        }
    }

    /// <summary>Sends the idle crew to the free places of all cabins, to each cabin those who suit it best.</summary>
    public static void ShipBuildOneKeyOnWarHero(Action<int>? callback)
    {
        var idle = GameFunction.GetHeroNotOnShipBuild();
        foreach (var type in StaticDataInterface.ShipBuild.GetAllOneShipCabineBuildData().Keys)
        {
            if (idle.Count == 0) break;
            FillCabin((ShipBuildType)type, ref idle);
        }
        callback?.Invoke(Done);
    }

    static void FillCabin(ShipBuildType type, ref List<long> idle)
    {
        if (UserModel.Instance.mShipBuildInfos.GetValueOrDefault(type) is not { buildLevel: > 0 } cabin || cabin.GetRow() is not { } row) return;
        // With 3 slots and 1 hero inside, 2 places are free. A cabin that is not built, or has no
        // row, was left above.
        var free = row.HeroSlotCount - cabin.heroUIDs.Count;
        if (free <= 0) return;
        // The sorted copy replaces the caller's list, so a hero removed below is gone for the next
        // cabin too. The second key decides only between heroes who are equal in the first.
        idle = [.. idle.OrderByDescending(uid => GameFunction.HeroSkillIsAbountShipBuild(uid, type)).ThenByDescending(uid => GameFunction.HeroAttrIsAboutShipBuild(uid, type))];
        for (; free > 0 && idle.Count > 0; free--)
        {
            var (uid, isPlaced) = (idle[0], false);
            // The callback runs before the call returns, so isPlaced is already settled on the
            // next line.
            ShipBuildOnWarHero(type, uid, code => isPlaced = code == Done);
            if (!isPlaced) continue;
            Tip("上阵成功");
            Emit(Constant.MSG_NOTIFY_UPHEROUID_CABINSHIPBUILD, new Dictionary<string, object> { ["heroUid"] = uid, ["shipBuildType"] = type });
            idle.RemoveAt(0);
        }
    }
}
