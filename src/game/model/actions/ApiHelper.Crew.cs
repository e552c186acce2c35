/*
 * Puts a hero to work in a facility, unless it is locked or already has that hero.
 */
namespace Dragonship.Model;

// Who works where.
public static partial class ApiHelper
{
    public static void ShipBuildOnWarHero(ShipBuildType buildTypeID, long myHeroUID, Action<int>? callback)
    {
        if (!UserModel.Instance.mShipBuildInfos.TryGetValue(buildTypeID, out var facility)) Refuse("该设施暂未解锁", callback);
        else if (facility.heroUIDs.Contains(myHeroUID)) Refuse("该英雄已经在该设施上了", callback);
        else
        {
            UserModel.Instance.ShipBuildOnWarHero(buildTypeID, myHeroUID);
            // Comes after the model change, so that listeners find the hero in place.
            Emit(Constant.MSG_NOTIFY_REFRESH_SHIP_INFO);
            callback?.Invoke(Done);
        }
    }
}
